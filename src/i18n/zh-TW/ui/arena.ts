/*
 * Arena texts; helpTips explains solo play, hubHelpTips compares it with team play, and soloName
 * must match the mode name used there.
 */
import type * as english from '@/i18n/en-US/ui/arena';

export const arena: typeof english.arena = {
  attack: '攻擊',
  buyTickets: '購買挑戰券',
  dailyRewards: '每日',
  defend: '防禦',
  freeTimes: '免費',
  helpTips: [
    '加入賽季前，請先設定防守陣型。',
    '進攻獲勝可獲得積分與獎勵，每日及賽季排名另有獎勵。',
    '每天有免費挑戰次數，不夠可用鑽石購買。',
  ],
  hubHelpTips: [
    '自由競技場為單人排名賽，組隊競技場則與兩名隊友並肩作戰。',
    '兩種模式共用賽季週期、挑戰券與競技場商店。',
  ],
  replays: '回放',
  resultTitle: '結算',
  score: '積分',
  seasonRewards: '賽季',
  skipBattle: '跳過戰鬥',
  soloName: '自由競技場',
};
