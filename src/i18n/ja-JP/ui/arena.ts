import type * as english from '@/i18n/en-US/ui/arena';

export const arena: typeof english.arena = {
  attack: '攻撃',
  buyTickets: '挑戦券を購入',
  dailyRewards: 'デイリー',
  defend: '防衛',
  freeTimes: '無料',
  helpTips: [
    'シーズンに参加する前に、防衛陣形を設定しましょう。',
    '攻撃に勝つとスコアと報酬を獲得できます。デイリーとシーズンの順位でも報酬がもらえます。',
    '毎日の無料挑戦回数には限りがあります。追加の挑戦はダイヤで購入できます。',
  ],
  hubHelpTips: [
    '一人で順位を競うフリーアリーナか、3人で組んで戦うチームアリーナを選べます。',
    'シーズン期間、挑戦券、アリーナショップは、どちらも共通です。',
  ],
  replays: 'リプレイ',
  resultTitle: '結果',
  score: 'スコア',
  seasonRewards: 'シーズン',
  skipBattle: '戦闘スキップ',
  soloName: 'フリーアリーナ',
};
