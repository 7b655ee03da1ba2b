import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/sys';

export const sys: typeof english.sys = {
  confirmTip: '確定要繼續嗎？',
  disconnected: '連線中斷',
  maintenanceRestarting: '伺服器重新啟動中',
  reconnecting: '正在重新連線…',
  retryCount: '重試次數',
  retryCountdown: createTemplate('{1}秒後重試'),
  selectServer: '選擇伺服器',
  serverClosed: '伺服器維護中',
  serverClosedHint: '請過幾分鐘再回來。',
  serverFull: '伺服器已滿',
  serverFullHint: '目前上線的冒險者太多，請稍後再試。',
  success: '成功',
};
