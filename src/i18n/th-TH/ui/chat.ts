/*
 * Holds the Thai text for chat: channels, mentions, message limits and conduct rules.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/chat';

/**
 * The clearing prompt makes clear that only the player's own side is emptied and the other person
 * still sees the messages. Length limits arrive as {1}.
 */
export const chat: typeof english.chat = {
  channelPicker: 'ช่อง',
  clearConversation: 'ลบแชท',
  clearConversationConfirm: 'ล้างแชทนี้ฝั่งคุณ? อีกฝ่ายยังเห็นข้อความอยู่',
  deleteMessage: 'ลบข้อความ',
  emojiOpen: 'แทรกอิโมจิ',
  label: 'แชท',
  mentionEmpty: 'ยังไม่มีใครให้กล่าวถึง',
  mentionOpen: 'กล่าวถึงผู้เล่น',
  mentionRemove: 'ลบการกล่าวถึง',
  message: {
    max: createTemplate('ความยาวข้อความสูงสุดคือ {1}'),
    min: createTemplate('ความยาวข้อความขั้นต่ำคือ {1}'),
  },
  messagesEmpty: 'ยังไม่มีข้อความ',
  rules: [
    'กรุณาอย่าโพสต์ข้อความที่ไม่เป็นมิตร หยาบคาย ดูหมิ่น เลือกปฏิบัติ หรือเชิงลบอื่น ๆ',
    'หากถูกผู้เล่นหลายคนรายงาน คุณอาจถูกปิดแชทหรือจำกัดบัญชี',
  ],
  sendTitle: 'ส่งข้อความส่วนตัว',
  translate: 'แปล',
};
