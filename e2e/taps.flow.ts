import assert from 'node:assert/strict';
import type { Flow } from './flow';
import { finger, restingBox, shownPage } from './hand';
import { until } from './until';

/**
 * The second half of a double tap hits nothing that the first one has changed; taps that are meant all count. A key
 * that is held presses once.
 */
export default async function taps(flow: Flow) {
  const player = 'Tapper';
  const page = await flow.newPlayer(player, { level: 60, diamond: 700 });
  const tap = await finger(page);
  const shown = shownPage(page);
  const sent: (string | Buffer)[] = [];
  page.on('websocket', (socket) => socket.on('framesent', ({ payload }) => sent.push(payload)));
  const asked = (path: string) => sent.filter((frame) => frame.includes(path)).length;

  // Beside an open menu a tap closes it, and does not go where the finger is.
  await page.goto('/game/tabs/home');
  const guild = await restingBox(shown.getByRole('button', { name: 'Guild' }));
  await tap(await restingBox(shown.getByRole('button', { name: 'Settings' })));
  const menu = page.getByRole('menu');
  await restingBox(menu);
  await tap(guild);
  await menu.waitFor({ state: 'detached' });
  await page.waitForTimeout(500);
  assert.match(page.url(), /home$/);

  // So does a tap beside an open list in a drawer.
  await page.goto('/game/tabs/auction');
  await shown.getByRole('button', { name: 'Filter' }).click();
  const search = await restingBox(page.getByTestId('drawer-actions').getByRole('button', { name: 'Filter' }));
  await tap(await restingBox(page.getByRole('combobox').first()));
  const list = page.getByRole('listbox');
  await restingBox(list);
  await tap(search);
  await list.waitFor({ state: 'detached' });
  await page.waitForTimeout(500);
  assert.equal(await page.getByRole('dialog').count(), 1);

  // The drawer stands on the keyboard of a phone, also when the browser has pushed the page up for it, and comes down again.
  const drawer = page.getByRole('dialog');
  await drawer.getByLabel('Item Name').focus();
  for (const [keyboard, pushed] of [
    [300, 0],
    [300, 200],
    [220, 200],
    [0, 0],
  ]) {
    const end = await page.evaluate(
      ({ keyboard, pushed }) => {
        if (!keyboard) (document.activeElement as HTMLElement).blur();
        const view = { height: innerHeight - keyboard!, offsetTop: pushed! };
        for (const [key, value] of Object.entries(view))
          Object.defineProperty(visualViewport, key, { configurable: true, value });
        visualViewport!.dispatchEvent(new Event('resize'));
        return view.height + view.offsetTop;
      },
      { keyboard, pushed },
    );
    await until(async () => {
      const { y, height } = await restingBox(drawer);
      return Math.round(y + height) === end;
    }, `The drawer stands on a keyboard of ${keyboard} px`);
  }

  // The dialog that opens has another portrait under the finger, or its dimmed surroundings, which close it.
  await page.goto('/game/tabs/settings?tab=player');
  const dialogs = page.locator('[role=dialog]');
  for (const [name, gap] of [
    ['Avatar', 350],
    ['Change Name', 120],
  ] as const) {
    const place = await restingBox(shown.getByRole('button', { name }));
    const start = Date.now();
    await tap(place, start);
    await restingBox(dialogs.getByRole('button').first());
    await tap(place, start + gap);
    await page.waitForTimeout(500);
    assert.equal(await dialogs.count(), 1, name);
    await tap({ x: 0, y: place.y, width: 10, height: 10 });
    await dialogs.waitFor({ state: 'detached' });
  }
  await shown.getByRole('button', { name: 'Change Name' }).dblclick();
  await page.waitForTimeout(500);
  assert.equal(await dialogs.count(), 1, 'a double click');

  // A double tap on "Refresh" asks the server once; a later tap asks again.
  await page.goto('/game/tabs/store?tab=1');
  const refresh = await restingBox(shown.getByRole('button', { name: 'Refresh' }));
  const free = (times: number) => shown.getByText(`Free ${times}/5`).waitFor();
  const start = Date.now();
  await tap(refresh, start);
  await free(4);
  await tap(refresh, start + 350);
  await page.waitForTimeout(500);
  await free(4);
  await tap(refresh, start + 2000);
  await free(3);

  await page.goto('/game/tabs/character');
  await shown.getByRole('button', { name: 'Allocate' }).click();
  const more = await restingBox(page.getByRole('button', { name: '+1' }).first());
  for (const gap of [0, 120, 240]) await tap(more, start + 9000 + gap);
  await page.getByTestId('character-points').locator('b').getByText('3', { exact: true }).waitFor();

  // The first gem is a gift, the next step has a price.
  await flow.trainHeroes(player);
  await flow.dev('fault', { player, path: '/api/hero/gem/upgrade', delay: 1000, times: 1 });
  const { heroes } = await flow.dev<{ heroes: object }>('owned', { player });
  await page.goto(`/game/tabs/hero/details?id=${Object.keys(heroes)[0]}`);
  const empty = shown.getByRole('button', { name: 'Upgrade', exact: true });
  const place = await restingBox(empty);
  for (const gap of [0, 350, 700]) await tap(place, start + 20_000 + gap);
  await empty.waitFor({ state: 'detached' });
  assert.equal(asked('/api/hero/gem/upgrade'), 1);

  // Enter that is pressed again while the new name is on its way asks for no second one.
  await flow.dev('fault', { player, path: '/api/player/change-name', delay: 1000, times: 1 });
  await page.goto('/game/tabs/settings?tab=player');
  await shown.getByRole('button', { name: 'Change Name' }).click();
  await dialogs.getByRole('textbox').fill('Typist');
  for (let presses = 0; presses < 3; presses++) {
    await page.keyboard.press('Enter');
    await page.waitForTimeout(200);
  }
  await dialogs.waitFor({ state: 'detached' });
  assert.equal(asked('/api/player/change-name'), 1);

  // A toast goes by itself also when a finger has touched it, and when the phone has taken that over.
  const toast = page.locator('.toast');
  const onToast = await restingBox(toast);
  await tap(onToast);
  const devtools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchCancel', ...touchPoints: { x: number; y: number }[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: onToast.x + 20, y: onToast.y + 20 });
  await touch('touchCancel');
  await toast.waitFor({ state: 'detached' });

  await page.goto('/game/tabs/hero');
  await shown.getByTestId('hero-capacity').click();
  await dialogs.getByRole('button', { name: 'Confirm' }).focus();
  for (let repeats = 0; repeats < 10; repeats++) {
    await page.keyboard.down('Enter');
    await page.waitForTimeout(100);
  }
  await page.keyboard.up('Enter');
  await page.getByTestId('dialog-overlay-end').getByText('470').waitFor();
}
