import * as THREE from 'three';

/** Returns a generator of random numbers (mulberry32). The same seed gives the same numbers. */
export function createRandom(seed) {
  let a = seed >>> 0;
  const random = () => {
    a = (a + 0x6d2b79f5) | 0;
    let t = Math.imul(a ^ (a >>> 15), 1 | a);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  random.between = (from, to) => from + random() * (to - from);
  random.pick = (list) => list[Math.floor(random() * list.length)];
  return random;
}

/**
 * Collects the parts of a scene. Each part is a shape with one color. In the end, all parts are combined into two
 * meshes: one that is lit by lamps, and one that glows.
 */
export class Model {
  constructor(seed = 1) {
    this.random = createRandom(seed);
    this.frame = new THREE.Matrix4();
    this.lit = { position: [], normal: [], color: [] };
    this.glowing = { position: [], color: [] };
    this.lamps = [];
  }

  /** Moves, rotates and scales everything that `build` adds. */
  at([x, y, z], { turn = 0, tilt = 0, roll = 0, size = 1 } = {}, build) {
    const before = this.frame;
    const scale = Array.isArray(size) ? new THREE.Vector3(...size) : new THREE.Vector3(size, size, size);
    this.frame = before
      .clone()
      .multiply(
        new THREE.Matrix4().compose(
          new THREE.Vector3(x, y, z),
          new THREE.Quaternion().setFromEuler(new THREE.Euler(tilt, turn, roll, 'YXZ')),
          scale,
        ),
      );
    build();
    this.frame = before;
  }

  /**
   * Adds a shape. `fade` darkens its lower end. `glow` is the strength of its own light. `vary` makes some of its
   * triangles brighter than others.
   */
  part(shape, color, at = [0, 0, 0], { fade = 0.18, glow = 0, vary = 0.07, ...pose } = {}) {
    const flat = shape.index ? shape.toNonIndexed() : shape;
    this.at(at, pose, () => {
      const p = flat.attributes.position;
      const store = glow ? this.glowing : this.lit;
      const tone = new THREE.Color(color);
      flat.computeBoundingBox();
      const { min, max } = flat.boundingBox;
      const corner = [new THREE.Vector3(), new THREE.Vector3(), new THREE.Vector3()];
      const normal = new THREE.Vector3();
      const flip = this.frame.determinant() < 0;
      for (let i = 0; i < p.count; i += 3) {
        const shade = 1 + (this.random() - 0.5) * 2 * vary;
        const heights = [0, 1, 2].map((k) => (p.getY(i + k) - min.y) / (max.y - min.y || 1));
        corner.forEach((c, k) => c.fromBufferAttribute(p, i + k).applyMatrix4(this.frame));
        normal.copy(corner[1]).sub(corner[0]).cross(corner[2].clone().sub(corner[0])).normalize();
        if (flip) normal.negate();
        for (const k of flip ? [0, 2, 1] : [0, 1, 2]) {
          store.position.push(corner[k].x, corner[k].y, corner[k].z);
          const f = glow ? glow : shade * (1 - fade * (1 - heights[k]));
          store.color.push(tone.r * f, tone.g * f, tone.b * f);
          if (!glow) store.normal.push(normal.x, normal.y, normal.z);
        }
      }
    });
  }

  /** Adds a light that reaches objects within a distance of `reach`. */
  lamp(at, color, power = 20, reach = 14) {
    const lamp = new THREE.PointLight(color, power, reach, 1.6);
    lamp.position.set(...at).applyMatrix4(this.frame);
    this.lamps.push(lamp);
  }

  meshes() {
    const geometry = ({ position, normal, color }) => {
      const g = new THREE.BufferGeometry();
      g.setAttribute('position', new THREE.Float32BufferAttribute(position, 3));
      if (normal) g.setAttribute('normal', new THREE.Float32BufferAttribute(normal, 3));
      g.setAttribute('color', new THREE.Float32BufferAttribute(color, 3));
      return g;
    };
    const body = new THREE.Mesh(
      geometry(this.lit),
      new THREE.MeshLambertMaterial({ vertexColors: true, side: THREE.DoubleSide }),
    );
    body.castShadow = body.receiveShadow = true;
    const shine = new THREE.Mesh(
      geometry(this.glowing),
      new THREE.MeshBasicMaterial({ vertexColors: true, side: THREE.DoubleSide }),
    );
    return [body, shine, ...this.lamps];
  }
}
