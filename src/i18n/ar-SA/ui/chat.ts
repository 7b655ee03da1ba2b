/*
 * Supplies the Arabic chat texts: conversations, mentions, length limits and conduct rules.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/chat';

/**
 * Clearing a conversation is one-sided, and the confirmation has to keep saying that the other
 * player still sees the messages. `message.max` and `message.min` end in a bare number with no
 * counted noun, so they need no plural cases.
 */
export const chat: typeof english.chat = {
  channelPicker: 'القناة',
  clearConversation: 'حذف المحادثة',
  clearConversationConfirm: 'هل تريد مسح هذه المحادثة لديك؟ سيظل اللاعب الآخر يرى الرسائل.',
  deleteMessage: 'حذف الرسالة',
  emojiOpen: 'إدراج رمز تعبيري',
  label: 'الدردشة',
  mentionEmpty: 'لا يوجد متحدثون للإشارة إليهم بعد',
  mentionOpen: 'الإشارة إلى لاعب',
  mentionRemove: 'إزالة الإشارة',
  message: {
    max: createTemplate('الحد الأقصى لطول الرسالة هو {1}'),
    min: createTemplate('الحد الأدنى لطول الرسالة هو {1}'),
  },
  messagesEmpty: 'لا توجد رسائل بعد',
  rules: [
    'يُرجى عدم نشر تعليقات غير ودية أو مسيئة أو مهينة أو تمييزية أو غيرها من التعليقات السلبية.',
    'إذا أبلغ عنك عدة لاعبين، فقد تُكتم أو يُقيَّد وصولك إلى الدردشة أو الحساب.',
  ],
  sendTitle: 'إرسال رسالة خاصة',
  translate: 'ترجمة',
};
