import type { Page } from 'playwright-core';
import type { Flow } from './flow';
import { tap } from './page-actions';

const ATTACK = 0;
const ARENA = 1;
const EXPEDITION = 2;

interface SavedPlayer {
  parts: { lineups: Record<number, Record<string, string | null>> };
}

/** The members of a saved lineup by slot, as JSON. */
async function lineupOf(flow: Flow, type: number) {
  const { parts } = await flow.dev<SavedPlayer>('player', { player: 'Strategist' });
  const { type: _, ...places } = parts.lineups[type] ?? {};
  return JSON.stringify(places);
}

const entry = (page: Page, type: number) => page.getByTestId('lineup-entry').nth(type);

async function copy(page: Page, type: number) {
  await entry(page, type).getByRole('button', { name: 'Copy' }).click();
  await tap(page.getByTestId('dialog-confirm'));
}

/** Players can copy a lineup or use it for training. The original stays the same. */
export default async function lineup(flow: Flow) {
  const page = await flow.newPlayer('Strategist', { level: 17 });
  const { heroes } = await flow.dev<{ heroes: Record<string, object> }>('owned', { player: 'Strategist' });

  // The page of a hero links to the lineups.
  await page.goto(`/game/tabs/hero/details?id=${Object.keys(heroes)[1]}`);
  await page.getByTestId('hero-lineup-shortcut').click();
  await entry(page, ARENA).getByText('Reach level 18').waitFor();
  if (await entry(page, ARENA).getByRole('button', { name: 'Copy' }).isEnabled())
    throw new Error('A locked lineup can be copied');

  await flow.dev('set', { player: 'Strategist', level: 60 });
  await page.reload();
  await entry(page, ATTACK).getByRole('button', { name: 'Edit' }).click();
  await page.getByRole('checkbox').setChecked(true);
  await tap(page.getByTestId('lineup-confirm'));
  await page.getByTestId('lineup-edit-drawer').waitFor({ state: 'detached' });
  const team = await lineupOf(flow, ATTACK);

  // After a refused request, the dialog stays open for another attempt.
  await flow.dev('fault', {
    path: '/api/lineup/update',
    code: 'BAD_REQUEST',
    times: 1,
    player: 'Strategist',
  });
  await copy(page, ARENA);
  await page.getByText('Bad request').waitFor();
  await tap(page.getByTestId('dialog-confirm'));
  await flow.until(async () => (await lineupOf(flow, ARENA)) === team, 'the arena has the same lineup');

  // The heroes are too weak for expeditions, so the new lineup contains only the player's character. Its id is 0.
  await page.getByTestId('dialog-confirm').waitFor({ state: 'detached' });
  await copy(page, EXPEDITION);
  await flow.until(
    async () =>
      Object.values(JSON.parse(await lineupOf(flow, EXPEDITION)) as object)
        .filter(Boolean)
        .join() === '0',
    'only the character is in the expedition lineup',
  );
  await page.getByTestId('dialog-confirm').waitFor({ state: 'detached' });
  await flow.screenshot(page, 'copied');

  await entry(page, ATTACK).getByRole('button', { name: 'Training' }).click();
  await page.getByTestId('training-dummy').first().click();
  await page.getByRole('checkbox').setChecked(true);
  await page.getByText('6/6').waitFor();
  await flow.screenshot(page, 'training');
  await tap(page.getByTestId('lineup-confirm'));
  await page.getByTestId('battle-skip').click();
  await page.getByText('No more rounds').waitFor();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await entry(page, ATTACK).waitFor();
  if ((await lineupOf(flow, ATTACK)) !== team) throw new Error('The training has changed the lineup');
}
