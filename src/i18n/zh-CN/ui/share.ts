/*
 * Holds Simplified Chinese sharing texts: the picker, the kinds of shared content, and the reasons
 * a share cannot be opened or joined.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/share';

/**
 * joinReason explains a refused join, while unavailable explains a share whose target is gone;
 * expiresAt takes an already readable time as {1}.
 */
export const share: typeof english.share = {
  cardTitle: {
    teamArenaInvite: '加入队伍（竞技场）',
  },
  channelPicker: '分享到',
  expired: '已过期',
  expiresAt: createTemplate('过期时间 {1}'),
  friendSearch: '搜索好友',
  friendsEmpty: '暂无好友可分享',
  goView: '去查看',
  joinReason: {
    alreadyMember: '你已是成员',
    conditionNotMet: '未满足加入条件',
    full: '人数已满',
    notRecruiting: '当前未在招募',
  },
  label: '分享',
  success: '分享成功',
  type: {
    auctionListing: '拍卖',
    guildInvite: '公会邀请',
    hero: '英雄',
    identifiedGear: '装备',
    mount: '坐骑',
    teamArenaInvite: '组队邀请',
    trinket: '饰品',
  },
  unavailable: {
    delisted: '该商品已下架',
    destroyed: '该物品已不存在',
    expired: '分享已过期',
    notFound: '分享不可用',
    sold: '该商品已售出',
  },
};
