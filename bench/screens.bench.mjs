// Measures how long frames take while lists scroll and the map moves, and whether closed pages and dialogs leave
// objects in memory.
import { mkdirSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { build, runnerImport } from 'vite';
import { findChromium } from '../e2e/chromium.mjs';
import { startServer } from '../e2e/start-server.mjs';
import { root } from '../tools/install.mjs';
import { longestTask, openMeters } from './slow-phone.mjs';

const ASSET_COUNT = 2000;
const OPENINGS = 200;
const PIXELS_PER_FRAME = 120;
/**
 * `frame` is the maximum time for a frame, in ms. `objects` is the maximum number of additional objects in memory after
 * a page or dialog has opened and closed `OPENINGS` times. A leak leaves at least one object each time.
 */
const LIMITS = { frame: 50, objects: OPENINGS / 2 };

const folder = `${root}.cache/bench`;
mkdirSync(folder, { recursive: true });
await build({ root, logLevel: 'warn' });
const { url, stop } = await startServer(root);
const browser = await chromium.launch({
  executablePath: findChromium(),
  args: ['--no-sandbox', '--mute-audio'],
});
const { module } = await runnerImport(`${root}e2e/flow.ts`);
const flow = new module.Flow('screens', url, browser, folder);

const player = 'Collector';
const page = await flow.newPlayer(player, { level: 200 });
// Turn off music and sounds, because decoding them would count as slow frames.
await page.addInitScript(() => {
  const volume = { bgmGame: 0, effectGame: 0, bgmBattle: 0, effectBattle: 0 };
  localStorage.setItem('local-config', JSON.stringify({ volume }));
});
const gear = Array.from({ length: ASSET_COUNT }, (_, index) => ({
  type: 'addIdentifiedGear',
  cfgId: [1001, 2001, 3001][index % 3],
}));
const heroes = [110_101, 110_705, 110_706, 120_405].map((cfgId) => ({
  type: 'addHero',
  cfgId,
  count: ASSET_COUNT / 4,
}));
await flow.dev('give', { player, commands: [...gear, ...heroes] });
const meters = await openMeters(page.context(), page);

/** Scrolls down and up again by a fixed distance per frame, so that slow and fast machines render the same frames. */
const scroll = (cell) =>
  page.evaluate(
    async ([selector, step]) => {
      const isScrollable = (element) =>
        element.scrollHeight > element.clientHeight && getComputedStyle(element).overflowY !== 'visible';
      let list = document.querySelector(selector);
      while (!isScrollable(list)) list = list.parentElement;
      for (const way of [1, -1])
        for (let frame = 0; frame < 200; frame++) {
          list.scrollTop += way * step;
          await new Promise(requestAnimationFrame);
        }
    },
    [cell, PIXELS_PER_FRAME],
  );

async function open(path, element) {
  await page.goto(path);
  await page.locator(element).first().waitFor();
  await page.waitForLoadState('networkidle');
}

async function measureFrames(label, work) {
  // The first run compiles code and loads images, so don't measure it.
  await work();
  const runs = [];
  for (let run = 0; run < 5; run++) runs.push(await longestTask(browser, page, work));
  // Use the median, because other programs can slow down single runs.
  const [, , middle, , longest] = runs.toSorted((a, b) => a - b);
  report(`${label}: longest frame`, middle, LIMITS.frame, ' ms');
  console.log(`${label}: longest frame of ${runs.length} runs ${longest.toFixed(0)} ms`);
}

async function measureScrolling(path, cell) {
  await open(path, cell);
  await measureFrames(`${ASSET_COUNT} tiles of ${path}`, () => scroll(cell));
}

async function dragMap() {
  for (const way of [1, -1]) {
    await page.mouse.move(195, 150);
    await page.mouse.down();
    await page.mouse.move(195 - way * 180, 150 - way * 100, { steps: 60 });
    await page.mouse.up();
  }
}

/** Walks to the next tile and back. */
const walkMap = () =>
  page.evaluate(async () => {
    const map = document.querySelector('[data-testid=map]');
    const until = async (moving) => {
      while ('moving' in map.dataset !== moving) await new Promise(requestAnimationFrame);
    };
    for (const tile of [90_002, 90_003]) {
      map.querySelector(`[data-testid=place-${tile}]`).click();
      await until(true);
      await until(false);
    }
  });

const openAndCloseOften = (times, selectors) =>
  page.evaluate(
    async ([count, [opener, opened, closer]]) => {
      const shown = (selector) =>
        [...document.querySelectorAll(selector)].find((element) => element.checkVisibility());
      const until = async (condition) => {
        while (!condition()) await new Promise(requestAnimationFrame);
      };
      for (let time = 0; time < count; time++) {
        await until(() => shown(opener));
        shown(opener).click();
        await until(() => shown(opened) && shown(closer));
        shown(closer).click();
        await until(() => !shown(opened));
      }
    },
    [times, selectors],
  );

async function measureLeaks(label, path, ...selectors) {
  await page.goto(path);
  await openAndCloseOften(20, selectors);
  const state = async () => ({
    ...(await meters.remaining()),
    subscriptions: await meters.countObjectsWith('observing_'),
  });
  const before = await state();
  await openAndCloseOften(OPENINGS, selectors);
  const after = await state();
  for (const kind of ['nodes', 'listeners', 'subscriptions'])
    report(`${label} opened ${OPENINGS} times: ${kind} left`, after[kind] - before[kind], LIMITS.objects);
}

function report(label, value, limit, unit = '') {
  console.log(`${label} ${value.toFixed(0)}${unit} (at most ${limit})`);
  if (value > limit) process.exitCode = 1;
}

await measureScrolling('/game/tabs/hero', '[data-testid=hero-list] [role=button]');
await measureScrolling('/game/tabs/bag?tab=identified', '[data-testid=identified-gear-cell]');
await open('/game/tabs/adventure', '[data-testid=signpost]');
await measureFrames('dragging the map', dragMap);
await open('/game/tabs/adventure', '[data-testid=signpost]');
await measureFrames('walking on the map', walkMap);
await measureLeaks(
  'a dialog',
  '/game/tabs/bag?tab=identified',
  '[data-testid=identified-gear-cell]',
  '[data-testid=gear-lock-toggle]',
  '[data-testid=dialog-close]',
);
await measureLeaks(
  'a page',
  '/game/tabs/hero',
  '[data-testid=hero-list] [role=button]',
  '[data-testid=hero-growth]',
  '[data-testid=page-back-button]',
);
await browser.close();
await stop();
