// How long lists scroll and the map moves, and whether pages and dialogs leave anything behind when they close.
import { mkdirSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { build, runnerImport } from 'vite';
import { findChromium } from '../e2e/chromium.mjs';
import { startServer } from '../e2e/start-server.mjs';
import { root } from '../tools/install.mjs';
import { longestTask, openMeters } from './slow-phone.mjs';

const THINGS = 2000;
const OPENINGS = 200;
const PIXELS_A_FRAME = 120;
/** Less than every other opening leaves. */
const LIMITS = { frame: 50, left: OPENINGS / 2 };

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
// Music that is decoded meanwhile would count as slow frames.
await page.addInitScript(() => {
  const volume = { bgmGame: 0, effectGame: 0, bgmBattle: 0, effectBattle: 0 };
  localStorage.setItem('local-config', JSON.stringify({ volume }));
});
const gear = Array.from({ length: THINGS }, (_, index) => ({
  type: 'addIdentifiedGear',
  cfgId: [1001, 2001, 3001][index % 3],
}));
const heroes = [110_101, 110_705, 110_706, 120_405].map((cfgId) => ({
  type: 'addHero',
  cfgId,
  count: THINGS / 4,
}));
await flow.dev('give', { player, commands: [...gear, ...heroes] });
const meters = await openMeters(page.context(), page);

/** Down and up again as after a hard flick: by the frame, so that a busy machine makes no leaps. */
const scroll = (cell) =>
  page.evaluate(
    async ([selector, step]) => {
      const scrolls = (one) =>
        one.scrollHeight > one.clientHeight && getComputedStyle(one).overflowY !== 'visible';
      let list = document.querySelector(selector);
      while (!scrolls(list)) list = list.parentElement;
      for (const way of [1, -1])
        for (let frame = 0; frame < 200; frame++) {
          list.scrollTop += way * step;
          await new Promise(requestAnimationFrame);
        }
    },
    [cell, PIXELS_A_FRAME],
  );

async function open(path, thing) {
  await page.goto(path);
  await page.locator(thing).first().waitFor();
  await page.waitForLoadState('networkidle');
}

async function moves(what, work) {
  // What is drawn for the first time is compiled and fetched.
  await work();
  const runs = [];
  for (let run = 0; run < 5; run++) runs.push(await longestTask(browser, page, work));
  // Every run draws the same things: what the page makes slow is slow in each, what the machine does is not.
  const [, , middle, , longest] = runs.toSorted((a, b) => a - b);
  report(`${what}: longest frame`, middle, LIMITS.frame, ' ms');
  console.log(`${what}: longest frame of ${runs.length} runs ${longest.toFixed(0)} ms`);
}

async function scrollOn(path, cell) {
  await open(path, cell);
  await moves(`${THINGS} tiles of ${path}`, () => scroll(cell));
}

async function dragMap() {
  for (const way of [1, -1]) {
    await page.mouse.move(195, 150);
    await page.mouse.down();
    await page.mouse.move(195 - way * 180, 150 - way * 100, { steps: 60 });
    await page.mouse.up();
  }
}

/** A step to the next tile and back; each ends when others can be met again. */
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

const openAndClose = (times, selectors) =>
  page.evaluate(
    async ([count, [opener, opened, closer]]) => {
      const shown = (selector) =>
        [...document.querySelectorAll(selector)].find((one) => one.checkVisibility());
      const until = async (holds) => {
        while (!holds()) await new Promise(requestAnimationFrame);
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

async function openOften(what, path, ...selectors) {
  await page.goto(path);
  await openAndClose(20, selectors);
  const state = async () => ({ ...(await meters.left()), subscriptions: await meters.holders('observing_') });
  const before = await state();
  await openAndClose(OPENINGS, selectors);
  const after = await state();
  for (const kind of ['nodes', 'listeners', 'subscriptions'])
    report(`${OPENINGS} times ${what}: ${kind} left`, after[kind] - before[kind], LIMITS.left);
}

function report(what, found, most, unit = '') {
  console.log(`${what} ${found.toFixed(0)}${unit} (at most ${most})`);
  if (found > most) process.exitCode = 1;
}

await scrollOn('/game/tabs/hero', '[data-testid=hero-list] [role=button]');
await scrollOn('/game/tabs/bag?tab=identified', '[data-testid=identified-gear-cell]');
await open('/game/tabs/adventure', '[data-testid=signpost]');
await moves('the map under a finger', dragMap);
await open('/game/tabs/adventure', '[data-testid=signpost]');
await moves('the map on a walk', walkMap);
await openOften(
  'a dialog',
  '/game/tabs/bag?tab=identified',
  '[data-testid=identified-gear-cell]',
  '[data-testid=gear-lock-toggle]',
  '[data-testid=dialog-close]',
);
await openOften(
  'a page',
  '/game/tabs/hero',
  '[data-testid=hero-list] [role=button]',
  '[data-testid=hero-growth]',
  '[data-testid=page-back-button]',
);
await browser.close();
await stop();
