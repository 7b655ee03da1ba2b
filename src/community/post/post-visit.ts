import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { removeSentText } from '@/core/texts';
import { CommunityTargetType } from '@/proto-enums';
import { CommunityService } from '../community-service';
import { communityStore } from '../community-store';

export interface Translation {
  content?: string;
  sourceLocale?: string;
}

const keyOf = (type: CommunityTargetType, id: string) => `${CommunityTargetType[type]} ${id}`;

/** Each visit to the page of a post has its own state. So a late response can't change the page that is open now. */
export class PostVisit {
  state: 'loading' | 'loaded' | 'deleted' | 'failed' = 'loading';
  comment = '';
  translations: ReadonlyMap<string, Translation> = new Map();
  /** The key of the text that is being translated, or "". */
  translating = '';

  constructor(readonly postId: string) {
    makeFieldsObservable(this, 'state', 'comment', 'translations', 'translating');
  }

  /** Also called after a reconnection, because the server might have executed a request whose response was lost. */
  async load() {
    if (this.state !== 'loaded') runInAction(() => (this.state = 'loading'));
    let state: PostVisit['state'] = 'failed';
    try {
      const loaded = await communityStore.openPost(this.postId, () => {
        state = 'deleted';
        communityStore.removePost(this.postId);
      });
      if (loaded) state = 'loaded';
    } finally {
      runInAction(() => (this.state = state));
    }
  }

  setComment(text: string) {
    runInAction(() => (this.comment = text));
  }

  async sendComment() {
    const { comment } = this;
    const content = comment.trim();
    if (!content || communityStore.commentDisable > 0) return;
    const response = await CommunityService.createComment(this.postId, content);
    if (!response?.comment) return;
    communityStore.appendComment({ ...response.comment, postId: this.postId });
    this.setComment(removeSentText(this.comment, comment));
  }

  isTranslating(type: CommunityTargetType, id: string) {
    return this.translating === keyOf(type, id);
  }

  translationOf(type: CommunityTargetType, id: string) {
    return this.translations.get(keyOf(type, id));
  }

  async translate(type: CommunityTargetType, id: string) {
    if (this.translating) return;
    const key = keyOf(type, id);
    runInAction(() => (this.translating = key));
    try {
      const translation = await CommunityService.translate(type, id);
      if (translation)
        runInAction(() => (this.translations = new Map([...this.translations, [key, translation]])));
    } finally {
      runInAction(() => (this.translating = ''));
    }
  }
}
