import { runnerImport } from 'vite';

/** Loads the runes, which are lines in the stone wall. The game animates light along them. */
export async function loadRunes() {
  const file = './src/shell/background/rune-paths.ts';
  const { module } = await runnerImport(file, { configFile: false, logLevel: 'error' });
  return { size: module.RUNE_CANVAS_SIZE, lines: module.RUNE_PATHS.map(({ points }) => points) };
}

/** Returns an SVG that draws the runes as grooves in the stone. */
export function runeGrooves({ size, lines: runes }, width, height) {
  const lines = runes.map((points) => `<path d="M${points.map((p) => p.join(' ')).join('L')}"/>`).join('');
  return Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${size.width} ${size.height}" preserveAspectRatio="none" fill="none" stroke-linejoin="round" stroke-linecap="round">
    <filter id="soft"><feGaussianBlur stdDeviation="1.1"/></filter>
    <g filter="url(#soft)" stroke-width="7"><g stroke="#7f8bb0" stroke-opacity=".34" transform="translate(1.4 1.8)">${lines}</g><g stroke="#030409" stroke-opacity=".9">${lines}</g></g>
    <g stroke="#b0622a" stroke-opacity=".42" stroke-width="1.6">${lines}</g>
  </svg>`);
}
