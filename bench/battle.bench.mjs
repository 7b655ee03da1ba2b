// Measures battles on a slow phone: frames per second at triple speed, the time to skip a battle, and whether 100
// battles leave objects in memory.
import { createServer } from 'node:http';
import { chromium } from 'playwright-core';
import { build, runnerImport } from 'vite';
import { findChromium } from '../e2e/chromium.mjs';
import { root } from '../tools/install.mjs';
import { serveFiles } from '../tools/serve-files.mjs';
import { longestTask, openMeters } from './slow-phone.mjs';

const BATTLES = 100;
const ROUNDS = 4;
const LIMITS = { framesPerSecond: 50, longestTask: 100, skipMs: 70, leakedMb: 2 };

const outDir = `${root}.cache/battle-page`;
const configFile = `${root}vite.config.ts`;
await build({
  root: `${root}bench/battle-page`,
  configFile,
  publicDir: `${root}public`,
  logLevel: 'warn',
  build: { outDir, emptyOutDir: true },
});
const { module: battles } = await runnerImport(`${root}bench/battle-fights.ts`, {
  configFile: false,
  resolve: { alias: { '@': `${root}src` } },
});

const http = createServer(serveFiles(outDir)).listen(0);
const browser = await chromium.launch({
  executablePath: findChromium(),
  args: ['--no-sandbox', '--mute-audio'],
});
const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
// Turn off the music, because decoding it allocates 28 MB.
await context.addInitScript(() =>
  localStorage.setItem('local-config', '{"battleSpeed":3,"volume":{"bgmBattle":0,"effectBattle":5}}'),
);
const page = await context.newPage();
const meters = await openMeters(context, page);
await page.goto(`http://localhost:${http.address().port}`);
await page.waitForFunction(() => 'fight' in window);

const read = (record) => page.evaluate((wire) => window.read(wire), record);
const skip = () => page.evaluate(() => window.fight(true));

const countFrames = () =>
  page.evaluate(async () => {
    let [frames, running] = [0, true];
    requestAnimationFrame(function count() {
      frames++;
      if (running) requestAnimationFrame(count);
    });
    await window.fight(false);
    running = false;
    return frames;
  });

await read(battles.createBattle());
// The first battle compiles code and loads files, so don't measure it.
await skip();

// Use the best result, because other programs can slow down single rounds.
const rounds = { frames: [], longest: [] };
for (let round = 0; round < ROUNDS; round++)
  rounds.longest.push(
    await longestTask(browser, page, async () => {
      const { result, time } = await meters.measure('TaskDuration', countFrames);
      rounds.frames.push((result / time) * 1000);
    }),
  );
const framesPerSecond = Math.max(...rounds.frames);
const longest = Math.min(...rounds.longest);

await read(battles.createLongBattle());
const skipTimes = [];
for (let round = 0; round < ROUNDS; round++)
  skipTimes.push((await meters.measure('ScriptDuration', skip)).time);
const skipMs = Math.min(...skipTimes);

const { heapMb } = await meters.remaining();
for (let fight = 0; fight < BATTLES; fight++) {
  await read(battles.createBattle());
  await skip();
}
const leakedMb = (await meters.remaining()).heapMb - heapMb;
await browser.close();
http.close();

const results = { framesPerSecond, longestTask: longest, skipMs, leakedMb };
console.log(
  `battle: can draw ${framesPerSecond.toFixed(0)} frames per second (at least ${LIMITS.framesPerSecond})`,
);
console.log(`battle: longest task ${longest.toFixed(0)} ms (at most ${LIMITS.longestTask})`);
console.log(`battle: skipping 30 rounds takes ${skipMs.toFixed(0)} ms (at most ${LIMITS.skipMs})`);
console.log(
  `battle: ${BATTLES} battles leave ${leakedMb.toFixed(1)} MB in memory (at most ${LIMITS.leakedMb})`,
);
const { framesPerSecond: least, ...most } = LIMITS;
if (framesPerSecond < least || Object.keys(most).some((name) => results[name] > most[name]))
  process.exitCode = 1;
