import type { Flow } from './flow';

/** After a long absence, the sign-in page says that the session has expired. */
async function returnAfterExpiry(flow: Flow) {
  const page = await flow.newPlayer('Sleeper');
  await flow.dev('expire', { player: 'Sleeper', all: true });
  await page.addInitScript(() => {
    const token = JSON.parse(localStorage.getItem('auth-token') ?? 'null') as object | null;
    if (token) localStorage.setItem('auth-token', JSON.stringify({ ...token, createdAt: 1 }));
  });
  await page.goto('/game/tabs/home');
  await page.getByText('Token expired. Please log in again.').waitFor();
  await page.getByTestId('guest-login').waitFor();
}

/**
 * If the server refuses a player, a dialog says why, and no other messages appear. The client stops trying to connect.
 * Once the server accepts the player again, a reload starts the game.
 */
export default async function refused(flow: Flow) {
  for (const [player, code, reason] of [
    ['Fuller', 'SERVER_FULL', 'The Realm Is Full'],
    ['Elder', 'APP_VERSION_REQUIRES_UPDATE', 'Update Required'],
  ] as const) {
    const page = await flow.newPlayer(player);
    let connections = 0;
    page.on('websocket', () => connections++);
    await flow.dev('fault', { player, path: '/setup', code });
    await page.goto('/game/tabs/home');
    await page.getByRole('alertdialog', { name: reason }).waitFor();
    await page.waitForTimeout(4000);
    const messages = await page.locator('[data-sonner-toast]').allTextContents();
    // On a slow machine, the client can need more than one connection to receive the error.
    if (connections > 3 || messages.length)
      throw new Error(
        `${reason}: ${connections} connections, and messages above the dialog: ${messages.join(' | ')}`,
      );
    await flow.screenshot(page, player);

    await flow.dev('fault', { player, path: '/setup' });
    await page.reload();
    await page.getByTestId('home-building-altar').waitFor();
  }
  await returnAfterExpiry(flow);
}
