/*
 * Tests the way of a picture through a running test server: prepare an upload, send the files by
 * HTTP, finalize, use the pictures in a post and have them reviewed. Ann owns the pictures, Bob is
 * another player, and the third player is made a moderator before the tests. The first test
 * follows one upload until its post is deleted, and the table after it lists uploads that must be
 * refused. The server and players are shared, so what one test leaves behind is still there for
 * the next.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import * as m from '@/community/messages';
import { CommunityBoard, ErrorCode } from '@/proto-enums';
import { type TestPlayer, addTestPlayer, testServer } from '../../testing';
import { setModerator } from './board';

let server: Awaited<ReturnType<typeof testServer>>;
let ann: TestPlayer;
let bob: TestPlayer;
let mod: TestPlayer;

beforeAll(async () => {
  server = await testServer();
  ann = await addTestPlayer('Annabel');
  bob = await addTestPlayer('Robert');
  mod = await addTestPlayer('Moderator');
  setModerator(mod.player, true);
});
afterAll(() => server.off());

/**
 * Builds only the 12-byte header of a WebP file and fills the rest with one byte value, so `size`
 * must be at least 12. The length field leaves out the first 8 bytes: for 5000 bytes it holds
 * 4992.
 */
function webp(size: number, fill = 1) {
  const data = Buffer.alloc(size, fill);
  data.write('RIFF', 0);
  data.writeUInt32LE(size - 8, 4);
  data.write('WEBP', 8);
  return data;
}

const prepare = ({ send }: TestPlayer) =>
  send<m.CommunityMediaUploadPrepareResponse>(m.CommunityMediaUploadPrepareRequest.create({}));
const finalize = ({ send }: TestPlayer, tempPath?: string | null) =>
  send<m.CommunityMediaFinalizeResponse>(m.CommunityMediaFinalizeRequest.create({ tempPath }));

/**
 * Sends one file as a form, as a client would do with the grant, and returns only the HTTP status.
 */
async function send(grant: m.CommunityMediaUploadPrepareResponse, name: string, data: Buffer, fields = {}) {
  const form = new FormData();
  // `fields` is spread last, so a test can replace a granted value, for example with an empty
  // `secret`.
  for (const [key, value] of Object.entries({ ...grant.uploadFields, ...fields }))
    form.append(key, String(value));
  // The name is simply appended to the granted path, which lets a test try to leave the folder
  // with "../".
  form.append('key', grant.tempPath + name);
  form.append('file', new Blob([new Uint8Array(data)], { type: 'image/webp' }), name);
  return (await fetch(`http://${server.host}${grant.uploadUrl}`, { method: 'POST', body: form })).status;
}

test('others can see uploaded pictures after a moderator has approved them', async () => {
  const grant = await prepare(ann);
  // The fill differs from that of the other files, so the comparison after the download would
  // notice if the server mixed them up.
  const first = webp(5000, 3);
  expect(await send(grant, '1-image.webp', first)).toBe(204);
  expect(await send(grant, '1-image.thumb.webp', webp(500))).toBe(204);
  expect(await send(grant, '2-image.webp', webp(6000))).toBe(204);
  // The path alone is not enough: Bob can't finalize what was granted to Ann. The failed attempt
  // must also leave the upload usable for her.
  await expect(finalize(bob, grant.tempPath)).rejects.toMatchObject({
    code: ErrorCode.COMMUNITY_TEMP_PATH_INVALID,
  });
  const { media } = await finalize(ann, grant.tempPath);
  // The preview is not a picture of its own. Three files give two entries, and only the first has
  // a `thumbUrl`.
  expect(media!.map(({ sizeBytes, thumbUrl }) => [sizeBytes, !!thumbUrl])).toEqual([
    [5000, true],
    [6000, false],
  ]);
  const download = await fetch(`http://${server.host}${media![0]!.url}`);
  expect(download.headers.get('content-type')).toBe('image/webp');
  expect(Buffer.from(await download.arrayBuffer()).equals(first)).toBe(true);

  const mediaIds = media!.map(({ id }) => id!);
  // `JSON.stringify` puts the ids in quotation marks, while the post returns them without, as
  // checked below.
  const draft = { boardType: CommunityBoard.general, content: 'Look', mediaIds: JSON.stringify(mediaIds) };
  const create = m.CommunityPostCreateRequest.create(draft);
  await expect(bob.send(create)).rejects.toMatchObject({ code: ErrorCode.COMMUNITY_MEDIA_FORBIDDEN });
  const { post } = await ann.send<m.CommunityPostCreateResponse>(create);
  expect(post!.mediaIds).toBe(`[${mediaIds.join(',')}]`);

  const count = async ({ send }: TestPlayer) =>
    (await send<m.CommunityMediaGetResponse>(m.CommunityMediaGetRequest.create({ mediaIds }))).media!.length;
  // Before the review, the author and the moderator see both pictures and Bob sees none.
  expect([await count(ann), await count(mod), await count(bob)]).toEqual([2, 2, 0]);
  await mod.send(m.CommunityMediaApproveRequest.create({ mediaId: mediaIds[0] }));
  await mod.send(m.CommunityMediaRejectRequest.create({ mediaId: mediaIds[1] }));
  // One picture was approved and one rejected. The rejected one disappears for its author too, so
  // both players see one.
  expect([await count(ann), await count(bob)]).toEqual([1, 1]);

  // Deleting the post also removes its pictures: even the approved one can no longer be found or
  // downloaded.
  await ann.send(m.CommunityPostDeleteRequest.create({ postId: post!.id }));
  expect(await count(ann)).toBe(0);
  expect((await fetch(`http://${server.host}${media![0]!.url}`)).status).toBe(404);
});

// The two sizes are one byte above 100 KiB (102,400) and 2 MiB (2,097,152), so they test the exact
// limits for previews and pictures.
test.each<[string, string, Buffer, object, number]>([
  ['a file that is not a picture', '1.webp', Buffer.from('<svg onload="alert(1)"></svg>'), {}, 415],
  ['a preview that is too large', '1.thumb.webp', webp(102_401), {}, 413],
  ['a picture that is too large', '1.webp', webp(2_097_153), {}, 413],
  ['a file without the secret', '1.webp', webp(100), { secret: '' }, 403],
  ['a file outside the granted folder', '../1.webp', webp(100), {}, 403],
])('refuses %s', async (_, name, data, fields, status) => {
  const grant = await prepare(ann);
  expect(await send(grant, name, data, fields)).toBe(status);
  // A refused file must leave nothing behind, so finalizing the same grant finds no picture.
  await expect(finalize(ann, grant.tempPath)).rejects.toMatchObject({
    code: ErrorCode.COMMUNITY_MEDIA_INVALID,
  });
});
