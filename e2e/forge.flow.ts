import assert from 'node:assert/strict';
import type { Flow } from './flow';
import { closeRewards } from './page-actions';

const player = 'Smith';

interface SavedPlayer {
  profile: { gold: number };
  parts: { gears: Record<number, number>; identifiedGears: Record<string, { cfgId: number; level: number }> };
}

/** A player forges and identifies gear. After a refused request, the player can try again immediately. */
export default async function forge(flow: Flow) {
  const page = await flow.newPlayer(player, { gold: 170_000, level: 205 });
  const give = (...commands: object[]) => flow.dev('give', { player, commands });
  const refuseOnce = (path: string, currency: string) =>
    flow.dev('fault', { player, path, code: `PLAYER_${currency}_INSUFFICIENT`, times: 1 });
  const loadPlayer = () => flow.dev<SavedPlayer>('player', { player });
  await give({ type: 'addGear', cfgId: 1033, count: 9 });

  // There is enough gear for three swords, but only enough gold for two.
  await page.goto('/game/tabs/bag?tab=unidentified');
  await page.getByRole('button', { name: 'Forge', exact: true }).click();
  const forgePage = page.locator('.page[data-path="/game/tabs/bag/forge"]');
  await forgePage.getByText('Runic War Sword').click();
  const panel = forgePage.getByTestId('forge-panel');
  assert.equal(await panel.getByRole('spinbutton').inputValue(), '2');
  await refuseOnce('/api/gear/assemble', 'GOLD');
  await panel.getByRole('button', { name: 'Forge' }).click();
  await page.getByText('Insufficient gold').waitFor();
  await flow.screenshot(page, 'forge');
  await panel.getByRole('button', { name: 'Forge' }).click();
  // Check the gold before the button, because the button is also disabled during the request.
  await flow.until(async () => (await loadPlayer()).profile.gold === 2340, 'two swords have been paid for');
  assert.deepEqual((await loadPlayer()).parts.gears, { 1033: 3, 1041: 2 });
  await panel.getByRole('button', { name: 'Forge', disabled: true }).waitFor();

  // Identify two of the remaining pieces with sigils, which guarantee at least the quality "Epic".
  await give({ type: 'changePlayer', gold: 100_000 }, { type: 'addItem', cfgId: 10_026, count: 6 });
  await closeRewards(page);
  await page.goBack();
  await forgePage.waitFor({ state: 'hidden' });
  await page.getByTestId('gear-cell').filter({ hasText: 'Runic War Sword' }).click();
  await page.getByRole('button', { name: 'Identify' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('button', { name: 'Min Epic (3 sigils)' }).click();
  await dialog.getByText('Lv.199~205').waitFor();
  assert.equal(await dialog.getByRole('spinbutton').inputValue(), '2');
  // Not GOLD again, because the message "Insufficient gold" might still be visible.
  await refuseOnce('/api/gear/identify', 'DIAMOND');
  const confirm = dialog.getByRole('button', { name: 'Confirm' });
  await confirm.click({ force: true });
  await page.getByText('Insufficient diamond').waitFor();
  await flow.screenshot(page, 'identify');
  await confirm.click({ force: true });
  await confirm.waitFor({ state: 'detached' });
  await flow.screenshot(page, 'identified');
  const { profile, parts } = await loadPlayer();
  assert.equal(profile.gold, 102_340 - 16_766);
  assert.deepEqual(
    Object.values(parts.identifiedGears).map(({ cfgId, level }) => [cfgId, level >= 199 && level <= 205]),
    [
      [1033, true],
      [1033, true],
    ],
  );
}
