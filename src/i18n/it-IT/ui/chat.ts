import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/chat';

export const chat: typeof english.chat = {
  channelPicker: 'Canale',
  clearConversation: 'Elimina chat',
  clearConversationConfirm: "Svuotare la chat dalla tua parte? L'altro giocatore vedrà ancora i messaggi.",
  deleteMessage: 'Elimina messaggio',
  emojiOpen: 'Inserisci emoji',
  label: 'Chat',
  mentionEmpty: 'Ancora nessuno da menzionare',
  mentionOpen: 'Menziona giocatore',
  mentionRemove: 'Rimuovi menzione',
  message: {
    max: createTemplate('La lunghezza massima del messaggio è {1}'),
    min: createTemplate('La lunghezza minima del messaggio è {1}'),
  },
  messagesEmpty: 'Ancora nessun messaggio',
  rules: [
    'Non scrivere commenti ostili, offensivi, discriminatori o comunque negativi.',
    "Se più giocatori ti segnalano, la chat o l'accesso all'account possono essere limitati.",
  ],
  sendTitle: 'Messaggio privato',
  translate: 'Traduci',
};
