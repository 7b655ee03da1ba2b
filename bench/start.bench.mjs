// How long a start takes on a slow phone, against a bare page of the same libraries: until a new user can
// sign in, and until a player who has signed in before can play. Of several starts taken in turn the quickest
// counts, so that other work on the machine disturbs little.
import { createServer } from 'node:http';
import { gzipSync } from 'node:zlib';
import { chromium } from 'playwright-core';
import { build } from 'vite';
import { findChromium } from '../e2e/chromium.mjs';
import { startServer } from '../e2e/start-server.mjs';
import { root } from '../tools/install.mjs';
import { serveFiles } from '../tools/serve-files.mjs';
import { slowness } from './slow-phone.mjs';

const ROUNDS = 12;
const SLOWED = slowness();
// Runs of the same build differ: 1.4 to 1.7 and 2.1 to 2.7 were seen.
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

/** A phone with an empty storage, but for what is given. */
const newPage = async (storageState) =>
  (await browser.newContext({ viewport: { width: 390, height: 844 }, storageState })).newPage();

/** Milliseconds from the navigation until an element is there to be used. */
async function timeUntil(selector, address, storageState) {
  const page = await newPage(storageState);
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await page.goto(address, { waitUntil: 'commit' });
  const usable = (wanted) => document.querySelector(wanted) && performance.now();
  const time = await (await page.waitForFunction(usable, selector, { polling: 'raf' })).jsonValue();
  await page.context().close();
  return time;
}

/** KB of all scripts that a sign-in page fetches until it is quiet. */
async function scriptWeight() {
  const page = await newPage();
  const scripts = [];
  page.on('response', (reply) => reply.request().resourceType() === 'script' && scripts.push(reply.body()));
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
const weight = await scriptWeight();
for (let round = 0; round < ROUNDS; round++) {
  times.bare.push(await timeUntil('[role="tab"]', bareUrl));
  times.signIn.push(await timeUntil(SIGN_IN, url));
  times.home.push(await timeUntil(HOME, url, player));
}
await browser.close();
await stop();
bare.close();

const base = Math.min(...times.bare);
console.log(`bare page: ${base.toFixed(0)} ms`);
report('sign-in page', Math.min(...times.signIn), LIMITS.signIn);
report('stored login to home', Math.min(...times.home), LIMITS.home);
console.log(`scripts of the sign-in page: ${weight.toFixed(0)} KB gzipped (at most ${LIMITS.scriptKb})`);
if (weight > LIMITS.scriptKb) process.exitCode = 1;

function report(what, time, limit) {
  const ratio = time / base;
  console.log(`${what}: ${time.toFixed(0)} ms, ratio ${ratio.toFixed(2)} (at most ${limit})`);
  if (ratio > limit) process.exitCode = 1;
}
