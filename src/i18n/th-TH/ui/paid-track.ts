/*
 * Holds the Thai labels for basic and extra reward tracks.
 */
import type * as english from '@/i18n/en-US/ui/paid-track';

export const paidTrack: typeof english.paidTrack = {
  activated: 'เปิดใช้แล้ว',
  basic: 'รางวัลพื้นฐาน',
  extra: 'รางวัลเพิ่ม',
};
