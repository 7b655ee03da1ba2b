import { runInAction } from 'mobx';
import { eventBus } from '@/core/event-bus';
import { logger } from '@/core/logger';
import { makeFieldsObservable } from '@/core/observable-fields';
import { HttpFailure } from '@/net/http-failure';
import { CommunityBoard, CommunityPostType, ErrorCode } from '@/proto-enums';
import type { ChatPb } from '@/social/chat/messages';
import { CommunityService } from '../community-service';
import { communityStore } from '../community-store';
import { isImageFile, prepareImagePair } from '../media/prepare-image';
import { MAX_IMAGES } from '../writing-limits';

export interface PickedImage {
  file: File;
  /** An object URL that shows the file. It must be revoked. */
  preview: string;
}

/** An asset that the player shares in the post, such as a hero. */
export interface ShareAttachment {
  assetKey: string;
  snapshot: Pick<ChatPb, 'cfgId' | 'expireAt' | 'quality' | 'shareId' | 'shareType'>;
}

/** Sent with bug reports, because the browser and the address help to find the cause. */
export const clientInfoText = () => `${navigator.userAgent} | ${location.href}`.slice(0, 500);

/** An unsent post. It exists as long as its drawer is open. */
export class PostDraft {
  content = '';
  feedbackKind = CommunityPostType.bug;
  images: readonly PickedImage[] = [];
  shares: readonly ShareAttachment[] = [];
  busy = false;
  /** Upload progress of each image, in percent. */
  progress: readonly number[] = [];
  private upload = new AbortController();

  constructor(readonly board: CommunityBoard) {
    makeFieldsObservable(this, 'content', 'feedbackKind', 'images', 'shares', 'busy', 'progress');
  }

  get isFeedback() {
    return this.board === CommunityBoard.feedback;
  }
  get isBug() {
    return this.isFeedback && this.feedbackKind === CommunityPostType.bug;
  }
  get empty() {
    return !this.content && !this.images.length && !this.shares.length;
  }
  get publishable() {
    return !this.busy && this.content.trim() !== '' && communityStore.disable === 0;
  }

  setContent(text: string) {
    runInAction(() => (this.content = text));
  }
  setFeedbackKind(kind: CommunityPostType) {
    runInAction(() => (this.feedbackKind = kind));
  }

  /** Ignores files that aren't images, and images beyond the maximum number. */
  addImages(files: Iterable<File>) {
    const room = MAX_IMAGES - this.images.length;
    const added = [...files].filter(isImageFile).slice(0, room);
    const images = added.map((file) => ({ file, preview: URL.createObjectURL(file) }));
    runInAction(() => (this.images = [...this.images, ...images]));
  }
  removeImage(image: PickedImage) {
    URL.revokeObjectURL(image.preview);
    runInAction(() => (this.images = this.images.filter((other) => other !== image)));
  }

  attach(share: ShareAttachment) {
    const others = this.shares.filter(({ assetKey }) => assetKey !== share.assetKey);
    runInAction(() => (this.shares = [...others, share]));
  }
  detach({ assetKey }: ShareAttachment) {
    runInAction(() => (this.shares = this.shares.filter((share) => share.assetKey !== assetKey)));
  }

  /** Shows errors to the player. Returns null after an error, or if the player has closed the drawer. */
  async publish() {
    if (!this.publishable) return null;
    const { signal } = this.upload;
    const isExpired = ({ snapshot: { expireAt } }: ShareAttachment) => !!expireAt && expireAt <= Date.now();
    if (this.shares.some(isExpired)) {
      await eventBus.emit('error', ErrorCode.SHARE_NOT_FOUND);
      return null;
    }
    runInAction(() => (this.busy = true));
    try {
      const mediaIds = this.images.length ? await this.sendImages(signal) : [];
      return mediaIds && !signal.aborted ? await this.create(mediaIds) : null;
    } finally {
      runInAction(() => {
        this.busy = false;
        this.progress = [];
      });
    }
  }

  private async create(mediaIds: string[]) {
    const response = await CommunityService.createPost({
      boardType: this.board,
      content: this.content.trim(),
      shareIds: this.shares.map(({ snapshot }) => snapshot.shareId!),
      mediaIds,
      clientInfo: this.isBug ? clientInfoText() : undefined,
      feedbackKind: this.isFeedback ? this.feedbackKind : undefined,
    });
    if (!response?.post) return null;
    communityStore.prependPost({ ...response.post, boardType: this.board });
    return this.upload.signal.aborted ? null : response.post;
  }

  /** Uploads the images and returns their ids, or null if that fails. */
  private async sendImages(signal: AbortSignal) {
    try {
      const pairs = [];
      // Prepare the images one after another, because phones have too little memory for several large images.
      for (const { file } of this.images) pairs.push(await prepareImagePair(file));
      const path = await CommunityService.uploadImagePairsToTempPath(
        pairs,
        (index, percent) => this.setProgress(index, percent),
        signal,
      );
      const response = path ? await CommunityService.finalizeMediaUpload(path) : null;
      if (!response) return null;
      const ids = response.media?.flatMap(({ id }) => id ?? []);
      if (!ids?.length) throw new Error('The server has accepted none of the images');
      return ids;
    } catch (error) {
      if (signal.aborted) return null;
      logger.warn('Could not upload the images of a post', error);
      const offline = error instanceof HttpFailure && error.reason === 'network';
      await eventBus.emit('error', offline ? ErrorCode.ERROR_NETWORK : ErrorCode.COMMUNITY_MEDIA_INVALID);
      return null;
    }
  }

  private setProgress(index: number, percent: number) {
    runInAction(
      () => (this.progress = this.images.map((_, at) => (at === index ? percent : (this.progress[at] ?? 0)))),
    );
  }

  dispose() {
    this.upload.abort();
    for (const { preview } of this.images) URL.revokeObjectURL(preview);
  }
}
