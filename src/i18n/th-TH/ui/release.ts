/*
 * Holds the Thai text for updates, keeping the installed app separate from downloadable game data.
 */
import type * as english from '@/i18n/en-US/ui/release';

/**
 * The `force…` strings cover an update the player can't skip: notice, download, failure and retry.
 * `updateTip` presents the full update as the fallback after a partial one fails, at the cost of
 * more data.
 */
export const release: typeof english.release = {
  app: {
    appStore: 'App Store',
    googlePlay: 'Google Play',
    label: 'อัปเดตแอป',
    version: 'เวอร์ชันแอป',
  },
  asset: {
    label: 'อัปเดตข้อมูลเกม',
    showLessNotes: 'แสดงน้อยลง',
    showMoreNotes: 'แสดงเพิ่ม',
    version: 'เวอร์ชันข้อมูลเกม',
  },
  changelog: 'บันทึกการเปลี่ยนแปลง',
  changelogEmpty: 'ยังไม่มีบันทึกเวอร์ชัน',
  clean: 'ล้างไฟล์อัปเดต',
  cleanTip: 'หากอัปเดตล้มเหลว ให้ล้างแคชดาวน์โหลดแล้วลองอีกครั้ง',
  device: {
    label: 'ข้อมูลอุปกรณ์',
  },
  forceAppStore: 'กรุณาอัปเดตแอปจากสโตร์เพื่อเล่นต่อ',
  forced: 'บังคับ',
  forceDownloadFailed: 'ดาวน์โหลดล้มเหลว กรุณาลองอีกครั้ง',
  forceDownloading: 'กำลังดาวน์โหลดอัปเดต…',
  forceRequired: 'ต้องอัปเดต',
  forceRetry: 'ลองใหม่',
  fullUpdate: 'อัปเดตทั้งหมด',
  optional: 'ไม่บังคับ',
  status: {
    upToDate: 'เป็นเวอร์ชันล่าสุด',
  },
  title: 'อัปเดต',
  update: 'อัปเดต',
  updateTip: 'หากอัปเดตบางส่วนล้มเหลว ให้ลองอัปเดตทั้งหมด ซึ่งใช้ข้อมูลมากกว่า',
};
