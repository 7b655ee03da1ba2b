let rects = new WeakMap<Element, DOMRect>();
let pending = 0;

/** Of a card on the screen, measured once a frame however many effects ask. */
export function getCachedRect(element: Element): DOMRect {
  let rect = rects.get(element);
  if (!rect) {
    rect = element.getBoundingClientRect();
    rects.set(element, rect);
    pending ||= requestAnimationFrame(clearRectCache);
  }
  return rect;
}

/** After cards have moved within a frame. */
export function clearRectCache() {
  if (!pending) return;
  cancelAnimationFrame(pending);
  pending = 0;
  rects = new WeakMap();
}
