let rects = new WeakMap<Element, DOMRect>();
let pending = 0;

/** Measures an element at most once per frame, because many effects need the position of the same card. */
export function getCachedRect(element: Element): DOMRect {
  let rect = rects.get(element);
  if (!rect) {
    rect = element.getBoundingClientRect();
    rects.set(element, rect);
    pending ||= requestAnimationFrame(clearRectCache);
  }
  return rect;
}

/** Call it after cards have moved, to measure them again in the same frame. */
export function clearRectCache() {
  if (!pending) return;
  cancelAnimationFrame(pending);
  pending = 0;
  rects = new WeakMap();
}
