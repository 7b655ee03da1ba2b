/*
 * Builds the sky and the mist from one description of the air, so that distant objects fade into
 * the color of the sky behind them. The settings are written into GLSL source as constants:
 * airGlsl produces the shader function, which skyDome uses for its own material and fillWithAir
 * puts into the fog chunks of three.js. The exported airColor computes a sky color in JavaScript,
 * so that a lamp can be tinted without reading pixels. Call fillWithAir before the first render,
 * because three.js resolves the chunks when it compiles a material.
 */
import * as THREE from 'three';

const vec = (c) => {
  const { r, g, b } = new THREE.Color(c);
  return `vec3(${r.toFixed(5)}, ${g.toFixed(5)}, ${b.toFixed(5)})`;
};
/**
 * The fixed decimals guarantee a decimal point: 1 becomes 1.00000. A bare 1 would be an integer in
 * GLSL, and arithmetic with floats would not compile.
 */
const num = (n) => Number(n).toFixed(5);

/**
 * airFbm adds five octaves with weights from 0.5 down to 0.03125, so its result stays below
 * 0.96875. Thresholds for clouds and mist banks must fit that range. The factor 2.03 and the
 * offset keep the lattices of the octaves from lining up.
 */
const NOISE = /* glsl */ `
  float airHash(vec3 p) { p = fract(p * 0.3183099 + 0.1); p *= 17.0; return fract(p.x * p.y * p.z * (p.x + p.y + p.z)); }
  float airNoise(vec3 x) {
    vec3 i = floor(x), f = fract(x); f = f * f * (3.0 - 2.0 * f);
    return mix(mix(mix(airHash(i), airHash(i + vec3(1,0,0)), f.x), mix(airHash(i + vec3(0,1,0)), airHash(i + vec3(1,1,0)), f.x), f.y),
               mix(mix(airHash(i + vec3(0,0,1)), airHash(i + vec3(1,0,1)), f.x), mix(airHash(i + vec3(0,1,1)), airHash(i + vec3(1,1,1)), f.x), f.y), f.z);
  }
  float airFbm(vec3 p) { float a = 0.5, s = 0.0; for (int i = 0; i < 5; i++) { s += a * airNoise(p); p = p * 2.03 + 7.1; a *= 0.5; } return s; }
`;

/** Returns shader code that calculates the color of the air in a direction. The sky and the mist use it. */
function airGlsl(air) {
  const sun = new THREE.Vector3(...air.sun).normalize();
  // Heights below the horizon count as 0 and keep the horizon color. The two gradients overlap:
  // with a band of 0.2, the middle color is reached at 0.2, but the zenith color already starts to
  // mix in at 0.1.
  return /* glsl */ `
    const vec3 SUN = vec3(${num(sun.x)}, ${num(sun.y)}, ${num(sun.z)});
    vec3 airColor(vec3 d) {
      float h = max(d.y, 0.0);
      vec3 c = mix(${vec(air.horizon)}, ${vec(air.middle)}, smoothstep(0.0, ${num(air.band ?? 0.28)}, h));
      c = mix(c, ${vec(air.zenith)}, smoothstep(${num((air.band ?? 0.28) * 0.5)}, 0.85, h));
      float s = max(dot(d, SUN), 0.0);
      float low = 0.2 + 0.8 * exp(-h * 7.0);
      c += ${vec(air.glow)} * (pow(s, 5.0) * low * ${num((air.haze ?? 0.3) * 1.3)} + pow(s, 40.0) * ${num((air.haze ?? 0.3) * 1.3)});
      return c * ${num(air.power ?? 1)};
    }`;
}

/** Calculates the same color as the shader function `airColor`, for lights. */
export function airColor(air, d) {
  const smooth = (a, b, x) => THREE.MathUtils.smoothstep(x, a, b);
  const h = Math.max(d.y, 0);
  const band = air.band ?? 0.28;
  const c = new THREE.Color(air.horizon).lerp(new THREE.Color(air.middle), smooth(0, band, h));
  c.lerp(new THREE.Color(air.zenith), smooth(band * 0.5, 0.85, h));
  // The glow for lamps is a single broad lobe around the sun. The narrow core with the power 40
  // exists only in the shader.
  const s = Math.max(d.dot(new THREE.Vector3(...air.sun).normalize()), 0);
  return c
    .add(new THREE.Color(air.glow).multiplyScalar((air.haze ?? 0.3) * s ** 5))
    .multiplyScalar(air.power ?? 1);
}

/**
 * Replaces the fog of all materials with mist. It is denser near the ground and has the color of the sky behind it. The
 * settings become constants in all shaders, so a page can paint only one scene.
 */
export function fillWithAir(air) {
  const mist = {
    density: 0.004,
    floor: 0,
    depth: 12,
    low: 0.02,
    banks: 0.6,
    size: 0.05,
    sky: 0.4,
    ...air.mist,
  };
  const chunk = THREE.ShaderChunk;
  chunk.fog_pars_vertex = `#ifdef USE_FOG\nvarying vec3 vAir;\n#endif`;
  chunk.fog_vertex = `#ifdef USE_FOG\nvAir = (modelMatrix * vec4(transformed, 1.0)).xyz;\n#endif`;
  // The term `low` is the integral along the view ray of a density that falls by a factor of e per
  // `depth` units of height. For an almost level ray the formula approaches 0 / 0, so its limit,
  // the plain distance, is used. The banks are sampled only at the surface point, not along the
  // way.
  chunk.fog_pars_fragment = `#ifdef USE_FOG\nvarying vec3 vAir;\nuniform vec3 fogColor;\n${NOISE}${airGlsl(air)}
    vec3 throughAir(vec3 c, vec3 at) {
      vec3 way = at - cameraPosition; float far = length(way); vec3 d = way / far;
      float rise = d.y / ${num(mist.depth)};
      float start = exp(-(cameraPosition.y - ${num(mist.floor)}) / ${num(mist.depth)});
      float low = start * (abs(rise * far) < 0.001 ? far : (1.0 - exp(-rise * far)) / rise);
      float bank = mix(1.0, smoothstep(0.3, 0.75, airFbm(at * ${num(mist.size)})) * 1.8, ${num(mist.banks)});
      float f = 1.0 - exp(-far * ${num(mist.density)} - low * ${num(mist.low)} * bank);
      vec3 a = airColor(normalize(vec3(d.x, max(d.y, 0.02), d.z)));
      a = mix(${vec(mist.color ?? air.middle)} * ${num(air.power ?? 1)}, a, ${num(mist.sky)});
      return mix(c, a, clamp(f, 0.0, 1.0));
    }\n#endif`;
  chunk.fog_fragment = `#ifdef USE_FOG\ngl_FragColor.rgb = throughAir(gl_FragColor.rgb, vAir);\n#endif`;
}

/** Creates the sky with clouds, stars, and the sun or the moon. */
export function skyDome(air) {
  const clouds = { amount: 0.5, size: 2.2, light: air.glow, shade: air.middle, ...air.clouds };
  // Using only the rotation of the view keeps the dome centered on the camera, and `p.xyww` puts
  // it at depth 1, behind everything. As it writes no depth, sky pixels keep the cleared value 1,
  // by which the sun rays recognize open sky. A star appears where a hash exceeds the threshold:
  // 2.2 stars give 0.99120, about 0.9% of the grid cells.
  const material = new THREE.ShaderMaterial({
    side: THREE.BackSide,
    depthWrite: false,
    vertexShader: `varying vec3 vDir; void main() { vDir = position; vec4 p = projectionMatrix * mat4(mat3(viewMatrix)) * vec4(position, 1.0); gl_Position = p.xyww; }`,
    fragmentShader: `varying vec3 vDir;${NOISE}${airGlsl(air)}
      void main() {
        vec3 d = normalize(vDir); vec3 c = airColor(d);
        float s = max(dot(d, SUN), 0.0);
        float up = smoothstep(0.0, 0.25, d.y);
        vec3 grid = floor(d * 180.0); float star = airHash(grid + 3.7);
        float spot = smoothstep(0.5, 0.0, length(fract(d * 180.0) - 0.5));
        c += vec3(0.8, 0.9, 1.0) * step(${num(1 - 0.004 * (air.stars ?? 0))}, star) * spot * up * 1.6 * airHash(grid);
        c += ${vec(air.disc ?? '#000')} * smoothstep(${num(1 - (air.discSize ?? 0.0006))}, ${num(1 - (air.discSize ?? 0.0006) * 0.8)}, s) * 6.0;
        vec3 p = vec3(d.x, d.y * 2.6, d.z) * ${num(clouds.size)} + ${num(clouds.seed ?? 0)};
        float n = airFbm(p + airFbm(p * 1.7) * 0.7), lit = airFbm(p + SUN * 0.22 + airFbm(p * 1.7) * 0.7);
        float cover = smoothstep(${num(0.72 - clouds.amount * 0.35)}, ${num(0.95 - clouds.amount * 0.35)}, n) * smoothstep(-0.02, 0.05, d.y);
        vec3 cloud = mix(${vec(clouds.shade)}, ${vec(clouds.light)} * (0.7 + 1.3 * pow(s, 4.0)), clamp((n - lit) * 5.0 + 0.35, 0.0, 1.0)) * ${num(air.power ?? 1)};
        gl_FragColor = vec4(mix(c, cloud, cover * 0.75), 1.0);
      }`,
  });
  const dome = new THREE.Mesh(new THREE.SphereGeometry(1, 48, 32), material);
  // Culling would test the unit sphere at its place in the world, although the shader draws it
  // around the camera.
  dome.frustumCulled = false;
  dome.renderOrder = -10;
  return dome;
}
