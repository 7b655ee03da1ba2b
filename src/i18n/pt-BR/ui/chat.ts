import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/chat';

export const chat: typeof english.chat = {
  channelPicker: 'Canal',
  clearConversation: 'Excluir conversa',
  clearConversationConfirm: 'Limpar esta conversa do seu lado? O outro jogador ainda verá as mensagens.',
  deleteMessage: 'Excluir mensagem',
  emojiOpen: 'Inserir emoji',
  label: 'Chat',
  mentionEmpty: 'Ainda não há ninguém para mencionar',
  mentionOpen: 'Mencionar jogador',
  mentionRemove: 'Remover menção',
  message: {
    max: createTemplate('O comprimento máximo da mensagem é {1}'),
    min: createTemplate('O comprimento mínimo da mensagem é {1}'),
  },
  messagesEmpty: 'Ainda não há mensagens',
  rules: [
    'Não publique comentários hostis, ofensivos, discriminatórios ou negativos.',
    'Se vários jogadores denunciarem você, seu acesso ao chat ou à conta poderá ser restringido.',
  ],
  sendTitle: 'Enviar mensagem privada',
  translate: 'Traduzir',
};
