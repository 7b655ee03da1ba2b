import { runInAction } from 'mobx';
import { Cooldown } from '@/core/cooldown';
import { FeatureModule } from '@/core/feature-module';
import { LatestTracker } from '@/core/latest-tracker';
import { isDefined } from '@/core/lists';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { CommunityBoard, CommunityRole, FeatureType } from '@/proto-enums';
import { featureUnlockChecker } from '@/rules/features/feature-gate';
import { playerCache } from '@/social/player/player-cache';
import { CommunityService } from './community-service';
import { parseMediaIds } from './media/media-ids';
import { MediaRecords } from './media/media-records';
import { type CommunityCommentPb, type CommunityMeResponse, CommunityPostPb } from './messages';
import { PostList } from './post-list';

export const OFFICIAL_AUTHOR = '0';

/** Waits for the latest load, even if it starts while an earlier one is running. */
async function waitForLatest(latest: () => Promise<boolean>) {
  let load;
  let loaded;
  do {
    load = latest();
    loaded = await load;
  } while (load !== latest());
  return loaded;
}

export class CommunityStore extends FeatureModule {
  boardType = CommunityBoard.announcement;
  searchQuery = '';
  currentPost: CommunityPostPb | null = null;
  /** The first page of the comments on `currentPost`. */
  comments: readonly CommunityCommentPb[] = [];
  role = CommunityRole.none;
  readonly media = new MediaRecords();
  readonly list = new PostList(
    () => ({ boardType: this.boardType, q: this.searchQuery }),
    (posts) => this.prefetch(posts),
  );
  private readonly postCooldown = new Cooldown();
  private readonly commentCooldown = new Cooldown();
  private readonly postLoads = new LatestTracker();
  private readonly commentLoads = new LatestTracker();
  private readonly roleLoads = new LatestTracker();
  private latestPostLoad = Promise.resolve(false);
  private latestCommentLoad = Promise.resolve(false);
  /** Changes to `currentPost` during a load. They are applied to the loaded post, which might not contain them yet. */
  private changesDuringLoad: Partial<CommunityPostPb> = {};

  constructor() {
    super({ eager: false, enabled: featureUnlockChecker(FeatureType.community) });
    makeFieldsObservable(this, 'boardType', 'searchQuery', 'currentPost', 'comments', 'role');
  }

  protected override async onFetchData() {
    const loaded = await this.list.refresh();
    // It isn't a failure if the player has switched to another board: the list is then loading that one.
    if (!loaded && !this.list.loading) throw new Error('Failed to fetch community posts');
  }

  protected override onDispose() {
    this.postLoads.ignorePending();
    this.roleLoads.ignorePending();
    this.startPostCooldown();
    this.startCommentCooldown();
    this.list.clear();
    this.media.dispose();
    this.closePost();
    this.role = CommunityRole.none;
    this.searchQuery = '';
  }

  /** Seconds until the player can publish the next post. */
  get disable() {
    return this.postCooldown.seconds;
  }
  /** Seconds until the player can publish the next comment. */
  get commentDisable() {
    return this.commentCooldown.seconds;
  }
  get isModerator() {
    return this.role === CommunityRole.moderator;
  }

  startPostCooldown(enableAt?: number | null) {
    this.postCooldown.start(enableAt);
  }
  startCommentCooldown(enableAt?: number | null) {
    this.commentCooldown.start(enableAt);
  }

  setBoardType(board: CommunityBoard) {
    if (board === this.boardType) return;
    runInAction(() => {
      this.boardType = board;
      this.list.clear();
    });
  }

  setSearchQuery(text: string) {
    runInAction(() => (this.searchQuery = text));
  }

  /** Loads the images and authors of all posts at once, instead of separately for each post. */
  prefetch(posts: readonly CommunityPostPb[]) {
    void this.media.ensureMedia(posts.flatMap(({ mediaIds }) => parseMediaIds(mediaIds)));
    const authors = posts.map(({ authorId }) => authorId).filter(isDefined);
    playerCache.getPlayers(authors.filter((id) => id && id !== OFFICIAL_AUTHOR));
  }

  setCurrentPost(post: CommunityPostPb) {
    this.prefetch([post]);
    runInAction(() => (this.currentPost = post));
  }

  private closePost() {
    this.commentLoads.ignorePending();
    runInAction(() => {
      this.currentPost = null;
      this.comments = [];
    });
  }

  /** Returns false and does nothing if another post is open now. */
  changePost(id: string, changes: Partial<CommunityPostPb>) {
    if (this.currentPost?.id !== id) return false;
    Object.assign(this.changesDuringLoad, changes);
    this.setCurrentPost(CommunityPostPb.create({ ...this.currentPost, ...changes }));
    return true;
  }

  /** Returns false if the request fails, or if a newer load replaces this one. */
  loadPost(postId: string, onDeleted?: () => void) {
    return (this.latestPostLoad = this.requestPost(postId, onDeleted));
  }

  /**
   * Like `loadPost`, but if the post is loaded again in the meantime, waits for the latest load. Returns whether the
   * post is open then.
   */
  async openPost(postId: string, onDeleted?: () => void) {
    void this.loadPost(postId, onDeleted);
    return (await waitForLatest(() => this.latestPostLoad)) && this.currentPost?.id === postId;
  }

  private async requestPost(postId: string, onDeleted?: () => void): Promise<boolean> {
    const isLatest = this.postLoads.begin();
    this.changesDuringLoad = {};
    if (this.currentPost?.id !== postId) this.closePost();
    const [response] = await Promise.all([CommunityService.getPost(postId, onDeleted), this.loadMe()]);
    if (!isLatest() || !response?.post) return false;
    // The response might not count a comment that was added during the load.
    if (this.changesDuringLoad.commentCount != null) return this.requestPost(postId, onDeleted);
    this.setCurrentPost(CommunityPostPb.create({ ...response.post, ...this.changesDuringLoad }));
    void this.loadComments(postId);
    return (await waitForLatest(() => this.latestCommentLoad)) && this.currentPost?.id === postId;
  }

  loadComments(postId: string) {
    return (this.latestCommentLoad = this.requestComments(postId));
  }

  private async requestComments(postId: string) {
    const isLatest = this.commentLoads.begin();
    const response = await CommunityService.listComments(postId);
    if (!isLatest() || !response) return false;
    runInAction(() => (this.comments = response.comments ?? []));
    return true;
  }

  async loadMe() {
    const isLatest = this.roleLoads.begin();
    const response = await CommunityService.me();
    if (!response || !isLatest()) return false;
    this.applyMe(response);
    return true;
  }

  private applyMe({ role, postEnableAt, commentEnableAt }: CommunityMeResponse) {
    runInAction(() => {
      if (role != null) this.role = role;
      this.startPostCooldown(postEnableAt);
      this.startCommentCooldown(commentEnableAt);
    });
  }

  /** Adds a comment to the post that the player is viewing. Ignores comments on other posts. */
  appendComment(comment: CommunityCommentPb) {
    const { currentPost } = this;
    if (!currentPost?.id || currentPost.id !== comment.postId) return;
    runInAction(() => {
      this.comments = [...this.comments, comment];
      this.changePost(comment.postId!, { commentCount: (currentPost.commentCount ?? 0) + 1 });
    });
  }

  prependPost(post: CommunityPostPb) {
    if (post.boardType === this.boardType) this.list.prepend(post);
  }

  removePost(id: string) {
    this.list.remove(id);
    if (this.currentPost?.id === id) this.closePost();
  }

  async toggleCurrentPostLike() {
    const id = this.currentPost?.id;
    const response = id && (await CommunityService.toggleLike(id));
    return !!response && this.changePost(id, { liked: response.liked, likeCount: response.likeCount });
  }

  async toggleCurrentPostFavorite() {
    const id = this.currentPost?.id;
    const response = id && (await CommunityService.toggleFavorite(id));
    return !!response && this.changePost(id, { favorited: response.favorited });
  }
}

export const communityStore = registerStore('communityStore', new CommunityStore());
