import type * as english from '@/i18n/en-US/ui/settings';

export const settings: typeof english.settings = {
  account: {
    createAccount: 'アカウント作成',
    deleteAccount: 'アカウント削除',
    deleteAccountTips: '削除したアカウントは復元できません。再登録には新しいキャラクターの作成が必要です。',
    deleteCheckbox: '上記を理解し、削除に同意します',
    guestWarning:
      'ゲストとしてログインしています。ゲストアカウントは失われやすく、復元できません。アカウントを作成するか、メールアドレスを連携してください。',
    label: 'アカウント',
    link: {
      apple: 'Appleアカウントを連携',
      changeEmail: 'メールを変更',
      email: 'メールを連携',
      google: 'Googleアカウントを連携',
      rewardDesc: 'メール、Google、Appleのいずれかを連携し、メール認証を済ませると報酬を受け取れます',
      rewardEmailVerifyTip: 'メールアドレスの場合は、認証後に報酬を受け取れます',
      rewardTitle: '連携報酬',
      unlink: '連携解除',
      unlinkTip: '連携を解除すると、この方法ではこのアカウントにログインできなくなります。続けますか？',
      unverified: '未認証',
      verify: '認証',
      verifyTip: '現在のメールアドレスに認証コードを送信します',
    },
    password: {
      byCurrent: '現在のパスワードで変更',
      byEmail: 'メールのコードで変更',
      change: '変更',
      create: '作成',
      emailTip: '連携中のメールアドレスに認証コードを送信します',
      new: '新しいパスワード',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: '自動移動中は新しいクエストを無視',
  },
  animation: {
    battleScene: '戦闘シーンの演出',
    page: {
      auto: '自動',
      fadeUp: 'フェード',
      label: '画面の切り替え',
      off: 'オフ',
      slideSideways: 'スライド',
    },
    ui: '画面アニメーション',
  },
  appUpdate: {
    label: '更新',
  },
  audio: {
    bgmBattle: '戦闘の音楽',
    bgmGame: 'ゲームの音楽',
    effectBattle: '戦闘の効果音',
    effectGame: 'ゲームの効果音',
    label: 'サウンド設定',
  },
  avatar: {
    dialog: 'アバターを選択',
    empty: '使えるアバターがありません',
  },
  copied: 'コピーしました',
  darkMode: 'ダークモード',
  homeBrightness: 'ホームの明るさ',
  player: {
    label: 'プレイヤー',
  },
  system: {
    label: 'システム',
    language: '言語',
    reloadApp: 'アプリを再起動',
    resetToDefault: '初期設定に戻す',
    sections: {
      game: 'ゲーム設定',
      interface: '画面設定',
      theme: 'テーマ設定',
    },
  },
  uiScale: '表示サイズ',
  update: {
    label: '更新',
  },
  vip: {
    label: 'VIP',
    title: '自分のVIPレベル',
  },
};
