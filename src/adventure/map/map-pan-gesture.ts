import type { PointerEvent } from 'react';
import type { MapMover, MapPosition } from './map-pan';
import type { MapViewStore } from './map-view-store';

/** Shorter movements count as taps. */
const DRAG_START_PX = 5;

interface Drag {
  pointerId: number;
  origin: MapPosition;
  start: MapPosition;
  moved: boolean;
}

const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);

/** Moves the map with a CSS transform, which is faster than rendering it again. */
export class MapPanGesture implements MapMover {
  private position: MapPosition = { x: 0, y: 0 };
  private drag?: Drag;

  constructor(
    private readonly store: MapViewStore,
    private readonly layer: HTMLElement,
  ) {}

  getPosition() {
    return this.position;
  }
  private applyPosition({ x, y }: MapPosition) {
    const bounds = this.store.dragBounds;
    this.position = bounds
      ? { x: clamp(x, bounds.left, bounds.right), y: clamp(y, bounds.top, bounds.bottom) }
      : { x, y };
    this.layer.style.transform = `translate3d(${this.position.x}px, ${this.position.y}px, 0)`;
  }

  /** Does nothing while the player is dragging the map. */
  show(position: MapPosition) {
    if (!this.drag) this.applyPosition(position);
  }
  moveTowards({ x, y }: MapPosition, share: number) {
    const { position } = this;
    this.show({ x: position.x + (x - position.x) * share, y: position.y + (y - position.y) * share });
  }

  down({ isPrimary, button, pointerId, clientX, clientY }: PointerEvent) {
    if (!isPrimary || button) return;
    this.store.setMapPanDragged(false);
    this.drag = { pointerId, origin: this.position, start: { x: clientX, y: clientY }, moved: false };
  }

  move(event: PointerEvent) {
    const { pointerId, buttons, clientX, clientY, currentTarget } = event;
    const { drag } = this;
    if (drag?.pointerId !== pointerId) return;
    // The button was released outside the map, which then gets no `pointerup` event.
    if (!buttons) return this.up(event);
    const [x, y] = [clientX - drag.start.x, clientY - drag.start.y];
    if (!drag.moved) {
      if (x * x + y * y < DRAG_START_PX ** 2) return;
      drag.moved = true;
      this.store.setMapPanDragged(true);
      currentTarget.setPointerCapture(pointerId);
    }
    this.applyPosition({ x: drag.origin.x + x, y: drag.origin.y + y });
  }

  /** Doesn't reset `mapPanDragged`, so that the click at the end of a drag is ignored. */
  up({ pointerId }: PointerEvent) {
    if (this.drag?.pointerId !== pointerId) return;
    this.drag = undefined;
    this.store.setFocus(this.position);
  }
}
