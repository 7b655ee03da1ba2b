/*
 * Provides the Polish chat text: channels, mentions, message deletion, length checks and conduct
 * rules.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/chat';

/**
 * clearConversationConfirm must keep saying that the other player still sees the messages, since
 * the clearing is one-sided. The length messages end with the bare number, which avoids plural
 * forms.
 */
export const chat: typeof english.chat = {
  channelPicker: 'Kanał',
  clearConversation: 'Usuń rozmowę',
  clearConversationConfirm:
    'Wyczyścić tę rozmowę po twojej stronie? Drugi gracz nadal będzie widział wiadomości.',
  deleteMessage: 'Usuń wiadomość',
  emojiOpen: 'Wstaw emoji',
  label: 'Czat',
  mentionEmpty: 'Nikt jeszcze nic nie napisał',
  mentionOpen: 'Wspomnij gracza',
  mentionRemove: 'Usuń wzmiankę',
  message: {
    max: createTemplate('Maksymalna długość wiadomości to {1}'),
    min: createTemplate('Minimalna długość wiadomości to {1}'),
  },
  messagesEmpty: 'Brak wiadomości',
  rules: [
    'Nie publikuj treści nieprzyjaznych, obraźliwych, dyskryminujących ani w inny sposób krzywdzących.',
    'Jeśli zgłosi cię wielu graczy, możesz otrzymać zakaz pisania albo stracić dostęp do czatu lub konta.',
  ],
  sendTitle: 'Wyślij prywatną wiadomość',
  translate: 'Przetłumacz',
};
