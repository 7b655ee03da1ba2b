/*
 * Polish wording for sharing things with friends, including why a shared card can no longer be
 * used or a guild cannot be joined. Texts are plain strings except the expiry line, which is a
 * template built once when the module loads.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/share';

/**
 * The caller supplies the value for {1} in expiresAt, and it lands after "Wygasa". The invitation
 * title occurs under both cardTitle and type, so a change of wording has to be made in both.
 */
export const share: typeof english.share = {
  cardTitle: {
    teamArenaInvite: 'Zaproszenie do areny drużynowej',
  },
  channelPicker: 'Udostępnij',
  expired: 'Wygasło',
  expiresAt: createTemplate('Wygasa {1}'),
  friendSearch: 'Szukaj znajomych',
  friendsEmpty: 'Nie znaleziono znajomych',
  goView: 'Zobacz',
  joinReason: {
    alreadyMember: 'Należysz już do gildii',
    conditionNotMet: 'Nie spełniasz wymagań tej gildii',
    full: 'Ta gildia jest pełna',
    notRecruiting: 'Ta gildia nie przyjmuje nowych członków',
  },
  label: 'Udostępnij',
  success: 'Udostępniono',
  type: {
    auctionListing: 'Oferta aukcyjna',
    guildInvite: 'Zaproszenie do gildii',
    hero: 'Bohater',
    identifiedGear: 'Zidentyfikowane wyposażenie',
    mount: 'Wierzchowiec',
    teamArenaInvite: 'Zaproszenie do areny drużynowej',
    trinket: 'Bibelot',
  },
  unavailable: {
    delisted: 'Ta oferta została wycofana',
    destroyed: 'Ten przedmiot już nie istnieje',
    expired: 'Ta oferta wygasła',
    notFound: 'Tego nie można już znaleźć',
    sold: 'Już sprzedane',
  },
};
