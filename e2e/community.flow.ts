import type { Page } from 'playwright-core';
import sharp from 'sharp';
import type { Flow } from './flow';
import { tap } from './page-actions';

const REPORT = 'The drums of a fight go on in the town';
const BOARD = '/game/tabs/community?tab=2';

/** Creates a large photo. All photos have the same name, as on a phone. */
async function createPhoto(background: string) {
  const picture = sharp({ create: { width: 4000, height: 3000, channels: 3, background } });
  return { name: 'image.jpg', mimeType: 'image/jpeg', buffer: await picture.jpeg().toBuffer() };
}

/** Waits until the uploaded pictures on the page have these sizes, and checks that they are different WebP files. */
async function waitForPictures(flow: Flow, page: Page, wanted: string[]) {
  const shown = page.locator('img[src^="/media/"]:visible');
  await flow.until(async () => {
    const sizes = await shown.evaluateAll((all: HTMLImageElement[]) =>
      all.map(({ naturalWidth, naturalHeight }) => `${naturalWidth} × ${naturalHeight}`),
    );
    return sizes.slice(0, wanted.length).join() === wanted.join();
  }, `the sizes of the pictures are ${wanted}`);
  const urls = await shown.evaluateAll((all: HTMLImageElement[]) => all.map(({ src }) => src));
  const files = await Promise.all(
    urls.slice(0, wanted.length).map(async (url) => Buffer.from(await (await fetch(url)).arrayBuffer())),
  );
  for (const file of files) {
    const format = file.toString('latin1', 0, 4) + file.toString('latin1', 8, 12);
    if (format !== 'RIFFWEBP') throw new Error(`A picture has the format ${format} instead of WebP`);
  }
  if (files.some((file, place) => files.findIndex((other) => other.equals(file)) !== place))
    throw new Error('Two pictures are the same');
}

async function writePost(page: Page, text: string, files: Awaited<ReturnType<typeof createPhoto>>[]) {
  await page.getByTestId('community-compose').click();
  await page.getByTestId('compose-content').fill(text);
  await page.locator('input[type=file]').setInputFiles(files);
  await page
    .getByTestId('compose-image')
    .nth(files.length - 1)
    .waitFor();
}

/** Players can publish posts with pictures, even after a network error or on an old phone. */
export default async function community(flow: Flow) {
  const photos = [await createPhoto('#3060a0'), await createPhoto('#a04030')];
  const reporter = await flow.newPlayer('Drummer', { level: 30 });
  const post = reporter.getByTestId('community-board').getByText(REPORT);
  const publish = reporter.getByTestId('community-publish');
  const list = { path: '/api/community/post/list', player: 'Drummer' };
  await flow.dev('fault', { ...list, code: 'ERROR' });
  await reporter.goto(BOARD);
  const retry = reporter.getByTestId('content-retry');
  await retry.waitFor();
  await flow.dev('fault', { ...list, times: 1 });
  await tap(retry);
  await retry.waitFor({ state: 'detached' });
  await writePost(reporter, REPORT, photos);

  // After a network error, the text and the pictures must still be there.
  await reporter.route('**/media/upload', (route) => route.abort(), { times: 1 });
  await tap(publish);
  await reporter.locator('.toast').getByText('Network error').waitFor();

  // While the server processes the picture, its progress is visible.
  await flow.dev('fault', { path: '/media/upload', delay: 1500, times: 1 });
  // The bar shows 70 % only for a moment. Checks from this script are too slow to see it, so check inside the browser.
  const halfway = reporter.waitForFunction(
    () => document.querySelector('[role=progressbar]')?.textContent === '70%',
  );
  await Promise.all([halfway, tap(publish)]);
  await flow.screenshot(reporter, 'sending');
  await reporter.waitForURL('**/community/post?id=*');
  await waitForPictures(flow, reporter, ['1536 × 1152', '1536 × 1152']);
  await reporter.goBack();
  await post.waitFor();
  await waitForPictures(flow, reporter, ['480 × 360', '480 × 360']);
  await flow.screenshot(reporter, 'published');

  // Others can find the post by searching its text.
  const reader = await flow.newPlayer('Listener', { level: 30 });
  await reader.goto(BOARD);
  await reader.getByRole('searchbox').fill('drums of a fight');
  await reader.getByRole('searchbox').press('Enter');
  await flow.until(
    async () => (await reader.getByTestId('community-board').getByTestId('community-post').count()) === 1,
    'the search finds one post',
  );
  await reader.getByText(REPORT).waitFor();

  await reporter.getByRole('button', { name: 'Mine' }).click();
  await reporter.waitForURL('**/community/mine');
  const ownPosts = reporter.getByTestId('community-mine');
  await ownPosts.getByText(REPORT).waitFor();
  await ownPosts.getByRole('button', { name: 'Delete' }).click();
  await tap(reporter.getByTestId('dialog-confirm'));
  await ownPosts.getByText('You have not posted yet').waitFor();

  // Some web views create PNG files when the client requests WebP.
  const oldPhone = await flow.newPlayer('OldPhone', { level: 30 });
  await oldPhone.addInitScript(() => {
    const { toBlob } = HTMLCanvasElement.prototype;
    HTMLCanvasElement.prototype.toBlob = function (done) {
      toBlob.call(this, done, 'image/png');
    };
  });
  await oldPhone.goto('/game/tabs/community?tab=1');
  await writePost(oldPhone, 'Greetings from an old phone', photos.slice(0, 1));
  await tap(oldPhone.getByTestId('community-publish'));
  await oldPhone.waitForURL('**/community/post?id=*');
  await waitForPictures(flow, oldPhone, ['1536 × 1152']);
}
