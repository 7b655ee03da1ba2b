/*
 * Holds Vietnamese text for sharing heroes, gear, auction listings and invites, and for telling
 * why a shared entry can't be used.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/share';

/**
 * joinReason explains why a guild can't be joined, while unavailable explains why a shared entry
 * is gone. expired is a finished label; expiresAt takes the time as {1}.
 */
export const share: typeof english.share = {
  cardTitle: {
    teamArenaInvite: 'Lời mời Đấu trường đội',
  },
  channelPicker: 'Chia sẻ với',
  expired: 'Hết hạn',
  expiresAt: createTemplate('Hết hạn {1}'),
  friendSearch: 'Tìm bạn bè',
  friendsEmpty: 'Không tìm thấy bạn bè',
  goView: 'Xem',
  joinReason: {
    alreadyMember: 'Bạn đã ở trong một bang hội',
    conditionNotMet: 'Bạn chưa đạt yêu cầu của bang hội',
    full: 'Bang hội này đã đầy',
    notRecruiting: 'Bang hội này không tuyển người',
  },
  label: 'Chia sẻ',
  success: 'Đã chia sẻ',
  type: {
    auctionListing: 'Món đấu giá',
    guildInvite: 'Lời mời bang hội',
    hero: 'Anh hùng',
    identifiedGear: 'Trang bị đã giám định',
    mount: 'Thú cưỡi',
    teamArenaInvite: 'Lời mời Đấu trường đội',
    trinket: 'Trang sức',
  },
  unavailable: {
    delisted: 'Món này đã được rút lại',
    destroyed: 'Vật phẩm này không còn nữa',
    expired: 'Món này đã hết hạn',
    notFound: 'Không còn tìm thấy mục này',
    sold: 'Đã bán mất rồi',
  },
};
