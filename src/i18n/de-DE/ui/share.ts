import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/share';

export const share: typeof english.share = {
  cardTitle: {
    teamArenaInvite: 'Einladung zur Team-Arena',
  },
  channelPicker: 'Teilen mit',
  expired: 'Abgelaufen',
  expiresAt: createTemplate('Läuft ab: {1}'),
  friendSearch: 'Freunde suchen',
  friendsEmpty: 'Keine Freunde gefunden',
  goView: 'Ansehen',
  joinReason: {
    alreadyMember: 'Du gehörst schon zu einer Gilde',
    conditionNotMet: 'Du erfüllst die Bedingungen der Gilde nicht',
    full: 'Diese Gilde ist voll',
    notRecruiting: 'Diese Gilde nimmt niemanden auf',
  },
  label: 'Teilen',
  success: 'Geteilt',
  type: {
    auctionListing: 'Auktionsangebot',
    guildInvite: 'Gildeneinladung',
    hero: 'Held',
    identifiedGear: 'Identifizierte Ausrüstung',
    mount: 'Reittier',
    teamArenaInvite: 'Einladung zur Team-Arena',
    trinket: 'Schmuckstück',
  },
  unavailable: {
    delisted: 'Dieses Angebot wurde zurückgezogen',
    destroyed: 'Diesen Gegenstand gibt es nicht mehr',
    expired: 'Dieses Angebot ist abgelaufen',
    notFound: 'Das ist nicht mehr zu finden',
    sold: 'Schon verkauft',
  },
};
