/*
 * Mexican Spanish texts for chat, covering messages, mentions, deletion and conduct rules, with
 * keys fixed by the English object.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/chat';

/**
 * Clearing a conversation affects one side only, and the confirmation says the other player still
 * sees the messages; don't shorten that away. message.max and message.min receive the length limit
 * as {1}.
 */
export const chat: typeof english.chat = {
  channelPicker: 'Canal',
  clearConversation: 'Eliminar chat',
  clearConversationConfirm: '¿Borrar este chat de tu lado? El otro jugador seguirá viendo los mensajes.',
  deleteMessage: 'Eliminar mensaje',
  emojiOpen: 'Insertar emoji',
  label: 'Chat',
  mentionEmpty: 'Aún no ha escrito nadie',
  mentionOpen: 'Mencionar jugador',
  mentionRemove: 'Quitar mención',
  message: {
    max: createTemplate('La longitud máxima del mensaje es {1}'),
    min: createTemplate('La longitud mínima del mensaje es {1}'),
  },
  messagesEmpty: 'Aún no hay mensajes',
  rules: [
    'No publiques nada hostil, ofensivo, insultante ni discriminatorio.',
    'Si varios jugadores te reportan, podrías perder el acceso al chat o a tu cuenta.',
  ],
  sendTitle: 'Enviar mensaje privado',
  translate: 'Traducir',
};
