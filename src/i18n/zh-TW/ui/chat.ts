/*
 * Chat texts, from mentions and length limits to conduct rules.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/chat';

/**
 * The clearing prompt must keep saying that just one side's history goes, since the other player
 * still sees the messages.
 */
export const chat: typeof english.chat = {
  channelPicker: '頻道',
  clearConversation: '刪除聊天',
  clearConversationConfirm: '僅清空你這邊的聊天記錄，對方仍可看到訊息。',
  deleteMessage: '刪除訊息',
  emojiOpen: '插入表情',
  label: '聊天',
  mentionEmpty: '暫無可 @ 的玩家',
  mentionOpen: '提及玩家',
  mentionRemove: '移除提及',
  message: {
    max: createTemplate('訊息最大長度為{1}'),
    min: createTemplate('訊息最小長度為{1}'),
  },
  messagesEmpty: '暫無訊息',
  rules: [
    '請勿發佈不友善、冒犯、侮辱、歧視等負面言論。',
    '若遭多名玩家檢舉，可能會被禁言，或限制聊天與帳號使用。',
  ],
  sendTitle: '發送私信',
  translate: '翻譯',
};
