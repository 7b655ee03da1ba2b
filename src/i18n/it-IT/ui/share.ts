import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/share';

export const share: typeof english.share = {
  cardTitle: {
    teamArenaInvite: 'Invito Arena a squadre',
  },
  channelPicker: 'Condividi con',
  expired: 'Scaduto',
  expiresAt: createTemplate('Scade: {1}'),
  friendSearch: 'Cerca amici',
  friendsEmpty: 'Nessun amico trovato',
  goView: 'Vedi',
  joinReason: {
    alreadyMember: 'Fai già parte di una gilda',
    conditionNotMet: 'Non soddisfi i requisiti della gilda',
    full: 'La gilda è al completo',
    notRecruiting: 'La gilda non recluta',
  },
  label: 'Condividi',
  success: 'Condiviso',
  type: {
    auctionListing: "Inserzione d'asta",
    guildInvite: 'Invito in gilda',
    hero: 'Eroe',
    identifiedGear: 'Equipaggiamento identificato',
    mount: 'Cavalcatura',
    teamArenaInvite: 'Invito Arena a squadre',
    trinket: 'Accessorio',
  },
  unavailable: {
    delisted: 'Questa inserzione è stata ritirata',
    destroyed: 'Questo oggetto non esiste più',
    expired: 'Questa inserzione è scaduta',
    notFound: 'Non è più disponibile',
    sold: 'Già venduto',
  },
};
