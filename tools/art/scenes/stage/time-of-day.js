// Light at different times of day. Each has matching settings for the air, the lights and the final colors.

const DUSK = {
  air: {
    sun: [-0.25, 0.1, -1],
    horizon: '#9a5c4e',
    middle: '#3b3a72',
    zenith: '#0e1640',
    glow: '#ff8a50',
    haze: 0.26,
    band: 0.2,
    power: 0.55,
    stars: 0.8,
    clouds: { amount: 0.6, light: '#e8937a', shade: '#3c3868' },
  },
  light: {
    from: [-0.6, 0.6, 0.15],
    power: 3.6,
    color: '#ffb080',
    sky: 1.1,
    fill: 0.5,
    above: '#7080d8',
    below: '#3a2834',
  },
  look: { exposure: 1, bloom: 0.42, shade: '#d5e3ff' },
};
/**
 * The only preset with a `disc`, so the only one that draws the moon or sun itself. The visible
 * moon stands ahead of the camera, while `light.from` comes from higher up and further to the
 * side, so the shadows do not follow the disc exactly.
 */
const MOON = {
  air: {
    sun: [0.2, 0.38, -1],
    horizon: '#3c5a8e',
    middle: '#22356e',
    zenith: '#0a1030',
    glow: '#7fa0e0',
    disc: '#dfe8ff',
    discSize: 0.0022,
    haze: 0.22,
    band: 0.35,
    power: 0.75,
    stars: 2.2,
    clouds: { amount: 0.5, light: '#93abe0', shade: '#22305e' },
  },
  light: {
    from: [0.45, 0.75, -0.35],
    power: 2.6,
    color: '#a9c4ff',
    sky: 1.3,
    fill: 0.5,
    above: '#5a78c8',
    below: '#1a2038',
  },
  look: { exposure: 1.05, bloom: 0.5, shade: '#d8e6ff', saturation: 1.05 },
};
/**
 * With 0 stars the threshold is 1, which the hash never reaches. A cloud amount of 0.85 lets
 * clouds begin at a noise value of 0.4225, the lowest start of the presets.
 */
const FIRE = {
  air: {
    sun: [0, 0.04, -1],
    horizon: '#8a3222',
    middle: '#4a1f2e',
    zenith: '#120d1e',
    glow: '#ff6a2a',
    haze: 0.35,
    band: 0.3,
    power: 0.65,
    stars: 0,
    clouds: { amount: 0.85, light: '#d2552c', shade: '#26141e' },
  },
  light: {
    from: [-0.35, 0.6, -0.7],
    power: 3,
    color: '#ff8a4c',
    sky: 1,
    fill: 0.5,
    above: '#6a5a86',
    below: '#4a1a14',
  },
  look: { exposure: 1, bloom: 0.5, saturation: 0.98 },
};
/**
 * Without a `shade`, the postprocessing uses its own default tint for dark areas.
 */
const SNOW = {
  air: {
    sun: [-0.4, 0.2, -1],
    horizon: '#8fa6cc',
    middle: '#5470a8',
    zenith: '#1c2c5c',
    glow: '#ffd0b0',
    haze: 0.25,
    band: 0.3,
    power: 0.6,
    stars: 0.8,
    clouds: { amount: 0.55, light: '#e0dcf0', shade: '#5a6c9c' },
  },
  light: {
    from: [-0.6, 0.5, -0.1],
    power: 3,
    color: '#ffd4b0',
    sky: 1.3,
    fill: 0.5,
    above: '#8fb0f0',
    below: '#2c3a5c',
  },
  look: { exposure: 0.92, bloom: 0.4, saturation: 1.05 },
};
/**
 * Has the strongest haze: 0.4 scales the glow around the sun by 0.52 in the shader.
 */
const DAWN = {
  air: {
    sun: [0.3, 0.13, -1],
    horizon: '#c88a62',
    middle: '#4a68a8',
    zenith: '#23386e',
    glow: '#ffc080',
    haze: 0.4,
    band: 0.3,
    power: 0.7,
    stars: 0.2,
    clouds: { amount: 0.6, light: '#ffd8b0', shade: '#6d79a6' },
  },
  light: {
    from: [0.65, 0.55, 0.05],
    power: 3.8,
    color: '#ffcf9c',
    sky: 1.15,
    fill: 0.5,
    above: '#8fa8e8',
    below: '#403438',
  },
  look: { exposure: 0.95, bloom: 0.4, shade: '#dbe8ff' },
};

const TIMES_OF_DAY = { dusk: DUSK, moon: MOON, fire: FIRE, snow: SNOW, dawn: DAWN };

/** Returns the settings of a time of day, with the changes that a scene needs. */
export function timeOfDay(name, { air, light, look } = {}) {
  // An unknown name yields undefined, and reading its `air` below throws.
  const base = TIMES_OF_DAY[name];
  // Clouds are merged one level deeper, so a scene can change `amount` and keep both cloud colors.
  // Other nested values, such as `mist`, are replaced as a whole.
  return {
    air: { ...base.air, ...air, clouds: { ...base.air.clouds, ...air?.clouds } },
    light: { ...base.light, ...light },
    look: { ...base.look, ...look },
  };
}
