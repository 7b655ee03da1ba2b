/*
 * Supplies the Thai texts for connection states, server choice and the notices for a closed or
 * full server.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/sys';

/**
 * The word for seconds follows {1} in retryCountdown, so the argument is a bare number of seconds:
 * 5 reads as "try again in 5 seconds".
 */
export const sys: typeof english.sys = {
  confirmTip: 'แน่ใจหรือไม่?',
  disconnected: 'การเชื่อมต่อขาดหาย',
  maintenanceRestarting: 'เซิร์ฟเวอร์กำลังเริ่มใหม่',
  reconnecting: 'กำลังเชื่อมต่อใหม่…',
  retryCount: 'จำนวนครั้ง',
  retryCountdown: createTemplate('ลองอีกครั้งใน {1} วินาที'),
  selectServer: 'เลือกเซิร์ฟเวอร์',
  serverClosed: 'เซิร์ฟเวอร์ปิดปรับปรุง',
  serverClosedHint: 'กรุณากลับมาใหม่ในอีกไม่กี่นาที',
  serverFull: 'อาณาจักรเต็มแล้ว',
  serverFullHint: 'นักผจญภัยออนไลน์มากเกินไป กรุณาลองอีกครั้งในอีกสักครู่',
  success: 'เสร็จ',
};
