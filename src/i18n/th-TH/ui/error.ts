/*
 * Holds the Thai error-page text, pairing a short reason with a longer description.
 */
import type * as english from '@/i18n/en-US/ui/error';

/**
 * `returnToMainCity` reads simply "back", without naming a destination.
 */
export const error: typeof english.error = {
  page403: {
    description: 'คุณไม่มีสิทธิ์ดูเนื้อหานี้',
    reason: 'ห้ามเข้าถึง',
  },
  page404: {
    description: 'ไม่มีหน้านี้',
    reason: 'ไม่พบหน้า',
  },
  pageUnknown: {
    description: 'ขออภัย แอปเกิดข้อผิดพลาดของระบบ กรุณาเข้าสู่ระบบอีกครั้ง',
    reason: 'ข้อผิดพลาดของระบบ',
  },
  returnToMainCity: 'กลับ',
};
