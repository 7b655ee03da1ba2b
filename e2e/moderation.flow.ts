import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import type { Flow } from './flow';
import { tap } from './page-actions';

const REPORT = 'The moon stands still above the tower.';

const painting = (name: string) => ({
  // Phones give all pictures the same name.
  name: 'image.jpg',
  mimeType: 'image/jpeg',
  buffer: readFileSync(new URL(`../public/assets/image/${name}.webp`, import.meta.url)),
});

async function openReport(page: Page, board: string) {
  await page.goto('/game/tabs/community');
  await page.getByRole('tab', { name: board }).click();
  await page.getByRole('searchbox').fill('moon stands still');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: REPORT }).click();
  await page.getByTestId('comment-text').waitFor();
}

/** Returns the number of pictures that have loaded in the open post. */
const countPictures = (page: Page) =>
  page
    .getByTestId('open-post')
    .locator('img[src^="/media/"]')
    .evaluateAll((found) => found.filter((picture) => (picture as HTMLImageElement).naturalWidth > 1).length);

/** A player reports a bug, another one comments on it, and a moderator confirms it. All three see the same post. */
export default async function moderation(flow: Flow) {
  const reporter = await flow.newPlayer('Moonstruck', { diamond: 0 });
  const witness = await flow.newPlayer('Witness');
  const moderator = await flow.newPlayer('Moderator');
  await flow.dev('moderator', { player: 'Moderator' });

  await reporter.goto('/game/tabs/community?tab=2');
  await tap(reporter.getByTestId('community-compose'));
  await reporter.getByTestId('compose-content').fill(REPORT);
  await reporter.locator('input[type=file]').setInputFiles([painting('bg-tower'), painting('bg-home')]);
  await reporter.getByTestId('compose-image').nth(1).waitFor();
  await tap(reporter.getByTestId('community-publish'));
  await flow.until(async () => (await countPictures(reporter)) === 2, 'the author sees both pictures');
  const sent = await reporter
    .getByTestId('open-post')
    .locator('img[src^="/media/"]')
    .evaluateAll((found) => found.map((picture) => picture.getAttribute('src')));
  await flow.screenshot(reporter, 'reported');

  await openReport(witness, 'Feedback');
  // The server saves the like, but the connection drops before the response arrives. The button must stay disabled
  // until it shows the like. Otherwise, a second tap would remove the like.
  const like = witness.getByTestId('post-like');
  await flow.dev('fault', {
    player: 'Witness',
    path: '/api/community/like/toggle',
    responseDelay: 3000,
    times: 1,
  });
  await like.click();
  await like.and(witness.locator('[aria-busy=true]')).waitFor();
  await flow.dev('drop', { player: 'Witness' });
  await like.and(witness.locator(':enabled')).waitFor();
  assert.equal(await like.getAttribute('aria-pressed'), 'true');
  await witness.getByTestId('comment-text').fill('Here too, since <b>yesterday</b>.');
  await witness.getByTestId('comment-send').click();
  await witness.getByTestId('community-comment').getByText('Here too, since <b>yesterday</b>.').waitFor();
  if (await countPictures(witness)) throw new Error('A picture is visible before its review');

  await moderator.goto('/game/tabs/community');
  await moderator.getByRole('button', { name: 'Media' }).click();
  // The list also contains pictures of other posts, so find the right ones by their address.
  for (const source of sent) {
    const waiting = moderator
      .getByTestId('pending-media')
      .filter({ has: moderator.locator(`img[src="${source}"]`) });
    await waiting.getByRole('button', { name: 'Approve' }).click();
    await waiting.waitFor({ state: 'detached' });
  }

  await openReport(moderator, 'Feedback');
  await moderator.getByTestId('post-moderation').click();
  await moderator.getByRole('menuitem', { name: 'Confirm & set reward' }).click();
  const drawer = moderator.getByTestId('moderation-drawer');
  await drawer.getByRole('button', { name: 'High' }).click();
  await flow.screenshot(moderator, 'judged');
  await drawer.getByRole('button', { name: 'Confirm & set reward' }).click();
  await drawer.waitFor({ state: 'detached' });
  await moderator.getByTestId('open-post').getByText('Confirmed').waitFor();

  await moderator.getByTestId('post-moderation').click();
  await moderator.getByRole('menuitem', { name: 'Move board' }).click();
  await drawer.getByRole('button', { name: 'General' }).click();
  await drawer.waitFor({ state: 'detached' });

  // The author can still claim the reward after the post has moved to another board.
  await openReport(reporter, 'General');
  await tap(reporter.getByRole('button', { name: 'Claim', exact: true }));
  await reporter.getByTestId('open-post').getByText('Claimed').first().waitFor();
  await flow.screenshot(reporter, 'rewarded');
  const { profile } = await flow.dev<{ profile: { diamond: number } }>('player', { player: 'Moonstruck' });
  if (profile.diamond !== 200) throw new Error(`The reward was ${profile.diamond} diamonds`);

  for (const page of [reporter, witness, moderator]) {
    await openReport(page, 'General');
    const post = page.getByTestId('open-post');
    await post.getByText('Confirmed').waitFor();
    await post.getByText('General', { exact: true }).waitFor();
    await flow.until(async () => (await countPictures(page)) === 2, 'all players see both pictures');
  }
  await flow.screenshot(witness, 'moved');
}
