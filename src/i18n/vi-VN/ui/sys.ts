/*
 * Words connection loss, retries and server states in Vietnamese.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/sys';

/**
 * serverClosed and serverFull are each paired with a hint on when to return. retryCountdown takes
 * seconds as {1}, the unit being in the text.
 */
export const sys: typeof english.sys = {
  confirmTip: 'Bạn có chắc không?',
  disconnected: 'Mất kết nối',
  maintenanceRestarting: 'Máy chủ đang khởi động lại',
  reconnecting: 'Đang kết nối lại…',
  retryCount: 'Số lần thử',
  retryCountdown: createTemplate('Thử lại sau {1} giây'),
  selectServer: 'Chọn máy chủ',
  serverClosed: 'Máy chủ đang bảo trì.',
  serverClosedHint: 'Vui lòng quay lại sau vài phút.',
  serverFull: 'Vương quốc đã đầy',
  serverFullHint: 'Quá nhiều nhà phiêu lưu đang online. Vui lòng thử lại sau giây lát.',
  success: 'Xong',
};
