/*
 * Turns the browser's drag events on the tab strip into moves of tabs and groups in the session
 * store. A drag source puts the dragged item both into React state and into the event's data
 * transfer. Drop zones work out the target under the pointer while the drag hovers, and carry out
 * the move on the drop. A window event feeds drags that start elsewhere into the same state. After
 * a drop, the store's states from before and after are compared to word the announcement.
 */
import { type DragEvent, useEffect, useMemo, useRef, useState } from 'react';
import { shallow } from 'zustand/shallow';
import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import { activateActiveSessionView } from '../sessions/activate-session-view.ts';
import { SessionStore } from '../sessions/session-store.ts';
import {
  type DropZone,
  drop,
  dropTarget,
  pillStartWidth,
  type TabDragItem,
  type TabDropTarget,
} from './drop-targets.ts';
import { groupMoveAnnouncement, tabMoveAnnouncement } from './move-announcements.ts';

const tabDataType = 'application/x-tolvix-onglet';
const groupDataType = 'application/x-tolvix-groupe';

/** The sidebar tells by it that one of its sessions is being dragged, and without an id that it no longer is. */
const sessionDragEvent = 'tolvix:glisser-session';

/** A zone of the strip, before the pointer's place on it is known. */
export type DropZoneElement = { zone: 'tab'; id: string } | { zone: 'pill'; gid: string } | { zone: 'end' };

export interface TabDragHandlers {
  dragSource(item: TabDragItem): Pick<React.DOMAttributes<HTMLElement>, 'onDragStart' | 'onDragEnd'>;
  dropZone(zone: DropZoneElement): Pick<React.DOMAttributes<HTMLElement>, 'onDragOver' | 'onDrop'>;
}

export interface TabDrag {
  item: TabDragItem | undefined;
  target: TabDropTarget | undefined;
  handlers: TabDragHandlers;
}

/**
 * While a drag hovers, the browser reveals the types of its data but not the values. This test
 * therefore works during the hover as well as at the drop.
 */
const carriesTab = ({ dataTransfer }: DragEvent) =>
  dataTransfer.types.includes(tabDataType) || dataTransfer.types.includes(groupDataType);

/**
 * Adds the pointer's half of the element: with left 100 and width 80, a pointer at 139 is "before"
 * and one at 140 is "after". On a pill, isAtStart is measured from the left edge, independently of
 * the side.
 */
function pointerIn(element: DropZoneElement, event: DragEvent): DropZone {
  if (element.zone === 'end') return element;
  const { left, width } = event.currentTarget.getBoundingClientRect();
  const side = event.clientX < left + width / 2 ? 'before' : 'after';
  return element.zone === 'tab'
    ? { ...element, side }
    : { ...element, side, isAtStart: event.clientX < left + pillStartWidth };
}

/**
 * Can read the values at the drop, not during the hover. A tab id wins over a group id, and
 * without either there is no item.
 */
function droppedItem({ dataTransfer }: DragEvent): TabDragItem | undefined {
  const id = dataTransfer.getData(tabDataType);
  const gid = dataTransfer.getData(groupDataType);
  if (id) return { type: 'onglet', id };
  return gid ? { type: 'groupe', gid } : undefined;
}

/** Reordering and grouping with the mouse. */
export function useTabDrag(announce: (text: string | undefined) => void): TabDrag {
  const [item, setItem] = useState<TabDragItem>();
  const [target, setTarget] = useState<TabDropTarget>();
  // Holds the item of the latest render, so that the listener and the memoised handlers read it
  // without being made anew for each drag.
  const current = useRef(item);
  current.current = item;

  useEffect(() => {
    const followSession = ({ detail: id }: CustomEvent<string | undefined>) => {
      if (id) {
        setItem({ type: 'onglet', id, externe: true });
      } else if (!current.current || 'externe' in current.current) {
        // Reached when no item is known or the known one is external: a drag of the strip's own
        // tab or group keeps its state.
        setItem(undefined);
        setTarget(undefined);
      }
    };
    window.addEventListener(sessionDragEvent, followSession as EventListener);
    return () => window.removeEventListener(sessionDragEvent, followSession as EventListener);
  }, []);

  const handlers = useMemo<TabDragHandlers>(() => {
    const end = () => {
      setItem(undefined);
      setTarget(undefined);
    };
    return {
      dragSource: (dragged) => ({
        onDragStart(event) {
          const { dataTransfer, currentTarget } = event;
          dataTransfer.effectAllowed = 'move';
          if (dragged.type === 'onglet') dataTransfer.setData(tabDataType, dragged.id);
          else dataTransfer.setData(groupDataType, dragged.gid);
          currentTarget.style.opacity = '0.5';
          setItem(dragged);
        },
        onDragEnd({ currentTarget }) {
          currentTarget.style.opacity = '';
          end();
          activateActiveSessionView();
        },
      }),
      dropZone: (element) => ({
        onDragOver(event) {
          if (!carriesTab(event)) return;
          // Without this the browser refuses the drop, and onDrop never comes.
          event.preventDefault();
          event.dataTransfer.dropEffect = 'move';
          const dragged = current.current;
          const next = dragged && dropTarget(SessionStore.getState(), dragged, pointerIn(element, event));
          // The event repeats while the pointer rests. Keeping the former object when nothing
          // differs spares a render each time.
          setTarget((former) => (shallow(former, next) ? former : next));
        },
        onDrop(event) {
          if (!carriesTab(event)) return;
          event.preventDefault();
          // The item in state comes first, since it can carry the "externe" mark, which the
          // transferred data lacks.
          const dropped = current.current ?? droppedItem(event);
          end();
          if (!dropped) return;
          // Taken before the move, as the announcement needs both states. The second is read right
          // after drop returns, so the move has to be synchronous.
          const before = SessionStore.getState();
          drop(before, dropped, pointerIn(element, event));
          const after = SessionStore.getState();
          const t = getTranslations();
          announce(
            dropped.type === 'onglet'
              ? tabMoveAnnouncement(before, after, dropped.id, t)
              : groupMoveAnnouncement(before, after, dropped.gid, t),
          );
        },
      }),
    };
  }, [announce]);

  return { item, target, handlers };
}
