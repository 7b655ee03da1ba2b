// Runs the browser tests of this folder against the built client: all tests, or those whose names are given.
import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import { root } from '../tools/install.mjs';
import { findChromium, findProgram } from './chromium.mjs';
import { simulatePhoneNetwork } from './phone-network.mjs';
import { startServer } from './start-server.mjs';

const PARALLEL_TESTS = 3;
/**
 * Tests that simulate a phone network, with its delay in ms for each direction. Some bugs only appear if the page is
 * ready before a response arrives.
 */
const DELAYS = new Map(Object.entries({ account: 60, connection: 60, payments: 60, shops: 60, start: 200 }));
/**
 * Twenty minutes for a single test, not for the whole run.
 */
const TIMEOUT_MS = 1_200_000;
const output = `${root}.cache/e2e`;

const executablePath = findChromium();
const { chromium } = await import('playwright-core');
const { runnerImport } = await import('vite');
const { module } = await runnerImport(`${root}e2e/flow.ts`);

const wanted = process.argv.slice(2);
/**
 * With the arguments `shops share`, only those two remain. The WebKit check comes last, so its
 * message appears only if that test was going to run.
 */
const names = readdirSync(`${root}e2e`)
  .filter((file) => file.endsWith('.flow.ts'))
  .map((file) => file.slice(0, -'.flow.ts'.length))
  .filter((name) => !wanted.length || wanted.includes(name))
  .filter((name) => name !== 'webkit' || hasWebKit());
if (!names.length) throw new Error(`There is no test ${wanted.join(' ')}`);

rmSync(output, { recursive: true, force: true });
mkdirSync(output, { recursive: true });
const { url, stop } = await startServer(root);
const browser = await chromium.launch({ executablePath, args: ['--no-sandbox', '--mute-audio'] });

/**
 * A copy, because the workers empty it while `names` is still needed for the totals.
 */
const queue = [...names];
const failed = [];
await Promise.all(Array.from({ length: PARALLEL_TESTS }, runNext));
await browser.close();
/**
 * The tests share one server, so its errors can't be tied to one of them and get their own entry.
 * They must be read before the server stops.
 */
const { unexpectedErrors } = await (await fetch(`${url}/dev/state`)).json();
if (unexpectedErrors) failed.push(`the server (${unexpectedErrors} errors)`);
await stop();
if (failed.length) console.log(`Failed: ${failed.join(', ')}; screenshots and logs are in ${output}`);
/**
 * The server's entry can make `failed` longer than `names`. If the only test fails and the server
 * has errors, 2 is cut to 1: 0 passed, 1 failed.
 */
const failures = Math.min(failed.length, names.length);
console.log(`${names.length - failures} passed, ${failures} failed`);
// Proxies that are still listening would keep Node running, so the process is ended explicitly.
process.exit(failed.length ? 1 : 0);

function hasWebKit() {
  const found = ['WebKitWebDriver', 'Xvfb'].every((program) => findProgram([program]));
  if (!found) console.log('skip webkit: it needs the Debian packages webkit2gtk-driver and xvfb');
  return found;
}

/**
 * Takes the next name and then calls itself again, even after a failure, so one broken test
 * doesn't hold up the rest. `shift` is synchronous, so two workers can't get the same name.
 */
async function runNext() {
  const name = queue.shift();
  if (!name) return;
  const start = Date.now();
  try {
    const delay = DELAYS.get(name);
    const flow = new module.Flow(name, delay ? await simulatePhoneNetwork(url, delay) : url, browser, output);
    const { module: played } = await runnerImport(`${root}e2e/${name}.flow.ts`);
    await withTimeout(TIMEOUT_MS, flow.run(played.default));
    console.log(`ok   ${name} (${((Date.now() - start) / 1000).toFixed(1)} s)`);
  } catch (error) {
    failed.push(name);
    console.error(`FAIL ${name}: ${error.stack}`);
  }
  await runNext();
}

/**
 * Rejects when the time is up, but doesn't stop the work itself. The timer is cleared whichever
 * promise settles first.
 */
async function withTimeout(milliseconds, work) {
  let timer;
  const late = new Promise((_, reject) => {
    timer = setTimeout(() => reject(new Error(`timeout after ${milliseconds / 1000} s`)), milliseconds);
  });
  await Promise.race([work, late]).finally(() => clearTimeout(timer));
}
