import type { Flow } from './flow';
import { stableBox, tap } from './page-actions';

const DAY = 86_400_000;

interface Bosses {
  bosses: { spawnAt: number; endedAt: number }[];
}

/** A double tap on "Confirm" must buy only once, even while the dialog closes. */
async function buyOnce(flow: Flow) {
  const page = await flow.newPlayer('Rash', { level: 24, diamond: 500 });
  await page.goto('/game/tabs/trial');
  await tap(page.getByTestId('trial-attempts-1'));
  const button = page.getByRole('dialog').getByRole('button', { name: 'Confirm' });
  const { x, y } = await stableBox(button);
  for (const pause of [100, 0]) {
    await page.touchscreen.tap(x + 20, y + 20);
    await page.waitForTimeout(pause);
  }
  await button.waitFor({ state: 'detached' });
  await page.getByTestId('trial-attempts-1').getByText('3/3').waitFor();
}

/** A player fights in a trial, against a treasure boss and against the world boss, and claims the reward. */
export default async function bosses(flow: Flow) {
  const page = await flow.newPlayer('Hunter', { level: 24, diamond: 500 }, { reducedMotion: 'reduce' });
  await page.addInitScript(() => localStorage.setItem('quarnveil:skip-battle', 'true'));

  await page.goto('/game/tabs/trial');
  await tap(page.getByTestId('trial-claim-1'));
  await page.getByTestId('trial-attempts-1').getByText('1/2').waitFor();
  await page.keyboard.press('Escape');

  await flow.dev('give', { player: 'Hunter', commands: [{ type: 'addItem', cfgId: 10_017, count: 100 }] });
  await page.goto('/game/tabs/treasure');
  // After a refused request, the dialog stays open for another attempt.
  await flow.dev('fault', { path: '/api/treasure/summon-boss', code: 'TREASURE_COOLDOWN', times: 1 });
  await tap(page.getByTestId('treasure-summon'));
  await tap(page.getByTestId('dialog-confirm'));
  await page.getByText('Treasure Hunt on cooldown').first().waitFor();
  await tap(page.getByTestId('dialog-confirm'));
  await tap(page.getByTestId('treasure-attack').first());
  await page.getByTestId('treasure-times').getByText('9/10').waitFor();
  // Give the boss to another player. For the client, this looks as if others had defeated it.
  const treasureBosses = await flow.dev<object>('world', { part: 'treasureBosses', fields: {} });
  for (const id of Object.keys(treasureBosses))
    await flow.dev('world', { part: 'treasureBosses', id, fields: { playerId: '0' } });
  await tap(page.getByTestId('page-back-button'));
  await tap(page.getByTestId('home-building-treasure'));
  await page.getByText('No Treasure Lord available').waitFor();

  await page.goto('/game/tabs/world-boss');
  await tap(page.getByTestId('world-boss-challenge'));
  await page.getByTestId('world-boss-challenge-times').getByText('3/4').waitFor();
  await flow.until(
    async () => !(await page.getByTestId('world-boss-my-stats').textContent())!.includes('-'),
    'the battle adds damage',
  );

  await flow.screenshot(page, 'world-boss');

  // Make the world boss a day older, so that it has escaped.
  const { bosses: saved } = await flow.dev<Bosses>('world', { part: 'worldBosses', fields: {} });
  saved.at(-1)!.spawnAt -= DAY;
  await flow.dev('world', { part: 'worldBosses', fields: { bosses: saved } });
  await page.goto('/game/tabs/world-boss/history');
  await tap(page.getByTestId('world-boss-history-claim'));
  await page.getByTestId('world-boss-history-claim').getByText('Claimed').waitFor();

  await buyOnce(flow);
}
