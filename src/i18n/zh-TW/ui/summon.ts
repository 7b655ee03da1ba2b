import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/summon';

export const summon: typeof english.summon = {
  button: createTemplate('{1, select, 1 {召喚×1} other {召喚×10}}'),
  diamondSummon: '鑽石召喚',
  diamondSummonTip: '每次獲得一個5星英雄，並增加30召喚積分。',
  free: '免費',
  helpTips: [
    '基礎召喚每8小時免費一次，高級召喚每天免費一次。',
    '每次召喚都會獲得召喚碎片，集滿即可召喚一名5星英雄。',
  ],
  normal: '基礎',
  point: {
    diamond: '鑽石召喚積分',
    premium: '高級召喚積分',
    seer: '先知召喚積分',
    total: '積分',
  },
  seer: '先知',
  seerHelpTips: ['先知召喚可指定英雄的陣營。', '先知遺物可在召喚商店兌換英雄。'],
  skip: '跳過',
  themed: '主題',
  themedClaimTips: '領取過任意獎勵後，召喚積分將在倒數結束時清零。',
  themedHelpTips: [
    '每次鑽石召喚獲得一名5星英雄，並增加30積分。',
    '每次高級召喚增加1積分。',
    '每次先知召喚增加2積分。',
    '兌換英雄的花費與召喚商店相同。',
    '光明與暗影英雄只能互相轉換，其他陣營的英雄也只能互相轉換。',
  ],
  vote: '投票',
  voteHelpTips: [
    '每天有一次免費投票機會。',
    '使用鑽石投票，一次等於10票。',
    '得票最高的英雄就是下一期主題。',
  ],
  votes: '票數',
};
