/*
 * Describes a spire in the moonlight, with clouds hiding the ground. There is neither an area nor
 * mountains, so build supplies the surroundings itself: a rock under the spire, distant crags and
 * a cloud sea.
 */
import { bird } from '../kit/figures.js';
import { skySpire } from '../kit/landmarks-wild.js';
import { crag } from '../kit/nature.js';
import { beam, cloudSea } from '../kit/vista.js';
import { outdoors } from '../stage/outdoors.js';

/** The background of the tower, which rises above the clouds. */
export default (exposures) =>
  outdoors({
    light: 'moon',
    tune: { air: { sun: [-0.42, 0.5, -1], discSize: 0.0016 } },
    seed: 5,
    camera: { fov: 54, from: [0, 5, 21], to: [0, 11.5, 0] },
    focus: { at: [0, 10, -4], radius: 26 },
    area: null,
    mountains: [],
    build(m, stage) {
      m.at([0, 1.5, 0], { size: 1.35, turn: 0.2 }, () => skySpire(m));
      // Shares x and z with the spire and must move with it. Its base at -11 lies below the cloud
      // level of -4.5, as do those of the crags behind.
      crag(m, [0, -11, 0], 7, 16, '#4f4f66');
      for (const [x, z, w, h] of [
        [-12, -22, 5, 18],
        [15, -30, 6, 20],
        [-22, -44, 7, 26],
        [7, -14, 2.6, 10],
      ])
        crag(m, [x, -10, z], w, h, '#3f4260');
      // Starts high on the axis of the spire, so it has to follow changes to the spire's size.
      beam(stage, { from: [0, 21.5, 0], to: [0, 70, 0], radius: [0.5, 2.4], color: '#8fc8ff', power: 0.8 });
      cloudSea(stage, {
        x: [-90, 90],
        z: [-120, 16],
        level: -4.5,
        swell: 4.5,
        cell: 2,
        color: '#7f93c8',
        random: m.random,
      });
      for (let i = 0; i < 9; i++)
        bird(m, [m.random.between(-6, 6), m.random.between(9, 17), m.random.between(-3, 4)], {
          size: 0.22,
          turn: m.random() * 3,
        });
    },
  }).paint(exposures);
