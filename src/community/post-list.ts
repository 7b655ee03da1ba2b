import { runInAction } from 'mobx';
import { Latest } from '@/core/latest';
import { observed } from '@/core/observed';
import { CommunityService, type PostQuery } from './community-service';
import type { CommunityPostPb } from './messages';

/** A list of posts that the server gives page by page. Only the answer to the newest question counts. */
export class PostList {
  posts: readonly CommunityPostPb[] = [];
  /** The server has further ones. */
  more = false;
  loading = false;
  /** The first page has come, or failed to. */
  settled = false;
  /** The first page was asked for last, and did not come. */
  failed = false;
  private readonly latest = new Latest();

  constructor(
    private readonly query: () => PostQuery,
    /** Hears of posts before they show. */
    private readonly prepare?: (posts: readonly CommunityPostPb[]) => void,
  ) {
    observed(this, 'posts', 'more', 'loading', 'settled', 'failed');
  }

  /** Answers whether the first page has come; until then the list stays as it is. */
  refresh() {
    return this.load();
  }

  loadMore = async () => {
    const last = this.posts.at(-1);
    if (!this.loading && this.more && last) await this.load(last);
  };

  private async load(after?: CommunityPostPb) {
    const isLatest = this.latest.begin();
    runInAction(() => (this.loading = true));
    const response = await CommunityService.listPosts({ ...this.query(), after });
    if (!isLatest()) return false;
    runInAction(() => {
      this.loading = false;
      this.settled = true;
      this.failed = !response && !after;
      if (response) this.take(response.posts ?? [], !!response.more, !!after);
    });
    return !!response;
  }

  private take(posts: readonly CommunityPostPb[], more: boolean, append: boolean) {
    this.prepare?.(posts);
    const known = new Set(append ? this.posts.map(({ id }) => id) : []);
    this.posts = [...(append ? this.posts : []), ...posts.filter(({ id }) => !known.has(id))];
    this.more = more;
  }

  prepend(post: CommunityPostPb) {
    this.prepare?.([post]);
    runInAction(() => (this.posts = [post, ...this.posts.filter(({ id }) => id !== post.id)]));
  }

  remove(id: string) {
    runInAction(() => (this.posts = this.posts.filter((post) => post.id !== id)));
  }

  /** Whatever is on its way is dropped. */
  clear() {
    this.latest.begin();
    runInAction(() => {
      this.posts = [];
      this.more = this.loading = false;
    });
  }
}
