/*
 * Chinese texts for the arena screens. One set of tips covers solo play, while hubHelpTips
 * explains what the solo and team arenas share.
 */
import type * as english from '@/i18n/en-US/ui/arena';

export const arena: typeof english.arena = {
  attack: '攻击',
  buyTickets: '购买挑战券',
  dailyRewards: '每日',
  defend: '防御',
  freeTimes: '免费',
  helpTips: [
    '参加赛季前，请先设置防守阵型。',
    '进攻获胜可获得积分和奖励，每日排名与赛季排名还有额外奖励。',
    '每日有免费挑战次数，用完后可花费钻石购买。',
  ],
  hubHelpTips: [
    '自由竞技场为单人排位赛，组队竞技场需与两名队友并肩作战。',
    '两种玩法共用赛季周期、挑战券和竞技场商店。',
  ],
  replays: '回放',
  resultTitle: '结算',
  score: '积分',
  seasonRewards: '赛季',
  skipBattle: '跳过战斗',
  soloName: '自由竞技场',
};
