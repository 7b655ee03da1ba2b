/*
 * Holds Simplified Chinese world boss texts for the fight, its rewards, the recent records and the
 * idle bonus.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/world-boss';

/**
 * The idle bonus templates print {2} before {1}: with 50% and 金币 as arguments, idleBonusActive
 * reads 挂机金币+50%. idleBonusDesc adds the duration as {3}.
 */
export const worldBoss: typeof english.worldBoss = {
  battleGain: '战斗奖励',
  challenge: '挑战',
  challengeTimes: '挑战次数',
  damages: '伤害排行',
  detailHint: '点击查看详情',
  helpTips: [
    '世界领主会定时出现，请在其逃跑前发起挑战。',
    '只保留最近10条记录，请及时领取奖励。',
    '击败世界领主后，限时获得战役挂机加成。',
  ],
  history: '近期记录',
  historyEmpty: '暂无记录',
  historyHint: '只保留最近 10 个世界领主记录，请及时领取',
  idleBonus: '击杀祝福',
  idleBonusActive: createTemplate('挂机{2}+{1}'),
  idleBonusClaimHint: '以领取挂机时的祝福状态为准；逃跑不会获得该祝福。',
  idleBonusDesc: createTemplate('击杀该世界领主后，战役挂机 {2} +{1}，持续 {3}。'),
  killGain: '击杀奖励',
  killNotice: createTemplate('世界领主已被 {1} 击杀'),
  myDamage: '我的伤害',
  notParticipated: '未参与',
  outcomeEscaped: '已逃跑',
  outcomeKilled: '已击杀',
  rankGainPct: createTemplate('奖励 {1}'),
  skipBattle: '跳过战斗',
};
