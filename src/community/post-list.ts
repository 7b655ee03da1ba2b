import { runInAction } from 'mobx';
import { LatestTracker } from '@/core/latest-tracker';
import { makeFieldsObservable } from '@/core/observable-fields';
import { CommunityService, type PostQuery } from './community-service';
import type { CommunityPostPb } from './messages';

/** Posts that load page by page. Only the response to the latest request is used. */
export class PostList {
  posts: readonly CommunityPostPb[] = [];
  /** Whether the server has more posts. */
  more = false;
  loading = false;
  /** Whether the first page has loaded or failed. Also false while it loads again, for example for a search. */
  initialized = false;
  /** Whether the first page could not be loaded. */
  failed = false;
  private readonly latest = new LatestTracker();
  /** The query that returned `posts`. A newer query might have failed. */
  private shownQuery: PostQuery = {};

  constructor(
    private readonly query: () => PostQuery,
    /** Called with new posts before they are shown. */
    private readonly prepare?: (posts: readonly CommunityPostPb[]) => void,
  ) {
    makeFieldsObservable(this, 'posts', 'more', 'loading', 'initialized', 'failed');
  }

  /** Loads the first page and returns whether this succeeded. The old posts stay until the new ones have loaded. */
  refresh() {
    return this.load();
  }

  loadMore = async () => {
    const last = this.posts.at(-1);
    if (!this.loading && this.more && last) await this.load(last);
  };

  private async load(after?: CommunityPostPb) {
    const isLatest = this.latest.begin();
    runInAction(() => {
      this.loading = true;
      if (!after) this.initialized = false;
    });
    const query = after ? this.shownQuery : this.query();
    const response = await CommunityService.listPosts({ ...query, after });
    if (!isLatest()) return false;
    if (response) this.shownQuery = query;
    runInAction(() => {
      this.loading = false;
      this.initialized = true;
      this.failed = !response && !after;
      if (response) this.applyPage(response.posts ?? [], !!response.more, !!after);
    });
    return !!response;
  }

  private applyPage(posts: readonly CommunityPostPb[], more: boolean, append: boolean) {
    this.prepare?.(posts);
    const knownIds = new Set(append ? this.posts.map(({ id }) => id) : []);
    this.posts = [...(append ? this.posts : []), ...posts.filter(({ id }) => !knownIds.has(id))];
    this.more = more;
  }

  prepend(post: CommunityPostPb) {
    this.prepare?.([post]);
    runInAction(() => (this.posts = [post, ...this.posts.filter(({ id }) => id !== post.id)]));
  }

  remove(id: string) {
    runInAction(() => (this.posts = this.posts.filter((post) => post.id !== id)));
  }

  /** Removes all posts and ignores the responses of pending requests. */
  clear() {
    this.latest.begin();
    runInAction(() => {
      this.posts = [];
      this.more = this.loading = this.initialized = this.failed = false;
    });
  }
}
