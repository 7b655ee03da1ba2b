import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/chat';

export const chat: typeof english.chat = {
  channelPicker: '채널',
  clearConversation: '대화 삭제',
  clearConversationConfirm: '내 화면의 대화만 지우시겠습니까? 상대방은 메시지를 계속 볼 수 있어요.',
  deleteMessage: '메시지 삭제',
  emojiOpen: '이모지 넣기',
  label: '채팅',
  mentionEmpty: '아직 언급할 사람이 없어요',
  mentionOpen: '플레이어 언급',
  mentionRemove: '언급 취소',
  message: {
    max: createTemplate('메시지는 최대 {1}자까지 입력할 수 있어요'),
    min: createTemplate('메시지는 최소 {1}자 이상 입력해야 해요'),
  },
  messagesEmpty: '메시지가 없어요',
  rules: [
    '공격적이거나 모욕적이거나 차별적인 말 등 남을 불쾌하게 하는 글은 올리지 말아 주세요.',
    '여러 플레이어에게 신고받으면 채팅이나 계정 이용이 제한될 수 있어요.',
  ],
  sendTitle: '귓속말 보내기',
  translate: '번역',
};
