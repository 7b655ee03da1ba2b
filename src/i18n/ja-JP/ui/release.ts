import type * as english from '@/i18n/en-US/ui/release';

export const release: typeof english.release = {
  app: {
    appStore: 'App Store',
    googlePlay: 'Google Play',
    label: 'アプリ更新',
    version: 'アプリのバージョン',
  },
  asset: {
    label: 'データ更新',
    showLessNotes: '閉じる',
    showMoreNotes: 'もっと見る',
    version: 'データのバージョン',
  },
  changelog: '更新履歴',
  changelogEmpty: '更新内容はまだありません。',
  clean: '更新データを消去',
  cleanTip: '更新に失敗した場合は、ダウンロードしたデータを消去して再度お試しください。',
  device: {
    label: '端末情報',
  },
  forceAppStore: '続けるには、ストアでアプリを更新してください。',
  forced: '必須',
  forceDownloadFailed: 'ダウンロードに失敗しました。再度お試しください。',
  forceDownloading: '更新をダウンロード中…',
  forceRequired: '更新が必要です',
  forceRetry: '再試行',
  fullUpdate: '完全更新',
  optional: '任意',
  status: {
    upToDate: '最新です',
  },
  title: '更新',
  update: '更新する',
  updateTip: '差分更新に失敗した場合は、完全更新をお試しください。完全更新は通信量が多くなります。',
};
