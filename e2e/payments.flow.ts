/*
 * Takes a guest through the diamond store: the price list, the demand for an account, linking an
 * email address, and then orders that get paid. No real payment happens: the dev command `pay`
 * creates an order or moves it on, and the open page has to show the change by itself. The steps
 * build on each other, because the store shows the Google Play link only after the account is
 * linked.
 */
import type { Page } from 'playwright-core';
import type { Flow } from './flow';
import { tap } from './page-actions';

const PLAYER = 'Patron';
const EMAIL = 'patron@quarnveil.test';
const PRICES = ['0.99', '1.99', '2.99', '4.99', '9.99', '19.99', '29.99', '49.99', '99.99'];
const PACK = 100_999;

async function closeDialog(page: Page) {
  const close = page.getByTestId('dialog-close');
  await close.click();
  // Waits until the dialog is gone, so that the next search for a dialog can't find this one.
  await close.waitFor({ state: 'detached' });
}

/** Guests must link an account before a purchase. Purchases on another device appear immediately. */
export default async function payments(flow: Flow) {
  const page = await flow.newPlayer(PLAYER, { diamond: 50 });
  const price = page.getByRole('button', { name: '$0.99' });
  await page.goto('/game/tabs/diamond/store');
  await price.waitFor();
  const shown = await page.getByRole('button', { name: '$' }).allInnerTexts();
  if (shown.join() !== PRICES.map((dollars) => `$${dollars}`).join())
    throw new Error(`The prices are ${shown.join()}`);
  await flow.screenshot(page, 'store');

  await tap(price);
  await tap(page.getByRole('button', { name: 'Go to Account' }));
  await page.getByTestId('bind-email-open').click();
  await page.getByTestId('bind-email-address').fill(EMAIL);
  await page.getByTestId('bind-email-send-code').click();
  const code = page.getByTestId('bind-email-code');
  // The flow types no code. It waits for six characters to turn up in the field, and only then
  // submits.
  await flow.until(async () => (await code.inputValue()).length === 6, 'the code is in its field');
  await page.getByTestId('bind-email-submit').click();
  await page.getByTestId('account-identity-card').getByText(EMAIL).waitFor();

  await page.goto('/game/tabs/diamond/store');
  await tap(price);
  await page.getByRole('link', { name: 'Google Play' }).waitFor();
  await flow.screenshot(page, 'download');
  await closeDialog(page);

  const pay = (order: object) => flow.dev<{ id: string }>('pay', { player: PLAYER, ...order });
  // Orders with PayPal, which is no longer supported, aren't shown.
  await pay({ cfgId: 100_099, provider: 0, status: 'declined' });
  const statusDialog = page.getByTestId('payment-updated');
  // The dialog must also open if a new release has replaced the client's files during the payment.
  await page.route(/\.js$/, (route) => route.fulfill({ status: 404 }));
  const { id } = await pay({ cfgId: PACK, status: 'approved' });
  await statusDialog.getByText('Processing Payment').waitFor();
  await page.unroute(/\.js$/);
  await closeDialog(page);
  await pay({ id });
  await statusDialog.getByText('Payment Successful').waitFor();
  // The player began with 50 diamonds, so 1,200 means that the pack has added 1,150.
  await page.getByTestId('resource-bar').getByText('1,200').waitFor();
  await flow.screenshot(page, 'paid');
  await closeDialog(page);

  await page.getByRole('button', { name: 'Order History' }).click();
  const orders = page.getByRole('dialog').getByTestId('payment-record');
  await orders.getByText('Payment Successful').waitFor();
  await flow.screenshot(page, 'orders');
  // One record remains: the declined order is hidden, and both calls for the pack used the same
  // id.
  if ((await orders.count()) !== 1) throw new Error(`There are ${await orders.count()} orders`);

  // After a reconnect, an open payment dialog shows the new status of its order.
  const next = await pay({ cfgId: PACK, status: 'approved' });
  await statusDialog.getByText('Processing Payment').waitFor();
  // Going offline must come before the drop. Otherwise the client could reconnect at once and get
  // the new status as a live message.
  await page.context().setOffline(true);
  await flow.dev('drop', { player: PLAYER });
  await pay({ id: next.id });
  await page.context().setOffline(false);
  await statusDialog.getByText('Payment Successful').waitFor();
}
