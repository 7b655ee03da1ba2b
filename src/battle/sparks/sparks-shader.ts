/**
 * Holds the GLSL sources for the fire. The vertex shader passes corners through as clip
 * coordinates, and the fragment shader computes each pixel from `uTime` in seconds and
 * `uResolution` in canvas pixels. Moving layers of simplex noise shape flames and smoke; flames
 * fade from 210 px up and are gone at 420 px. `sparks` divides the plane into cells of 30 px that
 * rise 95 px per second, as `slowTime` runs at half speed, and a hash of the cell sets a spark's
 * size and lifetime. The brightest channel determines the opacity. `#version` must stay at the
 * very start of each string.
 */
export const SPARKS_VERTEX = `#version 300 es
in vec2 a_position;
void main() { gl_Position = vec4(a_position, 0.0, 1.0); }`;

/** A low fire with smoke and rising sparks. Lengths are in px. */
export const SPARKS_FRAGMENT = `#version 300 es
precision highp float;
uniform float uTime;
uniform vec2 uResolution;
out vec4 color;

const float TURN = 6.283185307;
const float FIRE_HEIGHT = 210.0;
const float CELL = 30.0;
const float RISE = 190.0;
// pow is undefined for negative bases and, with some exponents, for 0.
const float MIN_POW_BASE = 1e-5;

float permute(float x) { return mod((34.0 * x + 1.0) * x, 289.0); }

vec3 gradient(vec3 corner) {
  vec3 cell = mod(corner, 289.0);
  float hash = permute(permute(permute(cell.z) + cell.y) + cell.x);
  return vec3(mod(hash, 7.0), mod(floor(hash / 7.0), 7.0), floor(hash / 49.0)) / vec3(3.0, 3.0, 2.5) - 1.0;
}

float simplex(vec3 at) {
  vec3 cell = floor(at + dot(at, vec3(1.0 / 3.0)));
  vec3 near = at - cell + dot(cell, vec3(1.0 / 6.0));
  vec3 greater = step(near.yzx, near);
  vec3 less = (1.0 - greater).zxy;
  vec3 second = min(greater, less);
  vec3 third = max(greater, less);
  vec3 a = near - second + 1.0 / 6.0;
  vec3 b = near - third + 1.0 / 3.0;
  vec3 c = near - 0.5;
  vec4 weight = max(0.6 - vec4(dot(near, near), dot(a, a), dot(b, b), dot(c, c)), 0.0);
  weight *= weight;
  return 32.0 * dot(weight * weight, vec4(
    dot(gradient(cell), near),
    dot(gradient(cell + second), a),
    dot(gradient(cell + third), b),
    dot(gradient(cell + 1.0), c)
  ));
}

// Returns a value from 0 to 1.
float layeredNoise(vec3 at, int octaves) {
  float value = simplex(at);
  float weight = 1.0;
  for (int octave = 1; octave < octaves; octave++) {
    at *= 2.0;
    weight *= 0.4;
    value = mix(value, simplex(at), weight);
  }
  return (1.0 + value) / 2.0;
}

vec2 layeredNoisePair(vec3 at, int octaves) {
  return vec2(layeredNoise(at, octaves), layeredNoise(at + vec3(3984.293, 423.21, 5235.19), octaves));
}

float cellHash(vec2 cell) {
  vec2 part = fract(cell * vec2(5.3983, 5.4427));
  part += dot(part.yx, part + vec2(21.5351, 14.3137));
  return fract(part.x * part.y * 95.4337);
}

vec3 sparks(vec2 pixel, float slowTime, vec2 flow, float center) {
  vec2 at = pixel - vec2(0.0, RISE * slowTime);
  at += 100.0 * flow - CELL * layeredNoisePair(0.01 * vec3(at, CELL * uTime), 1);
  if (mod(at.y / CELL, 2.0) < 1.0) at.x += CELL / 2.0;
  vec2 cell = floor(at / CELL);
  float luck = cellHash(cell);
  float height = (cell.y + RISE * slowTime / CELL) / (24.0 - 20.0 * luck);
  float life = min(10.0 * (1.0 - min(height, 1.0)), 1.0);
  float size = center * center * luck * 0.08;
  if (life <= 0.0 || size <= 0.0) return vec3(0.0);
  float angle = 999.0 * luck * TURN + 2.0 * uTime;
  vec2 circling = (0.5 - size) * CELL * vec2(sin(angle), cos(angle));
  float distance = length(mod(at + circling, CELL) - CELL / 2.0);
  return life * max(0.0, 1.0 - distance / (size * CELL)) * vec3(1.0, 0.3, 0.0);
}

void main() {
  vec2 pixel = gl_FragCoord.xy;
  vec2 share = pixel / uResolution;
  float height = pixel.y / FIRE_HEIGHT;
  float fade = clamp(2.0 - height, 0.0, 1.0);
  float rising = max(min(height, 1.0), MIN_POW_BASE);
  float above = 1.0 - min(height, 1.0);
  float center = 1.0 - abs(2.0 * share.x - 1.0);
  float slowTime = 0.5 * uTime;

  vec3 place = vec3(0.01 * pixel + vec2(1223.0, 6434.0), 8425.0);
  vec2 flow = vec2(4.1 * (0.5 - share.x) * pow(above, 4.0), -2.0 * center * pow(above, 64.0));
  vec3 timing = slowTime * vec3(0.0, -1.7, 1.1) + vec3(flow, 0.0);
  vec2 shift = layeredNoisePair(place * vec3(2.4, 1.2, 2.4) + slowTime * vec3(0.01, -0.7, 1.3), 2);
  float noise = max(layeredNoise(place * vec3(2.0, 1.0, 1.0) + timing + vec3(0.4 * shift, 0.0), 3), MIN_POW_BASE);

  float flames = pow(rising, 0.3 * center) * pow(noise, 0.3 * center);
  float burning = fade * pow(max(1.0 - flames * flames * flames, 0.0), 8.0);
  vec3 fire = 1.5 * vec3(burning, pow(burning, 3.0), pow(burning, 6.0));
  float drifting = simplex(0.4 * place + timing * vec3(1.0, 1.0, 0.2));
  float smoke = 0.3 * pow(center, 3.0) * share.y * share.y * (0.5 + drifting / 2.0 + 0.4 * (1.0 - noise));

  vec3 light = max(fire, sparks(pixel, slowTime, flow, center)) + smoke;
  color = vec4(light, clamp(1.1 * max(light.r, max(light.g, light.b)), 0.0, 1.0));
}`;
