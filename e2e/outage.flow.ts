import type { Flow } from './flow';

/** A player who loses the network is told so, and plays on when it is back. */
export default async function outage(flow: Flow) {
  const page = await flow.newPlayer('Outlier');
  await page.goto('/game/tabs/home');
  await page.getByTestId('home-building-altar').waitFor();
  await page.waitForLoadState('networkidle');
  const lost = page.getByRole('alertdialog').getByText('Connection Lost').first();

  await page.context().setOffline(true);
  await flow.dev('drop', { player: 'Outlier' });
  await lost.waitFor();
  await flow.shoot(page, 'lost');
  await page.context().setOffline(false);
  await lost.waitFor({ state: 'hidden' });
}
