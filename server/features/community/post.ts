import {
  type BugStatus,
  type CommunityBoard,
  type CommunityPostType,
  ContentState,
  type FeatureRequestStatus,
  PinScope,
  type Severity,
} from '@/proto-enums';
import { world } from '../../world/world';

/** `authorId` of the game's developers. */
export const OFFICIAL_AUTHOR_ID = '0';

export interface Bug {
  status: BugStatus;
  severity?: Severity;
  /** Id of the original post, if this report is a duplicate. */
  canonicalPostId?: string;
  /** Diamonds for the author. */
  reward: number;
  claimedAt: number;
}

interface Writing {
  id: string;
  authorId: string;
  content: string;
  /** Only set for sample posts. */
  locale?: string;
  mediaIds: string[];
  /** JSON with shared heroes, gear and so on. */
  shareRefs: string;
  status: ContentState;
  createdAt: number;
  editedAt: number;
}

export interface Post extends Writing {
  boardType: CommunityBoard;
  title?: string;
  locked: boolean;
  featured: boolean;
  pinScope: PinScope;
  /** 0 means no time limit. */
  pinExpireAt: number;
  /** Player ids. */
  likes: string[];
  /** Ids of the players who marked this post as a favorite. */
  favorites: string[];
  feedbackKind?: CommunityPostType;
  bug?: Bug;
  featureRequestStatus?: FeatureRequestStatus;
}

export interface Comment extends Writing {
  postId: string;
  parentId?: string;
}

const newWriting = (): Omit<Writing, 'authorId' | 'content'> => ({
  id: world().nextId(),
  mediaIds: [],
  shareRefs: '[]',
  status: ContentState.visible,
  createdAt: Date.now(),
  editedAt: 0,
});

export const newPost = (post: Pick<Post, 'authorId' | 'content' | 'boardType'> & Partial<Post>): Post => ({
  ...newWriting(),
  locked: false,
  featured: false,
  pinScope: PinScope.none,
  pinExpireAt: 0,
  likes: [],
  favorites: [],
  ...post,
});

export const newComment = (
  comment: Pick<Comment, 'authorId' | 'content' | 'postId'> & Partial<Comment>,
): Comment => ({ ...newWriting(), ...comment });
