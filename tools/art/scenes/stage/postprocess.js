/*
 * Turns the averaged linear picture into the final image on the canvas. Bright areas are blurred
 * twice, first at half size and then, from that result, at an eighth, and rays are gathered from
 * the open sky if `shafts` is positive. The last pass adds these layers to the picture, grades the
 * sum and encodes it for the screen.
 */
import * as THREE from 'three';
import { FullScreenQuad } from 'three/addons/postprocessing/Pass.js';

const VERTEX = `varying vec2 vUv; void main() { vUv = uv; gl_Position = vec4(position.xy, 0.0, 1.0); }`;

const quad = (uniforms, fragment) =>
  new FullScreenQuad(
    new THREE.ShaderMaterial({
      uniforms: Object.fromEntries(Object.entries(uniforms).map(([name, value]) => [name, { value }])),
      vertexShader: VERTEX,
      fragmentShader: `varying vec2 vUv; ${fragment}`,
      depthTest: false,
      depthWrite: false,
    }),
  );

/**
 * Rejected samples still count in `all`, so a lone bright pixel gives a faint glow instead of a
 * full one. With a bar of 0.9, the brightness fades in between 0.9 and 1.801. The extra 0.001
 * keeps the two edges apart when the bar is 0.
 */
const BLUR = /* glsl */ `
  uniform sampler2D map; uniform vec2 way; uniform float bar;
  void main() {
    vec3 c = vec3(0.0); float all = 0.0;
    for (int i = -8; i <= 8; i++) {
      float w = exp(-float(i * i) / 22.0); vec3 p = texture2D(map, vUv + way * float(i)).rgb;
      float l = max(p.r, max(p.g, p.b)); c += p * w * smoothstep(bar, bar * 2.0 + 0.001, l); all += w;
    }
    gl_FragColor = vec4(c / all, 1.0);
  }`;

/**
 * Walks from the pixel to the sun in 60 steps and collects color only where the depth is that of
 * the empty background. Objects in between therefore leave dark streaks. Each step weighs 0.965
 * times the one before, and colors are capped at 2 so that the sun disc does not dominate.
 */
const RAYS = /* glsl */ `
  uniform sampler2D map; uniform sampler2D depth; uniform vec2 sun;
  void main() {
    vec2 stride = (sun - vUv) / 60.0; vec2 at = vUv; vec3 c = vec3(0.0); float w = 1.0;
    for (int i = 0; i < 60; i++) { at += stride; float open = step(0.99999, texture2D(depth, clamp(at, 0.002, 0.998)).r); c += open * w * min(texture2D(map, clamp(at, 0.002, 0.998)).rgb, vec3(2.0)); w *= 0.965; }
    gl_FragColor = vec4(c / 60.0, 1.0);
  }`;

/**
 * The tone curve runs once per channel, which pales bright colors, and once on the strongest
 * channel, which keeps their hue; the two are mixed. The shader encodes sRGB itself, because this
 * custom material gets no automatic conversion. Noise of at most half an 8-bit step hides banding.
 */
const GRADE = /* glsl */ `
  uniform sampler2D map, near, wide, rays; uniform float exposure, bloom, shafts, vignette, saturation, contrast; uniform vec3 shade, shine; uniform vec4 calm;
  vec3 film(vec3 x) { return clamp((x * (2.51 * x + 0.03)) / (x * (2.43 * x + 0.59) + 0.14), 0.0, 1.0); }
  float grain(vec2 p) { return fract(sin(dot(p, vec2(12.9898, 78.233))) * 43758.5453); }
  void main() {
    vec3 c = texture2D(map, vUv).rgb + bloom * (texture2D(near, vUv).rgb * 0.6 + texture2D(wide, vUv).rgb * 0.9) + shafts * texture2D(rays, vUv).rgb;
    c *= exposure;
    float top = max(c.r, max(c.g, c.b)) + 0.0001;
    c = mix(film(c), c / top * film(vec3(top)).r, 0.55);
    float l = dot(c, vec3(0.2126, 0.7152, 0.0722));
    c = mix(vec3(l), c, saturation);
    c *= mix(shade, shine, smoothstep(0.05, 0.75, l));
    c = mix(c, c * c * (3.0 - 2.0 * c), contrast);
    c *= 1.0 - vignette * smoothstep(0.35, 1.05, length((vUv - 0.5) * vec2(1.1, 1.25)) * 1.25);
    c *= mix(1.0, calm.z, smoothstep(calm.x, calm.y, 1.0 - vUv.y));
    c = mix(12.92 * c, 1.055 * pow(max(c, vec3(0.0001)), vec3(1.0 / 2.4)) - 0.055, step(0.0031308, c));
    gl_FragColor = vec4(c + (grain(gl_FragCoord.xy) - 0.5) / 255.0, 1.0);
  }`;

/** Adds a glow around bright areas and rays of sunlight, and corrects the colors. */
export function postprocess({ renderer, picture, depth, camera, air, width, height, look }) {
  const set = {
    exposure: 1,
    bloom: 0.35,
    bar: 0.9,
    shafts: 0,
    vignette: 0.45,
    saturation: 1.12,
    contrast: 0.25,
    ...look,
  };
  const target = (scale) =>
    new THREE.WebGLRenderTarget(Math.round(width / scale), Math.round(height / scale), {
      type: THREE.HalfFloatType,
      depthBuffer: false,
    });
  const blur = (source, scale, bar) => {
    const [a, b] = [target(scale), target(scale)];
    // The passes alternate between two targets, since a pass cannot read the texture it writes.
    // The second pair samples 2.5 texels apart and widens the blur cheaply. Only the first pass
    // applies the bar; later ones would cut away the soft edges.
    for (const [from, to, way, limit] of [
      [source, a, [scale / width, 0], bar],
      [a, b, [0, scale / height], 0],
      [b, a, [(2.5 * scale) / width, 0], 0],
      [a, b, [0, (2.5 * scale) / height], 0],
    ]) {
      renderer.setRenderTarget(to);
      quad({ map: from.texture, way: new THREE.Vector2(...way), bar: limit }, BLUR).render(renderer);
    }
    return b;
  };
  const near = blur(picture, 2, set.bar);
  const wide = blur(near, 8, 0);

  const rays = target(2);
  if (set.shafts > 0) {
    // A point 1000 units away lies within the camera's range of 1500. Projection yields -1 to 1,
    // which is then mapped to texture coordinates from 0 to 1.
    const sun = new THREE.Vector3(...air.sun)
      .normalize()
      .multiplyScalar(1000)
      .add(camera.position)
      .project(camera);
    renderer.setRenderTarget(rays);
    quad(
      { map: picture.texture, depth, sun: new THREE.Vector2(sun.x / 2 + 0.5, sun.y / 2 + 0.5) },
      RAYS,
    ).render(renderer);
  }
  const soft = set.shafts > 0 ? blur(rays, 3, 0) : rays;

  // Reads the hex digits as plain factors without sRGB decoding: '#e6ecff' multiplies red by
  // 0.902, green by 0.925 and blue by 1.
  const color = (c) => new THREE.Color().setStyle(c, THREE.LinearSRGBColorSpace);
  renderer.setRenderTarget(null);
  quad(
    {
      map: picture.texture,
      near: near.texture,
      wide: wide.texture,
      rays: soft.texture,
      exposure: set.exposure,
      bloom: set.bloom,
      shafts: set.shafts,
      vignette: set.vignette,
      saturation: set.saturation,
      contrast: set.contrast,
      shade: color(set.shade ?? '#e6ecff'),
      shine: color(set.shine ?? '#fff6ea'),
      calm: new THREE.Vector4(...(set.calm ?? [0, 1, 1]), 0),
    },
    GRADE,
  ).render(renderer);
}
