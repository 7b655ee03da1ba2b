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

/** A shorter way is a tap. */
const DRAG_FROM_PX = 8;

/** Ends a drag after its last move has been rendered. Otherwise, slow phones drop the hero on an earlier place. */
class PatientSensor extends PointerSensor {
  constructor(props: PointerSensorProps) {
    super({ ...props, onEnd: () => void waitTwoFrames().then(props.onEnd) });
  }
}

/** The library speaks English to screen readers, and the places have names. */
const SILENT = {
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

interface MovablePlacesProps {
  onMove: (from: LineupPos, to: LineupPos) => void;
  children: ReactNode;
}

/** Around places whose members can be dragged from one to another. */
export function MovablePlaces({ onMove, children }: MovablePlacesProps) {
  const sensors = useSensors(useSensor(PatientSensor, { activationConstraint: { distance: DRAG_FROM_PX } }));
  function move({ active, over }: DragEndEvent) {
    const [from, to] = [posOf(active), posOf(over)];
    if (from !== undefined && to !== undefined) onMove(from, to);
  }
  return (
    <DndContext sensors={sensors} accessibility={SILENT} onDragEnd={move}>
      {children}
    </DndContext>
  );
}

/** What the frame of such a place needs to know. */
export function useMovablePlace(pos: LineupPos, occupied: boolean) {
  const drop = useDroppable({ id: `drop-slot-${pos}`, data: { pos } });
  const drag = useDraggable({ id: `drag-slot-${pos}`, data: { pos }, disabled: !occupied });
  const { transform } = drag;
  return {
    occupied,
    isOver: drop.isOver,
    dragging: drag.isDragging,
    dropRef: drop.setNodeRef,
    dragRef: drag.setNodeRef,
    // Not `translate`: the library measures the place while it is dragged, and subtracts only `transform`.
    dragStyle: transform
      ? { transform: `translate(${transform.x}px, ${transform.y}px) scale(1.1)` }
      : undefined,
    listeners: drag.listeners,
    attributes: drag.attributes,
  };
}
