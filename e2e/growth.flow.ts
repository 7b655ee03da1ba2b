/*
 * Drives one hero's growth through the browser and checks it from three sides: the text on the
 * page, the player data the server returns, and the traffic the page causes. The listeners for
 * frames and sounds are attached before the first navigation, so nothing sent while loading is
 * missed. Each later stage measures the combat power against a value read earlier, so the stages
 * depend on their order.
 */
import type { Page } from 'playwright-core';
import { encodeCborPayload } from '../src/net/cbor';
import type { Flow } from './flow';
import { waitForCountingEnd } from './page-actions';

const NAME = 'Quartermaster';
const DRAGON = 110_705;
const WARRIOR_HEALTH = 1001;
const FIRST_GUILD = '100000000000000001';

interface SavedPlayer {
  heroes: Record<string, { id: string; cfgId: number; level: number }>;
}

/**
 * Compares the JSON text of both values, so arrays match by content, but object keys must also be
 * in the same order. A missing value fails as undefined.
 */
function expectEqual(what: string, found: unknown, expected: unknown) {
  const [a, b] = [found, expected].map((value) => JSON.stringify(value));
  if (a !== b) throw new Error(`${what}: ${a} instead of ${b}`);
}

/**
 * Locators are resolved at each use, so this one follows the test from the hero's details to the
 * character page.
 */
const visiblePage = (page: Page) => page.locator('.page[data-path^="/game/tabs"]:not([hidden])');

const encodeLevelUpRequest = (heroId: string, levels: number) =>
  Buffer.from(encodeCborPayload({ a: heroId, b: levels }));

/**
 * A player spends all gold on nine levels for a hero. The combat power is the same after a reload, also with guild
 * buffs and gear.
 */
export default async function growth(flow: Flow) {
  const page = await flow.newPlayer(NAME, { level: 60, heroExp: 729, gold: 3168 });
  const sent: Buffer[] = [];
  page.on('websocket', (socket) => socket.on('framesent', ({ payload }) => sent.push(Buffer.from(payload))));
  const sounds: string[] = [];
  page.on('request', (request) => request.url().endsWith('.mp3') && sounds.push(request.url()));
  const view = visiblePage(page);
  // Asks the server on each call, so the level read after the upgrade is the stored one and not
  // the page's own copy.
  const owned = async () =>
    Object.values((await flow.dev<SavedPlayer>('owned', { player: NAME })).heroes).find(
      ({ cfgId }) => cfgId === DRAGON,
    )!;
  const { id } = await owned();

  await page.goto(`/game/tabs/hero/details?id=${id}`);
  // Reading waits until the number stops counting, then drops everything but digits: "12,345"
  // becomes 12345.
  const power = async () => {
    const badge = view.getByTestId('combat-power').first();
    await waitForCountingEnd(badge);
    return Number((await badge.innerText()).replace(/\D/g, ''));
  };
  await view.getByTestId('hero-growth').getByRole('button', { name: 'Level Up' }).click();
  const drawer = page.getByTestId('hero-level-up');
  expectEqual('Offers', await drawer.getByRole('button', { name: /^Lv \+/ }).allInnerTexts(), [
    'Lv +1',
    'Lv +9',
  ]);
  await drawer.getByRole('button', { name: 'Lv +9' }).click();
  await drawer.getByText('10/100').waitFor();
  await flow.screenshot(page, 'levels');
  expectEqual('Toasts', await page.locator('.toast').count(), 0);
  // The encoded body is searched for as a byte sequence inside each frame, so whatever surrounds
  // it doesn't matter. Exactly one match proves that one tap sent a single request for all nine
  // levels.
  expectEqual('Requests', sent.filter((frame) => frame.includes(encodeLevelUpRequest(id, 9))).length, 1);
  await flow.until(
    async () => sounds.filter((url) => url.includes('effect/upgrade')).length === 1,
    'one sound plays',
  );
  expectEqual('Level on the server', (await owned()).level, 10);
  await page.keyboard.press('Escape');

  const upgraded = await power();
  // Takes the digits at the start of each line; the first two amounts must both be 0 after the
  // upgrade.
  const amounts = (await view.getByTestId('resource-bar').innerText()).match(/^\d+/gm);
  expectEqual('Coins left', amounts?.slice(0, 2), ['0', '0']);
  await page.reload();
  await view.getByText('10/100').first().waitFor();
  // Polls because the power may still change after the level is already visible.
  await flow.until(async () => (await power()) === upgraded, `the power is ${upgraded} after a reload`);

  await flow.dev('set', { player: NAME, guildId: FIRST_GUILD });
  await flow.dev('part', { player: NAME, part: 'guildBuffs', fields: { [WARRIOR_HEALTH]: 60 } });
  await page.reload();
  await view.getByText('10/100').first().waitFor();
  await flow.until(async () => (await power()) > upgraded, `guild buffs raise the power above ${upgraded}`);

  const pieces = [1001, 2001, 3001].map((cfgId) => ({ type: 'addIdentifiedGear', cfgId }));
  await flow.dev('give', { player: NAME, commands: pieces });
  await page.goto('/game/tabs/character');
  const before = await power();
  await view.getByTestId('gear-equip-all').click();
  // Reading the power before this button disappears could return the value without gear.
  await view.getByRole('button', { name: 'Weapon' }).waitFor({ state: 'detached' });
  const after = await power();
  if (after <= before) throw new Error(`The power with gear is ${after}, without gear ${before}`);
  await page.reload();
  await view.getByTestId('gear-equip-all').waitFor();
  await flow.until(
    async () => (await power()) === after,
    `the power of the character is ${after} after a reload`,
  );
  await flow.screenshot(page, 'dressed');
}
