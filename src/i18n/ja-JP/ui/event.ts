import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/event';

export const event: typeof english.event = {
  beginnerSummon: {
    gainTips: 'すべての報酬を受け取ると、最終報酬がもらえます',
  },
  checkIn: {
    day: 'ログイン日数',
  },
  go: '移動',
  levelingFund: {
    expBonusTip:
      '有効化すると、キャンペーンと戦力のランキング最高レベルとの差が10を超えている間、獲得するプレイヤー経験値が30%増加します。最高レベルは定期的に更新されます。',
    totalBasic: '基本報酬の合計',
    totalExtra: '追加報酬の合計',
    totalRewards: '報酬の合計',
  },
  monthlyPass: {
    dailyGain: '毎日の報酬',
    gain: '即時報酬',
    helpTip: '購入するたびに、受取期間が30日延びます。',
    remainingDays: '残り日数',
  },
  payDays: {
    days: '日数',
  },
  paySum: {
    amount: '累計購入額',
  },
  remaining: '残り',
  sevenDayQuest: {
    nthDay: createTemplate('{1}日目'),
  },
  social: {
    discord: 'Discord報酬',
    discordTip: 'Discordサーバーに参加して報酬を受け取ろう！',
    inviteCode: {
      invalid: '招待コードの形式が正しくありません',
      max: createTemplate('招待コードは{1}文字以内にしてください'),
      min: createTemplate('招待コードは{1}文字以上にしてください'),
      placeholder: '招待コードを入力',
    },
    link: '連携',
    linked: '連携済み',
    linkTip:
      '招待コードを入力して連携すると、レベル報酬を受け取れます（AppleまたはGoogleでのログインが必要です。各AppleまたはGoogleアカウントは1回のみ参加できます）。',
    referralEmpty: '招待したフレンドはまだいません',
    referralList: '招待リスト',
    rewardsRefereeTip: 'レベルアップで各段階の報酬が解放されます',
    rewardsReferrerTip1:
      '下のIDをフレンドに送って連携しましょう。複数のフレンドを招待できます（相手はAppleまたはGoogleでのログインが必要です。各AppleまたはGoogleアカウントは1回のみ参加できます）。',
    rewardsReferrerTip2: 'フレンドがレベルアップするたびに、対応する段階の宝箱を受け取れます。',
    type: {
      referee: 'コード報酬',
      referrer: '招待報酬',
    },
  },
  timedExchange: {
    dialog: '期間限定交換',
    dropTip: '[feat:campaign]のオフライン報酬で交換アイテムがドロップする場合があります。',
    inactive: 'この交換イベントは現在開催されていません。',
    tips: 'アイテムは保管して、次回の開催時に交換できます',
  },
};
