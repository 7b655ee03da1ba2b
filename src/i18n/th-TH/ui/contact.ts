/*
 * Holds the Thai text for friends, requests, gifts and blocking, with a separate empty message for
 * each contact list.
 */
import type * as english from '@/i18n/en-US/ui/contact';

/**
 * The daily-limit message is a plain string with an embedded [item:10017] tag; keep the tag intact
 * when rewording.
 */
export const contact: typeof english.contact = {
  accept: 'ตอบรับ',
  add: 'เพิ่ม',
  applied: 'ส่งคำขอแล้ว รอการอนุมัติ',
  blocked: 'บล็อกผู้เล่นแล้ว',
  blockTips: 'คุณจะไม่ได้รับข้อความจากผู้เล่นที่บล็อก',
  blockTitle: 'บล็อกผู้เล่น',
  confirmRemove: 'แน่ใจหรือไม่ว่าต้องการลบผู้ติดต่อนี้?',
  emptyBlocked: 'ไม่มีผู้เล่นที่บล็อก',
  emptyFriend: 'ยังไม่มีเพื่อน',
  emptyPending: 'ไม่มีคำขอเป็นเพื่อน',
  emptyRecommend: 'ตอนนี้ไม่มีเพื่อนแนะนำ กรุณาลองอีกครั้งภายหลัง',
  friendshipReceiveDailyLimit: 'รับ [item:10017] ครบขีดจำกัดของวันนี้แล้ว',
  newApplication: 'มีคำขอเป็นเพื่อนใหม่',
  receiveGift: 'รับของขวัญ',
  recommend: 'แนะนำ',
  reject: 'ปฏิเสธ',
  remove: 'ลบ',
  sendGift: 'ส่งของขวัญ',
};
