/*
 * Covers sharing in Romanian: choosing a channel or friend, naming what is shared, and explaining
 * why a shared item can't be opened or a guild can't be joined.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/share';

/**
 * `expiresAt` has no preposition after the verb, so the argument must bring its own: "în 3 ore"
 * gives "Expiră în 3 ore", while a bare "3 ore" would read wrongly.
 */
export const share: typeof english.share = {
  cardTitle: {
    teamArenaInvite: 'Invitație la arena de echipă',
  },
  channelPicker: 'Distribuie către',
  expired: 'Expirat',
  expiresAt: createTemplate('Expiră {1}'),
  friendSearch: 'Caută prieteni',
  friendsEmpty: 'Niciun prieten găsit',
  goView: 'Vezi',
  joinReason: {
    alreadyMember: 'Faci parte deja dintr-o breaslă',
    conditionNotMet: 'Nu îndeplinești cerințele breslei',
    full: 'Această breaslă este plină',
    notRecruiting: 'Această breaslă nu recrutează',
  },
  label: 'Distribuie',
  success: 'Distribuit',
  type: {
    auctionListing: 'Anunț de licitație',
    guildInvite: 'Invitație în breaslă',
    hero: 'Erou',
    identifiedGear: 'Echipament identificat',
    mount: 'Montură',
    teamArenaInvite: 'Invitație la arena de echipă',
    trinket: 'Accesoriu',
  },
  unavailable: {
    delisted: 'Acest anunț a fost retras',
    destroyed: 'Acest obiect nu mai există',
    expired: 'Acest anunț a expirat',
    notFound: 'Nu mai poate fi găsit',
    sold: 'Deja vândut',
  },
};
