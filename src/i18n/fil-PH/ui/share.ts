import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/share';

export const share: typeof english.share = {
  cardTitle: {
    teamArenaInvite: 'Imbitasyon sa Arena ng Koponan',
  },
  channelPicker: 'I-share sa',
  expired: 'Expired',
  expiresAt: createTemplate('Mag-e-expire sa {1}'),
  friendSearch: 'Maghanap ng kaibigan',
  friendsEmpty: 'Walang nahanap na kaibigan',
  goView: 'Tingnan',
  joinReason: {
    alreadyMember: 'Kasapi ka na ng isang guild',
    conditionNotMet: 'Hindi mo natutugunan ang hinihingi ng guild',
    full: 'Puno na ang guild na ito',
    notRecruiting: 'Hindi tumatanggap ang guild na ito',
  },
  label: 'I-share',
  success: 'Na-share',
  type: {
    auctionListing: 'Listing sa Auction',
    guildInvite: 'Imbitasyon sa Guild',
    hero: 'Bayani',
    identifiedGear: 'Nakilalang Gear',
    mount: 'Tunggangan',
    teamArenaInvite: 'Imbitasyon sa Arena ng Koponan',
    trinket: 'Alahas',
  },
  unavailable: {
    delisted: 'Binawi na ang listing na ito',
    destroyed: 'Wala na ang item na ito',
    expired: 'Expired na ang listing na ito',
    notFound: 'Hindi na ito mahanap',
    sold: 'Nabenta na',
  },
};
