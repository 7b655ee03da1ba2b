/*
 * Assembles an indoor scene: it merges the light settings with defaults for low, dense mist,
 * creates the stage, and lets `build` fill a model whose meshes are added last.
 */
import { hall } from '../kit/hall.js';
import { Model } from '../kit/model.js';
import { Stage } from './stage.js';
import { timeOfDay } from './time-of-day.js';

/** A hall without a ceiling. `build(m, stage)` adds objects. */
export function indoors({
  light = 'moon',
  tune,
  seed = 1,
  camera,
  focus = { at: [0, 6, -18], radius: 32 },
  room,
  calm = [0.5, 0.95, 0.45],
  size = [720, 1560],
  build,
}) {
  const set = timeOfDay(light, tune);
  const stage = new Stage({
    width: size[0],
    height: size[1],
    camera: { fov: 56, from: [0, 4.2, 11], to: [0, 5.6, -20], ...camera },
    focus,
    ...set,
    air: {
      ...set.air,
      mist: { density: 0.004, floor: 0, depth: 5, low: 0.02, banks: 0.7, size: 0.12, ...set.air.mist },
    },
    look: { calm, ...set.look },
  });
  // The stage already exists here, so `build` can add objects to it directly or query its camera.
  const m = new Model(seed);
  if (room) hall(m, room);
  build(m, stage);
  stage.add(...m.meshes());
  return stage;
}
