/*
 * Wraps each media message in a function that builds the request and names the response type to
 * expect. Approving and rejecting go through `change`, the other calls through `sendRequest`. The
 * functions keep no state: batching and caching of loaded images happen in `MediaRecords`.
 */
import { sendRequest, change } from '@/core/requests';
import {
  CommunityMediaApproveRequest,
  CommunityMediaApproveResponse,
  CommunityMediaFinalizeRequest,
  CommunityMediaFinalizeResponse,
  CommunityMediaGetRequest,
  CommunityMediaGetResponse,
  CommunityMediaPendingListRequest,
  CommunityMediaPendingListResponse,
  CommunityMediaRejectRequest,
  CommunityMediaRejectResponse,
  CommunityMediaUploadPrepareRequest,
  CommunityMediaUploadPrepareResponse,
} from '../media-messages';

export const mediaRequests = {
  getMedia: (mediaIds: string[]) =>
    sendRequest(CommunityMediaGetRequest.create({ mediaIds }), CommunityMediaGetResponse),

  // One call covers a whole batch: the full images and thumbnails of a post are uploaded under the
  // same path.
  prepareMediaUpload: () =>
    sendRequest(CommunityMediaUploadPrepareRequest.create({}), CommunityMediaUploadPrepareResponse),

  /** Creates media records for the files that were uploaded to this path. */
  finalizeMediaUpload: (tempPath: string) =>
    sendRequest(CommunityMediaFinalizeRequest.create({ tempPath }), CommunityMediaFinalizeResponse),

  approveMedia: (mediaId: string) =>
    change(CommunityMediaApproveRequest.create({ mediaId }), CommunityMediaApproveResponse),

  rejectMedia: (mediaId: string) =>
    change(CommunityMediaRejectRequest.create({ mediaId }), CommunityMediaRejectResponse),

  // Sends no `pageSize`, so callers can choose the position but not the length of a page.
  listPendingMedia: (cursorId = '', createdAt = 0) =>
    sendRequest(
      CommunityMediaPendingListRequest.create({ cursorId, createdAt }),
      CommunityMediaPendingListResponse,
    ),
};
