/*
 * Words the chat screen in Vietnamese: private messages, mentions, emoji, deletion and the conduct
 * rules.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/chat';

/**
 * The clear confirmation must keep saying that the other person still sees the messages, because
 * the deletion it describes is one-sided. message.max and message.min take the length limit as
 * {1}.
 */
export const chat: typeof english.chat = {
  channelPicker: 'Kênh',
  clearConversation: 'Xóa đoạn chat',
  clearConversationConfirm: 'Xóa đoạn chat này ở phía bạn? Người kia vẫn thấy tin nhắn.',
  deleteMessage: 'Xóa tin nhắn',
  emojiOpen: 'Chèn biểu tượng',
  label: 'Chat',
  mentionEmpty: 'Chưa có ai để nhắc đến',
  mentionOpen: 'Nhắc người chơi',
  mentionRemove: 'Bỏ nhắc',
  message: {
    max: createTemplate('Độ dài tin nhắn tối đa là {1}'),
    min: createTemplate('Độ dài tin nhắn tối thiểu là {1}'),
  },
  messagesEmpty: 'Chưa có tin nhắn',
  rules: [
    'Vui lòng không đăng bình luận thiếu thân thiện, xúc phạm, phân biệt đối xử hay tiêu cực.',
    'Nếu bị nhiều người báo cáo, bạn có thể bị cấm chat hoặc bị hạn chế tài khoản.',
  ],
  sendTitle: 'Nhắn riêng',
  translate: 'Dịch',
};
