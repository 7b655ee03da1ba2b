import assert from 'node:assert/strict';
import { fileURLToPath } from 'node:url';
import type { Page } from 'playwright-core';
import { ROUTES } from '../src/core/routes';
import type { Flow } from './flow';
import { navigate, visiblePage } from './page-actions';

const AXE = fileURLToPath(import.meta.resolve('axe-core/axe.min.js'));

const OVERLAYS = '[role=dialog], [role=alertdialog], [role=menu], [role=listbox][data-state]';

/** Controls that the test skips: they start or end a session, create the player or reload the client. */
const SKIPPED = /Guest|Log Out|^Create$|Reload|Clear Release|Delete Account/;

/** Each browser page tests a part of the routes. */
const PARALLEL_PAGES = 3;
/** Maximum number of similar controls to press on a page. */
const MAX_SIMILAR = 3;

const pressedControls = new Set<string>();
const countByLook = new Map<string, number>();
const checked = new Set<string>();
const problems: string[] = [];

async function visit(page: Page, url: string) {
  await navigate(page, url);
  await waitForPage(page);
}

/** Waits until all redirects have finished and the page shows the content of its selected tab. */
async function waitForPage(page: Page) {
  await page.waitForFunction(() => {
    const shown = [...document.querySelectorAll<HTMLElement>('.page:not([hidden], [inert])')].at(-1);
    const panel = shown?.querySelector('.tab-trigger[aria-selected=true]')?.getAttribute('aria-controls');
    const here = shown?.dataset.path === location.pathname && !shown.querySelector('.boot-flame');
    return here && (!panel || document.getElementById(panel));
  });
}

async function check(page: Page, place: string, root = 'html') {
  let found = await violations(page, root);
  // Controls can still be loading or changing their color. Check again a second later.
  if (found.length) {
    await page.waitForTimeout(1000);
    found = await violations(page, root);
  }
  problems.push(...found.map((fault) => `${place}: ${fault}`));
}

const violations = (page: Page, root: string) =>
  page.evaluate(async (selector) => {
    const { axe } = window as unknown as { axe: typeof import('axe-core') };
    // Wait for transitions, because axe would measure their intermediate colors.
    const moving = document.getAnimations().filter((animation) => animation instanceof CSSTransition);
    await Promise.allSettled(moving.map(({ finished }) => finished));
    const { violations } = await axe.run([...document.querySelectorAll(selector)].at(-1)!);
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .map(({ id, nodes }) => `${id}: ${nodes[0]!.html}`);
  }, root);

/** Presses every control of the page by keyboard and checks what opens. */
async function pressAll(page: Page, url: string) {
  for (;;) {
    const name = await focusNextControl(page);
    if (name === undefined) return;
    if (SKIPPED.test(name)) continue;
    await page.keyboard.press('Enter');
    await page.waitForTimeout(100);
    await waitForAction(page);
    const open = await page.locator(OVERLAYS).count();
    if (open) await checkOverlay(page, `${url} > ${name}`);
    if (!page.url().endsWith(url)) {
      await checkPage(page);
      await visit(page, url);
    }
  }
}

/**
 * Waits until a control has finished its action or opened a dialog. Without this wait, a dialog could open later and
 * take the focus from the next control.
 */
async function waitForAction(page: Page) {
  await page.waitForFunction((layers) => {
    const shown = [...document.querySelectorAll('.page:not([hidden], [inert])')].at(-1);
    return document.querySelector(layers) || !shown?.querySelector('[aria-busy=true]');
  }, OVERLAYS);
}

/** Focuses the next control that hasn't been tested, and returns its name. */
async function focusNextControl(page: Page) {
  const checkedLooks = [...countByLook].filter(([, count]) => count >= MAX_SIMILAR).map(([look]) => look);
  const next = await visiblePage(page).evaluate(
    (shown, { done, ignored }) => {
      for (const control of shown.querySelectorAll<HTMLElement>('button, [role=button]')) {
        const name = (control.ariaLabel || control.textContent || '').replace(/[\d\s]+/g, ' ').trim();
        const look = `${location.pathname} ${control.className}`;
        // List entries, such as heroes, have `role=button`. Their names differ, but they do the same, so identify them
        // by their look.
        const kind = control.matches('button') ? name : look;
        const isSkipped = control.matches(':disabled, [aria-disabled=true], [role=tab], [aria-hidden=true]');
        if (isSkipped || done.includes(kind) || ignored.includes(look) || !control.checkVisibility())
          continue;
        control.focus();
        return { kind, look, name };
      }
      return;
    },
    { done: [...pressedControls], ignored: checkedLooks },
  );
  if (!next) return;
  pressedControls.add(next.kind);
  countByLook.set(next.look, (countByLook.get(next.look) ?? 0) + 1);
  return next.name;
}

/** Checks that the focus moves into the open dialog or menu, and returns to the page when Escape closes it. */
async function checkOverlay(page: Page, place: string) {
  // On a slow machine, a menu opens before it gets the focus.
  const hasFocus = page.waitForFunction((layers) => !!document.activeElement?.closest(layers), OVERLAYS, {
    timeout: 5000,
  });
  if (!(await hasFocus.catch(() => false))) problems.push(`${place}: the focus doesn't move into the dialog`);
  await check(page, place, OVERLAYS);
  for (let tries = 0; await page.locator(OVERLAYS).count(); tries++) {
    assert(tries < 20, `${place} does not close`);
    await page.keyboard.press('Escape');
    await page.waitForTimeout(50);
  }
  const back = page.waitForFunction(() => document.activeElement !== document.body, undefined, {
    timeout: 20_000,
  });
  if (!(await back.catch(() => false))) {
    problems.push(`${place}: the focus doesn't return to the page`);
  }
}

async function checkPage(page: Page) {
  await waitForPage(page);
  const { pathname, search } = new URL(page.url());
  // All locked features show the same page, so check it only once.
  const isLocked = await visiblePage(page).getByTestId('empty-page-close').count();
  const place = isLocked ? 'locked' : pathname + search;
  if (checked.has(place)) return false;
  checked.add(place);
  await check(page, place);
  return !isLocked;
}

async function openGame(flow: Flow, player: string) {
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
  await waitForPage(page);
  await page.addScriptTag({ path: AXE });
  const queries: Record<string, string> = {
    [ROUTES.TABS_HERO_DETAILS]: `?id=${Object.keys(heroes)[0]}`,
    [ROUTES.TABS_HERO_CFG_DETAILS]: '?id=110706',
    [ROUTES.TABS_HERO_CODEX_DETAILS]: '?id=110706',
    [ROUTES.TABS_PLAYER_VIEW]: `?id=${id}`,
  };
  return { page, queries };
}

async function checkPublicPages(flow: Flow) {
  const page = await flow.newPage();
  await page.goto(ROUTES.PAGE_LOGIN);
  await waitForPage(page);
  await page.addScriptTag({ path: AXE });
  const { PAGE_LOGIN, PAGE_CHANGELOG, PAGE_APP_UPDATE, PAGE_ERROR_404 } = ROUTES;
  for (const path of [PAGE_CHANGELOG, PAGE_APP_UPDATE, PAGE_ERROR_404, PAGE_LOGIN])
    await checkTabs(page, path);
  // Load the page again, because a slow machine might still be opening the last dialog.
  await page.goto(ROUTES.PAGE_LOGIN);
  await page.getByTestId('guest-login').click();
  await page.waitForURL(`**${ROUTES.PAGE_PLAYER_CREATE}`);
  await page.addScriptTag({ path: AXE });
  await checkPage(page);
  await pressAll(page, ROUTES.PAGE_PLAYER_CREATE);
}

async function checkTabs(page: Page, url: string) {
  await visit(page, url);
  if (!(await checkPage(page))) return;
  const tabs = visiblePage(page).locator('.tab-trigger');
  const count = await tabs.count();
  for (let tab = 0; tab < Math.max(count, 1); tab++) {
    if (tab) {
      await tabs.nth(tab).focus();
      await checkPage(page);
      if (!(await tabs.nth(tab).evaluate((element) => element === document.activeElement)))
        problems.push(`${page.url()}: the selected tab loses the focus`);
    }
    const { pathname, search } = new URL(page.url());
    await pressAll(page, pathname + search);
  }
}

/** The Tab key treats a grid as a single control. Shift+Tab returns to the cell that had the focus before. */
async function checkGrid(page: Page) {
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

/** In a dialog that is higher than the screen, the focused control is always visible. */
async function checkLongDialog(page: Page) {
  await visit(page, `${ROUTES.TABS_SETTINGS}?tab=system`);
  await visiblePage(page).getByRole('button', { name: 'English' }).press('Enter');
  const dialog = page.getByRole('dialog');
  await dialog.and(page.locator(':focus')).waitFor();
  const controls = await dialog.getByRole('button').count();
  // After the last control, the first one gets the focus again.
  for (let index = 0; index <= controls; index++) {
    await page.keyboard.press('Tab');
    const hidden = await page.evaluate(() => {
      const { activeElement } = document;
      const { x, y, width, height } = activeElement!.getBoundingClientRect();
      const isVisible = activeElement!.contains(document.elementFromPoint(x + width / 2, y + height / 2));
      return isVisible ? '' : activeElement!.textContent;
    });
    assert.equal(hidden, '');
  }
  await page.keyboard.press('Escape');
  await dialog.waitFor({ state: 'detached' });
}

/** Libraries hide the browser's focus ring on their elements. Checks that the game shows its own. */
async function checkFocusRing(page: Page, url: string, selector: string) {
  await visit(page, url);
  const element = page.locator(selector).last();
  await page.keyboard.press('Shift');
  await element.focus();
  const outline = await element.evaluate((focused) => getComputedStyle(focused).outlineStyle);
  assert.equal(outline, 'solid', selector);
}

/** All pages can be used with a keyboard and a screen reader. */
export default async function accessibility(flow: Flow) {
  const paths = Object.values(ROUTES)
    .filter((path) => path.startsWith(`${ROUTES.ROOT_GAME_TABS}/`))
    .values();
  const readers = Array.from({ length: PARALLEL_PAGES }, async (_, index) => {
    const { page, queries } = await openGame(flow, `Reader ${index + 1}`);
    if (!index) {
      await checkGrid(page);
      await checkLongDialog(page);
      await checkFocusRing(page, ROUTES.TABS_BATTLE_PASS, '[data-virtuoso-scroller]');
      // This page shows an error, because the player isn't a moderator.
      await checkFocusRing(page, ROUTES.TABS_COMMUNITY_MEDIA_MOD, '.toast');
    }
    for (const path of paths) await checkTabs(page, path + (queries[path] ?? ''));
  });
  await Promise.all([...readers, checkPublicPages(flow)]);
  assert.deepEqual(problems, []);
}
