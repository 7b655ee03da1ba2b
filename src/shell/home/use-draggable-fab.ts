import { type CSSProperties, type PointerEvent, useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';

/** The attribute of a list that can be scrolled. Vertical swipes on such a list don't move the menu. */
export const SCROLLABLE_ATTRIBUTE = 'data-scrolling';

/** Shorter movements are taps. */
const DRAG_START_PX = 5;

interface Drag {
  pointerId: number;
  startX: number;
  startY: number;
  /** The position of the menu in its page when the drag started. */
  left: number;
  top: number;
  moved: boolean;
}

export const clampFabPosition = (
  position: Record<'left' | 'top', number>,
  menu: Record<'width' | 'height', number>,
  page: Record<'width' | 'height', number>,
) => ({
  left: Math.min(Math.max(position.left, 0), Math.max(page.width - menu.width, 0)),
  top: Math.min(Math.max(position.top, 0), Math.max(page.height - menu.height, 0)),
});

function clampBelowHeader(
  { left, top }: Record<'left' | 'top', number>,
  { offsetWidth, offsetHeight }: HTMLElement,
  page: HTMLElement,
) {
  const headerHeight = page.querySelector('header')?.offsetHeight ?? 0;
  const place = clampFabPosition(
    { left, top: top - headerHeight },
    { width: offsetWidth, height: offsetHeight },
    { width: page.clientWidth, height: page.clientHeight - headerHeight },
  );
  return { ...place, top: place.top + headerHeight };
}

export function useDraggableFab() {
  const menu = useRef<HTMLDivElement>(null);
  const drag = useRef<Drag>(null);
  const frame = useRef(0);
  const ignoreNextClick = useRef(false);
  const [position, setPosition] = useState<Record<'left' | 'top', number>>();

  // When the menu expands, its lower edge stays in place. When the screen rotates, the menu stays inside the page.
  useEffect(() => {
    const element = menu.current!;
    const page = pageOf(element);
    let height = element.offsetHeight;
    const observer = new ResizeObserver(() => {
      // The menu has no size while another page covers it.
      if (!element.offsetHeight) return;
      const growth = element.offsetHeight - height;
      height += growth;
      flushSync(() =>
        setPosition(
          (last) => last && clampBelowHeader({ left: last.left, top: last.top - growth }, element, page),
        ),
      );
    });
    observer.observe(element);
    observer.observe(page);
    return () => observer.disconnect();
  }, []);

  const onPointerDown = (event: PointerEvent<HTMLDivElement>) => {
    if (event.button !== 0 || !menu.current) return;
    ignoreNextClick.current = false;
    // A mouse can leave the narrow menu with its first movement, so capture it. Touches are captured automatically.
    (event.target as Element).setPointerCapture(event.pointerId);
    const pageRect = pageOf(menu.current).getBoundingClientRect();
    const menuRect = menu.current.getBoundingClientRect();
    drag.current = {
      pointerId: event.pointerId,
      startX: event.clientX,
      startY: event.clientY,
      left: menuRect.left - pageRect.left,
      top: menuRect.top - pageRect.top,
      moved: false,
    };
  };

  const onPointerMove = (event: PointerEvent<HTMLDivElement>) => {
    const { current } = drag;
    const element = menu.current;
    if (!current || !element || event.pointerId !== current.pointerId) return;
    const [x, y] = [event.clientX - current.startX, event.clientY - current.startY];
    if (!current.moved) {
      if (x * x + y * y < DRAG_START_PX ** 2) return;
      if (Math.abs(y) > Math.abs(x) && (event.target as Element).closest(`[${SCROLLABLE_ATTRIBUTE}]`)) return;
      current.moved = true;
      element.setPointerCapture(event.pointerId);
    }
    cancelAnimationFrame(frame.current);
    frame.current = requestAnimationFrame(() =>
      setPosition(
        clampBelowHeader({ left: current.left + x, top: current.top + y }, element, pageOf(element)),
      ),
    );
  };

  const onPointerEnd = (event: PointerEvent<HTMLDivElement>) => {
    if (event.pointerId !== drag.current?.pointerId) return;
    ignoreNextClick.current = drag.current.moved;
    drag.current = null;
    if (menu.current?.hasPointerCapture(event.pointerId)) menu.current.releasePointerCapture(event.pointerId);
  };

  const style: CSSProperties | undefined = position && { ...position, right: 'auto', bottom: 'auto' };
  return {
    /** Calls `action`, unless the click is the end of a drag. */
    guardClick: (action: () => unknown) => () => {
      const isDragEnd = ignoreNextClick.current;
      ignoreNextClick.current = false;
      if (!isDragEnd) void action();
    },
    props: {
      ref: menu,
      style,
      onPointerDown,
      onPointerMove,
      onPointerUp: onPointerEnd,
      onPointerCancel: onPointerEnd,
    },
  };
}

const pageOf = (element: HTMLElement) => element.closest<HTMLElement>('.page') ?? element;
