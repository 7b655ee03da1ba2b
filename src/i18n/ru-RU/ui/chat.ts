/*
 * Holds the Russian chat texts for channels, mentions, messages and conduct rules.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/chat';

/**
 * The length messages put the number after a dash, so no counted noun has to be declined.
 * clearConversationConfirm states that clearing affects only the player's own view; the other side
 * keeps the messages.
 */
export const chat: typeof english.chat = {
  channelPicker: 'Канал',
  clearConversation: 'Удалить чат',
  clearConversationConfirm: 'Очистить этот чат у вас? Собеседник по-прежнему будет видеть сообщения.',
  deleteMessage: 'Удалить сообщение',
  emojiOpen: 'Вставить эмодзи',
  label: 'Чат',
  mentionEmpty: 'Пока некого упомянуть',
  mentionOpen: 'Упомянуть игрока',
  mentionRemove: 'Убрать упоминание',
  message: {
    max: createTemplate('Максимальная длина сообщения — {1}'),
    min: createTemplate('Минимальная длина сообщения — {1}'),
  },
  messagesEmpty: 'Сообщений пока нет',
  rules: [
    'Не публикуйте враждебные, оскорбительные, дискриминационные и другие негативные сообщения.',
    'Если на вас пожалуются несколько игроков, доступ к чату или аккаунту может быть ограничен.',
  ],
  sendTitle: 'Личное сообщение',
  translate: 'Перевести',
};
