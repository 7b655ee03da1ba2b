/*
 * Defines the numbers for the boards, roles, posts and media of the community. Each enum starts at
 * 0, so compare with a member: a check for truthiness would mistake the first one for a missing
 * value.
 */
import { enumValues } from './members';

export enum CommunityBoard {
  announcement = 0,
  general = 1,
  feedback = 2,
}
export const COMMUNITY_BOARD_LIST = enumValues(CommunityBoard);

export enum CommunityRole {
  none = 0,
  moderator = 1,
}

export enum CommunityPostType {
  bug = 0,
  featureRequest = 1,
  suggestion = 2,
}

/** In a translation request: whether to translate a post or a comment. */
export enum CommunityTargetType {
  post = 0,
  comment = 1,
}

export enum ContentState {
  visible = 0,
  hidden = 1,
  deleted = 2,
}

export enum PinScope {
  none = 0,
  board = 1,
  global = 2,
}

/** Severity of a confirmed bug. */
export enum Severity {
  low = 0,
  medium = 1,
  high = 2,
  critical = 3,
}

export enum BugStatus {
  open = 0,
  confirmed = 1,
  claimable = 2,
  claimed = 3,
  rejected = 4,
  duplicate = 5,
}

/**
 * Shares some numbers with BugStatus but not all meanings: 2 is planned here and claimable there.
 */
export enum FeatureRequestStatus {
  open = 0,
  underReview = 1,
  planned = 2,
  shipped = 3,
  rejected = 4,
  duplicate = 5,
}

export enum CommunityMediaStatus {
  pendingReview = 0,
  approved = 1,
  rejected = 2,
}
