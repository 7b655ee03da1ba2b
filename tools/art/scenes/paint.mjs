// Paints scenes in headless Chromium. To save the pictures of some scenes in FOLDER:
// node tools/art/scenes/paint.mjs FOLDER EXPOSURES SCALE NAME...
// More exposures make shadows and edges smoother.
import { readFile } from 'node:fs/promises';
import { extname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';

const HOST = 'http://scenes.invalid/';
const TYPES = {
  '.js': 'text/javascript',
  // The browser gets TypeScript files uncompiled, so only those without types work.
  '.ts': 'text/javascript',
  '.html': 'text/html',
  '.woff2': 'font/woff2',
};
const here = fileURLToPath(new URL('.', import.meta.url));
const root = fileURLToPath(new URL('../../../', import.meta.url));
const modules = `${root}node_modules/`;
const PAGE = `<!doctype html><script type="importmap">{"imports":{"three":"/modules/three/build/three.module.js","three/addons/":"/modules/three/examples/jsm/"}}</script>`;

function requestedFile(path, folder) {
  if (path.startsWith('/modules/')) return modules + path.slice(9);
  return (path.startsWith('/src/') ? root : folder) + path.slice(1);
}

/** Opens a browser page that loads its scripts from `folder` and `node_modules`, without a server. */
export async function openBrowser(folder = here) {
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: [
      '--no-sandbox',
      '--use-angle=swiftshader',
      '--enable-unsafe-swiftshader',
      '--ignore-gpu-blocklist',
    ],
  });
  const page = await browser.newPage({ viewport: { width: 800, height: 600 } });
  page.on('console', (line) => {
    if (['error', 'warning'].includes(line.type()) && !/GPU stall|GL Driver/.test(line.text()))
      console.error(line.text());
  });
  page.on('pageerror', (error) => console.error(error.stack));
  await page.route(`${HOST}**`, async (route) => {
    const path = new URL(route.request().url()).pathname;
    if (path === '/') return route.fulfill({ contentType: 'text/html', body: PAGE });
    const file = requestedFile(path, folder);
    return route.fulfill({
      contentType: TYPES[extname(file)] ?? 'application/octet-stream',
      body: await readFile(file),
    });
  });
  await page.goto(HOST);
  return { page, close: () => browser.close() };
}

/** Returns the picture of a scene as PNG. */
export async function paintScene(page, name, exposures, scale = 1) {
  await page.goto(HOST);
  const url = await page.evaluate(
    async ([scene, exposureCount, imageScale]) => {
      globalThis.IMAGE_SCALE = imageScale;
      const { default: paint } = await import(`/places/${scene}.js`);
      return (await paint(exposureCount)).toDataURL('image/png');
    },
    [name, exposures, scale],
  );
  return Buffer.from(url.slice(url.indexOf(',') + 1), 'base64');
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const { writeFile } = await import('node:fs/promises');
  const [folder, exposures, scale, ...names] = process.argv.slice(2);
  const browser = await openBrowser();
  for (const name of names) {
    const begun = Date.now();
    await writeFile(
      `${folder}/${name}.png`,
      await paintScene(browser.page, name, Number(exposures), Number(scale)),
    );
    console.log(`${name}: ${Date.now() - begun} ms`);
  }
  await browser.close();
}
