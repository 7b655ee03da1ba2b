import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/chat';

export const chat: typeof english.chat = {
  channelPicker: 'チャンネル',
  clearConversation: 'チャットを削除',
  clearConversationConfirm: '自分側のチャット履歴だけを消去しますか？相手には引き続き表示されます。',
  deleteMessage: 'メッセージを削除',
  emojiOpen: '絵文字を挿入',
  label: 'チャット',
  mentionEmpty: 'メンションできる相手はまだいません',
  mentionOpen: 'プレイヤーをメンション',
  mentionRemove: 'メンションを解除',
  message: {
    max: createTemplate('メッセージの最大長は{1}です'),
    min: createTemplate('メッセージの最小長は{1}です'),
  },
  messagesEmpty: 'メッセージはありません',
  rules: [
    '攻撃的な発言や侮辱、差別など、他の人を不快にする書き込みはお控えください。',
    '複数のプレイヤーから通報されると、発言やチャット、アカウントの利用が制限される場合があります。',
  ],
  sendTitle: 'メッセージを送る',
  translate: '翻訳',
};
