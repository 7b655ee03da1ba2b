// Measures start times on a slow phone: until a new user can sign in, and until a returning player can play. Compares
// them with the start time of `bare-page`, which only loads the client's libraries. Measures each time repeatedly and
// uses the shortest one, because other programs can slow down single starts.
import { createServer } from 'node:http';
import { gzipSync } from 'node:zlib';
import { chromium } from 'playwright-core';
import { build } from 'vite';
import { findChromium } from '../e2e/chromium.mjs';
import { startServer } from '../e2e/start-server.mjs';
import { root } from '../tools/install.mjs';
import { serveFiles } from '../tools/serve-files.mjs';
import { measureSlowness } from './slow-phone.mjs';

const ROUNDS = 12;
const CPU_THROTTLING = measureSlowness();
// `signIn` and `home` are loading times, relative to a page that contains only the libraries. Usually, `signIn` is 1.4
// to 1.7, and `home` is 2.1 to 2.7.
const LIMITS = { signIn: 1.8, home: 2.9, scriptKb: 450 };
const SIGN_IN = '[data-testid="guest-login"]:enabled';
const HOME = '[data-testid="home-building-altar"]';

const outDir = `${root}.cache/bare-page`;
const configFile = `${root}vite.config.ts`;
await build({ root, logLevel: 'warn' });
await build({
  root: `${root}bench/bare-page`,
  configFile,
  logLevel: 'warn',
  build: { outDir, emptyOutDir: true },
});

const bare = createServer(serveFiles(outDir)).listen(0);
const bareUrl = `http://localhost:${bare.address().port}`;
const { url, stop } = await startServer(root);
const browser = await chromium.launch({
  executablePath: findChromium(),
  args: ['--no-sandbox', '--mute-audio'],
});

const newPage = async (storageState) =>
  (await browser.newContext({ viewport: { width: 390, height: 844 }, storageState })).newPage();

/** Returns the milliseconds from the start of the navigation until the element can be used. */
async function timeUntil(selector, address, storageState) {
  const page = await newPage(storageState);
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: CPU_THROTTLING });
  await page.goto(address, { waitUntil: 'commit' });
  const usable = (wanted) => document.querySelector(wanted) && performance.now();
  const time = await (await page.waitForFunction(usable, selector, { polling: 'raf' })).jsonValue();
  await page.context().close();
  return time;
}

/** Gzipped size in KB of all scripts that the sign-in page loads. */
async function measureScripts() {
  const page = await newPage();
  const scripts = [];
  page.on(
    'response',
    (response) => response.request().resourceType() === 'script' && scripts.push(response.body()),
  );
  await page.goto(url, { waitUntil: 'networkidle' });
  const sizes = (await Promise.all(scripts)).map((body) => gzipSync(body).length);
  await page.context().close();
  return sizes.reduce((sum, size) => sum + size, 0) / 1024;
}

async function signUp() {
  const page = await newPage();
  await page.goto(url);
  await page.getByTestId('guest-login').click();
  await page.getByTestId('player-create-submit').click();
  await page.locator(HOME).waitFor();
  const state = await page.context().storageState();
  await page.context().close();
  return state;
}

const times = { bare: [], signIn: [], home: [] };
const player = await signUp();
const scriptKb = await measureScripts();
for (let round = 0; round < ROUNDS; round++) {
  times.bare.push(await timeUntil('[role="tab"]', bareUrl));
  times.signIn.push(await timeUntil(SIGN_IN, url));
  times.home.push(await timeUntil(HOME, url, player));
}
await browser.close();
await stop();
bare.close();

const bareTime = Math.min(...times.bare);
console.log(`bare page: ${bareTime.toFixed(0)} ms`);
report('sign-in page', Math.min(...times.signIn), LIMITS.signIn);
report('returning player to home page', Math.min(...times.home), LIMITS.home);
console.log(`scripts of the sign-in page: ${scriptKb.toFixed(0)} KB gzipped (at most ${LIMITS.scriptKb})`);
if (scriptKb > LIMITS.scriptKb) process.exitCode = 1;

function report(label, time, limit) {
  const ratio = time / bareTime;
  console.log(`${label}: ${time.toFixed(0)} ms, ratio ${ratio.toFixed(2)} (at most ${limit})`);
  if (ratio > limit) process.exitCode = 1;
}
