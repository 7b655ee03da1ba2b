import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/mail';

export const mail: typeof english.mail = {
  content: {
    maxLen: createTemplate('El contenido no puede superar {1} caracteres'),
    minLen: createTemplate('El contenido debe tener al menos {1} caracteres'),
  },
  helpTips: ['El correo se elimina después de 30 días. Reclama tus recompensas a tiempo.'],
  label: 'Correo',
  mailsEmpty: 'No hay correo',
  remove: 'Eliminar',
  reply: 'Responder',
  sendSuccess: 'Enviado',
  sendTitle: 'Enviar correo',
  translate: 'Traducir',
};
