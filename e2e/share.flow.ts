/*
 * Lets one player share a hero, a mount, a trinket and a piece of gear in the public chat, while a
 * second player opens the resulting cards in another page. The owner's part comes first, because
 * the reader's checks need all four cards to exist. At the end the owner sells the gear, and the
 * reader opens the same card again to see that its content is gone.
 */
import type { Page } from 'playwright-core';
import type { Flow } from './flow';
import { tap } from './page-actions';

const SWORD = 'Runic War Sword';

/**
 * Shares whatever the current page or dialog shows. `at` in the chat data goes back to 0 first, so
 * that the previous share has no influence on this one. The View button serves as proof that the
 * share succeeded.
 */
async function shareOpenDialog(flow: Flow, page: Page) {
  await flow.dev('part', { player: 'Beatrix', part: 'chat', fields: { at: 0 } });
  // The page below can have a Share button too, so the last one in the document is used.
  await page.getByRole('button', { name: 'Share', exact: true }).last().click();
  await page.getByTestId('share-drawer').getByRole('button', { name: 'Public' }).click();
  const confirmation = page.getByRole('dialog', { name: 'Shared' });
  await confirmation.getByRole('button', { name: 'View', exact: true }).waitFor();
  await confirmation.getByTestId('dialog-close').click();
}

/** Opens a card with a double click, which must open only one dialog. */
async function checkCard(page: Page, card: string, ...texts: string[]) {
  await page.getByTestId('share-card').filter({ hasText: card }).dblclick();
  const result = page.getByTestId('share-result');
  for (const text of texts) await result.getByText(text).first().waitFor();
  await page.keyboard.press('Escape');
  // One Escape closes one dialog. If the double click had opened two, a result would still be
  // there and this wait would fail.
  await result.waitFor({ state: 'detached' });
}

/** A player shares several assets, and another player can open them until they are sold. */
export default async function share(flow: Flow) {
  const owner = await flow.newPlayer('Beatrix', { level: 60, diamond: 5000 });
  const reader = await flow.newPlayer('Konstantin', { level: 60 });
  await flow.dev('give', {
    player: 'Beatrix',
    commands: [
      { type: 'addIdentifiedGear', cfgId: 1033, quality: 3 },
      { type: 'addTrinket', cfgId: 100_101, count: 1 },
      { type: 'addMount', cfgId: 10_003 },
    ],
  });
  // A new player already owns heroes. The object's keys are their ids, and the first one goes into
  // the address of the details page.
  const { heroes } = await flow.dev<{ heroes: Record<string, object> }>('owned', { player: 'Beatrix' });

  await owner.goto(`/game/tabs/hero/details?id=${Object.keys(heroes)[0]}`);
  await shareOpenDialog(flow, owner);
  await owner.goto('/game/tabs/character?tab=mount');
  await owner.getByTestId('mount-cell').click();
  await shareOpenDialog(flow, owner);
  await owner.getByRole('tab', { name: 'Bag' }).click();
  await owner.getByRole('tab', { name: 'Trinket' }).click();
  await owner.getByTestId('trinket-cell').click();
  await shareOpenDialog(flow, owner);
  await owner.getByRole('tab', { name: 'Identified', exact: true }).click();
  await owner.getByTestId('identified-gear-cell').click();
  // After a refused request, the player can share again immediately.
  await flow.dev('fault', {
    path: '/api/share/create',
    code: 'SHARE_NOT_ALLOWED',
    times: 1,
    player: 'Beatrix',
  });
  await owner.getByRole('button', { name: 'Share', exact: true }).last().click();
  const anyone = owner.getByTestId('share-drawer').getByRole('button', { name: 'Public' });
  await flow.dev('part', { player: 'Beatrix', part: 'chat', fields: { at: 0 } });
  await anyone.click();
  await owner.getByText('Sharing this content is not allowed').waitFor();
  // The fault applies to one request only, so this second tap gets through. It uses the same
  // button without opening the drawer again, so the drawer has to survive the refusal.
  await anyone.click();
  await owner.getByRole('dialog').getByRole('button', { name: 'View', exact: true }).click();
  await owner.getByTestId('chat-message').filter({ hasText: SWORD }).waitFor();
  await flow.screenshot(owner, 'shown');

  await reader.goto('/game/tabs/social?tab=chat');
  // The cards are checked in the order in which they were shared: hero, mount, trinket, gear.
  await checkCard(reader, 'Putrid Ooze', 'Undead', 'Attack');
  await checkCard(reader, 'Wild Gray Wolf', 'Move Speed');
  await checkCard(reader, 'Moonfeather Amulet', 'Attack');
  await checkCard(reader, SWORD, 'Lv.60');
  await flow.screenshot(reader, 'cards');

  // Sold gear can no longer be opened in the chat.
  await owner.getByRole('tab', { name: 'Bag' }).click();
  await owner.getByTestId('identified-gear-cell').click();
  await owner.getByRole('button', { name: 'Sell', exact: true }).last().click();
  await owner.getByRole('checkbox').check();
  await tap(owner.getByRole('button', { name: 'Confirm', exact: true }));
  // The sale is complete once the cell is gone. Checking the card earlier could still show the
  // sword.
  await owner.getByTestId('identified-gear-cell').waitFor({ state: 'detached' });
  await checkCard(reader, SWORD, 'This item no longer exists');
}
