/*
 * Holds Simplified Chinese summoning texts, including the rules for points, themed summons and
 * voting.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/summon';

/**
 * The button template distinguishes only 1: that value gives 召唤×1, and any other, even 5, gives
 * 召唤×10. Point amounts in the tips are literal text.
 */
export const summon: typeof english.summon = {
  button: createTemplate('{1, select, 1 {召唤×1} other {召唤×10}}'),
  diamondSummon: '钻石召唤',
  diamondSummonTip: '每次获得一个5星英雄，并增加30召唤积分。',
  free: '免费',
  helpTips: [
    '基础召唤每8小时免费一次，高级召唤每日免费一次。',
    '每次召唤还会获得召唤碎片，集齐后可召唤一名5星英雄。',
  ],
  normal: '基础',
  point: {
    diamond: '钻石召唤积分',
    premium: '高级召唤积分',
    seer: '先知召唤积分',
    total: '积分',
  },
  seer: '先知',
  seerHelpTips: ['先知召唤可指定英雄所属的阵营。', '获得的先知遗物，可在召唤商店兑换英雄。'],
  skip: '跳过',
  themed: '主题',
  themedClaimTips: '领取过任意奖励，召唤积分在倒计时结束后会清零。',
  themedHelpTips: [
    '每次钻石召唤必得一名5星英雄，并增加30积分。',
    '每次高级召唤增加1积分。',
    '每次先知召唤增加2积分。',
    '兑换英雄的消耗与召唤商店相同。',
    '光明与暗影英雄只能相互转换，其余阵营的英雄也只能相互转换。',
  ],
  vote: '投票',
  voteHelpTips: ['每日可免费投票一次。', '钻石投票一次计10票。', '票数最高的英雄将成为下一期主题。'],
  votes: '票数',
};
