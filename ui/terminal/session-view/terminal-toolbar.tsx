import { Copy, Minus, MousePointer2, Plus, RadioTower, Search } from 'lucide-react';
import { type ComponentType, useState } from 'react';
import { classNames } from '../../shell/class-names.ts';
import { IconButton } from '../../shell/controls/icon-button.tsx';
import { currentCatalog } from '../../shell/locale/locale-store.ts';
import { UiPrefsStore } from '../../shell/preferences/ui-prefs-store.ts';
import { currentShortcutKey, withShortcutHint } from '../../shell/shortcuts/shortcut-hint.ts';
import { changeFontSize } from './font-size.ts';
import './terminal-toolbar.css';
import { moveToolbarButton } from './toolbar-order.ts';

interface ToolbarButton {
  label: string;
  tooltip?: string;
  Icon: ComponentType;
  /** For buttons that turn something on and off. */
  isOn?: boolean;
  disabled?: boolean;
  onClick(): void;
}

interface TerminalToolbarProps {
  isSearchOpen: boolean;
  onToggleSearch(): void;
  onCopy(): void;
  isMouseTaken: boolean;
  canTakeMouse: boolean;
  onToggleMouse(): void;
  /** Only SSH sessions take part in a broadcast. */
  broadcast: { isOpen: boolean; onToggle(): void } | undefined;
}

/** The buttons of a terminal, in the order that the user gave them. */
export function TerminalToolbar(props: TerminalToolbarProps) {
  const { t } = currentCatalog();
  const { isMac } = api.system;
  const order = UiPrefsStore((state) => state.toolbarOrder);
  const fontSize = UiPrefsStore((state) => state.terminalFontSize);
  const [dragged, setDragged] = useState<string>();
  const [dropTarget, setDropTarget] = useState<string>();

  const buttons: Record<string, ToolbarButton | undefined> = {
    search: {
      label: t.terminalSearch,
      tooltip: withShortcutHint(t.terminalSearch, isMac ? 'Cmd+F' : ''),
      Icon: Search,
      isOn: props.isSearchOpen,
      onClick: props.onToggleSearch,
    },
    copy: { label: t.tooltipCopySelection(isMac), Icon: Copy, onClick: props.onCopy },
    selectionMode: {
      label: t.terminalSelectionModeTooltip,
      Icon: MousePointer2,
      isOn: props.isMouseTaken,
      disabled: !props.isMouseTaken && !props.canTakeMouse,
      onClick: props.onToggleMouse,
    },
    broadcast: props.broadcast && {
      label: t.tooltipBroadcastToAll,
      tooltip: withShortcutHint(t.tooltipBroadcastToAll, currentShortcutKey('toggle-broadcast')),
      Icon: RadioTower,
      isOn: props.broadcast.isOpen,
      onClick: props.broadcast.onToggle,
    },
  };

  const endDrag = () => {
    setDragged(undefined);
    setDropTarget(undefined);
  };
  const drop = (target: string) => {
    if (dragged) UiPrefsStore.getState().setToolbarOrder(moveToolbarButton(order, dragged, target));
    endDrag();
  };

  return (
    <div className="terminal-toolbar" role="toolbar" aria-label={t.terminal}>
      {order.map((id) => {
        const button = buttons[id];
        if (!button) return null;
        const { label, tooltip = label, Icon, isOn, disabled, onClick } = button;
        return (
          <IconButton
            key={id}
            label={label}
            tooltip={tooltip}
            className={classNames(dropTarget === id && dragged !== id && 'terminal-toolbar-drop-target')}
            aria-pressed={isOn}
            disabled={disabled}
            draggable
            onDragStart={() => setDragged(id)}
            onDragEnter={() => setDropTarget(id)}
            onDragOver={(event) => dragged && event.preventDefault()}
            onDrop={() => drop(id)}
            onDragEnd={endDrag}
            onClick={onClick}
          >
            <Icon />
          </IconButton>
        );
      })}
      <span className="terminal-toolbar-divider" />
      <IconButton label={t.tooltipDecreaseSize} onClick={() => changeFontSize(-1)}>
        <Minus />
      </IconButton>
      <span className="terminal-toolbar-size">{fontSize}</span>
      <IconButton label={t.tooltipIncreaseSize} onClick={() => changeFontSize(1)}>
        <Plus />
      </IconButton>
    </div>
  );
}
