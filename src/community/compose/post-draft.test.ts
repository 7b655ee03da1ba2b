/*
 * Checks how a post draft prepares and uploads its images and then publishes the post, including
 * failures at each stage. Image encoding and `XMLHttpRequest` are replaced, so a test decides when
 * and how each upload ends, while the other requests go to the mocked server. `startUpload` brings
 * a draft to the point where its first file is being sent, and most upload tests continue from
 * there. Errors are observed on the event bus, where the draft's failures arrive as codes.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { eventBus } from '@/core/event-bus';
import { CommunityBoard, CommunityPostType, ErrorCode } from '@/proto-enums';
import { communityStore } from '../community-store';
import { fitWithin, imageBaseName, isImageFile } from '../media/prepare-image';
import * as m from '../messages';
import { mockServer } from '../testing';
import { PostDraft, type ShareAttachment } from './post-draft';

// Only a browser can encode images. A browser test covers this.
vi.mock(import('../media/prepare-image'), async (original) => {
  // The other functions of the module stay real, because the tests at the end check them directly.
  const real = await original();
  return {
    ...real,
    prepareImagePair: async (file: File) => {
      // An empty file plays the part of an image that can't be decoded.
      if (file.size === 0) throw new Error('invalid image');
      const name = real.imageBaseName(file);
      return { main: new File(['1'], `${name}.webp`), thumb: new File(['2'], `${name}.thumb.webp`) };
    },
  };
});

/** All uploads so far. A test ends an upload with `finish`. */
let uploads: FakeUpload[];

/**
 * Has only the members that the tests and the upload need. Nothing ends by itself: an upload stays
 * open until a test calls `finish` or `onerror`, or the draft aborts it.
 */
class FakeUpload {
  upload: { onprogress?: (event: Partial<ProgressEvent>) => void } = {};
  status = 0;
  onload?: () => void;
  onerror?: () => void;
  onabort?: () => void;
  form!: FormData;
  open() {}
  /**
   * Uploads are listed when they are sent, so the length of `uploads` shows how many were started,
   * and the order shows which came first.
   */
  send(form: FormData) {
    this.form = form;
    uploads.push(this);
  }
  abort() {
    this.onabort?.();
  }
  /**
   * As in a browser, `onload` is also called for an error status such as 415. The code that
   * uploads has to check `status`.
   */
  finish(status: number) {
    this.status = status;
    this.onload?.();
  }
}

const settle = () => new Promise((done) => setImmediate(done));
const errors = vi.fn();
let requests: ReturnType<typeof mockServer>['requests'];
let off: () => void;

beforeEach(() => {
  uploads = [];
  errors.mockClear();
  ({ requests } = mockServer());
  off = eventBus.on('error', errors);
  vi.stubGlobal('XMLHttpRequest', FakeUpload);
  // The user agent and the page address make up the `clientInfo` of a feedback post.
  vi.stubGlobal('navigator', { userAgent: 'Phone' });
  vi.stubGlobal('location', { href: 'https://game/board' });
});
afterEach(() => {
  off();
  communityStore.dispose();
  vi.unstubAllGlobals();
});

/** Creates a draft with two images of the same name and starts to upload them. */
async function startUpload() {
  const draft = new PostDraft(CommunityBoard.feedback);
  draft.setContent(' The door is stuck ');
  // The text file is dropped, which leaves two images. Their equal names would collide without a
  // prefix.
  draft.addImages([new File(['a'], 'image.jpg'), new File(['b'], 'image.jpg'), new File(['c'], 'notes.txt')]);
  const published = draft.publish();
  // The images are prepared first, so the request for the upload address doesn't exist until then.
  await settle();
  requests(m.CommunityMediaUploadPrepareRequest)[0]!.respond({
    tempPath: 'temp/7/',
    uploadUrl: '/upload',
    uploadFields: { policy: 'p' },
  });
  await settle();
  return { draft, published };
}

test('uploads each image in two sizes under unique names, and adds the images to the post', async () => {
  const { draft, published } = await startUpload();
  uploads[0]!.upload.onprogress!({ lengthComputable: true, loaded: 1, total: 2 });
  // The main image counts for 70% and the thumbnail for 30%. Half of the main image therefore
  // gives 35.
  expect(draft.progress).toEqual([35, 0]);
  // Files are sent one after another, so each `finish` lets the next upload begin. After three,
  // only the second thumbnail is still open.
  for (let index = 0; index < 3; index++) {
    uploads[index]!.finish(204);
    await settle();
  }
  uploads[3]!.upload.onprogress!({ lengthComputable: true, loaded: 1, total: 2 });
  // For the second image, 70 for the finished main file plus half of 30 gives 85. The first stays
  // at 35 because no further progress event was sent for it.
  expect(draft.progress).toEqual([35, 85]);
  uploads[3]!.finish(204);
  await settle();
  expect(uploads.map(({ form }) => form.get('key'))).toEqual([
    'temp/7/1-image.webp',
    'temp/7/1-image.thumb.webp',
    'temp/7/2-image.webp',
    'temp/7/2-image.thumb.webp',
  ]);
  // `file` has to stay last, as storage services that accept such forms commonly ignore the fields
  // after it.
  expect([...uploads[0]!.form.keys()]).toEqual(['policy', 'key', 'file']);

  requests(m.CommunityMediaFinalizeRequest)[0]!.respond({ media: [{ id: '9007199254740993' }, { id: '5' }] });
  await settle();
  const [create] = requests(m.CommunityPostCreateRequest);
  expect(create!.request).toMatchObject({
    content: 'The door is stuck',
    mediaIds: '["9007199254740993","5"]',
    feedbackKind: CommunityPostType.bug,
    clientInfo: 'Phone | https://game/board',
  });
  // `prependPost` ignores posts of other boards, so the store must show the feedback board before
  // the response arrives.
  communityStore.setBoardType(CommunityBoard.feedback);
  create!.respond({ post: { id: '1' } });
  expect((await published)?.id).toBe('1');
  expect(communityStore.list.posts.map(({ id }) => id)).toEqual(['1']);
});

test.each([
  ['is rejected', (upload: FakeUpload) => upload.finish(415), ErrorCode.COMMUNITY_MEDIA_INVALID],
  ['loses the connection', (upload: FakeUpload) => upload.onerror!(), ErrorCode.ERROR_NETWORK],
])('if an upload %s, reports the error and keeps the draft', async (_, finish, code) => {
  const { draft, published } = await startUpload();
  finish(uploads[0]!);
  expect(await published).toBeNull();
  expect(errors).toHaveBeenCalledExactlyOnceWith(code);
  // The text keeps its outer spaces, because only the published copy is trimmed.
  expect([draft.busy, draft.images.length, draft.content]).toEqual([false, 2, ' The door is stuck ']);
  // After the failure, the three remaining files aren't sent, and no post is created.
  expect([uploads.length, requests(m.CommunityPostCreateRequest).length]).toEqual([1, 0]);
});

test('does not publish a post if the server accepts none of its images', async () => {
  const { published } = await startUpload();
  for (let index = 0; index < 4; index++) {
    uploads[index]!.finish(204);
    await settle();
  }
  requests(m.CommunityMediaFinalizeRequest)[0]!.respond({ media: [] });
  expect(await published).toBeNull();
  expect(errors).toHaveBeenCalledExactlyOnceWith(ErrorCode.COMMUNITY_MEDIA_INVALID);
});

test('a file that is not an image stops the post before anything is uploaded', async () => {
  const draft = new PostDraft(CommunityBoard.general);
  draft.setContent('Look');
  // The extension lets the file pass as an image, so the error only appears when it is prepared.
  draft.addImages([new File([], 'broken.png')]);
  expect(await draft.publish()).toBeNull();
  expect(errors).toHaveBeenCalledExactlyOnceWith(ErrorCode.COMMUNITY_MEDIA_INVALID);
  expect(requests(m.CommunityMediaUploadPrepareRequest)).toEqual([]);
});

test('closing a draft stops its upload', async () => {
  const { draft, published } = await startUpload();
  draft.dispose();
  expect(await published).toBeNull();
  // Stopping an upload on purpose gives null like a failure, but must not show an error.
  expect([uploads.length, errors.mock.calls.length]).toEqual([1, 0]);
  expect(requests(m.CommunityPostCreateRequest)).toEqual([]);
});

test('a post contains each shared asset only once, and no expired ones', async () => {
  const draft = new PostDraft(CommunityBoard.general);
  // An `expireAt` of 0 means that the share doesn't expire, while 1 is a time long past.
  const share = (assetKey: string, shareId: string, expireAt = 0): ShareAttachment => ({
    assetKey,
    snapshot: { shareId, expireAt },
  });
  draft.setContent('My team');
  draft.attach(share('1:7', 'a'));
  draft.attach(share('3:2', 'b'));
  // The same asset again: 'c' replaces 'a' and moves to the end.
  draft.attach(share('1:7', 'c', 1));
  expect(draft.shares.map(({ snapshot }) => snapshot.shareId)).toEqual(['b', 'c']);
  expect(await draft.publish()).toBeNull();
  expect(errors).toHaveBeenCalledExactlyOnceWith(ErrorCode.SHARE_NOT_FOUND);
  // Without the expired share, the same draft can be published.
  draft.detach(draft.shares[1]!);
  void draft.publish();
  await settle();
  const { request } = requests(m.CommunityPostCreateRequest)[0]!;
  expect(request).toMatchObject({ shareIds: ['b'], mediaIds: undefined, clientInfo: undefined });
});

// The longer side is reduced to the limit: 1536 / 4000 = 0.384, and 3000 × 0.384 = 1152. Smaller
// images aren't enlarged, fractions are rounded (4.8 becomes 5), and no side falls below 1, even
// where the result would be 0.16.
test.each([
  [4000, 3000, 1536, 1536, 1152],
  [4000, 3000, 480, 480, 360],
  [1200, 800, 1536, 1200, 800],
  [1000, 10, 480, 480, 5],
  [3000, 1, 480, 480, 1],
])(
  'an image of %i × %i px, limited to %i px, becomes %i × %i px',
  (width, height, maxSide, fitWidth, fitHeight) => {
    expect(fitWithin(width, height, maxSide)).toEqual({ width: fitWidth, height: fitHeight });
  },
);

// Folders and the extension are removed, and spaces and letters outside the Latin alphabet become
// underscores. If nothing is left, the name is 'image'.
test.each([
  [String.raw`C:\photos\my pic.PNG`, 'my_pic', true],
  ['.png', 'image', true],
  ['фото.jpeg', '____', true],
  ['notes.txt', 'notes', false],
])('derives the upload name and the type from the file name %s', (name, baseName, image) => {
  // With an empty `type`, only the extension can decide, and its case doesn't matter.
  expect([imageBaseName({ name }), isImageFile({ name, type: '' })]).toEqual([baseName, image]);
});
