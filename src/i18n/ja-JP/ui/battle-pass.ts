import type * as english from '@/i18n/en-US/ui/battle-pass';

export const battlePass: typeof english.battlePass = {
  dailyQuest: 'デイリー',
  helpTips: [
    'クエストを達成してバトルパスポイントを集め、報酬を解放しましょう。',
    'プレミアムを有効化すると、各段階で追加報酬がもらえます。',
    'シーズン終盤には、条件を満たすとパスをリセットできます。',
  ],
  loginToday: '今日ログインする',
  point: 'バトルパスポイント',
  resetTips: [
    '先に受取可能な報酬をすべて受け取ってください。',
    '残り30日未満で、800ポイント以上ある場合のみリセットできます。',
    'リセットするとポイントはすべて失われ、追加報酬は再度有効化が必要です。',
  ],
  seasonalQuest: 'シーズン',
  weeklyQuest: 'ウィークリー',
};
