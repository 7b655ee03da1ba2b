/*
 * Texts for sharing items, heroes and invitations, and for links that no longer work.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/share';

/**
 * The unavailable reasons separate the share from its content: expired concerns the share, sold
 * and delisted the listing, destroyed the item. joinReason explains why an invitation cannot be
 * accepted.
 */
export const share: typeof english.share = {
  cardTitle: {
    teamArenaInvite: '加入隊伍（競技場）',
  },
  channelPicker: '分享到',
  expired: '已過期',
  expiresAt: createTemplate('過期時間 {1}'),
  friendSearch: '搜尋好友',
  friendsEmpty: '暫無好友可分享',
  goView: '去查看',
  joinReason: {
    alreadyMember: '你已是成員',
    conditionNotMet: '未滿足加入條件',
    full: '人數已滿',
    notRecruiting: '目前未在招募',
  },
  label: '分享',
  success: '分享成功',
  type: {
    auctionListing: '拍賣',
    guildInvite: '公會邀請',
    hero: '英雄',
    identifiedGear: '裝備',
    mount: '坐騎',
    teamArenaInvite: '組隊邀請',
    trinket: '飾品',
  },
  unavailable: {
    delisted: '該商品已下架',
    destroyed: '該物品已不存在',
    expired: '分享已過期',
    notFound: '分享不可用',
    sold: '該商品已售出',
  },
};
