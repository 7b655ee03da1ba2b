/*
 * Chinese chat texts: channels, mentions, message limits and rules of conduct. The confirmation
 * for clearing a conversation tells the user that the other side keeps its messages, so the
 * wording depends on deletion staying one-sided.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/chat';

export const chat: typeof english.chat = {
  channelPicker: '频道',
  clearConversation: '删除聊天',
  clearConversationConfirm: '仅清空你这边的聊天记录，对方仍可看到消息。',
  deleteMessage: '删除消息',
  emojiOpen: '插入表情',
  label: '聊天',
  mentionEmpty: '暂无可 @ 的玩家',
  mentionOpen: '提及玩家',
  mentionRemove: '移除提及',
  message: {
    max: createTemplate('消息最大长度为{1}'),
    min: createTemplate('消息最小长度为{1}'),
  },
  messagesEmpty: '暂无消息',
  rules: [
    '请勿发布不友善、冒犯、侮辱、歧视等负面言论。',
    '被多名玩家举报后，可能会被禁言，或限制聊天与账号使用。',
  ],
  sendTitle: '发送私信',
  translate: '翻译',
};
