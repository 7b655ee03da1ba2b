// Fights on a slow phone: how smooth one is at triple speed, what it costs to skip one, and whether a hundred of them
// leave anything behind.
import { createServer } from 'node:http';
import { chromium } from 'playwright-core';
import { build, runnerImport } from 'vite';
import { findChromium } from '../e2e/chromium.mjs';
import { root } from '../tools/install.mjs';
import { serveFiles } from '../tools/serve-files.mjs';
import { longestTask, openMeters } from './slow-phone.mjs';

const FIGHTS = 100;
const ROUNDS = 4;
const LIMITS = { framesPerSecond: 50, longestTask: 100, skipScript: 70, leftMb: 2 };

const outDir = `${root}.cache/battle-page`;
const configFile = `${root}vite.config.ts`;
await build({
  root: `${root}bench/battle-page`,
  configFile,
  publicDir: `${root}public`,
  // What is split for the client's own pages need not be split here.
  logLevel: 'error',
  build: { outDir, emptyOutDir: true },
});
const { module: fights } = await runnerImport(`${root}bench/battle-fights.ts`, {
  configFile: false,
  resolve: { alias: { '@': `${root}src` } },
});

const http = createServer(serveFiles(outDir)).listen(0);
const browser = await chromium.launch({
  executablePath: findChromium(),
  args: ['--no-sandbox', '--mute-audio'],
});
const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
// Decoded music arrives as one block of 28 MB, whose cost is that of the machine's memory and not of a fight.
await context.addInitScript(() =>
  localStorage.setItem('local-config', '{"battleSpeed":3,"volume":{"bgmBattle":0,"effectBattle":5}}'),
);
const page = await context.newPage();
const meters = await openMeters(context, page);
await page.goto(`http://localhost:${http.address().port}`);
await page.waitForFunction(() => 'fight' in window);

const read = (record) => page.evaluate((wire) => window.read(wire), record);
const skip = () => page.evaluate(() => window.fight(true));

/** How many frames were drawn meanwhile. */
const watch = () =>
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

await read(fights.newFight());
// The first fight compiles and fetches what every later one finds.
await skip();

// What a fight makes slow is slow in each round, what the machine does is not.
const watched = { frames: [], longest: [] };
for (let round = 0; round < ROUNDS; round++)
  watched.longest.push(
    await longestTask(browser, page, async () => {
      const { result, time } = await meters.busy('TaskDuration', watch);
      watched.frames.push((result / time) * 1000);
    }),
  );
const framesPerSecond = Math.max(...watched.frames);
const longest = Math.min(...watched.longest);

await read(fights.longFight());
const skips = [];
for (let round = 0; round < ROUNDS; round++) skips.push((await meters.busy('ScriptDuration', skip)).time);
const skipScript = Math.min(...skips);

const { heapMb } = await meters.left();
for (let fight = 0; fight < FIGHTS; fight++) {
  await read(fights.newFight());
  await skip();
}
const leftMb = (await meters.left()).heapMb - heapMb;
await browser.close();
http.close();

const measured = { framesPerSecond, longestTask: longest, skipScript, leftMb };
console.log(
  `battle: time for ${framesPerSecond.toFixed(0)} frames a second (at least ${LIMITS.framesPerSecond})`,
);
console.log(`battle: longest task ${longest.toFixed(0)} ms (at most ${LIMITS.longestTask})`);
console.log(
  `battle: skipping 30 rounds ${skipScript.toFixed(0)} ms of script (at most ${LIMITS.skipScript})`,
);
console.log(`battle: ${FIGHTS} fights leave ${leftMb.toFixed(1)} MB (at most ${LIMITS.leftMb})`);
const { framesPerSecond: least, ...most } = LIMITS;
if (framesPerSecond < least || Object.keys(most).some((name) => measured[name] > most[name]))
  process.exitCode = 1;
