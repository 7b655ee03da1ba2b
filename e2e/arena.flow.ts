/*
 * Plays one arena player through a fixed story in the browser, while calls to `flow.dev` change
 * the player's data or break the connection between steps. The order matters: the score, the free
 * battles, the list of replays and the season reward each build on the steps before. Locators are
 * created once and used again after page loads, because Playwright looks their elements up anew
 * for each action. At the end, two more players with their own locales check the layout of reward
 * names on a narrow screen.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Flow } from './flow';
import { closeRewards, skipBattle, stableBox, tap } from './page-actions';

const player = 'Duelist';

/** Resolves when the client has reloaded the arena after a reconnect. */
const waitForArenaReload = (page: Page) =>
  new Promise<void>((done) =>
    page.on('websocket', (socket) =>
      socket.on('framesent', ({ payload }) => {
        // The next frame received after the request counts as its answer, whatever it contains.
        // Only sockets opened after the call are observed, so call this before the connection
        // drops.
        if (payload.includes('/api/arena/data')) socket.once('framereceived', () => done());
      }),
    ),
  );

/** On a small phone, the names of rewards don't break inside a word. `lines`: the expected number of lines by name. */
async function smallPhone(flow: Flow, locale: string, rewards: string, lines: Record<string, number>) {
  const options = { viewport: { width: 320, height: 568 }, deviceScaleFactor: 2, locale };
  const page = await flow.newPlayer(`Duelist ${locale}`, { level: 60 }, options);
  await page.goto('/game/tabs/arena');
  await tap(page.getByRole('button', { name: rewards, exact: true }));
  for (const [name, expected] of Object.entries(lines)) {
    const caption = page.getByRole('dialog').getByText(name, { exact: true }).first();
    const { height } = await stableBox(caption);
    // The computed value is a text such as "20px". A caption 40 pixels high would then give 40 /
    // 20 = 2 lines.
    const lineHeight = await caption.evaluate((element) =>
      Number.parseFloat(getComputedStyle(element).lineHeight),
    );
    assert.equal(Math.round(height / lineHeight), expected, name);
  }
}

/** A player unlocks the arena, fights, claims a reward, and looks at the leaderboard. */
export default async function arena(flow: Flow) {
  const page = await flow.newPlayer(player, { level: 17, diamond: 500 }, { reducedMotion: 'reduce' });
  // Level 17 is too low for both pages, so each must show the required level.
  for (const path of ['arena-hub', 'arena']) {
    await page.goto(`/game/tabs/${path}`);
    await page.getByText('Reach level').first().waitFor();
  }
  await flow.dev('set', { player, level: 60 });
  await flow.trainHeroes(player);

  await page.goto('/game/tabs/arena-hub');
  await tap(page.getByText('Free Arena'));
  // The fault applies once: the first pass of the loop gets the error, and the second one joins
  // with the same buttons.
  await flow.dev('fault', { path: '/api/arena/join', code: 'ERROR', times: 1, player });
  for (const refused of [true, false]) {
    await tap(page.getByTestId('arena-join'));
    if (refused) await page.getByRole('checkbox', { name: 'Auto-Select' }).click();
    await tap(page.getByTestId('lineup-confirm'));
    if (refused) await page.getByText('Internal server error').first().waitFor();
  }
  const opponents = page.getByTestId('arena-opponent');
  await opponents.nth(4).waitFor();
  // Kept to prove later that the battle brought new opponents.
  const before = await opponents.allTextContents();
  await flow.screenshot(page, 'opponents');

  // After a lost connection during the battle, the result must still show the change of the score.
  const challenge = page.getByTestId('arena-challenge').first();
  await tap(challenge);
  await tap(page.getByTestId('lineup-confirm'));
  await page.getByTestId('battle-skip').waitFor();
  // Start listening before the drop, or the new socket could open unnoticed and the wait would
  // never end.
  const refreshed = waitForArenaReload(page);
  await flow.dev('drop', { player });
  await refreshed;
  await skipBattle(page);
  const rewards = page.getByTestId('rewards-dialog');
  // The score was 1000 before the battle: 1000 + 16 = 1016.
  await rewards.getByText('1016', { exact: true }).waitFor();
  await rewards.locator('.text-green-400').getByText('(+16)').waitFor();
  await flow.screenshot(page, 'result');
  await closeRewards(page);
  await page.goto('/game/tabs/arena');
  await page.getByTestId('season-panel').getByText('1016').waitFor();
  // A list that is still loading also differs from the old one, so the count must be five as well.
  await flow.until(
    async () =>
      (await opponents.count()) === 5 && String(await opponents.allTextContents()) !== String(before),
    'there are new opponents',
  );

  // The second battle of a day is the last free one.
  await tap(page.getByRole('button', { name: 'Skip Battle' }));
  // With battles skipped, the rewards follow directly, so no `skipBattle` is needed from here on.
  await tap(challenge);
  await closeRewards(page);
  await page.getByTestId('arena-free-times').getByText('0/2').waitFor();
  await flow.until(() => challenge.isDisabled(), 'a challenge needs a ticket');
  await tap(page.getByTestId('arena-tickets'));
  await tap(page.getByRole('button', { name: 'Confirm' }));
  await tap(challenge);
  await closeRewards(page);

  await tap(page.getByTestId('arena-replays-button'));
  const replays = page.getByTestId('arena-replay');
  // Three battles were fought: two free ones and one with a ticket. The index starts at 0.
  await replays.nth(2).waitFor();
  await flow.screenshot(page, 'replays');
  await tap(replays.last().getByRole('button', { name: 'Watch' }));
  await page.waitForURL('**/game/tabs/battle');
  // The URL can change before the old page is gone, so wait for its list to disappear too.
  await replays.first().waitFor({ state: 'detached' });

  // Sets the progress to 20 without more battles. The page load below then shows the reward button
  // as 20/20.
  await flow.dev('part', { player, part: 'arena', fields: { seasonTimes: 20 } });
  await flow.dev('give', { player, commands: [{ type: 'addItem', cfgId: 10_001, count: 100 }] });
  await page.goto('/game/tabs/arena');
  await tap(page.getByRole('button', { name: /20\/20/ }));
  await page.locator('.reward-toast').waitFor();

  // Buy an item in the arena shop, which costs honor.
  await page.goto('/game/tabs/store?tab=3');
  await tap(page.locator('[data-section]').first().getByRole('button').last());
  await tap(page.getByRole('button', { name: 'Confirm' }));
  await page.locator('.reward-toast').waitFor();

  await page.goto('/game/tabs/leaderboard?tab=99');
  await flow.until(
    async () => (await page.getByTestId(/^leaderboard-type-entry-/).count()) === 11,
    'there are eleven leaderboards',
  );
  await tap(page.getByTestId('leaderboard-type-entry-2'));
  await page.getByTestId('leaderboard-podium').getByTestId('player-entry').nth(2).waitFor();
  await flow.screenshot(page, 'leaderboard');
  // "Honor Points" may wrap at its space, but a single word such as "Diamond" must stay on one
  // line.
  await smallPhone(flow, 'en', 'Rewards', { Diamond: 1, 'Honor Points': 2 });
  await smallPhone(flow, 'es', 'Recompensas', { Diamante: 1 });
}
