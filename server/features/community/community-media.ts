/*
 * Serves the requests about community pictures: uploading, viewing and reviewing. An upload is
 * granted, then finished with its temporary path, and from then on the picture's status decides
 * who can see it. Moderators go through the waiting pictures page by page and approve or reject
 * them.
 */
import * as m from '@/community/media-messages';
import { CommunityMediaStatus, ErrorCode } from '@/proto-enums';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import type { Player } from '../../world/world';
import { community, requireModerator, findPicture, isModerator, type Picture } from './board';
import { finishUpload, grantUpload } from './uploads';

const PAGE_SIZE = 20;

route(m.CommunityMediaUploadPrepareRequest, (player) =>
  m.CommunityMediaUploadPrepareResponse.create(grantUpload(player)),
);

route(m.CommunityMediaFinalizeRequest, (player, { tempPath }) =>
  m.CommunityMediaFinalizeResponse.create({ media: finishUpload(player, tempPath) }),
);

/**
 * A rejected picture is visible to nobody, not even to its author or a moderator.
 */
const canSee = (player: Player, { status, authorId }: Picture) =>
  status === CommunityMediaStatus.approved ||
  (status === CommunityMediaStatus.pendingReview && (authorId === player.id || isModerator(player)));

route(m.CommunityMediaGetRequest, (player, { mediaIds }) => {
  // Unknown ids and pictures that the player can't see are left out without an error, so the
  // answer can be shorter than the request.
  const found = (mediaIds ?? []).flatMap((id) => findPicture(id) ?? []);
  return m.CommunityMediaGetResponse.create({ media: found.filter((picture) => canSee(player, picture)) });
});

/**
 * The current status is not checked, so a moderator can later reject an approved picture or
 * approve a rejected one.
 */
function reviewPicture(player: Player, id: string | null | undefined, status: CommunityMediaStatus) {
  requireModerator(player);
  const picture = findPicture(id) ?? refuse(ErrorCode.COMMUNITY_MEDIA_NOT_FOUND);
  picture.status = status;
  return { media: picture };
}

route(m.CommunityMediaApproveRequest, (player, { mediaId }) =>
  m.CommunityMediaApproveResponse.create(reviewPicture(player, mediaId, CommunityMediaStatus.approved)),
);
route(m.CommunityMediaRejectRequest, (player, { mediaId }) =>
  m.CommunityMediaRejectResponse.create(reviewPicture(player, mediaId, CommunityMediaStatus.rejected)),
);

/** The oldest picture is first. */
route(m.CommunityMediaPendingListRequest, (player, { cursorId, pageSize }) => {
  requireModerator(player);
  const all = Object.values(community().pictures);
  // The cursor is searched among all pictures before the filter, so paging goes on even if that
  // picture has been reviewed since. An unknown or missing cursor gives -1 + 1 = 0, the start of
  // the list.
  const rest = all
    .slice(all.findIndex(({ id }) => id === cursorId) + 1)
    .filter(({ status }) => status === CommunityMediaStatus.pendingReview);
  // A missing size or 0 gives 20, a size of 50 is cut to 20, and 5 stays 5.
  const size = Math.min(pageSize || PAGE_SIZE, PAGE_SIZE);
  return m.CommunityMediaPendingListResponse.create({ media: rest.slice(0, size), more: rest.length > size });
});
