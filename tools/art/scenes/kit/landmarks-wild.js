/*
 * Builds landmarks of the wilderness: rock formations, magical places and lonely shelters. Like
 * the town builders, each function only adds parts and lamps to the model `m`, in the frame that
 * is active at the call. Positions and heights are written as plain numbers that depend on each
 * other, so when one piece changes size, the pieces that rest on it must be moved by hand. Pieces
 * that touch are often sunk into each other a little to hide the joint.
 */
import { brazier, lantern } from './fires.js';
import { arch, chest, greatSword, stoneRing } from './monuments.js';
import { bareTree, crag, floatingGem, leafTree, rock } from './nature.js';
import { sphere, box, cone, cylinder, tube, lathe } from './shapes.js';
import { STONE, halo, roof, tower } from './towers.js';

export function skullRock(m) {
  crag(m, [-2.6, -1, -3.4], 2.6, 7.5, '#463a4c');
  crag(m, [2.4, -1, -3.8], 2.9, 8.6, '#40354a');
  m.part(
    lathe(
      [
        [1.5, 0],
        [1.75, 0.9],
        [2.15, 1.9],
        [1.95, 3],
        [1.2, 3.8],
        [0, 4.1],
      ],
      9,
    ),
    '#5a4a56',
    [0, 0, -0.6],
    { size: [1, 1, 0.85], fade: 0.3 },
  );
  for (const s of [-1, 1]) {
    // The horn starts at x 1.5, inside the skull, which is about 2 wide at this height, so its
    // open end is hidden. `s` mirrors the horn and the eye to the other side.
    m.part(
      tube(
        [
          [s * 1.5, 2.6, -0.6],
          [s * 3, 3.3, -0.4],
          [s * 3.7, 4.8, 0.2],
          [s * 3.1, 6, 0.7],
        ],
        0.5,
        0.04,
        6,
      ),
      '#cbb59a',
    );
    m.part(sphere(0.46, 0), '#ff5a1f', [s * 0.78, 2.05, 0.95], { glow: 3.2, size: [1.1, 0.8, 0.5] });
  }
  m.part(box(1.9, 0.75, 0.4), '#ff7a2a', [0, 0.1, 0.85], { glow: 2.2 });
  // A cone stands on its base, so half a turn makes it hang from 0.86 down to 0.24. The lower
  // teeth reach up to 0.52, so the two rows interlock.
  for (let i = 0; i < 6; i++)
    m.part(cone(0.17, 0.62, 4), '#d8c4a4', [(i - 2.5) * 0.35, 0.86, 1.12], { roll: Math.PI });
  for (let i = 0; i < 6; i++) m.part(cone(0.16, 0.5, 4), '#d8c4a4', [(i - 2.5) * 0.35, 0.02, 1.12]);
  m.lamp([0, 1.6, 3], '#ff6a2a', 120, 22);
}

export function skySpire(m) {
  tower(m, [0, 0, 0], { r: 1.05, h: 5.2, style: 'crown', rows: 3, sides: 10 });
  // The heights above this point are absolute. By its own numbers this tower ends near 5.9 + 4.1 +
  // 3.2 = 13.2, and the lower tip of the gem is at about 14.4, so the gem floats free.
  tower(m, [0, 5.9, 0], { r: 0.7, h: 4.1, style: 'bell', roof: '#3f6ea8', roofHeight: 3.2 });
  for (const [x, z, h] of [
    [-1.5, 0.5, 2.6],
    [1.45, 0.3, 3.4],
  ])
    tower(m, [x, 0, z], { r: 0.42, h, style: 'hat', roof: '#3f6ea8' });
  halo(m, [0, 8, 0], 1.7, '#8fd0ff', 2.2);
  halo(m, [0, 9.1, 0], 1.35, '#8fd0ff', 2.2, 0.04);
  floatingGem(m, [0, 15, 0], 0.42, '#a8dcff', 4);
  m.lamp([0, 8.6, 2], '#7fc0ff', 60, 14);
}

export function wildGate(m) {
  arch(m, [0, 0, 0], { width: 2.2, height: 3.5, thick: 0.7, color: '#9c9085' });
  arch(m, [-2.3, 0, -0.8], { width: 1.2, height: 2.2, thick: 0.45, turn: 0.5, color: '#8c8280' });
  for (const [x, z, s] of [
    [2.7, -0.6, 1.7],
    [-3.7, 0.3, 1.5],
    [2.2, -2, 1.9],
    [-1.2, -2.2, 2],
    [0.9, -2.6, 2.1],
  ])
    leafTree(m, [x, 0, z], s, '#7f8a3c');
  m.part(cylinder(0.06, 0.08, 1.3, 5), '#5a3f2e', [1.2, 0, 1.6]);
  m.part(box(0.9, 0.22, 0.06), '#a0784c', [1.35, 0.95, 1.64], { roll: 0.1 });
  m.part(box(0.8, 0.2, 0.06), '#a0784c', [1.05, 0.66, 1.64], { roll: -0.12 });
  brazier(m, [-1.5, 0, 1.4], { size: 0.8, power: 40, reach: 11 });
  m.lamp([0, 1.6, -1], '#7fe0a0', 40, 9);
  // Discs of light fill the gate. The smaller ones are brighter.
  for (let i = 0; i < 20; i++) {
    // The radius shrinks from 1.08 to 0.13, while the glow rises from 0.06 to about 1.32. The glow
    // must not start at 0, because `part` would then put the first disc into the mesh lit by
    // lamps.
    const r = 1.08 - i * 0.05;
    // The tilt turns the disc to face +z, and its local z becomes the vertical, so the factor 1.5
    // makes it a tall oval. Each disc is 0.01 further forward than the last; otherwise the larger
    // ones would cover or flicker through the smaller ones.
    m.part(cylinder(r, r, 0.02, 20), '#5fe0a0', [0, 1.75, -0.4 + i * 0.01], {
      tilt: Math.PI / 2,
      size: [1, 1, 1.5],
      glow: 0.06 + i * i * 0.0035,
      vary: 0,
    });
  }
}

export function summoningAltar(m) {
  m.part(cylinder(2.5, 2.7, 0.25, 16), STONE.wall);
  m.part(cylinder(1.75, 1.9, 0.5, 16), STONE.trim);
  // All three cylinders start at height 0, so only the top 0.05 of this one rises above the step
  // around it.
  m.part(cylinder(1.1, 1.1, 0.55, 16), '#b98aff', [0, 0, 0], { glow: 1.5 });
  stoneRing(m, [0, 0.25, 0], { radius: 2.2, count: 9, height: 1.9, light: '#c79bff' });
  floatingGem(m, [0, 2.5, 0], 0.75, '#d9b4ff', 3.4);
  halo(m, [0, 2.5, 0], 1.2, '#b98aff', 2.4);
  halo(m, [0, 1.5, 0], 1.5, '#b98aff', 1.6, 0.03);
  m.lamp([0, 2.4, 1.4], '#a070ff', 110, 14);
}

export function swordShrine(m) {
  m.part(cylinder(1.9, 2.2, 0.3, 10), STONE.trim);
  // Boulders are centered on their position, so the lower half of each rock sinks into the base.
  // Together they hide the tip of the sword.
  rock(m, [-0.55, 0.5, 0], 0.95, '#7a7080');
  rock(m, [0.6, 0.45, -0.1], 0.9, '#6d6475');
  greatSword(m, [0, 0.9, 0.1], { size: 1.15 });
  for (const x of [-1.6, 1.6]) brazier(m, [x, 0.25, 0.8], { size: 0.75, color: '#58b4ff', power: 22 });
}

export function hermitHut(m) {
  m.part(cylinder(1.1, 1.2, 1, 8), '#9c8a80', [-0.3, 0, -0.3]);
  roof(m, 'hat', 1.15, 1.7, '#5c4a6e', [-0.3, 1, -0.3]);
  m.part(box(0.42, 0.68, 0.08), STONE.light, [-0.3, 0.05, 0.86], { glow: 2 });
  bareTree(m, [1.3, 0, -0.5], 1.5, '#4a3a44');
  lantern(m, [0.75, 0, 0.95], { height: 1.2, power: 14 });
}

export function treasureNook(m) {
  // A crag has no underside, so its open foot is set below height 0.
  crag(m, [-1.6, -0.2, -1.3], 1.1, 2.4, '#66596a');
  crag(m, [1.5, -0.2, -1.5], 1.2, 2.9, '#5f5365');
  crag(m, [0, -0.2, -2], 1.2, 2.2, '#5a4f60');
  chest(m, [0, 0.05, 0], { size: 0.95 });
  m.lamp([0, 1.7, 0.8], '#ffa53a', 26, 8);
}
