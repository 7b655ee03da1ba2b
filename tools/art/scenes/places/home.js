/*
 * Paints a tall landscape that climbs from a sea to mountains. The picture positions of the places
 * are first cast through the camera onto a sloping plane, so the stage has to exist before spots
 * and river. Both then shape height(), and this one function sets the ground, the lanterns, the
 * trees and the bed of the river, which keeps them in contact with each other. Models are
 * collected in m, while createRiver() builds the flowing water as its own mesh.
 */
import * as THREE from 'three';
import { lantern } from '../kit/fires.js';
import { blend, ground, hills } from '../kit/ground.js';
import {
  airshipMooring,
  castle,
  goldenDome,
  huntersLodge,
  marketStreet,
  openArena,
  roadInn,
} from '../kit/landmarks-town.js';
import {
  hermitHut,
  skullRock,
  skySpire,
  summoningAltar,
  swordShrine,
  treasureNook,
  wildGate,
} from '../kit/landmarks-wild.js';
import { Model, createRandom } from '../kit/model.js';
import { fir, leafTree } from '../kit/nature.js';
import { ship } from '../kit/vessels.js';
import { water } from '../kit/water.js';
import { Stage } from '../stage/stage.js';

// The land rises towards the back. This way, distant places are high in the picture and not too small.
const SLOPE = 0.268;
const SEA = 19.5;
const land = hills(3);

/**
 * Position of each place: x in 1/1000 of the width, y in 1/2300 of the height, and the radius of the free area around
 * it. The game shows a label below each place.
 */
const SPOTS = {
  expedition: [280, 604, 6.5],
  boss: [537, 574, 9],
  tower: [757, 729, 5.5],
  adventure: [493, 836, 5.5],
  arena: [803, 1014, 6.5],
  altar: [488, 1062, 5.5],
  bounty: [177, 1067, 5],
  auction: [795, 1286, 4.6],
  trial: [468, 1376, 4.7],
  store: [768, 1482, 4],
  guild: [257, 1574, 5],
  travel: [528, 1576, 3.2],
  solitary: [693, 1754, 3],
  treasure: [337, 1754, 3],
};

/** The building at each place and its size. */
const LANDMARKS = {
  boss: [skullRock, 2.32],
  expedition: [airshipMooring, 1.65],
  tower: [skySpire, 1.52],
  adventure: [wildGate, 1.4],
  arena: [openArena, 1.28],
  altar: [summoningAltar, 1.4],
  bounty: [huntersLodge, 1.28],
  auction: [goldenDome, 1.16],
  trial: [swordShrine, 1.12],
  store: [marketStreet, 1.12],
  guild: [castle, 1.2],
  travel: [roadInn, 1.04],
  solitary: [hermitHut, 1.04],
  treasure: [treasureNook, 1.16],
};
export default function paint(exposures = 48) {
  const air = {
    sun: [-0.09, 0.07, -1],
    horizon: '#b98298',
    middle: '#6a5c9e',
    zenith: '#26327a',
    glow: '#ff8a58',
    haze: 0.3,
    band: 0.2,
    power: 0.85,
    stars: 0.6,
    clouds: { amount: 0.6, light: '#ffb893', shade: '#6a5590', seed: 3 },
    mist: {
      density: 0.0013,
      floor: SEA,
      depth: 16,
      low: 0.0034,
      banks: 0.9,
      size: 0.04,
      color: '#6a6fb4',
      sky: 0.35,
    },
  };
  // The camera looks down by 0.262 radians, and tan(0.262) is about 0.268, the same as SLOPE: the
  // line of sight sinks as fast as the plane rises, and they meet about 112 units away. 1656 / 720
  // is 2.3, so a unit of SPOTS is equally long in x and y.
  const stage = new Stage({
    width: 720,
    height: 1656,
    air,
    camera: { fov: 40, from: [0, 60, 0], to: [0, 60 - Math.tan(0.262) * 100, -100] },
    focus: { at: [0, 36, -115], radius: 85 },
    light: {
      from: [-0.62, 0.72, 0.12],
      power: 5.4,
      color: '#ffb98c',
      sky: 1.25,
      fill: 0.45,
      above: '#7f8ad8',
      below: '#4a3040',
      size: 0.05,
    },
    look: {
      exposure: 0.98,
      contrast: 0.6,
      bloom: 0.42,
      bar: 1,
      vignette: 0.4,
      saturation: 1.22,
      shade: '#d6e4ff',
      calm: [0.78, 1, 0.5],
    },
  });

  // Takes the place of the land while the spots are located, because height() itself needs the
  // spots.
  const plane = (x, z) => SLOPE * -z;
  const spots = Object.fromEntries(
    Object.entries(SPOTS).map(([name, [px, py, room]]) => {
      const p = stage.groundAt(px / 1000, py / 2300, plane);
      return [name, { at: [p.x, p.y, p.z], room }];
    }),
  );
  const places = Object.values(spots);

  // The river flows from the mountain of the world boss past the altar to the harbor.
  const river = new THREE.CatmullRomCurve3(
    [
      [620, 640],
      [640, 800],
      [630, 930],
      [655, 1110],
      [640, 1250],
      [600, 1400],
      [640, 1560],
      [600, 1700],
      [520, 1850],
      [500, 2000],
    ].map(([px, py]) => {
      const p = stage.groundAt(px / 1000, py / 2300, plane);
      return new THREE.Vector3(p.x, 0, p.z);
    }),
  ).getSpacedPoints(420);
  // toRiver() scans this whole list on each call, and height() calls it for each point, so a third
  // of the points saves much work.
  const course = river.filter((_, i) => i % 3 === 0);
  const toRiver = (x, z) =>
    Math.sqrt(course.reduce((least, p) => Math.min(least, (p.x - x) ** 2 + (p.z - z) ** 2), 1e9));

  const height = (x, z) => {
    const d = -z;
    // Cuts the slope into terraces 5.2 high. With a land value of 0.5 at d = 100, steps is 26.8 /
    // 5.2 = 5.15, so y starts as 5 * 5.2 = 26. A terrace is flat for 62% of its step and reaches
    // the next one at 95%.
    const steps = (d * SLOPE + land(x * 0.05, z * 0.05) * 6 - 3) / 5.2;
    let y = 5.2 * (Math.floor(steps) + THREE.MathUtils.smoothstep(steps - Math.floor(steps), 0.62, 0.95));
    y += (land(x * 0.16 + 40, z * 0.16) - 0.5) * 2.6;
    y += Math.max(0, Math.abs(x) - 12 - d * 0.14) * (0.45 + land(x * 0.1, z * 0.1) * 0.9);
    const back = THREE.MathUtils.smoothstep(d, 172, 235);
    y +=
      back *
        (land(x * 0.045 + 9, z * 0.02 + 2, 5) ** 2 * 95 - 12) *
        (1.25 - 0.5 * Math.exp(-((x + 14) ** 2) / 500)) -
      back * 6;
    // Levels the land for each building: up to 0.82 of the room it has the height of the spot,
    // then it blends out until 1.5. For a room of 5 that is 4.1 and 7.5. This has to follow the
    // terraces and mountains, or they would tilt the site again.
    for (const { at, room } of places) {
      const far = Math.hypot(x - at[0], z - at[2]) / room;
      if (far < 1.5) y += (at[1] - y) * (1 - THREE.MathUtils.smoothstep(far, 0.82, 1.5));
    }
    // Comes after the places, so the bed also cuts through their level areas. It is 1.9 deep in
    // the middle and runs out at 3.4.
    const bank = toRiver(x, z);
    if (bank < 3.4) y -= (1 - bank / 3.4) * 1.9;
    return y - THREE.MathUtils.smoothstep(78 - d, 0, 14) * 9;
  };

  // The ground, the lanterns and the trees draw from this one sequence in turn, so an extra draw
  // in an early step changes the later ones.
  const random = createRandom(11);
  stage.add(
    ground({
      x: [-75, 75],
      z: [-262, -52],
      cell: 1.15,
      height,
      random,
      paint: (x, y, z, steep) => {
        const patch = land(x * 0.12 + 5, z * 0.12);
        const grass = blend('#55703f', ['#7d7a3d', (patch - 0.45) * 3], ['#385a43', (0.5 - patch) * 3]);
        // Distance to the nearest place in units of its room: 0 at the center, 1 at the edge. The
        // weight 1.3 - worn * 1.25 is thus 1.3 at a building and only 0.05 at the edge.
        const worn = Math.min(...places.map(({ at, room }) => Math.hypot(x - at[0], z - at[2]) / room));
        return blend(
          grass,
          ['#a58a68', 1.3 - worn * 1.25],
          ['#565a61', steep * 1.5],
          ['#d8d3e0', (y - 62) * 0.09 * (1 - steep * 0.6)],
          ['#b39a78', (SEA + 1.1 - y) * 0.9],
        );
      },
    }),
  );

  const m = new Model(7);
  // Each name here needs an entry in SPOTS, or spots[name] is undefined and reading its position
  // throws.
  for (const [name, [landmark, size]] of Object.entries(LANDMARKS))
    m.at(spots[name].at, { size }, () => landmark(m));
  for (const [x, z, turn] of [
    [-7, -64, 0.5],
    [8, -66, 2.5],
  ])
    ship(m, [x, SEA + 0.25, z], { size: 1.1, turn });
  const way = ['treasure', 'guild', 'trial', 'altar', 'adventure', 'boss'].map((name) => spots[name].at);
  // Five lanterns divide each stretch into six parts, so none stands on a place itself.
  for (let i = 0; i + 1 < way.length; i++)
    for (let k = 1; k < 6; k++) {
      const [x, z] = [0, 2].map(
        (axis) => way[i][axis] + ((way[i + 1][axis] - way[i][axis]) * k) / 6 + random.between(-0.4, 0.4),
      );
      lantern(m, [x, height(x, z), z], { height: 1.3 });
    }

  // Trees grow everywhere except on steep slopes, at the river and near the places.
  const leaves = ['#2f5a44', '#3a6547', '#2a4f48', '#57703c'];
  // These are tries, not trees: a point that fails the test below is dropped without a
  // replacement.
  for (let i = 0; i < 15000; i++) {
    const [x, z] = [random.between(-62, 62), random.between(-215, -74)];
    const y = height(x, z);
    const steep = Math.abs(height(x + 0.8, z) - y) + Math.abs(height(x, z + 0.8) - y);
    const free = places.every(({ at, room }) => Math.hypot(x - at[0], z - at[2]) > room * 0.93);
    if (!free || steep > 1.5 || y < SEA + 0.8 || toRiver(x, z) < 2.6 || land(x * 0.09 + 20, z * 0.09) < 0.36)
      continue;
    if (y < 60 && random() < 0.16)
      leafTree(m, [x, y, z], random.between(0.7, 1.1), random.pick(['#b5762f', '#a3532e', '#8a8238']));
    else fir(m, [x, y, z], random.between(0.75, 1.35), random.pick(leaves));
  }
  stage.add(
    ...m.meshes(),
    createRiver(river, height),
    water({ at: [0, SEA, -60], size: [260, 90], color: '#1a2744', waves: 0.5, clear: 0.35 }),
  );
  return stage.paint(exposures);
}

/**
 * The river is dark where it is level, and white where it falls. It is wider than its bed, so that the land covers its
 * edges.
 */
function createRiver(points, height) {
  const STRIPS = 9;
  const [pool, foam] = [new THREE.Color('#2a5088'), new THREE.Color('#d5e4ff')];
  const levels = [];
  // The water lies 0.75 above the bed but must not rise downstream, so the level before caps each
  // one: beds of 30, 28 and 29 give 30.75, 28.75 and 28.75.
  for (const p of points) levels.push(Math.min(levels.at(-1) ?? Infinity, height(p.x, p.z) + 0.75));
  const even = (list, far) =>
    list.map((_, i) =>
      list.slice(Math.max(0, i - far), i + far + 1).reduce((a, b, __, { length }) => a + b / length, 0),
    );
  const smooth = even(levels, 2);
  const falls = even(
    levels.map((y, i) => levels[Math.max(i - 4, 0)] - (levels[i + 4] ?? y)),
    3,
  );
  // Ends with the first point below SEA. The course has to reach the sea: without such a level
  // findIndex returns -1 and no row is left.
  const rows = points.slice(0, levels.findIndex((y) => y < SEA) + 1).map((p, i, all) => {
    const next = all[Math.min(i + 1, all.length - 1)];
    const before = all[Math.max(i - 1, 0)];
    const side = new THREE.Vector3(next.z - before.z, 0, before.x - next.x).normalize();
    return Array.from({ length: STRIPS + 1 }, (_, k) => {
      const far = (k / STRIPS - 0.5) * 4.8;
      const streak = 0.25 + 1.1 * land(k * 2.3 + 60, i * 0.03 + 70, 1);
      // Foam starts at a fall of 0.5 over eight points and is full at 2.5 when streak is 1. The
      // look back by five points at 60% lets it trail on below a fall.
      const tone = pool
        .clone()
        .lerp(
          foam,
          THREE.MathUtils.clamp(
            (Math.max(falls[i], falls[Math.max(i - 5, 0)] * 0.6) - 0.5) * 0.5 * streak,
            0,
            1,
          ),
        );
      return { at: [p.x + side.x * far, Math.max(smooth[i], SEA), p.z + side.z * far], tone };
    });
  });
  const position = [];
  const color = [];
  // Makes two triangles per cell with unshared corners, so computeVertexNormals gives each
  // triangle its own flat normal.
  for (let i = 0; i + 1 < rows.length; i++)
    for (let k = 0; k < STRIPS; k++)
      for (const { at, tone } of [
        rows[i][k],
        rows[i][k + 1],
        rows[i + 1][k],
        rows[i + 1][k],
        rows[i][k + 1],
        rows[i + 1][k + 1],
      ]) {
        position.push(...at);
        color.push(tone.r, tone.g, tone.b);
      }
  const shape = new THREE.BufferGeometry();
  shape.setAttribute('position', new THREE.Float32BufferAttribute(position, 3));
  shape.setAttribute('color', new THREE.Float32BufferAttribute(color, 3));
  shape.computeVertexNormals();
  const mesh = new THREE.Mesh(
    shape,
    new THREE.MeshLambertMaterial({ vertexColors: true, side: THREE.DoubleSide, emissive: '#0c1c38' }),
  );
  mesh.receiveShadow = true;
  return mesh;
}
