/*
 * Builds settlements and buildings out of ready-made pieces and plain colored shapes. Each
 * function adds its parts and lamps to the model `m` and returns nothing, so a caller can wrap the
 * call in `m.at` to move, turn or scale the result. In the [x, y, z] positions y points up; boxes,
 * cylinders and cones stand on their y, while spheres are centered on it. Glowing parts do not
 * light their surroundings, so several builders add a lamp too.
 */
import { flame, lantern } from './fires.js';
import { crates, house, stall, tent, wagon } from './houses.js';
import { arch, arena, banner } from './monuments.js';
import { sphere, box, cone, cylinder, lathe } from './shapes.js';
import { STONE, roof, tower, wall, windows } from './towers.js';
import { airship } from './vessels.js';

export function airshipMooring(m) {
  tower(m, [-1.6, 0, -0.6], { r: 0.55, h: 3, style: 'crown' });
  // The plank runs from x -1.5 to 0.9. Its left end is buried in the tower, whose radius of 0.55
  // reaches x -1.05.
  m.part(box(2.4, 0.14, 0.6), '#6b452f', [-0.3, 2.6, -0.6]);
  airship(m, [1.3, 3.9, 0], { size: 0.95, turn: -0.95 });
  tent(m, [0.6, 0, 1], { size: 0.6 });
  crates(m, [1.6, 0, 1.3], 5);
}

export function openArena(m) {
  arena(m, [0, 0, 0], { size: 1.12 });
}

export function huntersLodge(m) {
  house(m, [0.3, 0, -0.8], { w: 2.3, d: 1.9, h: 1.35, roof: '#4f5d3c', turn: 0.25 });
  for (let i = 0; i < 17; i++) {
    // Angle 0 points along +z. The posts cover 1.2 to 5.2, which leaves an opening of about 2.3
    // radians at the front. Dividing by 16, one less than the number of posts, puts the last post
    // exactly on 5.2.
    const a = 1.2 + (i / 16) * 4;
    m.part(cylinder(0.13, 0.16, 1.25, 5), '#6e4f38', [Math.sin(a) * 2.9, 0, Math.cos(a) * 2.7]);
    m.part(cone(0.13, 0.32, 5), '#8a6647', [Math.sin(a) * 2.9, 1.25, Math.cos(a) * 2.7]);
  }
  m.at([-1.9, 0, -1.2], {}, () => {
    for (const [x, z] of [
      [-0.4, -0.4],
      [0.4, -0.4],
      [-0.4, 0.4],
      [0.4, 0.4],
    ])
      m.part(cylinder(0.07, 0.09, 2.9, 5), '#5f4330', [x, 0, z]);
    // The cabin starts at 2.7, below the 2.9 tops of the legs, so no gap shows between them.
    m.part(box(1.2, 0.5, 1.2), '#7c5a40', [0, 2.7, 0]);
    roof(m, 'hat', 0.75, 1.1, '#4f5d3c', [0, 3.4, 0], 4);
    // The cabin is 1.2 deep, so this strip sticks out 0.02 at the front and back. With equal
    // depths the two faces would flicker.
    m.part(box(0.5, 0.25, 1.24), STONE.light, [0, 3.1, 0], { glow: 2 });
  });
  m.part(box(1.3, 0.9, 0.1), '#8f6b48', [1.7, 0.5, 1.4], { turn: -0.2 });
  for (let i = 0; i < 5; i++)
    m.part(box(0.22, 0.3, 0.04), '#eadbb6', [1.25 + i * 0.22, 0.65 + (i % 2) * 0.32, 1.5], { turn: -0.2 });
  flame(m, [0.2, 0, 1.7], 0.7);
  m.lamp([0.2, 1, 2], '#ff9a4a', 30, 8);
}

/** The auction house. */
export function goldenDome(m) {
  m.part(cylinder(2.5, 2.7, 0.35, 12), STONE.trim);
  m.part(cylinder(1.6, 1.6, 1.9, 12), '#c9b49a', [0, 0.35, 0]);
  windows(m, 1.6, [0.9], { count: 7, size: 0.34 });
  // The columns stand 30 degrees apart and end at 0.35 + 1.8 = 2.15, exactly where the slab
  // begins.
  for (let i = 0; i < 12; i++)
    m.part(cylinder(0.13, 0.16, 1.8, 6), '#ddcbb2', [
      Math.sin((i * Math.PI) / 6) * 2.1,
      0.35,
      Math.cos((i * Math.PI) / 6) * 2.1,
    ]);
  m.part(cylinder(2.35, 2.35, 0.28, 12), '#c9b49a', [0, 2.15, 0]);
  m.part(
    lathe(
      [
        [1.95, 0],
        [1.95, 0.3],
        [1.9, 0.9],
        [1.5, 1.6],
        [0.8, 2.05],
        [0.2, 2.2],
        [0.16, 2.7],
        [0, 3],
      ],
      12,
    ),
    '#d79a35',
    [0, 2.43, 0],
    { vary: 0.12 },
  );
  // The dome starts at 2.43 and is 3 high, so its tip at 5.43 ends inside this ball.
  m.part(sphere(0.17, 0), '#ffe09a', [0, 5.45, 0], { glow: 3 });
  banner(m, [-2.2, 0, 1.5], { color: '#6a3f8a', height: 2.2 });
  banner(m, [1.8, 0, 1.8], { color: '#6a3f8a', height: 2.2 });
  m.lamp([0, 1.5, 3], '#ffc070', 24, 8);
}

export function marketStreet(m) {
  house(m, [-0.9, 0, -1.5], { roof: '#94432f', w: 1.5, h: 1.25, turn: 0.25 });
  house(m, [1.1, 0, -1.7], { roof: '#2f6a72', w: 1.7, h: 1.45, turn: -0.2 });
  stall(m, [-1.6, 0, 0.8], { turn: 0.35 });
  stall(m, [0.25, 0, 1.1], { stripes: ['#2f7a86', '#efe0c0'] });
  stall(m, [2, 0, 0.6], { turn: -0.4, stripes: ['#c78a2e', '#f1e4c4'] });
  crates(m, [1.2, 0, 2], 6);
  m.lamp([0.2, 1.5, 2.2], '#ffb060', 30, 8);
}

/** The castle of the guilds. */
export function castle(m) {
  m.part(box(2.7, 2.7, 2), STONE.wall, [0, 0, -0.7], { fade: 0.3 });
  m.part(box(2.9, 0.25, 2.2), STONE.trim, [0, 2.6, -0.7]);
  for (const [x, z, r, h, s] of [
    [-1.6, 0.4, 0.5, 3.2, 'hat'],
    [1.6, 0.4, 0.5, 3.2, 'hat'],
    [-1.3, -1.7, 0.5, 4.4, 'bell'],
    [1.3, -1.7, 0.55, 5.2, 'bell'],
  ])
    tower(m, [x, 0, z], { r, h, style: s, roof: '#8f3434' });
  // Starts below the top of the keep (2.7), so the tower grows out of it without a gap.
  tower(m, [0, 2.5, -0.8], { r: 0.75, h: 2, style: 'double', roof: '#8f3434', roofHeight: 2.4 });
  arch(m, [0, 0, 0.42], { width: 0.9, height: 1.5, thick: 0.25, color: STONE.trim });
  // The front wall is at z 0.3 and this panel starts at 0.315, so it shows in front of the wall
  // but stays inside the depth of the arch.
  m.part(box(0.9, 1.2, 0.05), '#ffb35a', [0, 0, 0.34], { glow: 1.6 });
  // A banner's cloth hangs to the +x side of its pole. Moving the pole by -0.2 roughly centers the
  // cloth on x: for -0.9 it spans -1.1 to -0.65.
  for (const x of [-0.9, 0.9]) banner(m, [x - 0.2, 0.9, 0.4], { height: 1.7, color: '#a03438', width: 0.45 });
  wall(m, [-3.4, 0, 1.6], [-0.8, 0, 2.5], { height: 0.8 });
  wall(m, [0.8, 0, 2.5], [3.4, 0, 1.6], { height: 0.8 });
  for (const x of [-3.5, 3.5]) tower(m, [x, -0.2, 1.4], { r: 0.42, h: 1.5, style: 'hat', roof: '#8f3434' });
  m.lamp([0, 1.2, 2.4], '#ffac5a', 36, 8);
}

export function roadInn(m) {
  house(m, [-0.2, 0, -1.1], { w: 1.9, d: 1.6, h: 1.5, roof: '#3f5f86', turn: 0.1 });
  wagon(m, [-0.9, 0, 1], { turn: 1.2, size: 0.95 });
  m.part(cylinder(0.06, 0.08, 1.7, 5), '#5a3f2e', [1.6, 0, 0.9]);
  for (const [y, r] of [
    [1.35, 0.1],
    [1.02, -0.14],
  ])
    m.part(box(0.95, 0.22, 0.06), '#b0875a', [1.65, y, 0.95], { roll: r });
  lantern(m, [0.9, 0, 1.3], { power: 14 });
}
