import * as THREE from 'three';

// Moves a shape up, so that its lower end is at height 0.
const raise = (shape, h) => shape.translate(0, h / 2, 0);

export const box = (w, h, d) => raise(new THREE.BoxGeometry(w, h, d), h);
export const cylinder = (top, foot, h, sides = 8) =>
  raise(new THREE.CylinderGeometry(top, foot, h, sides), h);
export const cone = (r, h, sides = 8) => raise(new THREE.ConeGeometry(r, h, sides), h);
export const sphere = (r, detail = 1) => new THREE.IcosahedronGeometry(r, detail);
export const gem = (r) => new THREE.OctahedronGeometry(r, 0);
export const ring = (r, thick, sides = 24, arc = Math.PI * 2) =>
  new THREE.TorusGeometry(r, thick, 5, sides, arc);

/** Creates a round body from pairs of radius and height. */
export const lathe = (profile, sides = 8) =>
  new THREE.LatheGeometry(
    profile.map(([r, h]) => new THREE.Vector2(Math.max(r, 0.0001), h)),
    sides,
  );

/** Creates a flat body from an outline (pairs of x and y). */
export function plate(outline, thick) {
  const shape = new THREE.Shape(outline.map(([x, y]) => new THREE.Vector2(x, y)));
  return new THREE.ExtrudeGeometry(shape, { depth: thick, bevelEnabled: false }).translate(0, 0, -thick / 2);
}

/** A gable roof. Its ridge is parallel to the z axis. */
export const gableRoof = (w, h, d) =>
  plate(
    [
      [-w / 2, 0],
      [w / 2, 0],
      [0, h],
    ],
    d,
  );

export function boulder(r, random, squash = 0.75, detail = 1) {
  const shape = sphere(r, detail);
  const p = shape.attributes.position;
  const moved = new Map();
  for (let i = 0; i < p.count; i++) {
    const key = `${p.getX(i).toFixed(3)},${p.getY(i).toFixed(3)},${p.getZ(i).toFixed(3)}`;
    if (!moved.has(key)) moved.set(key, random.between(0.74, 1.14));
    const k = moved.get(key);
    p.setXYZ(i, p.getX(i) * k, p.getY(i) * k * squash, p.getZ(i) * k);
  }
  return shape;
}

/** Creates a tube through points. Its radius changes from `from` to `to`. */
export function tube(points, from, to, sides = 5) {
  const curve = new THREE.CatmullRomCurve3(points.map((p) => new THREE.Vector3(...p)));
  const steps = Math.max(points.length * 2, 4);
  const shape = new THREE.TubeGeometry(curve, steps, 1, sides, false);
  const p = shape.attributes.position;
  const center = new THREE.Vector3();
  for (let i = 0; i <= steps; i++) {
    curve.getPointAt(i / steps, center);
    const r = from + (to - from) * (i / steps);
    for (let j = 0; j <= sides; j++) {
      const n = i * (sides + 1) + j;
      p.setXYZ(
        n,
        center.x + (p.getX(n) - center.x) * r,
        center.y + (p.getY(n) - center.y) * r,
        center.z + (p.getZ(n) - center.z) * r,
      );
    }
  }
  return shape;
}
