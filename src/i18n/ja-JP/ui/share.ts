import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/share';

export const share: typeof english.share = {
  cardTitle: {
    teamArenaInvite: 'チームアリーナへの招待',
  },
  channelPicker: '共有先',
  expired: '期限切れ',
  expiresAt: createTemplate('期限：{1}'),
  friendSearch: 'フレンドを検索',
  friendsEmpty: 'フレンドが見つかりません',
  goView: '見る',
  joinReason: {
    alreadyMember: '既にギルドに所属しています',
    conditionNotMet: 'ギルドの加入条件を満たしていません',
    full: 'このギルドは満員です',
    notRecruiting: 'このギルドは募集していません',
  },
  label: '共有',
  success: '共有しました',
  type: {
    auctionListing: 'オークション出品',
    guildInvite: 'ギルドへの招待',
    hero: '英雄',
    identifiedGear: '鑑定済み装備',
    mount: '騎乗ペット',
    teamArenaInvite: 'チームアリーナへの招待',
    trinket: 'アクセサリー',
  },
  unavailable: {
    delisted: 'この出品は取り下げられました',
    destroyed: 'このアイテムはもうありません',
    expired: 'この出品は期限切れです',
    notFound: 'もう見つかりません',
    sold: '売却済みです',
  },
};
