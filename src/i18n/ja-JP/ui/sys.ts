import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/sys';

export const sys: typeof english.sys = {
  confirmTip: 'よろしいですか？',
  disconnected: '接続が切れました',
  maintenanceRestarting: 'サーバー再起動中',
  reconnecting: '再接続中…',
  retryCount: '試行回数',
  retryCountdown: createTemplate('{1, plural, other {あと#秒で再試行}}'),
  selectServer: 'サーバー選択',
  serverClosed: 'サーバーはメンテナンス中です。',
  serverClosedHint: '数分後にもう一度お越しください。',
  serverFull: 'サーバーは満員です',
  serverFullHint: '多くの冒険者がログイン中です。しばらくしてから再度お試しください。',
  success: '完了しました',
};
