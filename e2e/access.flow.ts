import assert from 'node:assert/strict';
import { fileURLToPath } from 'node:url';
import type { Page } from 'playwright-core';
import { ROUTES } from '../src/core/routes';
import type { Flow } from './flow';
import { follow, shownPage } from './hand';

const AXE = fileURLToPath(import.meta.resolve('axe-core/axe.min.js'));

/** What opens above a page. */
const LAYERS = '[role=dialog], [role=alertdialog], [role=menu], [role=listbox][data-state]';

/** These begin or end a session, create the player, or load the client anew. */
const ENDS_ALL = /Guest|Log Out|^Create$|Reload|Clear Release|Delete Account/;

/** So many readers share the addresses. */
const READERS = 3;
/** Of controls that look alike on a page, so many are pressed. */
const SAMPLES = 3;

/** Every control is looked at once, wherever it stands. */
const pressed = new Set<string>();
const looks = new Map<string, number>();
const judged = new Set<string>();
const faults: string[] = [];

async function visit(page: Page, url: string) {
  await follow(page, url);
  await atRest(page);
}

/** Until the page of the address has come, of all that it may lead on to, and shows the tab that is chosen. */
async function atRest(page: Page) {
  await page.waitForFunction(() => {
    const shown = [...document.querySelectorAll<HTMLElement>('.page:not([hidden], [inert])')].at(-1);
    const panel = shown?.querySelector('.tab-trigger[aria-selected=true]')?.getAttribute('aria-controls');
    const here = shown?.dataset.path === location.pathname && !shown.querySelector('.boot-flame');
    return here && (!panel || document.getElementById(panel));
  });
}

async function judge(page: Page, place: string, root = 'html') {
  let found = await violations(page, root);
  // What was only about to load or to light up is whole a moment later.
  if (found.length) {
    await page.waitForTimeout(1000);
    found = await violations(page, root);
  }
  faults.push(...found.map((fault) => `${place}: ${fault}`));
}

const violations = (page: Page, root: string) =>
  page.evaluate(async (selector) => {
    const { axe } = window as unknown as { axe: typeof import('axe-core') };
    // Colours count when they have arrived.
    const moving = document.getAnimations().filter((one) => one instanceof CSSTransition);
    await Promise.allSettled(moving.map(({ finished }) => finished));
    const { violations } = await axe.run([...document.querySelectorAll(selector)].at(-1)!);
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .map(({ id, nodes }) => `${id}: ${nodes[0]!.html}`);
  }, root);

/** Presses every control of the page by the keyboard, and looks at what opens. */
async function pressAll(page: Page, url: string) {
  for (;;) {
    const name = await focusNext(page);
    if (name === undefined) return;
    if (ENDS_ALL.test(name)) continue;
    await page.keyboard.press('Enter');
    await page.waitForTimeout(100);
    await answered(page);
    const open = await page.locator(LAYERS).count();
    if (open) await leaveLayers(page, `${url} > ${name}`);
    if (!page.url().endsWith(url)) {
      await judgePage(page);
      await visit(page, url);
    }
  }
}

/** Until what was pressed is done or has opened something, which would take the focus from a later control. */
async function answered(page: Page) {
  await page.waitForFunction((layers) => {
    const shown = [...document.querySelectorAll('.page:not([hidden], [inert])')].at(-1);
    return document.querySelector(layers) || !shown?.querySelector('[aria-busy=true]');
  }, LAYERS);
}

/** Puts the focus on the next control that was not pressed yet. */
async function focusNext(page: Page) {
  const worn = [...looks].filter(([, count]) => count >= SAMPLES).map(([look]) => look);
  const next = await shownPage(page).evaluate(
    (shown, { done, out }) => {
      for (const control of shown.querySelectorAll<HTMLElement>('button, [role=button]')) {
        const name = (control.ariaLabel || control.textContent || '').replace(/[\d\s]+/g, ' ').trim();
        const look = `${location.pathname} ${control.className}`;
        // Tiles have a thing's name each, but all do the same.
        const kind = control.matches('button') ? name : look;
        const off = control.matches(':disabled, [aria-disabled=true], [role=tab], [aria-hidden=true]');
        if (off || done.includes(kind) || out.includes(look) || !control.checkVisibility()) continue;
        control.focus();
        return { kind, look, name };
      }
      return;
    },
    { done: [...pressed], out: worn },
  );
  if (!next) return;
  pressed.add(next.kind);
  looks.set(next.look, (looks.get(next.look) ?? 0) + 1);
  return next.name;
}

/** What opens has the focus, and gives it back when the Escape key closes it. */
async function leaveLayers(page: Page, place: string) {
  // A busy machine opens a menu before it has moved the focus there.
  const inside = page.waitForFunction((layers) => !!document.activeElement?.closest(layers), LAYERS, {
    timeout: 5000,
  });
  if (!(await inside.catch(() => false))) faults.push(`${place}: the focus stays outside`);
  await judge(page, place, LAYERS);
  for (let tries = 0; await page.locator(LAYERS).count(); tries++) {
    assert(tries < 20, `${place} does not close`);
    await page.keyboard.press('Escape');
    await page.waitForTimeout(50);
  }
  const back = page.waitForFunction(() => document.activeElement !== document.body, undefined, {
    timeout: 20_000,
  });
  if (!(await back.catch(() => false))) {
    faults.push(`${place}: the focus is lost`);
  }
}

async function judgePage(page: Page) {
  await atRest(page);
  const { pathname, search } = new URL(page.url());
  // All features that are closed show the same page, so one of them is enough.
  const closed = await shownPage(page).getByTestId('empty-page-close').count();
  const place = closed ? 'closed' : pathname + search;
  if (judged.has(place)) return false;
  judged.add(place);
  await judge(page, place);
  return !closed;
}

async function enter(flow: Flow, player: string) {
  const page = await flow.newPlayer(player, { level: 100, gold: 9e7, heroExp: 9e7, diamond: 90_000 });
  const commands = [510_105, 110_706, 110_705].map((cfgId) => ({ type: 'addHero', cfgId, count: 3 }));
  await flow.dev('give', { player, commands });
  const { id } = await flow.dev<{ id: string }>('player', { player });
  const { heroes } = await flow.dev<{ heroes: Record<string, unknown> }>('owned', { player });
  await page.addInitScript((playerId) => {
    localStorage.setItem('onboarding-guide-complete', JSON.stringify({ complete: true, id: playerId }));
    localStorage.setItem('local-config', '{"animation":{"battleScene":false,"page":"off","ui":false}}');
  }, id);
  await page.goto(ROUTES.TAB_HOME);
  await atRest(page);
  await page.addScriptTag({ path: AXE });
  const queries: Record<string, string> = {
    [ROUTES.TABS_HERO_DETAILS]: `?id=${Object.keys(heroes)[0]}`,
    [ROUTES.TABS_HERO_CFG_DETAILS]: '?id=110706',
    [ROUTES.TABS_HERO_CODEX_DETAILS]: '?id=110706',
    [ROUTES.TABS_PLAYER_VIEW]: `?id=${id}`,
  };
  return { page, queries };
}

/** What there is to see before a player has been created. */
async function readOutside(flow: Flow) {
  const page = await flow.newPage();
  await page.goto(ROUTES.PAGE_LOGIN);
  await atRest(page);
  await page.addScriptTag({ path: AXE });
  const { PAGE_LOGIN, PAGE_CHANGELOG, PAGE_APP_UPDATE, PAGE_ERROR_404 } = ROUTES;
  for (const path of [PAGE_CHANGELOG, PAGE_APP_UPDATE, PAGE_ERROR_404, PAGE_LOGIN])
    await readPage(page, path);
  // Anew, since a slow machine may still be opening what was pressed last.
  await page.goto(ROUTES.PAGE_LOGIN);
  await page.getByTestId('guest-login').click();
  await page.waitForURL(`**${ROUTES.PAGE_PLAYER_CREATE}`);
  await page.addScriptTag({ path: AXE });
  await judgePage(page);
  await pressAll(page, ROUTES.PAGE_PLAYER_CREATE);
}

async function readPage(page: Page, url: string) {
  await visit(page, url);
  if (!(await judgePage(page))) return;
  const tabs = shownPage(page).locator('.tab-trigger');
  const count = await tabs.count();
  for (let tab = 0; tab < Math.max(count, 1); tab++) {
    if (tab) {
      await tabs.nth(tab).focus();
      await judgePage(page);
      if (!(await tabs.nth(tab).evaluate((element) => element === document.activeElement)))
        faults.push(`${page.url()}: the chosen tab loses the focus`);
    }
    const { pathname, search } = new URL(page.url());
    await pressAll(page, pathname + search);
  }
}

/** A grid is one stop of the Tab key, which returns to the cell that was left. */
async function crossGrid(page: Page) {
  await visit(page, ROUTES.TAB_HERO);
  const heroes = page.getByTestId('hero-list').getByRole('button');
  await heroes.first().focus();
  const ends = [];
  for (const key of ['ArrowRight', 'Tab', 'Shift+Tab']) {
    await page.keyboard.press(key);
    ends.push(await heroes.evaluateAll((all) => all.indexOf(document.activeElement as HTMLElement)));
  }
  assert.deepEqual(ends, [1, -1, 1]);
}

/** Everybody can play: by eye, by ear, and with nothing but keys. */
export default async function access(flow: Flow) {
  const paths = Object.values(ROUTES)
    .filter((path) => path.startsWith(`${ROUTES.ROOT_GAME_TABS}/`))
    .values();
  const readers = Array.from({ length: READERS }, async (_, index) => {
    const { page, queries } = await enter(flow, `Reader ${index + 1}`);
    if (!index) await crossGrid(page);
    for (const path of paths) await readPage(page, path + (queries[path] ?? ''));
  });
  await Promise.all([...readers, readOutside(flow)]);
  assert.deepEqual(faults, []);
}
