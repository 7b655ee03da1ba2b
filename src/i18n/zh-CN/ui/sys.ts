/*
 * Holds Simplified Chinese connection and server status texts. retryCountdown needs the seconds
 * left, so 5 reads 5秒后重试; the others are fixed.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/sys';

export const sys: typeof english.sys = {
  confirmTip: '确定要继续吗？',
  disconnected: '连接已断开',
  maintenanceRestarting: '服务器重启中',
  reconnecting: '正在重新连接…',
  retryCount: '重试次数',
  retryCountdown: createTemplate('{1}秒后重试'),
  selectServer: '选择服务器',
  serverClosed: '服务器维护中',
  serverClosedHint: '请过几分钟再回来。',
  serverFull: '服务器已满',
  serverFullHint: '当前在线的冒险者太多，请稍后再试。',
  success: '成功',
};
