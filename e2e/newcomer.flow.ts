import type { Page, Route } from 'playwright-core';
import type { Flow } from './flow';
import { enterPlayerName, tap } from './page-actions';

function collectRequests(page: Page) {
  const requests: string[] = [];
  page.on('request', (request) => {
    const path = new URL(request.url()).pathname;
    if (/^\/api\/(auth|player)\//.test(path)) requests.push(path);
  });
  page.on('websocket', (socket) => {
    socket.on('framesent', ({ payload }) => payload.includes('/setup') && requests.push('/setup'));
  });
  return requests;
}

const expectEqual = (what: string, found: unknown, expected: unknown) => {
  const [a, b] = [JSON.stringify(found), JSON.stringify(expected)];
  if (a !== b) throw new Error(`${what}: ${a} instead of ${b}`);
};

/** The server creates the player, but its response is lost. The game must start anyway. */
async function loseResponse(flow: Flow) {
  const page = await flow.newPage();
  await page.goto('/login');
  await page.getByTestId('guest-login').click();
  await enterPlayerName(page, 'Wanderer');
  const dropResponse = async (route: Route) => {
    await route.fetch();
    await route.abort();
  };
  await page.route('**/api/player/create', dropResponse, { times: 1 });
  await page.getByTestId('player-create-submit').click();
  await page.getByTestId('player-info-bar').getByText('Wanderer').waitFor();
}

/** A new user creates a player, who is still there after a reload. */
export default async function newcomer(flow: Flow) {
  await flow.newPlayer('Resident');
  const page = await flow.newPage();
  const requests = collectRequests(page);
  await page.goto('/');
  await page.waitForURL('**/login');
  await flow.screenshot(page, 'sign-in');
  await page.getByTestId('guest-login').click();

  await page.waitForURL('**/player-create');
  await enterPlayerName(page, 'Resident');
  await page.getByTestId('player-create-submit').click();
  await page.getByText('Player name already exists').waitFor();
  await enterPlayerName(page, 'Newcomer');
  await flow.screenshot(page, 'create');
  // The image of the ribbon in reward dialogs must load now, so that the first dialog can show it immediately.
  const ribbon = page.waitForRequest('**/assets/ui/ui*.webp*');
  await page.getByTestId('player-create-submit').click();

  await page.waitForURL('**/game/tabs/home');
  await page.getByTestId('home-building-altar').waitFor();
  await ribbon;
  await flow.screenshot(page, 'home');
  const creation = ['/api/player/create', '/api/player/create', '/api/auth/token'];
  expectEqual('Requests', requests, ['/api/auth/guest', ...creation, '/setup']);

  await page.reload();
  await page.getByTestId('player-info-bar').getByText('Newcomer').waitFor();
  expectEqual('Path after the reload', new URL(page.url()).pathname, '/game/tabs/home');
  const stored = await page.evaluate(() => {
    const config = JSON.parse(localStorage.getItem('local-config') ?? '{}') as { locale?: string };
    return [Boolean(localStorage['auth-token']), Boolean(localStorage['guest-device-id']), config.locale];
  });
  expectEqual('Stored data', stored, [true, true, 'en-US']);

  // Wait until the guide has highlighted a button, so that this doesn't interfere with the next taps.
  await page.locator('.guide-light').first().waitFor();
  await tap(page.getByTestId('home-building-tower'));
  await page.locator('.toast').getByText('Reach level 24').waitFor();
  await page.getByTestId('home-building-altar').click();
  await page.waitForURL('**/game/tabs/summon?tab=normal');

  await loseResponse(flow);
}
