import type { Page } from 'playwright-core';
import type { Flow } from './flow';
import { loseResponse, stableBox, tap } from './page-actions';

/** The brackets look like markup, but players must see them unchanged. */
const LETTER = 'Meet me at [skill:x] and bring [me], will you?';

interface State {
  players: { name: string; online: boolean }[];
}

const badge = (page: Page) => page.getByRole('tab', { name: 'Social' }).locator('.red-dot');

/** Simulates the keyboard of a phone, which can change a word until the next one begins. */
async function compose(page: Page, text: string) {
  const keyboard = await page.context().newCDPSession(page);
  const [selectionStart, selectionEnd] = [text.length, text.length];
  await keyboard.send('Input.imeSetComposition', { text, selectionStart, selectionEnd });
}

/** A new player claims the first mail, receives another one from a player, and chats. */
export default async function social(flow: Flow) {
  const reader = await flow.newPlayer('Reader');
  const writer = await flow.newPlayer('Writer', { level: 40 });

  // Red dots lead new players to their first mail.
  await reader.goto('/game/tabs/home');
  await badge(reader).waitFor();
  await reader.getByRole('tab', { name: 'Social' }).click();
  await reader.getByRole('tab', { name: 'Mail' }).click();
  const claim = reader.getByTestId('mail-claim');
  await flow.dev('fault', { path: '/api/mail/claim', code: 'HERO_COUNT_MAX', times: 1 });
  await tap(claim);
  await reader.locator('.toast').waitFor();
  await tap(claim);
  await reader.locator('.toast').getByText('+10,000').waitFor();
  await reader.getByTestId('mail-delete').waitFor();
  await badge(reader).waitFor({ state: 'detached' });
  await flow.screenshot(reader, 'claimed');

  await writer.goto('/game/tabs/social?tab=friends');
  await writer.getByRole('button', { name: 'Recommended' }).click();
  await writer.getByRole('button', { name: 'Reader', exact: true }).click();
  await writer.getByTestId('player-menu-mail').click();
  await writer.getByRole('textbox').fill('Hey');
  await writer.getByTestId('write-send').click();
  await writer.getByText('at least 5 characters').waitFor();
  await writer.getByRole('textbox').fill(LETTER);
  await writer.getByTestId('write-send').click();
  await writer.getByText('Sent successfully').waitFor();
  const entries = reader.getByTestId('mail-entry');
  await entries.filter({ hasText: 'Meet me at [skill:x]' }).click();
  await reader.getByTestId('mail-detail').getByText(LETTER).waitFor();
  await badge(reader).waitFor({ state: 'detached' });
  await flow.screenshot(reader, 'letter');

  // A mail that was sent while the connection was lost appears after the reconnect.
  const isOnline = async () =>
    (await flow.dev<State>('state')).players.some(({ name, online }) => name === 'Reader' && online);
  await reader.context().setOffline(true);
  await flow.dev('drop', { player: 'Reader' });
  await flow.until(async () => !(await isOnline()), 'the reader is offline');
  await flow.dev('mail', { player: 'Reader', data: { type: 0, title: 'Late news', content: 'Read me' } });
  await reader.context().setOffline(false);
  await entries.getByText('Late news').waitFor();

  // An emoji is added after the word, even while the phone's keyboard is still composing the word.
  await writer.goto('/game/tabs/social?tab=chat');
  const written = writer.getByTestId('chat-text');
  await writer.getByRole('button', { name: 'Insert emoji' }).click();
  await written.focus();
  const word = 'Anybody there?';
  await compose(writer, word);
  await writer.getByRole('button', { name: '👋' }).click();
  await flow.until(
    async () => (await written.inputValue()) === `${word}👋`,
    'the field contains the word and the emoji',
  );
  await writer.keyboard.press('Escape');
  // The response to the first attempt is lost. The text must stay in the field, so that a second tap sends it.
  const send = writer.getByTestId('chat-send');
  await loseResponse(flow, 'Writer', '/api/chat', send);
  await tap(send);
  await writer.getByTestId('chat-message').getByText(`${word}👋`).waitFor();
  await flow.until(async () => !(await written.inputValue()), 'the field is empty');

  // A deleted mail is still gone after a reload.
  await entries.getByText('Starter Pack').click();
  await reader.getByTestId('mail-delete').click();
  await entries.getByText('Starter Pack').waitFor({ state: 'detached' });
  await reader.reload();
  await entries.nth(1).waitFor();
  if ((await entries.count()) !== 2) throw new Error('A deleted mail has reappeared');

  // A selected name appears above the text field, and the typed "@Wri" is removed from the field.
  await reader.goto('/game/tabs/social?tab=chat');
  const field = reader.getByTestId('chat-text');
  await field.focus();
  await compose(reader, '@Wri');
  await reader.getByRole('option', { name: 'Writer' }).click();
  await flow.until(async () => !(await field.inputValue()), 'the typed name has been removed');

  // On tablets, the field has a larger font than on computers. Its height must fit this font.
  await reader.setViewportSize({ width: 820, height: 1180 });
  const fonts = await field.evaluate((area) => [
    getComputedStyle(area).fontSize,
    getComputedStyle(area.parentElement!, '::after').fontSize,
  ]);
  if (fonts[0] !== fonts[1]) throw new Error(`The font is ${fonts[0]}, but the height is for ${fonts[1]}`);

  // On phones in landscape orientation, the first emoji must be on the screen.
  await reader.setViewportSize({ width: 640, height: 320 });
  await tap(reader.getByRole('button', { name: 'Insert emoji' }));
  await stableBox(reader.getByRole('button', { name: '😀' }));
}
