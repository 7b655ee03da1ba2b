import type { Flow } from './flow';

interface Kept {
  parts: { vip?: number[] };
}

/** What the server gives while the player looks on shows at once, with what changed and not what is held. */
export default async function rewards(flow: Flow) {
  const page = await flow.newPlayer('Rewarded', { gold: 1000, diamond: 20 });
  await page.goto('/game/tabs/home');
  // The stores are up once the last of them has asked for its data.
  await flow.until(
    async () => (await flow.dev<Kept>('player', { player: 'Rewarded' })).parts.vip,
    'the stores are up',
  );
  await flow.dev('give', {
    player: 'Rewarded',
    commands: [{ type: 'changePlayer', gold: 250, diamond: 5 }],
  });
  const dialog = page.getByTestId('rewards-dialog');
  await dialog.getByText('Gold').waitFor();
  await dialog.getByText('250', { exact: true }).waitFor();
  await flow.shoot(page, 'dialog');

  // A tap on a reward says more of it, and how much the player holds by now.
  await dialog.getByText('Gold').click();
  await page.getByTestId('resource-bar').getByText('1,250').waitFor();
}
