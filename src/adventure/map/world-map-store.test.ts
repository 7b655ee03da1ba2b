// @vitest-environment jsdom
import '@/inventory/register-tables';
import type { PointerEvent } from 'react';
import { expect, it } from 'vitest';
import { WORLD_REGION_ID } from './map-ids';
import { MapPanGesture } from './map-pan-gesture';
import { WorldMapStore } from './world-map-store';

/**
 * `buttons` is 1 while the main button is held and 0 when no button is pressed.
 */
const pointer = (clientX: number, buttons = 1) =>
  ({
    isPrimary: true,
    button: 0,
    buttons,
    pointerId: 1,
    clientX,
    clientY: 0,
    currentTarget: { setPointerCapture() {} },
  }) as unknown as PointerEvent;

// A movement of 4 px still counts as a tap, 5 px as a drag. The map then follows the pointer by
// the full distance, but its position stays between -678 and 0, so dragging 5000 px to the right
// leaves it at 0.
it.each([
  [4, false, 0],
  [-4, false, 0],
  [-5, true, -5],
  [-5000, true, -678],
  [5000, true, 0],
])('a movement of %i px drags the map: %s', async (distance, dragged, x) => {
  const store = new WorldMapStore(90_009);
  await store.enterRegionPreview(1009);
  store.updateMapStyle(300, 390);
  const pan = new MapPanGesture(store, document.createElement('div'));
  pan.down(pointer(100));
  pan.move(pointer(100 + distance));
  pan.up(pointer(100 + distance));
  expect([store.mapPanDragged, pan.getPosition().x]).toEqual([dragged, x]);
  pan.down(pointer(100));
  // The mouse returns after its button was released outside the map.
  pan.move(pointer(200, 0));
  // Pressing again has reset the drag, and the movement of 100 px without a pressed button leaves
  // the map where it was.
  expect([store.mapPanDragged, pan.getPosition().x]).toEqual([false, x]);
});

it("the world map opens with the player's region in the center", async () => {
  // Tile 90009 belongs to region 1009, so that region must have the focus.
  const store = new WorldMapStore(90_009);
  await store.enter();
  expect([store.mapId, store.tileMap.get(1009)!.focus]).toEqual([WORLD_REGION_ID, true]);
});
