/*
 * Holds Simplified Chinese treasure hunt texts. The [item:10017] tags stand in plain strings, and
 * both must name the same item.
 */
import type * as english from '@/i18n/en-US/ui/treasure';

export const treasure: typeof english.treasure = {
  attackGain: '攻击奖励',
  bossGain: '领主奖励',
  empty: '暂无探宝领主',
  helpTips: [
    '可以看到好友和公会成员发现的探宝领主。',
    '攻击探宝领主可获得积分，每周按积分排名发放奖励。',
    '使用[item:10017]可立即召唤探宝领主，不占用探宝次数。',
  ],
  hunt: '探宝',
  killGain: '击杀奖励',
  ownerGain: '发现奖励',
  ownerGainTip: '领主被击杀后，奖励邮件发放给发现者',
  regenTime: '次数恢复',
  skipBattle: '跳过战斗',
  summon: '召唤',
  summonBossTip: '消耗[item:10017]可直接召唤探宝领主，不占用探宝次数',
};
