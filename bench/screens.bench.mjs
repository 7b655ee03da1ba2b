// How long lists scroll, and whether pages and dialogs leave anything behind when they close.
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

async function scrollOn(path, cell) {
  await page.goto(path);
  await page.locator(cell).first().waitFor();
  await page.waitForLoadState('networkidle');
  // What is drawn for the first time is compiled and fetched.
  await scroll(cell);
  const runs = [];
  for (let run = 0; run < 5; run++) runs.push(await longestTask(browser, page, () => scroll(cell)));
  // Every scroll draws the same rows: what the page makes slow is slow in each, what the machine does is not.
  const [, , middle, , longest] = runs.toSorted((a, b) => a - b);
  report(`${path}: longest frame while ${THINGS} tiles scroll`, middle, LIMITS.frame, ' ms');
  console.log(`${path}: longest frame of ${runs.length} scrolls ${longest.toFixed(0)} ms`);
}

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
