/*
 * Draws the button that heads a tab group, inside a box that takes drops. It keeps no state: the
 * collapsed flag, label, colour and health come in as props, and clicks, context menus and drags
 * go out through the strip's actions. While the group is collapsed, the pill also speaks for its
 * hidden tabs, with a count and a health dot.
 */
import { ChevronDown, ChevronRight } from 'lucide-react';
import { classNames } from '../class-names.ts';
import { statusDotClass } from '../colors/status-dot.ts';
import { currentCatalog } from '../locale/locale-store.ts';
import type { TabGroup } from '../sessions/tab-layout.ts';
import { DropIndicator } from './drop-indicator.tsx';
import type { Side } from './drop-targets.ts';
import { type GroupHealth, groupHealthText } from './group-health.ts';
import type { StripActions } from './strip-actions.ts';
import './tab-group-pill.css';
import { groupKey } from './tab-strip-runs.ts';

interface TabGroupPillProps {
  group: TabGroup;
  label: string;
  /**
   * Has to be a six-digit hex colour, because two alpha digits are appended: '#aabbcc' gives a
   * background of '#aabbcc26', or '#aabbcc40' while a drop would join. Undefined sets neither
   * inline style.
   */
  color: string | undefined;
  health: GroupHealth;
  memberCount: number;
  /** Titles of the tabs that the collapsed group hides. */
  hiddenTitles: readonly string[];
  /**
   * Must equal the id of the tab list drawn beside the pill, since aria-controls points to it.
   */
  tablistId: string;
  isTabStop: boolean;
  dropSide: Side | undefined;
  /** A dropped tab would join the group. */
  acceptsDrop: boolean;
  actions: StripActions;
}

/**
 * The Record type makes the compiler demand a class for each health value, so a new one cannot be
 * forgotten here.
 */
const healthDots: Record<GroupHealth, string> = {
  ok: statusDotClass({ status: 'connected' }),
  pending: statusDotClass({ status: 'connecting' }),
  down: statusDotClass({ status: 'error' }),
};

/** Stands before the tabs of a group, and folds them away. */
export function TabGroupPill(props: TabGroupPillProps) {
  const { group, label, color, health, memberCount, hiddenTitles, isTabStop, dropSide, acceptsDrop } = props;
  const { id, collapsed } = group;
  const { t } = currentCatalog();
  // Reaches the label only while collapsed. For an open group the array holds false in its place,
  // which the filter drops before joining, so no stray comma is read out.
  const healthText = groupHealthText(health, t);
  const name = t.tabGroupTablist(label);
  const Chevron = collapsed ? ChevronRight : ChevronDown;
  return (
    <div className="tab-group-pill-box" {...props.actions.dropZone({ zone: 'pill', gid: id })}>
      {dropSide && <DropIndicator side={dropSide} />}
      <button
        type="button"
        className={classNames('tab-group-pill titlebar-no-drag', acceptsDrop && 'tab-group-pill-accepting')}
        style={{
          backgroundColor: color && `${color}${acceptsDrop ? '40' : '26'}`,
          boxShadow: color && `inset 0 0 0 ${acceptsDrop ? 2 : 1}px ${color}`,
        }}
        tabIndex={isTabStop ? 0 : -1}
        aria-expanded={!collapsed}
        aria-controls={props.tablistId}
        aria-label={[name, t.tabGroupTabCount(memberCount), collapsed && healthText]
          .filter(Boolean)
          .join(', ')}
        data-tooltip={hiddenTitles.length > 0 ? t.tabGroupHiddenTabs(hiddenTitles.join(', ')) : name}
        data-strip-key={groupKey(id)}
        draggable
        onClick={(event) => props.actions.clickPill(event, id)}
        onContextMenu={(event) => props.actions.openGroupPanelAt(event, id)}
        {...props.actions.dragSource({ type: 'groupe', gid: id })}
      >
        <Chevron size={12} aria-hidden />
        <span className="tab-group-pill-label">{label}</span>
        {collapsed && (
          <>
            <span className="tab-group-pill-count">{memberCount}</span>
            <span className={healthDots[health]} data-tooltip={healthText} />
          </>
        )}
      </button>
    </div>
  );
}
