/*
 * Creates hilly ground as a single mesh with one flat color per triangle. `hills` supplies a
 * repeatable height function, and `blend` mixes colors. A scene passes functions for height and
 * color to `ground`, which first fixes all points and then builds the triangles from them. The
 * `random` it receives is used for the points first, then once per triangle, so the same sequence
 * gives the same ground.
 */
import * as THREE from 'three';

const smooth = (a, b, x) => THREE.MathUtils.smoothstep(x, a, b);

/** Returns a function that gives the height of hills at a point, from 0 to 1. The same seed gives the same hills. */
export function hills(seed = 0) {
  // Gives each grid corner a fixed pseudo-random value from 0 to just below 1. Subtracting the
  // floor keeps it positive for negative sines, too.
  const hash = (x, z) => {
    const s = Math.sin(x * 127.1 + z * 311.7 + seed * 74.7) * 43758.5453;
    return s - Math.floor(s);
  };
  const soft = (x, z) => {
    const [i, j] = [Math.floor(x), Math.floor(z)];
    // Eases the position within the cell, so that the slope is 0 at the corners and no creases
    // appear along the grid.
    const [u, v] = [x - i, z - j].map((t) => t * t * (3 - 2 * t));
    const [a, b, c, d] = [hash(i, j), hash(i + 1, j), hash(i, j + 1), hash(i + 1, j + 1)];
    return a + (b - a) * u + (c - a) * v + (a - b - c + d) * u * v;
  };
  // Adds finer and finer layers, each half as strong as the one before. With 4 octaves, the
  // weights add up to 1.875, and dividing by that keeps the result between 0 and 1. `octaves` must
  // be at least 1, or this divides 0 by 0.
  return (x, z, octaves = 4) => {
    let [sum, part, all] = [0, 1, 0];
    for (let i = 0; i < octaves; i++) {
      sum += soft(x, z) * part;
      all += part;
      part *= 0.5;
      x = x * 2.03 + 11.3;
      z = z * 2.03 + 5.7;
    }
    return sum / all;
  };
}

/**
 * Creates a landscape of triangles. `height(x, z)` returns the height of a point, `paint(x, y, z, steep)` its color.
 * `steep` is 0 on level ground and 1 on steep slopes.
 */
export function ground({ x: [x0, x1], z: [z0, z1], cell, height, paint, random }) {
  const nx = Math.round((x1 - x0) / cell);
  const nz = Math.round((z1 - z0) / cell);
  const points = [];
  for (let j = 0; j <= nz; j++)
    for (let i = 0; i <= nx; i++) {
      // Moves each point by at most 0.35 of a cell. Neighbors stay at least 0.3 of a cell apart
      // along the axis, so the triangles can't fold over.
      const x = x0 + (i + (random() - 0.5) * 0.7) * cell;
      const z = z0 + (j + (random() - 0.5) * 0.7) * cell;
      points.push([x, height(x, z), z]);
    }
  const position = [];
  const normal = [];
  const color = [];
  const [a, b, n] = [new THREE.Vector3(), new THREE.Vector3(), new THREE.Vector3()];
  const facet = (...corners) => {
    a.set(...corners[1]).sub(b.set(...corners[0]));
    // `n` only serves as scratch space here. It gets the normal in the next step, so these three
    // lines must keep their order.
    b.set(...corners[2]).sub(n.set(...corners[0]));
    n.copy(a).cross(b).normalize();
    const mid = [0, 1, 2].map((k) => (corners[0][k] + corners[1][k] + corners[2][k]) / 3);
    // The corners are ordered so that the normal points up. `n.y` is 1 on level ground, and
    // `steep` rises from 0 at a slope of about 28 degrees to 1 at about 63.
    const tone = paint(...mid, smooth(0.12, 0.55, 1 - n.y));
    const shade = 1 + (random() - 0.5) * 0.13;
    // Corners aren't shared between triangles. Each triangle keeps its own normal and color, which
    // gives the faceted look.
    for (const c of corners) {
      position.push(...c);
      normal.push(n.x, n.y, n.z);
      color.push(tone.r * shade, tone.g * shade, tone.b * shade);
    }
  };
  for (let j = 0; j < nz; j++)
    for (let i = 0; i < nx; i++) {
      const [p, q, r, s] = [
        points[j * (nx + 1) + i],
        points[j * (nx + 1) + i + 1],
        points[(j + 1) * (nx + 1) + i],
        points[(j + 1) * (nx + 1) + i + 1],
      ];
      // The diagonal changes direction from cell to cell. Otherwise, all the edges would line up
      // in one direction.
      if ((i + j) % 2) {
        facet(p, r, q);
        facet(q, r, s);
      } else {
        facet(p, r, s);
        facet(p, s, q);
      }
    }
  const shape = new THREE.BufferGeometry();
  shape.setAttribute('position', new THREE.Float32BufferAttribute(position, 3));
  shape.setAttribute('normal', new THREE.Float32BufferAttribute(normal, 3));
  shape.setAttribute('color', new THREE.Float32BufferAttribute(color, 3));
  const mesh = new THREE.Mesh(
    shape,
    new THREE.MeshLambertMaterial({ vertexColors: true, side: THREE.DoubleSide }),
  );
  mesh.castShadow = mesh.receiveShadow = true;
  return mesh;
}

/** Mixes colors: `blend('green', ['brown', 0.3])` is green with 30 % brown. */
export function blend(base, ...layers) {
  const c = new THREE.Color(base);
  // The layers are mixed in one after the other, so a later one also weakens those before it.
  for (const [color, weight] of layers) c.lerp(new THREE.Color(color), THREE.MathUtils.clamp(weight, 0, 1));
  return c;
}
