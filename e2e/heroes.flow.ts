/*
 * Drives one player through the hero features in a real browser: level up, ascend, lock, revert
 * and disassemble, then attribute points and the portrait. The dev endpoint supplies the heroes
 * and items, and each step works on what the previous one left behind, so the order matters.
 * Results are checked twice over: in the text of the visible page and, where the page isn't
 * enough, in the hero list that the server returns.
 */
import type { Locator, Page } from 'playwright-core';
import type { Flow } from './flow';
import { closeRewards, waitForCountingEnd, tap } from './page-actions';

const GRUNK = 510_105;
const DRAGON_5 = 110_705;
const DRAGON_6 = 110_706;
const ORRIK = 210_305;

interface OwnHero {
  id: string;
  cfgId: number;
  level: number;
}

const hero = (cfgId: number, count = 1) => ({ type: 'addHero', cfgId, count });

/**
 * Compares the JSON texts, so the order of object keys counts. `undefined` stays `undefined` and
 * equals only itself, which the check of the reverted hero relies on.
 */
function expectEqual(what: string, found: unknown, expected: unknown) {
  const [a, b] = [found, expected].map((value) => JSON.stringify(value));
  if (a !== b) throw new Error(`${what}: ${a} instead of ${b}`);
}

/**
 * Matches only the page that isn't hidden. A locator searches anew at each use, so `view` stays
 * valid after navigation and reloads.
 */
const visiblePage = (page: Page) => page.locator('.page[data-path^="/game/tabs"]:not([hidden])');
/**
 * A string matches any part of the name, ignoring case: 'Lv +1' also finds 'Lv +10'.
 */
const button = (where: Page | Locator, name: string | RegExp) => where.getByRole('button', { name });

const resources = (page: Page) => visiblePage(page).getByTestId('resource-bar').innerText();

/** A player upgrades heroes in all ways. The changes are still there after a reload. */
export default async function heroes(flow: Flow) {
  const player = 'Grower';
  const page = await flow.newPlayer(player, { level: 60, gold: 500_000, heroExp: 400_000, diamond: 5000 });
  await flow.dev('give', {
    player,
    commands: [
      hero(GRUNK),
      hero(DRAGON_6),
      hero(DRAGON_5, 2),
      hero(ORRIK, 12),
      { type: 'addItem', cfgId: 10_005, count: 2000 },
    ],
  });
  // Asks the server again on each call, so the result is never older than the last action.
  const owned = async () =>
    Object.values((await flow.dev<{ heroes: Record<string, OwnHero> }>('owned', { player })).heroes);
  // Returns the first match. Despite the `!`, the result is `undefined` if no owned hero has this
  // id.
  const find = async (cfgId: number) => (await owned()).find((hero) => hero.cfgId === cfgId)!;
  const details = `/game/tabs/hero/details?id=`;
  const dragon = await find(DRAGON_6);
  const view = visiblePage(page);

  await page.goto('/game/tabs/hero');
  await button(view.getByTestId('hero-list'), 'Grunk').click();
  await button(view.getByTestId('hero-growth'), 'Level Up').click();
  const drawer = page.getByTestId('hero-level-up');
  await button(drawer, 'Lv +10').click();
  await drawer.getByText('11/100').waitFor();
  // The drawer's text is compared below, so no number in it may still be changing.
  await waitForCountingEnd(drawer);
  await flow.screenshot(page, 'level');

  // A refused request changes nothing and shows one error message.
  await flow.dev('fault', { path: '/api/hero/level', code: 'PLAYER_GOLD_INSUFFICIENT', times: 1 });
  const before = await drawer.innerText();
  // Without `first`, the click would fail, because the name also matches the 'Lv +10' button.
  await button(drawer, 'Lv +1').first().click();
  await page.locator('.toast').first().waitFor();
  expectEqual('Toasts', await page.locator('.toast').count(), 1);
  expectEqual('After a refusal', await drawer.innerText(), before);
  await page.keyboard.press('Escape');
  const amounts = await resources(page);
  await page.reload();
  await view.getByText('11/100').waitFor();
  // The amounts can appear later than the level, so poll instead of comparing once.
  await flow.until(
    async () => (await resources(page)) === amounts,
    `the amounts are ${amounts} after a reload`,
  );

  // Ascend a hero, which consumes six others.
  await page.goto(details + dragon.id);
  await view.getByTestId('hero-ascend').getByRole('checkbox').click();
  await button(view.getByTestId('hero-ascend'), 'Ascend').click();
  await page.getByTestId('rewards-dialog').waitFor();
  await flow.screenshot(page, 'ascended');
  await closeRewards(page);
  await view.getByText('7/15').waitFor();

  // A locked hero can't be reverted. Reverting an unlocked hero returns the heroes that it has consumed.
  await view.getByTestId('hero-lock-toggle').click();
  await button(view.getByTestId('hero-growth'), 'Revert').click();
  // Used again after the drawer has been reopened, since the locator isn't tied to one element.
  const revert = button(page.getByTestId('hero-revert'), 'Revert');
  await flow.until(() => revert.isDisabled(), 'a locked hero can not be reverted');
  await page.keyboard.press('Escape');
  await view.getByTestId('hero-lock-toggle').click();
  await button(view.getByTestId('hero-growth'), 'Revert').click();
  await revert.click();
  await tap(page.getByTestId('dialog-confirm'));
  const rewards = page.getByTestId('rewards-dialog');
  await rewards.getByText('Undead Puppet').first().waitFor();
  await flow.screenshot(page, 'reverted');
  // That nothing closes the dialog can't be awaited, so give it a second to happen.
  await page.waitForTimeout(1000);
  expectEqual('Rewards stay until they are closed', await rewards.isVisible(), true);
  await page.keyboard.press('Escape');
  await view.getByTestId('hero-list').waitFor();
  // Ascending raised the id by one, from 110706 to 110707. After the revert, no hero may have the
  // higher id.
  expectEqual('The reverted hero', await find(DRAGON_6 + 1), undefined);

  await page.goto('/game/tabs/hero');
  // Count after the revert, which has changed the number of heroes. With 20 heroes, the page must
  // show 18/100 after two are disassembled.
  const { length } = await owned();
  await button(view, 'Disassemble').click();
  const list = view.getByTestId('hero-list');
  for (const index of [0, 1]) await list.getByRole('button').nth(index).click();
  await button(view.getByTestId('hero-disassembly'), 'Confirm').click();
  await flow.screenshot(page, 'disassembly');
  await tap(page.getByTestId('dialog-confirm'));
  await view.getByText(`${length - 2}/100`).waitFor();

  await page.goto('/game/tabs/character');
  await button(view, /Allocate/).click();
  const points = page.getByTestId('character-points');
  await button(points, 'Strength +1').click();
  await button(points, 'Save').click();
  // Without `exact`, values such as 10 or 21 would match too.
  await view.getByTestId('character-attributes').getByText('1', { exact: true }).waitFor();
  await view.getByTestId('character-portrait').getByRole('button').first().click();
  await button(page.getByRole('dialog'), 'Grunk').click();
  await view.locator(`.hero-${GRUNK}`).waitFor();
  await page.reload();
  // The same two checks as before the reload now prove that the portrait and the point were saved.
  await view.locator(`.hero-${GRUNK}`).waitFor();
  await view.getByTestId('character-attributes').getByText('1', { exact: true }).waitFor();
  await flow.screenshot(page, 'character');
}
