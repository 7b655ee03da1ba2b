import type { Flow } from './flow';
import { tap } from './page-actions';

interface State {
  players: { name: string; online: boolean }[];
}

/** If a part of the player's data can't be loaded at the start, the game tries again by itself. */
async function failFirstStart(flow: Flow) {
  const page = await flow.newPlayer('Clara');
  await flow.dev('fault', { player: 'Clara', path: '/api/trinket/list', code: 'ERROR', times: 1 });
  await page.goto('/game/tabs/home');
  await page.getByTestId('home-building-altar').waitFor();
}

/** If the session ends during a battle, the client returns to the sign-in page. */
async function endSessionInBattle(flow: Flow) {
  const page = await flow.newPlayer('Dora');
  await flow.dev('part', { player: 'Dora', part: 'campaign', fields: { clearedId: 9 } });
  await page.goto('/game/tabs/campaign');
  await tap(page.getByTestId('campaign-challenge'));
  await tap(page.getByTestId('lineup-confirm'));
  await page.getByTestId('battle-skip').waitFor();
  const forceLogout = 9;
  await flow.dev('push', { player: 'Dora', message: 'ErrorMessage', fields: { code: forceLogout } });
  await page.waitForURL('**/login', { timeout: 10_000 });
}

/** Two players are online. One loses the connection and gets it back. */
export default async function connection(flow: Flow) {
  const names = ['Anna', 'Bert'];
  const isOnline = async (name: string) =>
    (await flow.dev<State>('state')).players.some((player) => player.name === name && player.online);

  const [page] = await Promise.all(
    names.map(async (name) => {
      const entered = await flow.newPlayer(name, { level: 12 });
      await entered.goto('/game/tabs/home');
      await flow.until(() => isOnline(name), `${name} is online`);
      return entered;
    }),
  );

  await page!.context().setOffline(true);
  await flow.dev('drop', { player: 'Anna' });
  await flow.until(async () => !(await isOnline('Anna')), 'Anna is offline');
  await page!.context().setOffline(false);
  await flow.until(() => isOnline('Anna'), 'Anna is online again');
  await flow.screenshot(page!, 'back');

  await failFirstStart(flow);
  await endSessionInBattle(flow);
}
