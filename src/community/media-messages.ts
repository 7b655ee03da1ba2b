/*
 * Defines the media record and the request and response pairs that upload, load and moderate
 * community images. An upload begins with the prepare pair, which supplies a path and the form
 * data for sending the files. The finalize pair then turns that path into media records, whose ids
 * go into a post. Letters identify the fields within a message, so two fields of one message can't
 * share a letter.
 */
import {
  boolean,
  number,
  struct,
  record,
  records,
  request,
  response,
  text,
  textMap,
  texts,
} from '@/net/record';
import type { CommunityMediaStatus } from '@/proto-enums';

/**
 * The ids are text, because they can be too large for a JavaScript number.
 */
export class CommunityMediaPb extends struct('CommunityMediaPb', {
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

export class CommunityMediaUploadPrepareRequest extends request(
  'CommunityMediaUploadPrepareRequest',
  '/api/community/media/upload-prepare',
  {},
) {}
/**
 * `uploadFields` are sent as form fields to `uploadUrl`, ahead of the key and the file. Without a
 * path or a URL the upload doesn't start.
 */
export class CommunityMediaUploadPrepareResponse extends response('CommunityMediaUploadPrepareResponse', {
  /** The storage keys of all uploaded files start with this path. */
  tempPath: text('a'),
  uploadUrl: text('b'),
  expireAt: number('c'),
  uploadFields: textMap('d'),
}) {}

/**
 * Takes the `tempPath` from the prepare response, after the files have been uploaded.
 */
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
/**
 * The client stores each record under its own id, so the order needn't match the requested ids.
 */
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

/**
 * `cursorId` and `createdAt` together mark the position in the list.
 */
export class CommunityMediaPendingListRequest extends request(
  'CommunityMediaPendingListRequest',
  '/api/community/media/pending-list',
  { cursorId: text('a'), createdAt: number('b'), pageSize: number('c') },
) {}
export class CommunityMediaPendingListResponse extends response('CommunityMediaPendingListResponse', {
  media: records('a', () => CommunityMediaPb),
  more: boolean('b'),
}) {}
