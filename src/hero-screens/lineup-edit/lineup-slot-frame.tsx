/*
 * Draws one square of a lineup as two nested parts: a drop target that is there even when the slot
 * is empty, and a button that exists only while `occupied` is true. The square takes `dropRef` and
 * turns green for `isOver`. The button takes `dragRef`, `dragStyle` and the listeners, so the
 * member moves while the square stays in place. The component holds no state.
 */
import type { DraggableAttributes, DraggableSyntheticListeners } from '@dnd-kit/core';
import type { CSSProperties, ReactNode, Ref } from 'react';
import { mergeClassNames } from '@/kit/class-names';
import { ScreenReaderText } from '@/kit/screen-reader-text';

interface LineupSlotFrameProps {
  occupied: boolean;
  /** Another member is being dragged over this slot. */
  isOver?: boolean;
  /** The member of this slot is being dragged. */
  dragging?: boolean;
  dropRef?: Ref<HTMLDivElement>;
  dragRef?: Ref<HTMLButtonElement>;
  dragStyle?: CSSProperties;
  listeners?: DraggableSyntheticListeners;
  attributes?: DraggableAttributes;
  /**
   * Set after `attributes` and `listeners` are spread, so it wins over an `onClick` in either of
   * them.
   */
  onClick?: () => void;
  label?: string;
  /**
   * Shown in a row with a minimum height, so a slot without a footer still reserves that space.
   */
  footer?: ReactNode;
  children?: ReactNode;
}

export const LineupSlotFrame = ({
  occupied,
  isOver,
  dragging,
  dropRef,
  dragRef,
  dragStyle,
  listeners,
  attributes,
  onClick,
  label,
  footer,
  children,
}: LineupSlotFrameProps) => (
  <div className="flex flex-col items-center gap-1">
    <div
      ref={dropRef}
      className={mergeClassNames(
        'relative aspect-square w-full rounded-md border-2 bg-black/40 transition-colors',
        isOver ? 'border-green-500 bg-green-500/20' : 'border-amber-600/60',
      )}
    >
      {occupied && (
        <button
          ref={dragRef}
          type="button"
          {...attributes}
          {...listeners}
          onClick={onClick}
          style={dragStyle}
          className={mergeClassNames(
            'absolute -inset-0.5 touch-none select-none',
            dragging && 'z-30 drop-shadow-[0_6px_8px_#000]',
          )}
        >
          {label && <ScreenReaderText>{label}</ScreenReaderText>}
          {children}
        </button>
      )}
    </div>
    <div className="flex min-h-5 w-full items-center justify-center">{footer}</div>
  </div>
);
