import type { PointerEvent } from 'react';
import type { MapPanLayer, MapPosition } from './map-pan';
import type { MapViewStore } from './map-view-store';

/** Squared pixels from which a touch moves the map. A shorter one is a tap. */
const DRAG_START = 25;

interface Drag {
  pointerId: number;
  origin: MapPosition;
  start: MapPosition;
  moved: boolean;
}

const clamp = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);

/** Moves the layer of a map under the finger, without anything being drawn anew. */
export class MapPanGesture implements MapPanLayer {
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

  /** Under the finger the map stays, even while the character walks on. */
  show(position: MapPosition) {
    if (!this.drag) this.applyPosition(position);
  }
  approach({ x, y }: MapPosition, share: number) {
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
    // Released beside the map, where a mouse that has hardly moved is not followed.
    if (!buttons) return this.up(event);
    const [x, y] = [clientX - drag.start.x, clientY - drag.start.y];
    if (!drag.moved) {
      if (x * x + y * y < DRAG_START) return;
      drag.moved = true;
      this.store.setMapPanDragged(true);
      currentTarget.setPointerCapture(pointerId);
    }
    this.applyPosition({ x: drag.origin.x + x, y: drag.origin.y + y });
  }

  /** What was moved stays marked as such, so that the tap which ends the drag opens nothing. */
  up({ pointerId }: PointerEvent) {
    if (this.drag?.pointerId !== pointerId) return;
    this.drag = undefined;
    this.store.setFocus(this.position);
  }
}
