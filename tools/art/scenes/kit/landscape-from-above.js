import * as THREE from 'three';
import { outdoors } from '../stage/outdoors.js';
import { ground } from './ground.js';

// Pixels per unit of a map. The picture is the background of the map, so it uses the same units: a row is 1 unit high,
// and the top left corner is at (0, 0).
const UNIT = 28;

/** The camera looks down at this angle (in radians), so the ground looks shorter than it is. `toZ` corrects this. */
const ANGLE = 0.94;
export const toZ = (r) => r / Math.sin(ANGLE);
export const toR = (z) => z * Math.sin(ANGLE);

/** Without perspective, distant places are as large as near ones. */
function chartCamera([columns, rows], [beside, above]) {
  const [width, high] = [columns + 2 * beside, rows + 2 * above];
  const camera = new THREE.OrthographicCamera(-width / 2, width / 2, high / 2, -high / 2, 1, 200);
  const middle = [columns / 2, 0, toZ(rows / 2)];
  camera.position.set(middle[0], Math.sin(ANGLE) * 100, middle[2] + Math.cos(ANGLE) * 100);
  camera.lookAt(...middle);
  camera.updateMatrixWorld();
  return camera;
}

/**
 * A landscape from above. `grid` is the size of the map: [columns, rows]. `margin` is the size of the sea around it:
 * [width on the left and right, height above and below]. `build(m, on)` adds objects. `on(x, r)` returns the point on
 * the ground in row r.
 */
export const landscapeFromAbove = ({ seed, grid, margin, light, cell, height, paint, build }) =>
  outdoors({
    light: 'dawn',
    tune: {
      air: { mist: { density: 0, low: 0 }, power: 0.6 },
      light: { from: [0.7, 0.5, 0.25], power: 3, sky: 1.25, fill: 0.8, ...light },
      look: { exposure: 0.95, vignette: 0, saturation: 1.08 },
    },
    seed,
    size: grid.map((length, side) => (length + 2 * margin[side]) * UNIT),
    calm: [0, 1, 1],
    camera: { fov: 40, from: [0, 10, 0], to: [0, 0, 0] },
    focus: { at: [grid[0] / 2, 0, toZ(grid[1] / 2)], radius: grid[0] / 2 + 10.5 },
    area: null,
    mountains: [],
    build(m, stage) {
      stage.camera = chartCamera(grid, margin);
      const [wide, high] = [margin[0] + 2, margin[1] + 4];
      const [x, z] = [
        [-wide, grid[0] + wide],
        [toZ(-high), toZ(grid[1] + high)],
      ];
      stage.add(ground({ x, z, cell, height, paint, random: m.random }));
      build(m, (at, r) => [at, height(at, toZ(r)), toZ(r)]);
    },
  });
