import type { Flow } from './flow';

const EMAIL = 'keeper@quarnveil.test';
const PASSWORD = 'a long way';

/** A guest binds an e-mail address, signs out, and signs in as the same player on another device. */
export default async function account(flow: Flow) {
  const page = await flow.newPlayer('Keeper');
  await page.goto('/game/tabs/settings?tab=account');
  await page.getByTestId('guest-account-warning').waitFor();
  await flow.screenshot(page, 'guest');

  await page.getByTestId('bind-email-open').click();
  const address = page.getByTestId('bind-email-address');
  const code = page.getByTestId('bind-email-code');
  // The local server sends no e-mails. Its response contains the code, and the client puts it into the field.
  const sendCode = async () => {
    await page.getByTestId('bind-email-send-code').click();
    await flow.until(async () => (await code.inputValue()).length === 6, 'the code is in its field');
  };
  await address.fill('mistyped@quarnveil.test');
  await sendCode();
  await address.fill(EMAIL);
  await flow.until(async () => !(await code.inputValue()), 'the code for the other address disappears');
  await sendCode();
  // A tap beside the drawer must not close it, because the code would be lost.
  await page.mouse.click(195, 40);
  await page.getByTestId('bind-email-submit').click();
  await page.getByTestId('account-identity-card').getByText(EMAIL).waitFor();

  await page.getByTestId('create-password-open').click();
  const [first, second] = [0, 1].map((index) => page.locator('input[type="password"]').nth(index));
  await first!.fill(PASSWORD);
  await second!.fill(PASSWORD);
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByTestId('change-password-open').waitFor();
  await flow.screenshot(page, 'bound');
  await page.getByRole('button', { name: 'Log Out' }).click();
  await page.waitForURL('**/login');

  const other = await flow.newPage('desktop');
  await other.goto('/login');
  await other.getByTestId('user-login-open').click();
  await other.getByTestId('user-login-account').fill(EMAIL);
  await other.getByTestId('user-login-password').fill('not this one');
  await other.getByTestId('user-login-submit').click();
  await other.getByText('Incorrect password').waitFor();
  await flow.screenshot(other, 'refused');
  // A tap beside the drawer must not close it, because the text would be lost.
  await other.mouse.click(10, 10);
  await other.getByTestId('user-login-password').fill(PASSWORD);
  await other.getByTestId('user-login-submit').click();
  await other.getByTestId('player-info-bar').getByText('Keeper').waitFor();
}
