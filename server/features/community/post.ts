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

/** What the makers of the game write comes from here. */
export const OFFICIAL = '0';

export interface Bug {
  status: BugStatus;
  severity?: Severity;
  /** The report that this one repeats. */
  canonicalPostId?: string;
  /** Diamonds for whoever reported it. */
  reward: number;
  claimedAt: number;
}

interface Writing {
  id: string;
  authorId: string;
  content: string;
  /** The language of the text; known of samples only. */
  locale?: string;
  mediaIds: string[];
  /** The cards of what the text shows, as JSON. */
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
  /** 0: the post stays pinned. */
  pinExpireAt: number;
  /** The players who like it. */
  likes: string[];
  /** The players who keep it. */
  favorites: string[];
  feedbackKind?: CommunityPostType;
  bug?: Bug;
  featureRequestStatus?: FeatureRequestStatus;
}

export interface Comment extends Writing {
  postId: string;
  /** The comment that it answers. */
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
