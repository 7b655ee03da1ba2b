import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/player';

export const player: typeof english.player = {
  avatar: {
    ariaLabel: 'アバター',
    description: 'タップしてアバターを変更',
  },
  crystal: {
    convert: 'ダイヤに変換',
    convertTips: 'ダイヤをクリスタルに戻すことはできません',
  },
  deleted: '[削除済み]',
  identifier: 'ID',
  leaderboardTips: 'ランキングには、3日以内に活動したプレイヤーのみ表示されます。',
  lineup: {
    tips: '英雄をタップすると詳細を見られます',
  },
  me: '自分',
  menu: {
    add: 'フレンド追加',
    block: 'ブロック',
    chat: 'チャット',
    mail: 'メール',
    report: '通報',
    view: '見る',
  },
  name: {
    change: '名前を変更',
    create: {
      cardTitle: 'キャラクター作成',
      submit: '作成',
    },
    invalid: '特殊文字は使えません。途中の空白は1つまでです。',
    label: 'キャラクター名',
    maxWidth: createTemplate('キャラクター名は{1}文字以内にしてください'),
    minWidth: createTemplate('キャラクター名は{1}文字以上必要です'),
    random: 'ランダム',
  },
  status: {
    offline: 'オフライン',
    online: 'オンライン',
  },
};
