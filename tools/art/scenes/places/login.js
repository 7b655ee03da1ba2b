/*
 * Builds and paints the login scene for different formats: callers pass the size, the view angle,
 * the aim and the position of the knight, and the rest is shared. The far layers come first:
 * ridges and clouds go straight to the stage, while castle, rocks and dragons are collected in the
 * model m. The cliff is then shaped around knightAt, so it moves with the figure, and whatever
 * stands on it asks cliff() for its height.
 */
import { knight, dragon } from '../kit/figures.js';
import { brazier } from '../kit/fires.js';
import { blend, ground, hills } from '../kit/ground.js';
import { Model, createRandom } from '../kit/model.js';
import { banner } from '../kit/monuments.js';
import { crag } from '../kit/nature.js';
import { tower, wall } from '../kit/towers.js';
import { cloudSea, particles, ridges } from '../kit/vista.js';
import { Stage } from '../stage/stage.js';

/** The background of the login page: a knight on a cliff looks at a dark castle. */
export function loginScene({ width, height, fov, aim, knightAt, exposures }) {
  const air = {
    sun: [0.02, 0.2, -1],
    horizon: '#9c4a48',
    middle: '#43305e',
    zenith: '#0b1030',
    glow: '#ff7a3c',
    disc: '#ff9a5a',
    discSize: 0.0036,
    haze: 0.34,
    band: 0.3,
    power: 0.6,
    stars: 0.8,
    clouds: { amount: 0.62, light: '#ff9e6a', shade: '#4a3050', size: 2.6, seed: 8 },
    mist: { density: 0.0016, floor: -10, depth: 10, low: 0.004, banks: 0.7, size: 0.03 },
  };
  const stage = new Stage({
    width,
    height,
    air,
    camera: { fov, from: [0, 9, 30], to: aim },
    focus: { at: [0, 10, -45], radius: 85 },
    light: {
      from: [0.25, 0.42, -0.9],
      power: 4.5,
      color: '#ff9a5c',
      sky: 1.1,
      fill: 0.6,
      above: '#5f74d0',
      below: '#3a2030',
      size: 0.05,
    },
    look: {
      exposure: 1,
      bloom: 0.55,
      bar: 0.95,
      shafts: 0.4,
      vignette: 0.55,
      saturation: 0.94,
      shade: '#d5e0ff',
    },
  });
  // The ridges, the clouds, the castle roofs and the ground share this sequence, so a new order of
  // these steps changes their random values.
  const random = createRandom(4);
  const land = hills(9);
  ridges(
    stage,
    [
      { z: -190, height: 42, wide: 260, dip: 0.5 },
      { z: -120, height: 22, wide: 190, dip: 0.7 },
    ],
    { random, color: '#3f3a56', snow: 30 },
  );
  cloudSea(stage, {
    x: [-170, 170],
    z: [-180, 14],
    level: -9,
    swell: 5,
    cell: 1.8,
    color: '#7a7ea8',
    random,
  });

  const m = new Model(3);
  // The castle on its own mountain.
  m.at([0, -6, -78], { size: 2.5 }, () => {
    // Positions in this block are local to the castle, scaled by 2.5 and then moved: a height of
    // 4.6 ends up at -6 + 4.6 * 2.5 = 5.5.
    for (const [x, z, w, h] of [
      [0, 0, 7, 7],
      [-4.5, 1, 4, 5],
      [4.8, 0.6, 4.2, 5.4],
      [-8, 0, 3, 3.4],
      [8.4, 0.4, 3, 3.8],
    ])
      crag(m, [x, -2, z], w, h, '#3c3448');
    const dark = { wall: '#5a4c5c', trim: '#443a4a', roof: '#2f2c46' };
    tower(m, [0, 4.6, 0], { ...dark, r: 1.25, h: 6.5, style: 'bell', roofHeight: 5, rows: 4 });
    for (const [x, y, z, r, h] of [
      [-2.1, 4, 0.8, 0.75, 4.4],
      [2.1, 4, 0.8, 0.75, 5],
      [-3.7, 2.6, 1, 0.6, 3.4],
      [3.9, 2.8, 1.2, 0.62, 3.7],
      [-5.4, 2, 1.2, 0.5, 2.2],
      [5.8, 2.2, 1, 0.5, 2.4],
      [-1, 4.2, 2.2, 0.5, 2.6],
      [1, 4.2, 2.2, 0.5, 2.8],
    ])
      tower(m, [x, y, z], { ...dark, r, h, style: random() < 0.5 ? 'bell' : 'hat' });
    // Both walls end at height 4.2 and z = 3 and leave x from -0.8 to 0.8 open, a gap of 4 units
    // after scaling.
    wall(m, [-5.2, 2.6, 2], [-0.8, 4.2, 3], { height: 1, color: dark.wall, trim: dark.trim });
    wall(m, [0.8, 4.2, 3], [5.6, 2.8, 2], { height: 1, color: dark.wall, trim: dark.trim });
    m.lamp([0, 8, 4], '#ff9a4a', 60, 16);
  });
  for (const [x, z, w, h] of [
    [-24, -40, 5, 19],
    [-33, -30, 6, 14],
    [27, -46, 5, 17],
    [36, -34, 7, 21],
  ])
    crag(m, [x, -14, z], w, h, '#4a3f55');
  dragon(m, [-13, 27, -52], { size: 1.5, turn: 2.2, roll: 0.3, tilt: 0.12 });
  dragon(m, [16, 34, -75], { size: 1.2, turn: 0.8, roll: -0.3 });

  const [kx, ky, kz] = knightAt;
  // The top is nearly level up to out = 4.8 and then falls ever more steeply: 2 further out it is
  // already about 4.5 lower. Its center lies 6 from the knight towards the camera, so out is 3.72
  // at the knight before the noise, and the figure stands close to the edge. The last term fades
  // the small bumps to 0 at the knight's feet.
  const cliff = (x, z) => {
    const out = Math.hypot((x - kx) * 0.8, (z - kz - 6) * 0.62) + (land(x * 0.4, z * 0.4) - 0.5) * 3;
    return (
      ky -
      Math.max(0, out - 4.8) ** 1.6 * 1.5 -
      0.2 +
      (land(x * 0.8, z * 0.8) - 0.5) * 0.5 * Math.min(1, Math.hypot(x - kx, z - kz) * 0.4)
    );
  };
  stage.add(
    ground({
      x: [kx - 22, kx + 22],
      z: [kz - 10, kz + 20],
      cell: 0.6,
      random,
      height: cliff,
      paint: (x, y, z, steep) => blend('#4c4a44', ['#4f5a3a', 0.6 - steep], ['#463d4c', steep * 1.2]),
    }),
  );
  // The height comes from cliff() and not from ky, because the ground is at least 0.2 lower than
  // ky at this point.
  knight(m, [kx, cliff(kx, kz) + 0.02, kz], { size: 1.25, turn: Math.PI });
  banner(m, [kx - 2.2, cliff(kx - 2.2, kz + 0.6), kz + 0.6], {
    height: 4.2,
    width: 0.9,
    color: '#8c2b30',
    turn: 0.1,
  });
  brazier(m, [kx + 2.2, cliff(kx + 2.2, kz + 0.5), kz + 0.5], { size: 1, power: 12, reach: 9 });
  particles(m, {
    x: [-14, 14],
    y: [0, 24],
    z: [-20, 20],
    count: 120,
    size: [0.02, 0.06],
    color: '#ff9a4a',
    glow: 4,
  });
  stage.add(...m.meshes());
  return stage.paint(exposures);
}

export default (exposures) =>
  loginScene({
    width: 1600,
    height: 900,
    fov: 46,
    aim: [0, 12.5, -40],
    knightAt: [-7.5, 4.2, 13],
    exposures,
  });
