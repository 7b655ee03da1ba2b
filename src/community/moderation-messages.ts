import { CmdResultsPb } from '@/alias/cmd-results';
import { CmdPb } from '@/alias/commands';
import { flag, map, number, pb, record, records, request, response, text, texts } from '@/net/record';
import type { CommunityMediaStatus, FeatureRequestStatus, Severity } from '@/proto-enums';
import { CommunityBugPb, CommunityPostPb } from './messages';

export class CommunityMediaPb extends pb('CommunityMediaPb', {
  id: text('a'),
  authorId: text('b'),
  status: number<CommunityMediaStatus>('c'),
  mimeType: text('d'),
  sizeBytes: number('e'),
  sha256: text('f'),
  url: text('g'),
  thumbUrl: text('h'),
  createdAt: number('i'),
}) {}

export class CommunityPostFeatureRequest extends request(
  'CommunityPostFeatureRequest',
  '/api/community/post/feature',
  { postId: text('a'), featured: flag('b') },
) {}
export class CommunityPostFeatureResponse extends response('CommunityPostFeatureResponse', {
  post: record('a', () => CommunityPostPb),
}) {}

export class CommunityBugConfirmRequest extends request(
  'CommunityBugConfirmRequest',
  '/api/community/bug/confirm',
  {
    postId: text('a'),
    severity: number<Severity>('b'),
    rewards: records('c', () => CmdPb),
  },
) {}
export class CommunityBugConfirmResponse extends response('CommunityBugConfirmResponse', {
  post: record('a', () => CommunityPostPb),
  bug: record('b', () => CommunityBugPb),
}) {}

export class CommunityBugRejectRequest extends request(
  'CommunityBugRejectRequest',
  '/api/community/bug/reject',
  { postId: text('a') },
) {}
export class CommunityBugRejectResponse extends response('CommunityBugRejectResponse', {
  post: record('a', () => CommunityPostPb),
}) {}

export class CommunityBugDuplicateRequest extends request(
  'CommunityBugDuplicateRequest',
  '/api/community/bug/duplicate',
  { postId: text('a'), canonicalPostId: text('b') },
) {}
export class CommunityBugDuplicateResponse extends response('CommunityBugDuplicateResponse', {
  post: record('a', () => CommunityPostPb),
}) {}

export class CommunityBugClaimRequest extends request(
  'CommunityBugClaimRequest',
  '/api/community/bug/claim',
  { postId: text('a') },
) {}
export class CommunityBugClaimResponse extends response('CommunityBugClaimResponse', {
  results: record('a', () => CmdResultsPb),
  post: record('b', () => CommunityPostPb),
}) {}

export class CommunityBugStatusRequest extends request(
  'CommunityBugStatusRequest',
  '/api/community/bug/status',
  { postId: text('a') },
) {}
export class CommunityBugStatusResponse extends response('CommunityBugStatusResponse', {
  bugs: records('a', () => CommunityBugPb),
}) {}

export class CommunityFeatureRequestUpdateStatusRequest extends request(
  'CommunityFeatureRequestUpdateStatusRequest',
  '/api/community/feature-request/update-status',
  {
    postId: text('a'),
    status: number<FeatureRequestStatus>('b'),
    canonicalPostId: text('c'),
  },
) {}
export class CommunityFeatureRequestUpdateStatusResponse extends response(
  'CommunityFeatureRequestUpdateStatusResponse',
  { post: record('a', () => CommunityPostPb) },
) {}

export class CommunityMediaUploadPrepareRequest extends request(
  'CommunityMediaUploadPrepareRequest',
  '/api/community/media/upload-prepare',
  {},
) {}
export class CommunityMediaUploadPrepareResponse extends response('CommunityMediaUploadPrepareResponse', {
  /** The prefix of the upload keys. */
  tempPath: text('a'),
  uploadUrl: text('b'),
  expireAt: number('c'),
  uploadFields: map<string>('d'),
}) {}

export class CommunityMediaFinalizeRequest extends request(
  'CommunityMediaFinalizeRequest',
  '/api/community/media/finalize',
  { tempPath: text('a') },
) {}
export class CommunityMediaFinalizeResponse extends response('CommunityMediaFinalizeResponse', {
  media: records('a', () => CommunityMediaPb),
}) {}

export class CommunityMediaGetRequest extends request(
  'CommunityMediaGetRequest',
  '/api/community/media/get',
  { mediaIds: texts('a') },
) {}
export class CommunityMediaGetResponse extends response('CommunityMediaGetResponse', {
  media: records('a', () => CommunityMediaPb),
}) {}

export class CommunityMediaApproveRequest extends request(
  'CommunityMediaApproveRequest',
  '/api/community/media/approve',
  { mediaId: text('a') },
) {}
export class CommunityMediaApproveResponse extends response('CommunityMediaApproveResponse', {
  media: record('a', () => CommunityMediaPb),
}) {}

export class CommunityMediaRejectRequest extends request(
  'CommunityMediaRejectRequest',
  '/api/community/media/reject',
  { mediaId: text('a') },
) {}
export class CommunityMediaRejectResponse extends response('CommunityMediaRejectResponse', {
  media: record('a', () => CommunityMediaPb),
}) {}

export class CommunityMediaPendingListRequest extends request(
  'CommunityMediaPendingListRequest',
  '/api/community/media/pending-list',
  { cursorId: text('a'), createdAt: number('b'), pageSize: number('c') },
) {}
export class CommunityMediaPendingListResponse extends response('CommunityMediaPendingListResponse', {
  media: records('a', () => CommunityMediaPb),
  more: flag('b'),
}) {}
