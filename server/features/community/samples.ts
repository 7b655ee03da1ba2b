/*
 * Builds the first content of the community board from the sample rows. It adds bots to the world
 * as writers, then creates the pictures, post and comments of each row, and finally collects them
 * in the form that the board stores. The bots and shared heroes become part of the world itself,
 * so the world must exist before this runs.
 */
import { HOUR_MS, MINUTE_MS } from '@/core/time-units';
import {
  BugStatus,
  CommunityBoard,
  CommunityMediaStatus,
  CommunityPostType,
  PinScope,
  ShareType,
} from '@/proto-enums';
import { heroes } from '../../rules/owned';
import { addBot } from '../../world/players';
import { world } from '../../world/world';
import { share } from '../social/share';
import type { Community, Picture } from './board';
import { newComment, newPost, OFFICIAL_AUTHOR_ID, type Post } from './post';
import { SAMPLE_ROWS, type SampleRow } from './sample-rows';

const WRITER_COUNT = 12;
const MODERATOR_COUNT = 2;

/**
 * Refers to an image among the game's assets and saves no file. Its address is outside the media
 * folder, so `removePictures` deletes the entry but no file. For 'guild?' the address contains
 * bg-guild.webp and the picture awaits review.
 */
const samplePicture = (authorId: string, name: string, createdAt: number): Picture => ({
  id: world().nextId(),
  authorId,
  status: name.endsWith('?') ? CommunityMediaStatus.pendingReview : CommunityMediaStatus.approved,
  mimeType: 'image/webp',
  sizeBytes: 0,
  sha256: '',
  url: `/assets/image/bg-${name.replace('?', '')}.webp`,
  thumbUrl: '',
  createdAt,
});

/**
 * The author must be in `world().players` and own a hero. The result is a JSON list, as
 * `shareRefs` requires.
 */
function shareFirstHero(authorId: string) {
  const author = world().players[authorId]!;
  const [refId] = Object.keys(heroes(author));
  return JSON.stringify([share(author, { type: ShareType.hero, refId })]);
}

/**
 * Returns the feedback fields of a row, or nothing for an ordinary post.
 */
function stateOf({ bug, request }: SampleRow): Partial<Post> {
  if (bug !== undefined) {
    // A reward belongs to a bug that is waiting for its claim or has been claimed.
    const rewarded = bug === BugStatus.claimable || bug === BugStatus.claimed;
    return {
      feedbackKind: CommunityPostType.bug,
      bug: { status: bug, reward: rewarded ? 100 : 0, claimedAt: 0 },
    };
  }
  if (request !== undefined)
    return { feedbackKind: CommunityPostType.featureRequest, featureRequestStatus: request };
  return {};
}

/** Creates the posts and comments of a new world. */
export function createSamples(): Community {
  const { random } = world();
  const writers = Array.from({ length: WRITER_COUNT }, () => addBot(random.between(15, 70)).id);
  const pictures: Picture[] = [];
  const written = SAMPLE_ROWS.map((row, index) => {
    const official = row.board === CommunityBoard.announcement;
    // Steps of 5 through 12 writers reach all of them before one repeats. Index 4 gives 20 % 12 =
    // 8.
    const authorId = official ? OFFICIAL_AUTHOR_ID : writers[(index * 5) % WRITER_COUNT]!;
    const createdAt = Date.now() - row.hoursAgo * HOUR_MS;
    const own = (row.pictures ?? []).map((name) => samplePicture(authorId, name, createdAt));
    pictures.push(...own);
    // `stateOf` comes last, so that a bug or feature request replaces the default kind
    // `suggestion`.
    const post = newPost({
      authorId,
      createdAt,
      boardType: row.board,
      title: row.title,
      content: row.text,
      locale: row.locale,
      mediaIds: own.map(({ id }) => id),
      likes: writers.slice(0, row.likes ?? random.between(0, 5)),
      pinScope: row.pinned ?? PinScope.none,
      featured: row.featured ?? false,
      locked: row.locked ?? false,
      shareRefs: row.showsHero ? shareFirstHero(authorId) : '[]',
      ...(row.board === CommunityBoard.feedback && { feedbackKind: CommunityPostType.suggestion }),
      ...stateOf(row),
    });
    // The first comment comes 17 minutes after the post and the second after 34.
    const comments = (row.comments ?? []).map(([locale, content], place) =>
      newComment({
        postId: post.id,
        authorId: writers[(index * 5 + place + 1) % WRITER_COUNT]!,
        content,
        locale,
        createdAt: createdAt + (place + 1) * 17 * MINUTE_MS,
      }),
    );
    return { post, comments };
  });
  return {
    posts: written.map(({ post }) => post),
    comments: written.flatMap(({ comments }) => comments),
    pictures: Object.fromEntries(pictures.map((picture) => [picture.id, picture])),
    moderators: writers.slice(0, MODERATOR_COUNT),
  };
}
