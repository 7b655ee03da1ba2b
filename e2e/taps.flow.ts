import assert from 'node:assert/strict';
import type { Flow } from './flow';
import { createFingerTap, stableBox, visiblePage } from './page-actions';
import { until } from './until';

/**
 * The second tap of a double tap must not hit a control that has just appeared under the finger, but intended taps must
 * all count. Holding a key triggers a button once.
 */
export default async function taps(flow: Flow) {
  const player = 'Tapper';
  const page = await flow.newPlayer(player, { level: 60, diamond: 700 });
  const tap = await createFingerTap(page);
  const shown = visiblePage(page);
  const devtools = await page.context().newCDPSession(page);
  const touch = (
    type: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel',
    ...touchPoints: { x: number; y: number }[]
  ) => devtools.send('Input.dispatchTouchEvent', { type, touchPoints });
  const sent: (string | Buffer)[] = [];
  page.on('websocket', (socket) => socket.on('framesent', ({ payload }) => sent.push(payload)));
  const countRequests = (path: string) => sent.filter((frame) => frame.includes(path)).length;

  // A tap beside an open menu closes the menu and must not press the button under the finger.
  await page.goto('/game/tabs/home');
  const guild = await stableBox(shown.getByRole('button', { name: 'Guild' }));
  await tap(await stableBox(shown.getByRole('button', { name: 'Settings' })));
  const menu = page.getByRole('menu');
  await stableBox(menu);
  await tap(guild);
  await menu.waitFor({ state: 'detached' });
  await page.waitForTimeout(500);
  assert.match(page.url(), /home$/);

  // A tap beside an open list in a drawer must only close the list.
  await page.goto('/game/tabs/auction');
  await shown.getByRole('button', { name: 'Filter' }).click();
  const search = await stableBox(page.getByTestId('drawer-actions').getByRole('button', { name: 'Filter' }));
  await tap(await stableBox(page.getByRole('combobox').first()));
  const list = page.getByRole('listbox');
  await stableBox(list);
  await tap(search);
  await list.waitFor({ state: 'detached' });
  await page.waitForTimeout(500);
  assert.equal(await page.getByRole('dialog').count(), 1);

  // The drawer stays directly above the keyboard of a phone, even if the browser scrolls the page. When the keyboard
  // closes, the drawer returns to the bottom.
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
      const { y, height } = await stableBox(drawer);
      return Math.round(y + height) === end;
    }, `the drawer is above a keyboard of ${keyboard} px`);
  }

  // The second tap of a double tap must neither press a control in the new dialog nor close the dialog.
  await page.goto('/game/tabs/settings?tab=player');
  const dialogs = page.locator('[role=dialog]');
  for (const [name, gap] of [
    ['Avatar', 350],
    ['Change Name', 120],
  ] as const) {
    const place = await stableBox(shown.getByRole('button', { name }));
    const start = Date.now();
    await tap(place, start);
    await stableBox(dialogs.getByRole('button').first());
    await tap(place, start + gap);
    await page.waitForTimeout(500);
    assert.equal(await dialogs.count(), 1, name);
    await tap({ x: 0, y: place.y, width: 10, height: 10 });
    await dialogs.waitFor({ state: 'detached' });
  }
  await shown.getByRole('button', { name: 'Change Name' }).dblclick();
  await page.waitForTimeout(500);
  assert.equal(await dialogs.count(), 1, 'a double click opens one dialog');

  // A double tap on "Refresh" sends one request. A later tap sends another one.
  const responseMs = 100;
  await flow.dev('fault', { player, path: '/api/store/general/refresh', delay: responseMs, times: 1 });
  await page.goto('/game/tabs/store?tab=1');
  const refresh = await stableBox(shown.getByRole('button', { name: 'Refresh' }));
  const free = (times: number) => shown.getByText(`Free ${times}/5`).waitFor();
  const start = Date.now();
  await tap(refresh, start);
  await free(4);
  // Taps are ignored until 300 ms after the response.
  await tap(refresh, start + responseMs + 250);
  await page.waitForTimeout(500);
  await free(4);
  await tap(refresh, start + 2000);
  await free(3);

  // A double tap must not change a slider that its first tap has opened.
  await page.goto('/game/tabs/character');
  const allocate = shown.getByRole('button', { name: 'Allocate' });
  await allocate.click();
  const slider = page.locator('.slider').first();
  const track = await stableBox(slider);
  await page.keyboard.press('Escape');
  await slider.waitFor({ state: 'detached' });
  // Move the button to the place where the slider will appear, so that the second tap hits the slider.
  await allocate.evaluate((button, { x, y }) => {
    button.style.cssText = 'position: fixed; z-index: 99';
    const { left, top } = button.getBoundingClientRect();
    button.style.translate = `${x - left}px ${y - top}px`;
  }, track);
  const onLeft = { ...track, width: 120 };
  const points = () => slider.getByRole('slider').getAttribute('aria-valuenow').then(Number);
  const openedAt = Date.now();
  await tap(onLeft, openedAt);
  await stableBox(slider);
  await tap(onLeft, openedAt + 250);
  await page.waitForTimeout(200);
  assert.equal(await points(), 0);
  const center = { x: onLeft.x + 60, y: onLeft.y + onLeft.height / 2 };
  await touch('touchStart', center);
  for (const moved of [20, 40]) await touch('touchMove', { ...center, x: center.x + moved });
  await touch('touchEnd');
  await until(points, 'a drag changes the slider');
  for (const [moved, gap] of [
    [0, 0],
    [20, 150],
  ] as const) {
    const before = await points();
    await tap({ ...onLeft, x: onLeft.x + moved }, openedAt + 5000 + gap);
    await until(async () => (await points()) !== before, `a tap ${gap} ms later changes the slider`);
  }
  await page.goto('/game/tabs/character');
  await allocate.click();
  const more = await stableBox(page.getByRole('button', { name: '+1' }).first());
  for (const gap of [0, 120, 240]) await tap(more, start + 9000 + gap);
  await page.getByTestId('character-points').locator('b').getByText('3', { exact: true }).waitFor();

  // The first upgrade of a gem is free. The second tap of a double tap must not pay for the next one.
  await flow.trainHeroes(player);
  await flow.dev('fault', { player, path: '/api/hero/gem/upgrade', delay: 1000, times: 1 });
  const { heroes } = await flow.dev<{ heroes: object }>('owned', { player });
  await page.goto(`/game/tabs/hero/details?id=${Object.keys(heroes)[0]}`);
  const upgrade = shown.getByRole('button', { name: 'Upgrade', exact: true });
  const place = await stableBox(upgrade);
  for (const gap of [0, 350, 700]) await tap(place, start + 20_000 + gap);
  await upgrade.waitFor({ state: 'detached' });
  assert.equal(countRequests('/api/hero/gem/upgrade'), 1);

  // Pressing Enter several times must send only one request.
  await flow.dev('fault', { player, path: '/api/player/change-name', delay: 1000, times: 1 });
  await page.goto('/game/tabs/settings?tab=player');
  await shown.getByRole('button', { name: 'Change Name' }).click();
  await dialogs.getByRole('textbox').fill('Typist');
  for (let presses = 0; presses < 3; presses++) {
    await page.keyboard.press('Enter');
    await page.waitForTimeout(200);
  }
  await dialogs.waitFor({ state: 'detached' });
  assert.equal(countRequests('/api/player/change-name'), 1);

  // A toast closes by itself, even after a tap or an interrupted touch.
  const toast = page.locator('.toast');
  const onToast = await stableBox(toast);
  await tap(onToast);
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
