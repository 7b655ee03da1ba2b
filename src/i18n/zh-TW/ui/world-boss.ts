import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/world-boss';

export const worldBoss: typeof english.worldBoss = {
  battleGain: '戰鬥獎勵',
  challenge: '挑戰',
  challengeTimes: '挑戰次數',
  damages: '傷害排行',
  detailHint: '點擊查看詳情',
  helpTips: [
    '世界領主會定時出現，請趁牠逃跑前挑戰。',
    '只保留最近10筆記錄，請及早領取獎勵。',
    '擊敗世界領主後，限時獲得戰役掛機加成。',
  ],
  history: '近期記錄',
  historyEmpty: '暫無記錄',
  historyHint: '只保留最近 10 筆世界領主記錄，請及時領取',
  idleBonus: '擊殺祝福',
  idleBonusActive: createTemplate('掛機{2}+{1}'),
  idleBonusClaimHint: '以領取掛機時的祝福狀態為準；逃跑不會獲得該祝福。',
  idleBonusDesc: createTemplate('擊殺該世界領主後，戰役掛機 {2} +{1}，持續 {3}。'),
  killGain: '擊殺獎勵',
  killNotice: createTemplate('世界領主已被 {1} 擊殺'),
  myDamage: '我的傷害',
  notParticipated: '未參與',
  outcomeEscaped: '已逃跑',
  outcomeKilled: '已擊殺',
  rankGainPct: createTemplate('獎勵 {1}'),
  skipBattle: '跳過戰鬥',
};
