import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/chat';

export const chat: typeof english.chat = {
  channelPicker: 'Canal',
  clearConversation: 'Supprimer le chat',
  clearConversationConfirm: "Effacer ce chat de votre côté ? L'autre joueur verra toujours les messages.",
  deleteMessage: 'Supprimer le message',
  emojiOpen: 'Insérer un emoji',
  label: 'Chat',
  mentionEmpty: "Personne n'a encore parlé ici",
  mentionOpen: 'Mentionner un joueur',
  mentionRemove: 'Retirer la mention',
  message: {
    max: createTemplate('La longueur maximale du message est de {1}'),
    min: createTemplate('La longueur minimale du message est de {1}'),
  },
  messagesEmpty: 'Pas encore de messages',
  rules: [
    "Merci de ne rien écrire d'hostile, d'insultant, de blessant ni de discriminatoire.",
    'Si plusieurs joueurs vous signalent, votre accès au chat ou au compte peut être restreint.',
  ],
  sendTitle: 'Envoyer un message privé',
  translate: 'Traduire',
};
