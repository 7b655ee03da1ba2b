import { type CSSProperties, type PointerEvent, useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';

/** Marks what a finger scrolls instead of moving the menu. */
export const SCROLLING = 'data-scrolling';

/** A finger that moves less than this only taps. */
const DRAG_START_PX = 5;

interface Drag {
  pointerId: number;
  startX: number;
  startY: number;
  /** Of the menu inside its page when the finger came down. */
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

/** Below the player's bar, which would cover the menu. */
function placeInside(
  { left, top }: Record<'left' | 'top', number>,
  { offsetWidth, offsetHeight }: HTMLElement,
  page: HTMLElement,
) {
  const head = page.querySelector('header')?.offsetHeight ?? 0;
  const place = clampFabPosition(
    { left, top: top - head },
    { width: offsetWidth, height: offsetHeight },
    { width: page.clientWidth, height: page.clientHeight - head },
  );
  return { ...place, top: place.top + head };
}

/** Lets the player put a menu where it doesn't cover what is played with. */
export function useDraggableFab() {
  const menu = useRef<HTMLDivElement>(null);
  const drag = useRef<Drag>(null);
  const frame = useRef(0);
  const swallowClick = useRef(false);
  const [position, setPosition] = useState<Record<'left' | 'top', number>>();

  // What unfolds rises from its foot, as before it was moved, and stays inside a page that is turned.
  useEffect(() => {
    const element = menu.current!;
    const page = pageOf(element);
    let height = element.offsetHeight;
    const observer = new ResizeObserver(() => {
      // Behind another page it has no size.
      if (!element.offsetHeight) return;
      const risen = element.offsetHeight - height;
      height += risen;
      flushSync(() =>
        setPosition((last) => last && placeInside({ left: last.left, top: last.top - risen }, element, page)),
      );
    });
    observer.observe(element);
    observer.observe(page);
    return () => observer.disconnect();
  }, []);

  const onPointerDown = (event: PointerEvent<HTMLDivElement>) => {
    if (event.button !== 0 || !menu.current) return;
    swallowClick.current = false;
    // A mouse leaves the narrow menu with its first move; fingers are held by themselves.
    (event.target as Element).setPointerCapture(event.pointerId);
    const page = pageOf(menu.current).getBoundingClientRect();
    const own = menu.current.getBoundingClientRect();
    drag.current = {
      pointerId: event.pointerId,
      startX: event.clientX,
      startY: event.clientY,
      left: own.left - page.left,
      top: own.top - page.top,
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
      if (Math.abs(y) > Math.abs(x) && (event.target as Element).closest(`[${SCROLLING}]`)) return;
      current.moved = true;
      element.setPointerCapture(event.pointerId);
    }
    cancelAnimationFrame(frame.current);
    frame.current = requestAnimationFrame(() =>
      setPosition(placeInside({ left: current.left + x, top: current.top + y }, element, pageOf(element))),
    );
  };

  const onPointerEnd = (event: PointerEvent<HTMLDivElement>) => {
    if (event.pointerId !== drag.current?.pointerId) return;
    swallowClick.current = drag.current.moved;
    drag.current = null;
    if (menu.current?.hasPointerCapture(event.pointerId)) menu.current.releasePointerCapture(event.pointerId);
  };

  const style: CSSProperties | undefined = position && { ...position, right: 'auto', bottom: 'auto' };
  return {
    /** Runs a tap, but not the click that ends a drag. */
    guardClick: (action: () => unknown) => () => {
      const swallowed = swallowClick.current;
      swallowClick.current = false;
      if (!swallowed) void action();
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
