import type { Flow } from './flow';

interface SavedPlayer {
  parts: { vip?: number[] };
}

/** If the server sends rewards without a request, a dialog immediately shows the added amounts. */
export default async function rewards(flow: Flow) {
  const page = await flow.newPlayer('Rewarded', { gold: 1000, diamond: 20 });
  await page.goto('/game/tabs/home');
  // Wait until the game has started: the VIP data is among the last data that the client requests.
  await flow.until(
    async () => (await flow.dev<SavedPlayer>('player', { player: 'Rewarded' })).parts.vip,
    'the stores have started',
  );
  await flow.dev('give', {
    player: 'Rewarded',
    commands: [{ type: 'changePlayer', gold: 250, diamond: 5 }],
  });
  const dialog = page.getByTestId('rewards-dialog');
  await dialog.getByText('Gold').waitFor();
  await dialog.getByText('250', { exact: true }).waitFor();
  await flow.screenshot(page, 'dialog');

  // A tap on a reward shows its details and how much of it the player owns.
  await dialog.getByText('Gold').click();
  await page.getByTestId('resource-bar').getByText('1,250').waitFor();
}
