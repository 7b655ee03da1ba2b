import type * as english from '@/i18n/en-US/ui/world-boss';
import { createTemplate } from '@/i18n-shared/template';

export const worldBoss: typeof english.worldBoss = {
  battleGain: '戰鬥獎勵',
  challenge: '挑战',
  challengeTimes: '挑戰次數',
  damages: '伤害排行',
  detailHint: '點擊查看詳情',
  helpTips: [
    '世界領主會定時出現，請趁牠逃跑前挑戰。',
    '只保留最近10筆記錄，請及早領取獎勵。',
    '擊敗世界領主後，限時獲得戰役掛機加成。',
  ],
  history: '近期记录',
  historyEmpty: '暫無記錄',
  historyHint: '只保留最近 10 个世界领主记录，请及时领取',
  idleBonus: '擊殺祝福',
  idleBonusActive: createTemplate('掛機{2}+{1}'),
  idleBonusClaimHint: '以領取掛機時的祝福狀態為準；逃跑不會獲得該祝福。',
  idleBonusDesc: createTemplate('擊殺該世界領主後，戰役掛機 {2} +{1}，持續 {3}。'),
  killGain: '擊殺獎勵',
  killNotice: createTemplate('世界領主已被 {1} 擊殺'),
  myDamage: '我的伤害',
  notParticipated: '未參與',
  outcomeEscaped: '已逃跑',
  outcomeKilled: '已击杀',
  rankGainPct: createTemplate('獎勵 {1}'),
  skipBattle: '跳過戰鬥',
};
