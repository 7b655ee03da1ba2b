import type { Flow } from './flow';

/** What the sign-in page has not fetched yet can't open; the page itself goes on. */
async function signInLater(flow: Flow) {
  const page = await flow.newPage();
  await page.goto('/login');
  await page.getByRole('button', { name: 'theme' }).waitFor();
  await page.waitForLoadState('networkidle');
  await page.context().setOffline(true);
  const refusal = page.getByText('Network error').first();
  for (const button of [page.getByRole('button', { name: 'theme' }), page.getByTestId('user-login-open')]) {
    await button.tap();
    await refusal.waitFor();
    await refusal.waitFor({ state: 'detached' });
  }
  await page.context().setOffline(false);
  await page.getByTestId('user-login-open').tap();
  await page.getByRole('dialog').waitFor();
}

const sheet = /assets\/item\/item/;

/** A player who loses the network is told so, and plays on when it is back, with all pictures. */
export default async function outage(flow: Flow) {
  const page = await flow.newPlayer('Outlier');
  await page.goto('/game/tabs/home');
  await page.getByTestId('home-building-altar').waitFor();
  await page.waitForLoadState('networkidle');
  await page.route(sheet, (route) => route.abort());
  await page.getByRole('tab', { name: 'Bag', exact: true }).click();
  const refused = page.waitForEvent('requestfailed', (request) => sheet.test(request.url()));
  await page.getByRole('tab', { name: 'Item', exact: true }).click();
  await refused;

  const lost = page.getByRole('alertdialog').getByText('Connection Lost').first();

  await page.context().setOffline(true);
  await flow.dev('drop', { player: 'Outlier' });
  await lost.waitFor();
  await flow.shoot(page, 'lost');
  await page.unroute(sheet);
  const arrived = page.waitForResponse(sheet);
  await page.context().setOffline(false);
  await lost.waitFor({ state: 'hidden' });
  await arrived;
  await flow.shoot(page, 'back');

  await signInLater(flow);
}
