import type { Flow } from './flow';

/** If the server requires a newer client, and one reload doesn't load it, the client shows a dialog. */
export default async function update(flow: Flow) {
  const page = await flow.newPage();
  await page.route('**/api/app/version', (route) =>
    route.fulfill({ json: { b: { a: '1.9.0', c: true, e: 'A new land\nNew heroes' } } }),
  );
  let loads = 0;
  page.on('load', () => loads++);
  await page.goto('/login');
  const dialog = page.getByRole('alertdialog');
  await dialog.getByRole('button', { name: 'Retry' }).waitFor();
  await flow.until(async () => loads > 1, 'the page has reloaded');
  await page.waitForTimeout(1500);
  if (loads !== 2) throw new Error(`The page loaded ${loads} times`);
  if (await page.getByTestId('guest-login').isEnabled())
    throw new Error('The player can sign in in spite of the required update');
  await flow.screenshot(page, 'demanded');
}
