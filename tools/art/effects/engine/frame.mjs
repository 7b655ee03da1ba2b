import { clamp } from './noise.mjs';
import { writeHeatColor } from './palettes.mjs';

/**
 * One frame of an effect: solid objects with light on top. (0, 0) is the center, and half of the shorter side is 1 unit
 * long. x points to the right, y down.
 */
export class Frame {
  constructor(width, height) {
    Object.assign(this, { width, height, unit: Math.min(width, height) / 2 });
    this.light = new Float32Array(width * height * 3);
    this.paint = new Float32Array(width * height * 4);
    this.half = [width / 2 / this.unit, height / 2 / this.unit];
  }

  /** Adds light. `at(x, y)` returns the heat of a point, from 0 to 1. The palette has a color for each heat. */
  addLight(palette, at, strength = 1) {
    const { width, height, unit, light } = this;
    const glow = [0, 0, 0];
    for (let j = 0, n = 0; j < height; j++)
      for (let i = 0; i < width; i++, n += 3) {
        const h = at((i + 0.5 - width / 2) / unit, (j + 0.5 - height / 2) / unit);
        if (!(h > 0.004)) continue;
        writeHeatColor(palette, h, glow);
        light[n] += glow[0] * strength;
        light[n + 1] += glow[1] * strength;
        light[n + 2] += glow[2] * strength;
      }
    return this;
  }

  /** Calls `each` only for the pixels in a box around a shape. */
  #box(x0, y0, x1, y1, each) {
    const { width, height, unit } = this;
    const from = [
      Math.max(0, Math.floor(x0 * unit + width / 2)),
      Math.max(0, Math.floor(y0 * unit + height / 2)),
    ];
    const to = [
      Math.min(width, Math.ceil(x1 * unit + width / 2)),
      Math.min(height, Math.ceil(y1 * unit + height / 2)),
    ];
    for (let j = from[1]; j < to[1]; j++)
      for (let i = from[0]; i < to[0]; i++)
        each((i + 0.5 - width / 2) / unit, (j + 0.5 - height / 2) / unit, j * width + i);
  }

  addSpot(palette, x, y, radius, strength = 1) {
    const glow = [0, 0, 0];
    this.#box(x - radius, y - radius, x + radius, y + radius, (px, py, n) => {
      const distance = Math.hypot(px - x, py - y) / radius;
      if (distance >= 1) return;
      writeHeatColor(palette, (1 - distance) ** 2 * strength, glow);
      for (let k = 0; k < 3; k++) this.light[n * 3 + k] += glow[k];
    });
    return this;
  }

  /** Adds a line of light. Its width changes from `width` to `endWidth`. */
  addStreak(palette, x0, y0, x1, y1, width, endWidth = width, strength = 1) {
    const pad = Math.max(width, endWidth) * 3;
    const [dx, dy] = [x1 - x0, y1 - y0];
    const lengthSquared = dx * dx + dy * dy || 1e-9;
    const glow = [0, 0, 0];
    this.#box(
      Math.min(x0, x1) - pad,
      Math.min(y0, y1) - pad,
      Math.max(x0, x1) + pad,
      Math.max(y0, y1) + pad,
      (px, py, n) => {
        const t = clamp(((px - x0) * dx + (py - y0) * dy) / lengthSquared);
        const w = (width + (endWidth - width) * t) * 3;
        const distance = Math.hypot(px - x0 - dx * t, py - y0 - dy * t) / w;
        if (distance >= 1) return;
        writeHeatColor(palette, (1 - distance) ** 2.4 * strength, glow);
        for (let k = 0; k < 3; k++) this.light[n * 3 + k] += glow[k];
      },
    );
    return this;
  }

  /**
   * Adds a polygon with a beveled edge. `bevel` is the width of the edge. `color(x, y, slope)` returns the color of a
   * point: `slope` is positive on the upper edge, negative on the lower edge, and 0 inside.
   */
  addPolygon(outline, color, alpha = 1, bevel = 0.08) {
    const [xs, ys] = [outline.map(([x]) => x), outline.map(([, y]) => y)];
    const pixel = 1 / this.unit;
    this.#box(
      Math.min(...xs) - pixel,
      Math.min(...ys) - pixel,
      Math.max(...xs) + pixel,
      Math.max(...ys) + pixel,
      (px, py, n) => {
        let [nearest, inside, facing] = [1e9, false, 0];
        for (let i = 0, j = outline.length - 1; i < outline.length; j = i++) {
          const [ax, ay] = outline[j];
          const [bx, by] = outline[i];
          const [dx, dy] = [bx - ax, by - ay];
          const t = clamp(((px - ax) * dx + (py - ay) * dy) / (dx * dx + dy * dy || 1e-9));
          const distance = Math.hypot(px - ax - dx * t, py - ay - dy * t);
          if (distance < nearest) {
            nearest = distance;
            facing = (py - ay - dy * t) / (distance || 1);
          }
          if (ay > py !== by > py && px < ((bx - ax) * (py - ay)) / (by - ay) + ax) inside = !inside;
        }
        const cover = clamp((inside ? nearest : -nearest) / pixel + 0.5) * alpha;
        if (cover <= 0) return;
        const edge = clamp(1 - nearest / bevel) * facing;
        const tone = color(px, py, edge);
        const under = this.paint;
        for (let k = 0; k < 3; k++) under[n * 4 + k] = under[n * 4 + k] * (1 - cover) + tone[k] * cover;
        under[n * 4 + 3] = under[n * 4 + 3] * (1 - cover) + cover;
      },
    );
    return this;
  }

  /** Writes the frame into a sprite sheet, as RGBA bytes. Pixels with `light` but no `paint` are semi-transparent. */
  writeTo(into, stride, x0, y0) {
    const { width, height, light, paint } = this;
    const tone = (v) => 255 * (v <= 0.0031308 ? 12.92 * v : 1.055 * v ** (1 / 2.4) - 0.055);
    for (let j = 0; j < height; j++)
      for (let i = 0; i < width; i++) {
        const n = j * width + i;
        // Fade the light out towards the border. Otherwise, the frame would be visible as a rectangle.
        const rim = clamp(Math.min(i, j, width - 1 - i, height - 1 - j) / (0.05 * Math.min(width, height)));
        const open = (0.2 + 0.8 * rim) * (1 - 0.6 * paint[n * 4 + 3]) * 1.25;
        const c = [0, 1, 2].map((k) => 1 - Math.exp(-light[n * 3 + k] * open));
        const top = Math.max(c[0], c[1], c[2]) * rim;
        const alpha = 1 - (1 - top) * (1 - paint[n * 4 + 3]);
        const o = ((y0 + j) * stride + x0 + i) * 4;
        if (alpha < 0.012) continue;
        for (let k = 0; k < 3; k++)
          into[o + k] = Math.round(tone(clamp((paint[n * 4 + k] * (1 - top * 0.5) + c[k] * rim) / alpha)));
        into[o + 3] = Math.round(alpha * 255);
      }
  }
}
