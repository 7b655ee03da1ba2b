import { runInAction } from 'mobx';
import { observed } from '@/core/observed';
import { removeSentText } from '@/core/texts';
import { CommunityTargetType } from '@/proto-enums';
import { CommunityService } from '../community-service';
import { communityStore } from '../community-store';

export interface Translation {
  content?: string;
  sourceLocale?: string;
}

const keyOf = (type: CommunityTargetType, id: string) => `${CommunityTargetType[type]} ${id}`;

/**
 * A player's look at one post: the comment being written and what was translated. Every opening is a new
 * one, so an answer that comes late finds only the look that asked for it.
 */
export class PostVisit {
  /** How far the post and its comments have loaded. */
  state: 'loading' | 'loaded' | 'gone' | 'failed' = 'loading';
  comment = '';
  translations: ReadonlyMap<string, Translation> = new Map();
  /** The one text that is being translated. */
  translating = '';

  constructor(readonly postId: string) {
    observed(this, 'state', 'comment', 'translations', 'translating');
  }

  /** With each new connection as well: a like or a comment whose answer was lost may have arrived. */
  async load() {
    if (this.state !== 'loaded') runInAction(() => (this.state = 'loading'));
    let state: PostVisit['state'] = 'failed';
    try {
      const there = await communityStore.loadPost(this.postId, () => {
        state = 'gone';
        communityStore.removePost(this.postId);
      });
      if (there) state = 'loaded';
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
    communityStore.appendComment(response.comment);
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
