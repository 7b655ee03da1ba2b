import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/mail';

export const mail: typeof english.mail = {
  content: {
    maxLen: createTemplate('La longueur maximale du contenu est de {1}'),
    minLen: createTemplate('La longueur minimale du contenu est de {1}'),
  },
  helpTips: ['Le courrier est supprimé après 30 jours. Réclamez vos récompenses à temps.'],
  label: 'Courrier',
  mailsEmpty: 'Aucun courrier',
  remove: 'Supprimer',
  reply: 'Répondre',
  sendSuccess: 'Envoi réussi',
  sendTitle: 'Envoyer un courrier',
  translate: 'Traduire',
};
