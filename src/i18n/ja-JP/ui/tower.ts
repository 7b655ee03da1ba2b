import type * as english from '@/i18n/en-US/ui/tower';

export const tower: typeof english.tower = {
  helpTips: [
    '各階をクリアするたびに報酬、5階ごとに宝物を獲得できます。',
    '挑戦回数は30分ごとに1回復します。',
  ],
  regenTime: '次の回復まで',
  replays: 'リプレイ',
  replaysEmpty: 'この階のリプレイはまだありません',
  watch: '見る',
  times: '挑戦回数',
};
