/*
 * Renders a scene in floating-point pixels and converts them to bytes only at the end. Each layer
 * is rasterized at the full size of the canvas and then blended by a function for its kind, while
 * a group is first painted on its own canvas by the same recursive loop. Colors on a canvas are
 * premultiplied by alpha, but rasterized sources aren't, so the drawing functions multiply them.
 * The order of layers matters, because shadows, glows and light change what is already on the
 * canvas.
 */
import sharp from 'sharp';
import { blur, brushGrain } from './fields.mjs';

/**
 * Paints the layers of a scene from back to front. There are four kinds of layers:
 *
 * - `flat`: SVG that is painted as it is.
 * - `add`: SVG that brightens the layers below, like light.
 * - `form`: SVG that becomes a rounded relief with light and shadow. Its bright areas are higher than its dark ones.
 * - `group`: a list of layers that are combined into one figure. The figure casts a shadow and can have a `glow`.
 *
 * Lengths are in units of the scene. `scale` is the number of pixels per unit.
 */
export async function paint(scene, scale) {
  const width = Math.round(scene.width * scale);
  const height = Math.round(scene.height * scale);
  const canvas = createCanvas(width, height);
  await paintLayers(canvas, scene.layers, scene, scale);
  // Clip last, so that shadows and outlines beyond the shape are cut off too.
  if (scene.clip) clipTo(canvas, await rasterize(scene.clip, scene, width, height));
  return sharp(toBytes(canvas.rgba), { raw: { width, height, channels: 4 } });
}

const createCanvas = (width, height) => ({ width, height, rgba: new Float32Array(width * height * 4) });

async function paintLayers(canvas, layers, scene, scale) {
  const { width, height } = canvas;
  for (const layer of layers) {
    if (layer.group) {
      // On a canvas of its own, the shadows of the inner layers fall only on the group itself. The
      // shadow of the whole figure follows in `drawFigure`.
      const apart = createCanvas(width, height);
      await paintLayers(apart, layer.group, scene, scale);
      drawFigure(canvas, apart, layer, scale);
      continue;
    }
    const source = await rasterize(layer.flat ?? layer.add ?? layer.form, scene, width, height);
    if (layer.form) drawForm(canvas, source, layer, scene, scale);
    else if (layer.add) drawLight(canvas, source, layer.opacity ?? 1);
    else drawFlat(canvas, source, layer.opacity ?? 1);
  }
}

/** Adds a figure with a shadow and, optionally, a glow around its outline. */
function drawFigure({ width, height, rgba }, { rgba: figure }, { glow }, scale) {
  const mask = new Float32Array(width * height);
  for (let i = 0; i < mask.length; i++) mask[i] = figure[i * 4 + 3];
  const shade = blur(mask, width, height, 7 * scale);
  // Without a glow, `light` is never used, so a second blur is saved.
  const light = glow ? blur(mask, width, height, glow.size * scale) : mask;
  for (let i = 0; i < mask.length; i++) {
    const q = i * 4;
    const keep = 1 - mask[i];
    const shine = glow ? Math.min(1, light[i] * glow.strength) : 0;
    for (let c = 0; c < 3; c++) {
      // Darken by up to 60% first, then let the glow shine over the shadow. The factor `1 - below`
      // keeps the glow from going beyond its own color.
      let below = rgba[q + c] * (1 - shade[i] * 0.6);
      if (glow) below += glow.color[c] * shine * (1 - below);
      // The figure is already premultiplied, so its color is added without multiplying it by the
      // mask again.
      rgba[q + c] = below * keep + figure[q + c];
    }
    rgba[q + 3] = rgba[q + 3] * keep + mask[i];
  }
}

function clipTo({ rgba }, shape) {
  // `i | 3` is the index of the alpha value of the same pixel: 8 to 11 all give 11. Scaling all
  // four channels alike keeps the colors premultiplied.
  for (let i = 0; i < rgba.length; i++) rgba[i] *= shape[i | 3] / 255;
}

async function rasterize(svg, scene, width, height) {
  // The `viewBox` converts scene units to pixels. Each layer is a separate document, so the shared
  // `defs` have to be repeated in each one.
  const text = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 ${scene.width} ${scene.height}"><defs>${scene.defs ?? ''}</defs>${svg}</svg>`;
  const { data } = await sharp(Buffer.from(text)).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  return data;
}

function drawFlat({ rgba }, source, opacity) {
  for (let i = 0; i < rgba.length; i += 4) {
    const alpha = (source[i + 3] / 255) * opacity;
    if (alpha === 0) continue;
    const keep = 1 - alpha;
    rgba[i] = rgba[i] * keep + (source[i] / 255) * alpha;
    rgba[i + 1] = rgba[i + 1] * keep + (source[i + 1] / 255) * alpha;
    rgba[i + 2] = rgba[i + 2] * keep + (source[i + 2] / 255) * alpha;
    rgba[i + 3] = rgba[i + 3] * keep + alpha;
  }
}

/** Adds light with the blend mode "screen", so that bright areas are never overexposed. */
function drawLight({ rgba }, source, opacity) {
  for (let i = 0; i < rgba.length; i += 4) {
    const alpha = (source[i + 3] / 255) * opacity;
    if (alpha === 0) continue;
    for (let c = 0; c < 3; c++) {
      const light = (source[i + c] / 255) * alpha;
      // Equals 1 - (1 - a)(1 - b). For example, 0.6 and 0.5 give 0.8, not 1.1.
      rgba[i + c] = rgba[i + c] + light - rgba[i + c] * light;
    }
    // Light also raises the alpha value. Otherwise, it would be invisible where nothing has been
    // painted yet.
    rgba[i + 3] = Math.max(rgba[i + 3], rgba[i + 3] + alpha * (1 - rgba[i + 3]));
  }
}

/**
 * In directions, x points right, y down and z toward the viewer, so the key light comes from the
 * upper left. A scene or layer replaces whole entries of this object.
 */
const DEFAULT_LIGHT = {
  key: [-0.5, -0.62, 0.6],
  keyColor: [1.06, 0.99, 0.87],
  sky: [0.36, 0.36, 0.45],
  ground: [0.2, 0.16, 0.22],
  fill: [0.78, 0.12, 0.45],
  fillColor: [0.16, 0.2, 0.32],
  rim: [0.8, -0.25],
  rimColor: [0.5, 0.6, 0.9],
};

const FLESH_LIGHT = [0.34, 0.06, 0.02];

const DEFAULT_FORM = {
  depth: 8,
  gloss: 0.15,
  shine: 18,
  rim: 0.8,
  carve: 0.5,
  grain: 0.1,
  outline: 1.1,
  flesh: 0,
  shadow: 0.55,
  shadowX: 2.5,
  shadowY: 4,
  shadowBlur: 4,
};

function drawForm(canvas, source, layer, scene, scale) {
  const { width, height, rgba } = canvas;
  const size = width * height;
  // Later objects win: the layer overrides the scene, which overrides the defaults.
  const form = { ...DEFAULT_FORM, ...scene.form, ...layer };
  const light = { ...DEFAULT_LIGHT, ...scene.light, ...layer.light };
  const mask = new Float32Array(size);
  let any = false;
  for (let i = 0; i < size; i++) {
    mask[i] = source[i * 4 + 3] / 255;
    if (mask[i] > 0) any = true;
  }
  if (!any) return;

  const depth = form.depth * scale;
  const relief = reliefOf(mask, source, width, height, depth, form.carve * scale);
  // The shadow and the outline must be painted before the body, which then covers their inner
  // part.
  if (form.shadow > 0) castShadow(canvas, mask, form, scale);
  if (form.outline > 0) drawOutline(canvas, mask, form, scale);

  const grain = brushGrain();
  const [kx, ky, kz] = normalize(light.key);
  const [fx, fy, fz] = normalize(light.fill);
  // The vector halfway between the key light and the viewer, who looks along z. The closer a
  // normal is to it, the stronger the highlight; `shine` is the exponent, so larger values make
  // the highlight smaller.
  const half = normalize([kx, ky, kz + 1]);
  const rimLength = Math.hypot(...light.rim) || 1;
  const rimX = light.rim[0] / rimLength;
  const rimY = light.rim[1] / rimLength;
  // The grain repeats every 120 scene units at any scale. With a scale of 2, 240 pixels cover its
  // 256 values.
  const step = 256 / (120 * scale);

  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const p = y * width + x;
      const alpha = mask[p];
      if (alpha === 0) continue;
      // At the border of the canvas, the pixel stands in for its missing neighbor, so that no
      // value from another row is read.
      const left = relief[x > 0 ? p - 1 : p];
      const right = relief[x < width - 1 ? p + 1 : p];
      const up = relief[y > 0 ? p - width : p];
      const down = relief[y < height - 1 ? p + width : p];
      const brush = grain[(((y * step) | 0) & 255) * 256 + (((x * step) | 0) & 255)] - 0.5;
      // Heights and distances are both in pixels, so half the difference of the neighbors is the
      // slope. The surface normal leans toward the lower side, and the grain tilts it a little.
      let nx = (left - right) * 0.5 + brush * form.grain * 1.4;
      let ny = (up - down) * 0.5 + brush * form.grain;
      const length = Math.sqrt(nx * nx + ny * ny + 1);
      nx /= length;
      ny /= length;
      const nz = 1 / length;

      const direct = nx * kx + ny * ky + nz * kz;
      // Make the change from light to shadow sharper, as in a painting.
      const soft = Math.max(0, direct);
      const lit = soft * 0.7 + smooth(0.35, 0.62, soft) * 0.3;
      const fill = Math.max(0, nx * fx + ny * fy + nz * fz);
      // 1 for surfaces that face up and 0 for those that face down. It blends the ambient light
      // from `ground` to `sky`.
      const above = 0.5 - ny * 0.5;
      const shine =
        form.gloss * Math.pow(Math.max(0, nx * half[0] + ny * half[1] + nz * half[2]), form.shine);
      // 0 on flat areas and close to 1 on steep ones, which limits the rim light to the edges of
      // the shape.
      const edge = 1 - nz;
      const rim = form.rim * smooth(0.18, 0.62, edge) * Math.max(0, nx * rimX + ny * rimY);
      const texture = 1 + brush * form.grain * 1.6;

      const q = p * 4;
      const keep = 1 - alpha;
      // Skin is redder where light changes to shadow.
      const blood = form.flesh * Math.max(0, lit * (1 - lit)) * 4;
      const gray = (source[q] * 0.3 + source[q + 1] * 0.55 + source[q + 2] * 0.15) / 255;
      // Shadows need more saturation. Otherwise, they look gray.
      const saturation = 1.08 + 0.5 * (1 - lit);
      for (let c = 0; c < 3; c++) {
        // Moves the channel away from gray, which can make it negative. With a gray of 0.5, no
        // direct light and a channel of 0.2, the saturation of 1.58 gives about 0.03.
        const tone = Math.max(0, gray + (source[q + c] / 255 - gray) * saturation);
        const ambient = light.ground[c] + (light.sky[c] - light.ground[c]) * above;
        // The color of the surface multiplies the diffuse light, but the highlight and the rim are
        // added on top, so they also show on dark material.
        const value =
          tone * (ambient + light.keyColor[c] * lit + light.fillColor[c] * fill) * texture +
          shine * light.keyColor[c] +
          rim * light.rimColor[c] +
          blood * FLESH_LIGHT[c] * tone;
        rgba[q + c] = rgba[q + c] * keep + compressHighlights(value) * alpha;
      }
      rgba[q + 3] = rgba[q + 3] * keep + alpha;
    }
  }
}

/** Returns the height of each pixel of a relief. The shape rises at its edge and is flat after `depth` pixels. */
function reliefOf(mask, source, width, height, depth, carve) {
  const near = blur(mask, width, height, depth * 0.35);
  const far = blur(mask, width, height, depth);
  const relief = new Float32Array(mask.length);
  for (let i = 0; i < relief.length; i++) {
    if (mask[i] === 0) continue;
    // Near a straight edge, the blurred mask is about 0.5, so this is 0 at the edge and 1 far
    // inside. The square root below makes the rise steep at first and then round. Far inside, the
    // height is 1.2 times `depth`.
    const a = Math.max(0, near[i] * 2 - 1);
    const b = Math.max(0, far[i] * 2 - 1);
    relief[i] = depth * (0.3 * Math.sqrt(a) + 0.9 * Math.sqrt(b));
  }
  if (carve > 0) {
    const tone = new Float32Array(mask.length);
    for (let i = 0; i < tone.length; i++) {
      const q = i * 4;
      tone[i] = (source[q] * 0.3 + source[q + 1] * 0.55 + source[q + 2] * 0.15) / 255;
    }
    const fine = blur(tone, width, height, 0.8);
    // Bright areas of the source get up to three times `carve` of extra height, so painted details
    // catch the light.
    for (let i = 0; i < relief.length; i++) relief[i] += fine[i] * carve * 3;
  }
  // Lighting depends on differences between neighbors, so small steps in the height would show as
  // hard lines.
  return blur(relief, width, height, 0.7);
}

/** Adds the shadow of a shape. It darkens only what has already been painted, not the transparent background. */
function castShadow({ width, height, rgba }, mask, form, scale) {
  const soft = blur(mask, width, height, form.shadowBlur * scale);
  const dx = Math.round(form.shadowX * scale);
  const dy = Math.round(form.shadowY * scale);
  for (let y = 0; y < height; y++) {
    // Reading at `y - dy` moves the shadow down by `dy`. Positions outside the canvas use the
    // nearest border pixel.
    const sy = Math.min(height - 1, Math.max(0, y - dy));
    for (let x = 0; x < width; x++) {
      const sx = Math.min(width - 1, Math.max(0, x - dx));
      const dark = 1 - soft[sy * width + sx] * form.shadow;
      const q = (y * width + x) * 4;
      rgba[q] *= dark;
      rgba[q + 1] *= dark;
      rgba[q + 2] *= dark;
    }
  }
}

function drawOutline({ width, height, rgba }, mask, form, scale) {
  const spread = blur(mask, width, height, form.outline * scale * 0.8);
  const [r, g, b] = form.outlineColor ?? [0.05, 0.035, 0.06];
  for (let i = 0; i < spread.length; i++) {
    // The blurred mask reaches beyond the shape. At a straight edge it is about 0.5, which already
    // gives the full 0.92, and it fades out farther away.
    const alpha = smooth(0.06, 0.4, spread[i]) * 0.92;
    if (alpha === 0) continue;
    const q = i * 4;
    rgba[q] = rgba[q] * (1 - alpha) + r * alpha;
    rgba[q + 1] = rgba[q + 1] * (1 - alpha) + g * alpha;
    rgba[q + 2] = rgba[q + 2] * (1 - alpha) + b * alpha;
    rgba[q + 3] = rgba[q + 3] * (1 - alpha) + alpha;
  }
}

function toBytes(rgba) {
  const bytes = Buffer.alloc(rgba.length);
  for (let i = 0; i < rgba.length; i += 4) {
    const alpha = rgba[i + 3];
    // Divides the color by alpha, because the raw image needs colors that aren't premultiplied.
    // Fully transparent pixels become black instead of causing a division by zero.
    const unit = alpha > 0 ? 255 / alpha : 0;
    // Storing a number in a buffer drops its fraction, so 0.5 is added for rounding. Without the
    // limit, values above 255 would wrap around to dark ones.
    bytes[i] = Math.min(255, rgba[i] * unit + 0.5);
    bytes[i + 1] = Math.min(255, rgba[i + 1] * unit + 0.5);
    bytes[i + 2] = Math.min(255, rgba[i + 2] * unit + 0.5);
    bytes[i + 3] = Math.min(255, alpha * 255 + 0.5);
  }
  return bytes;
}

/** Compresses bright values instead of cutting them off. */
const compressHighlights = (value) =>
  value < 0.72 ? value : 0.72 + 0.28 * (1 - Math.exp((0.72 - value) / 0.34));

/**
 * An S-shaped step from 0 to 1 with a slope of 0 at both ends. `from` and `to` must differ.
 */
function smooth(from, to, value) {
  const t = Math.min(1, Math.max(0, (value - from) / (to - from)));
  return t * t * (3 - 2 * t);
}

/**
 * The vector must not be zero, or the result is NaN.
 */
function normalize([x, y, z]) {
  const length = Math.hypot(x, y, z);
  return [x / length, y / length, z / length];
}
