import {
  DndContext,
  type DragEndEvent,
  PointerSensor,
  type PointerSensorProps,
  useDraggable,
  useDroppable,
  useSensor,
  useSensors,
} from '@dnd-kit/core';
import type { ReactNode } from 'react';
import { waitTwoFrames } from '@/core/timing';
import type { LineupPos } from '@/proto-enums';

/** Shorter movements count as a tap. */
const DRAG_THRESHOLD_PX = 8;

/** Ends a drag after its last move has been rendered. Otherwise, slow phones drop the hero on an earlier slot. */
class LateDropSensor extends PointerSensor {
  constructor(props: PointerSensorProps) {
    super({ ...props, onEnd: () => void waitTwoFrames().then(props.onEnd) });
  }
}

/** Turns off the library's screen reader texts, which are only in English. The slots have their own labels. */
const NO_ANNOUNCEMENTS = {
  screenReaderInstructions: { draggable: '' },
  announcements: {
    onDragStart: () => undefined,
    onDragOver: () => undefined,
    onDragEnd: () => undefined,
    onDragCancel: () => undefined,
  },
};

const posOf = (part: { data: { current?: Record<string, unknown> } } | null) =>
  part?.data.current?.pos as LineupPos | undefined;

interface DraggableSlotsProps {
  onMove: (from: LineupPos, to: LineupPos) => void;
  children: ReactNode;
}

/** The player can drag members between the slots in `children`. */
export function DraggableSlots({ onMove, children }: DraggableSlotsProps) {
  const sensors = useSensors(
    useSensor(LateDropSensor, { activationConstraint: { distance: DRAG_THRESHOLD_PX } }),
  );
  function move({ active, over }: DragEndEvent) {
    const [from, to] = [posOf(active), posOf(over)];
    if (from !== undefined && to !== undefined) onMove(from, to);
  }
  return (
    <DndContext sensors={sensors} accessibility={NO_ANNOUNCEMENTS} onDragEnd={move}>
      {children}
    </DndContext>
  );
}

/** Returns props that let the player drag the member of a slot and drop others on it. */
export function useDraggableSlot(pos: LineupPos, occupied: boolean) {
  const drop = useDroppable({ id: `drop-slot-${pos}`, data: { pos } });
  const drag = useDraggable({ id: `drag-slot-${pos}`, data: { pos }, disabled: !occupied });
  const { transform } = drag;
  return {
    occupied,
    isOver: drop.isOver,
    dragging: drag.isDragging,
    dropRef: drop.setNodeRef,
    dragRef: drag.setNodeRef,
    // Use `transform`: with the property `translate`, the hero lags behind the finger in Safari.
    dragStyle: transform
      ? { transform: `translate(${transform.x}px, ${transform.y}px) scale(1.1)` }
      : undefined,
    listeners: drag.listeners,
    attributes: drag.attributes,
  };
}
