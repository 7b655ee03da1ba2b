import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/mail';

export const mail: typeof english.mail = {
  content: {
    maxLen: createTemplate('O comprimento máximo do conteúdo é {1}'),
    minLen: createTemplate('O comprimento mínimo do conteúdo é {1}'),
  },
  helpTips: ['Mensagens com mais de 30 dias são excluídas. Resgate as recompensas a tempo.'],
  label: 'Correio',
  mailsEmpty: 'Nenhuma mensagem',
  remove: 'Excluir',
  reply: 'Responder',
  sendSuccess: 'Enviado com sucesso',
  sendTitle: 'Enviar mensagem',
  translate: 'Traduzir',
};
