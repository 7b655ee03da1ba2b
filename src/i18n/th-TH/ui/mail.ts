/*
 * Holds the Thai text for reading and sending mail, with length limits supplied by the caller.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/mail';

/**
 * The 30-day deletion notice is fixed text, so it must follow the actual retention period.
 */
export const mail: typeof english.mail = {
  content: {
    maxLen: createTemplate('เนื้อหาต้องไม่เกิน {1} ตัวอักษร'),
    minLen: createTemplate('เนื้อหาต้องมีอย่างน้อย {1} ตัวอักษร'),
  },
  helpTips: ['จดหมายเก่ากว่า 30 วันจะถูกลบอัตโนมัติ กรุณารับรางวัลให้ทัน'],
  label: 'จดหมาย',
  mailsEmpty: 'ไม่มีจดหมาย',
  remove: 'ลบ',
  reply: 'ตอบกลับ',
  sendSuccess: 'ส่งสำเร็จ',
  sendTitle: 'ส่งจดหมาย',
  translate: 'แปล',
};
