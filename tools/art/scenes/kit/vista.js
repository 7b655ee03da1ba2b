/*
 * Fills the background and the open land of a scene with mountains, trees, rocks, clouds, light
 * beams and glowing specks. The large surfaces and the beams go straight to `stage`, while trees,
 * rocks and specks are added to the model `m`. Ridges and clouds shape the mesh from `ground` with
 * noise from `hills`; trees and rocks ask the caller's `height(x, z)` where the land lies.
 */
import * as THREE from 'three';
import { blend, ground, hills } from './ground.js';
import { fir, leafTree, rock } from './nature.js';

/** Rows of mountains in the background. `dip` makes the middle of a row lower. */
export function ridges(stage, rows, { seed = 5, color = '#4d4a63', snow = 999, random }) {
  const land = hills(seed);
  for (const { z, height, wide = 200, rough = 0.03, dip = 0, foot = -10, deep = 40 } of rows) {
    const tall = (x, back) => {
      // The factor is 1 - `dip` at x = 0 and returns towards 1 on both sides. With `wide` 200 and
      // `dip` 0.5 it is 0.5 in the centre and about 0.82 at x = 32.
      const middle = 1 - dip * Math.exp(-((x / (wide * 0.16)) ** 2));
      return (
        foot +
        (height - foot) *
          middle *
          (0.25 + 1.1 * land(x * rough + z, z * 0.1, 5) ** 1.4) *
          Math.sin(Math.min(back, 1) * Math.PI * 0.5)
      );
    };
    stage.add(
      ground({
        x: [-wide, wide],
        z: [z - deep, z],
        cell: deep / 9,
        random,
        // `back` is 0 at the front edge, where the slope starts from `foot`, and reaches 1 after
        // 60 percent of the depth, or 24 of 40 units. Behind that the sine stays at its peak, so
        // the row doesn't fall again.
        height: (x, zz) =>
          tall(x, (z - zz) / (deep * 0.6)) + (land(x * rough * 4, zz * 0.15) - 0.5) * height * 0.12,
        paint: (x, y) => blend(color, ['#dfe0f2', (y - snow) * 0.15]),
      }),
    );
  }
}

/** Plants trees where the ground isn't too steep and `free(x, z)` is true. */
export function plantTrees(
  m,
  {
    x,
    z,
    count,
    height,
    free = () => true,
    size = [0.8, 1.4],
    firs = ['#2f5a44', '#3a6547', '#2a4f48'],
    others = ['#a3532e', '#8a8238'],
    mix = 0.15,
    steep = 1.3,
  },
) {
  const { random } = m;
  // `count` is the number of tries, not of trees: a rejected spot isn't replaced by another.
  for (let i = 0; i < count; i++) {
    const [px, pz] = [random.between(...x), random.between(...z)];
    const y = height(px, pz);
    // The steepness is the sum of the height changes over 0.8 along x and along z. A slope of 0.8
    // both ways gives 1.28 and passes the default limit; 0.9 gives 1.44 and fails.
    if (!free(px, pz) || Math.abs(height(px + 0.8, pz) - y) + Math.abs(height(px, pz + 0.8) - y) > steep)
      continue;
    if (random() < mix) leafTree(m, [px, y, pz], random.between(...size), random.pick(others));
    else fir(m, [px, y, pz], random.between(...size), random.pick(firs));
  }
}

export function scatterRocks(
  m,
  { x, z, count, height, size = [0.1, 0.6], color = '#6c6470', free = () => true },
) {
  for (let i = 0; i < count; i++) {
    const [px, pz] = [m.random.between(...x), m.random.between(...z)];
    if (free(px, pz)) rock(m, [px, height(px, pz), pz], m.random.between(...size), color);
  }
}

/** A layer of clouds, seen from above. */
export function cloudSea(stage, { x, z, level, swell = 3, cell = 2.2, color = '#d8cfe6', random, seed = 2 }) {
  const land = hills(seed);
  // Folds the noise around 0.5, where the result is 0. The height below uses 1 minus this, so
  // clouds crest along the lines where the noise crosses 0.5, and squaring makes the crests
  // narrower.
  const billow = (px, pz) => Math.abs(land(px, pz, 3) - 0.5) * 2;
  const mesh = ground({
    x,
    z,
    cell,
    random,
    height: (px, pz) =>
      level +
      swell * (1 - billow(px * 0.055, pz * 0.08)) ** 2 +
      swell * 0.5 * (1 - billow(px * 0.16, pz * 0.2)),
    paint: () => new THREE.Color(color),
  });
  mesh.material.emissive = new THREE.Color(color).multiplyScalar(0.06);
  stage.add(mesh);
}

/** A beam of light between two points. It is brightest at its start or, if `fade` is 'both', in the middle. */
export function beam(stage, { from, to, radius = [1, 1], color = '#9fc8ff', power = 0.5, fade = 'end' }) {
  const [a, b] = [new THREE.Vector3(...from), new THREE.Vector3(...to)];
  const length = a.distanceTo(b);
  const tone = new THREE.Color(color).multiplyScalar(power);
  // Additive blending lets the beam only brighten what is behind it, and without depth writes it
  // doesn't hide other transparent things. `fade` picks a formula while the shader text is built,
  // so it can't be changed later.
  const material = new THREE.ShaderMaterial({
    transparent: true,
    blending: THREE.AdditiveBlending,
    depthWrite: false,
    uniforms: { tone: { value: tone } },
    vertexShader: `varying vec3 vNormal, vWay; varying float vT; void main() { vT = uv.y; vec4 p = modelViewMatrix * vec4(position, 1.0); vNormal = normalMatrix * normal; vWay = -p.xyz; gl_Position = projectionMatrix * p; }`,
    fragmentShader: `uniform vec3 tone; varying vec3 vNormal, vWay; varying float vT;
      void main() { float core = abs(dot(normalize(vNormal), normalize(vWay))); float along = ${fade === 'both' ? 'sin(vT * 3.14159)' : 'pow(1.0 - vT, 1.3) * smoothstep(0.0, 0.02, vT)'};
        gl_FragColor = vec4(tone * (pow(core, 3.0) * 0.8 + pow(core, 14.0) * 0.7) * along, 1.0); }`,
  });
  // The cylinder takes its top radius first, hence `radius[1]` for the `to` end. Moving it up by
  // half its length puts its base at the origin, so that the mesh can be placed and turned around
  // `from`.
  const mesh = new THREE.Mesh(
    new THREE.CylinderGeometry(radius[1], radius[0], length, 48, 1, true).translate(0, length / 2, 0),
    material,
  );
  mesh.position.copy(a);
  mesh.quaternion.setFromUnitVectors(new THREE.Vector3(0, 1, 0), b.clone().sub(a).normalize());
  mesh.renderOrder = 5;
  stage.add(mesh);
}

/** Adds glowing particles at random points in a box. */
export function particles(m, { x, y, z, count = 60, size = [0.03, 0.08], color = '#ffb45a', glow = 3 }) {
  // One shape serves for every speck; only size, place and brightness differ.
  const shape = new THREE.OctahedronGeometry(1, 0);
  for (let i = 0; i < count; i++)
    m.part(shape, color, [m.random.between(...x), m.random.between(...y), m.random.between(...z)], {
      size: m.random.between(...size),
      glow: glow * m.random.between(0.4, 1),
    });
}
