import type * as english from '@/i18n/en-US/ui/treasure';

export const treasure: typeof english.treasure = {
  attackGain: '攻擊獎勵',
  bossGain: '領主獎勵',
  empty: '暫無探寶領主',
  helpTips: [
    '可以看到好友與公會成員發現的探寶領主。',
    '攻擊探寶領主可獲得積分，每週依積分排名發放獎勵。',
    '使用[item:10017]可立即召喚探寶領主，不佔用探寶次數。',
  ],
  hunt: '探寶',
  killGain: '擊殺獎勵',
  ownerGain: '發現獎勵',
  ownerGainTip: '領主被擊殺後，獎勵郵件發放給發現者',
  regenTime: '次數恢復',
  skipBattle: '跳過戰鬥',
  summon: '召喚',
  summonBossTip: '消耗[item:10017]可直接召喚探寶領主，不佔用探寶次數',
};
