import { runInAction } from 'mobx';
import { eventBus } from '@/core/event-bus';
import { logger } from '@/core/logger';
import { observed } from '@/core/observed';
import { HttpFailure } from '@/net/http-failure';
import { CommunityBoard, CommunityPostType, ErrorCode } from '@/proto-enums';
import type { ChatPb } from '@/social/chat/messages';
import { CommunityService } from '../community-service';
import { communityStore } from '../community-store';
import { isImageFile, prepareImagePair } from '../media/prepare-image';
import { MAX_IMAGES } from '../writing-limits';

export interface PickedImage {
  file: File;
  /** An address that shows the file; it has to be released. */
  preview: string;
}

/** Something of the player's that the post shows. */
export interface ShareAttachment {
  /** The same for the same thing. */
  assetKey: string;
  snapshot: Pick<ChatPb, 'cfgId' | 'expireAt' | 'quality' | 'shareId' | 'shareType'>;
}

/** Helps to find the bug: the device, and where in the game the player is. */
export const clientInfoText = () => `${navigator.userAgent} | ${location.href}`.slice(0, 500);

/** A post that is being written, for as long as its drawer is open. */
export class PostDraft {
  content = '';
  feedbackKind = CommunityPostType.bug;
  images: readonly PickedImage[] = [];
  shares: readonly ShareAttachment[] = [];
  busy = false;
  /** How much of each picture has been sent, in percent. */
  progress: readonly number[] = [];
  private upload = new AbortController();

  constructor(readonly board: CommunityBoard) {
    observed(this, 'content', 'feedbackKind', 'images', 'shares', 'busy', 'progress');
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

  /** Takes the pictures among the files, as many as there is room for. */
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

  /** The new post; null when it could not be published, which has been reported, or when the drawer was closed. */
  async publish() {
    if (!this.publishable) return null;
    const { signal } = this.upload;
    const isOver = ({ snapshot: { expireAt } }: ShareAttachment) => !!expireAt && expireAt <= Date.now();
    if (this.shares.some(isOver)) {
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
    communityStore.prependPost(response.post);
    return this.upload.signal.aborted ? null : response.post;
  }

  /** The ids of the pictures as the server keeps them; null when one of them did not get there. */
  private async sendImages(signal: AbortSignal) {
    try {
      const pairs = [];
      // One after another: a phone has no memory for several large pictures at once.
      for (const { file } of this.images) pairs.push(await prepareImagePair(file));
      const path = await CommunityService.uploadImagePairsToTempPath(
        pairs,
        (index, percent) => this.setProgress(index, percent),
        signal,
      );
      const response = path ? await CommunityService.finalizeMediaUpload(path) : null;
      if (!response) return null;
      const ids = response.media?.flatMap(({ id }) => id ?? []);
      if (!ids?.length) throw new Error('The server has kept no picture');
      return ids;
    } catch (error) {
      if (signal.aborted) return null;
      logger.warn('The pictures of a post could not be sent', error);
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

  /** Pictures that are on their way are given up. */
  dispose() {
    this.upload.abort();
    for (const { preview } of this.images) URL.revokeObjectURL(preview);
  }
}
