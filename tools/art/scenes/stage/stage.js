/*
 * The constructor installs the mist and creates scene and camera, `add` collects objects, and
 * `paint` does the rendering. Each exposure goes into one float target, is added to a second one
 * with equal weight, and the sum passes through the postprocessing onto the canvas that `paint`
 * returns. Add all objects before painting, and paint a stage once, because `paint` leaves its
 * lamps in the scene.
 */
import * as THREE from 'three';
import { FullScreenQuad } from 'three/addons/postprocessing/Pass.js';
import { airColor, fillWithAir, skyDome } from './air.js';
import { postprocess } from './postprocess.js';

/**
 * Paints a scene as the average of many exposures. In each exposure, the lights come from slightly different
 * directions, and the picture is shifted by less than a pixel. This results in soft shadows and smooth edges.
 */
export class Stage {
  constructor({ width, height, air, camera, light = {}, focus, look = {} }) {
    // A global scale enlarges only the output: at 2, a picture of 720 x 1560 becomes 1440 x 3120
    // with the same framing.
    const print = globalThis.IMAGE_SCALE ?? 1;
    Object.assign(this, {
      width: Math.round(width * print),
      height: Math.round(height * print),
      air,
      light,
      focus,
      look,
    });
    fillWithAir(air);
    this.scene = new THREE.Scene();
    // This fog only switches on the fog code in the materials. Its color and distances have no
    // effect, because the replaced chunks ignore them.
    this.scene.fog = new THREE.Fog('#000');
    this.scene.add(skyDome(air));
    this.camera = new THREE.PerspectiveCamera(camera.fov, width / height, 0.5, 1500);
    this.camera.position.set(...camera.from);
    this.camera.lookAt(...camera.to);
    this.camera.updateMatrixWorld();
  }

  add(...things) {
    this.scene.add(...things);
  }

  /**
   * Returns the point of the ground that is visible at a point of the picture. (0, 0) is the top left corner, (1, 1)
   * the bottom right one.
   */
  groundAt(u, v, heightAt) {
    const ray = new THREE.Raycaster();
    ray.setFromCamera(new THREE.Vector2(u * 2 - 1, 1 - v * 2), this.camera);
    const { origin, direction } = ray.ray;
    // Steps along the ray until it is at or below the ground, so the result can lie up to 0.25
    // units past the surface. A ray into the sky ends in the error.
    for (let t = 1; t < 900; t += 0.25) {
      const p = origin.clone().addScaledVector(direction, t);
      if (p.y <= heightAt(p.x, p.z)) return p;
    }
    throw new Error(`No ground at ${u}, ${v}`);
  }

  #lamp(size) {
    const lamp = new THREE.DirectionalLight('#fff', 0);
    const r = this.focus.radius;
    lamp.castShadow = true;
    lamp.shadow.mapSize.set(size, size);
    lamp.shadow.bias = -0.0006;
    // A shadow texel covers 2r / size, so this offset is half a texel. With a radius of 40 and
    // 2048 texels it is about 0.02.
    lamp.shadow.normalBias = r / size;
    Object.assign(lamp.shadow.camera, { left: -r, right: r, top: r, bottom: -r, near: 1, far: r * 6 });
    lamp.target.position.set(...this.focus.at);
    this.scene.add(lamp, lamp.target);
    return lamp;
  }

  #aim(lamp, direction) {
    lamp.position.copy(lamp.target.position).addScaledVector(direction, this.focus.radius * 3);
  }

  paint(exposures) {
    const { width, height, scene, camera, air } = this;
    const renderer = new THREE.WebGLRenderer({ antialias: false, preserveDrawingBuffer: true });
    renderer.setSize(width, height);
    renderer.shadowMap.enabled = true;
    renderer.shadowMap.type = THREE.PCFShadowMap;
    const options = { type: THREE.FloatType, minFilter: THREE.LinearFilter, magFilter: THREE.LinearFilter };
    const single = new THREE.WebGLRenderTarget(width, height, {
      ...options,
      depthTexture: new THREE.DepthTexture(width, height),
    });
    const sum = new THREE.WebGLRenderTarget(width, height, { ...options, depthBuffer: false });
    // Adds a picture to the sum with the weight 1 / exposures, so 16 exposures count 0.0625 each.
    // The cap of 24 stops a single extremely bright sample from leaving a visible dot in the
    // average.
    const adder = new FullScreenQuad(
      new THREE.ShaderMaterial({
        uniforms: { map: { value: single.texture }, part: { value: 1 / exposures } },
        vertexShader: `varying vec2 vUv; void main() { vUv = uv; gl_Position = vec4(position.xy, 0.0, 1.0); }`,
        fragmentShader: `uniform sampler2D map; uniform float part; varying vec2 vUv; void main() { gl_FragColor = vec4(min(texture2D(map, vUv).rgb, vec3(24.0)) * part, part); }`,
        blending: THREE.CustomBlending,
        blendSrc: THREE.OneFactor,
        blendDst: THREE.OneFactor,
        depthTest: false,
        depthWrite: false,
      }),
    );

    const toSun = new THREE.Vector3(...(this.light.from ?? air.sun)).normalize();
    // Two axes perpendicular to the sunlight, along which the lamp is shifted. A light from
    // straight above would make both zero, and the lamp would not move.
    const side = new THREE.Vector3(0, 1, 0).cross(toSun).normalize();
    const up = toSun.clone().cross(side);
    const sun = this.#lamp(this.light.detail ?? 2048);
    const sky = this.#lamp(1024);
    sun.color.set(this.light.color ?? air.glow);
    sun.intensity = this.light.power ?? 3;
    const bounce = new THREE.HemisphereLight(
      this.light.above ?? air.middle,
      this.light.below ?? '#3a2a24',
      this.light.fill ?? 0.25,
    );
    scene.add(bounce);

    renderer.autoClear = true;
    const golden = Math.PI * (3 - Math.sqrt(5));
    for (let i = 0; i < exposures; i++) {
      // The square root spreads the points evenly over a disc instead of crowding them in the
      // center. With 4 exposures, the radii are 0.35, 0.61, 0.79 and 0.94 of the light size.
      const r = Math.sqrt((i + 0.5) / exposures) * (this.light.size ?? 0.035);
      this.#aim(
        sun,
        toSun
          .clone()
          .addScaledVector(side, Math.cos(i * golden) * r)
          .addScaledVector(up, Math.sin(i * golden) * r)
          .normalize(),
      );
      // Heights from 0.06 upward keep this lamp above the horizon. Evenly spread heights also
      // cover the dome evenly by area.
      const y = 0.06 + 0.94 * ((((i * 0.618034) % 1) + 1 / exposures / 2) % 1);
      const ring = Math.sqrt(1 - y * y);
      const from = new THREE.Vector3(Math.cos(i * golden) * ring, y, Math.sin(i * golden) * ring);
      this.#aim(sky, from);
      sky.color.copy(airColor(air, from));
      sky.intensity = (this.light.sky ?? 1) * Math.PI;
      camera.setViewOffset(
        width,
        height,
        ((i * 0.7548777) % 1) - 0.5,
        ((i * 0.5698403) % 1) - 0.5,
        width,
        height,
      );
      renderer.setRenderTarget(single);
      renderer.render(scene, camera);
      renderer.setRenderTarget(sum);
      // Only the first addition may clear the sum. Afterwards clearing is switched on again,
      // because the next exposure must start with an empty target.
      renderer.autoClear = i === 0;
      if (i === 0) renderer.setClearColor('#000', 0);
      adder.render(renderer);
      renderer.autoClear = true;
    }
    // The sun is projected with this camera next, so the shift of the last exposure must be gone.
    camera.clearViewOffset();
    postprocess({
      renderer,
      picture: sum,
      depth: single.depthTexture,
      camera,
      air,
      width,
      height,
      look: this.look,
    });
    return renderer.domElement;
  }
}
