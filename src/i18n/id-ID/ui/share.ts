/*
 * Indonesian text for sharing things into chat: picking a recipient, naming the type of card
 * shared, and explaining why a card can no longer be opened or a guild not joined.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/share';

/**
 * Expiry has separate wordings: a general one, one with {1} placed straight after "Kedaluwarsa",
 * and one about auction listings under unavailable.
 */
export const share: typeof english.share = {
  cardTitle: {
    teamArenaInvite: 'Undangan Arena Tim',
  },
  channelPicker: 'Bagikan ke',
  expired: 'Kedaluwarsa',
  expiresAt: createTemplate('Kedaluwarsa {1}'),
  friendSearch: 'Cari teman',
  friendsEmpty: 'Teman tidak ditemukan',
  goView: 'Lihat',
  joinReason: {
    alreadyMember: 'Anda sudah berada di sebuah guild',
    conditionNotMet: 'Anda tidak memenuhi syarat guild ini',
    full: 'Guild ini penuh',
    notRecruiting: 'Guild ini tidak merekrut',
  },
  label: 'Bagikan',
  success: 'Dibagikan',
  type: {
    auctionListing: 'Barang Lelang',
    guildInvite: 'Undangan Guild',
    hero: 'Hero',
    identifiedGear: 'Gear Teridentifikasi',
    mount: 'Tunggangan',
    teamArenaInvite: 'Undangan Arena Tim',
    trinket: 'Perhiasan',
  },
  unavailable: {
    delisted: 'Barang lelang ini sudah ditarik',
    destroyed: 'Barang ini sudah tidak ada',
    expired: 'Barang lelang ini sudah kedaluwarsa',
    notFound: 'Ini tidak dapat ditemukan lagi',
    sold: 'Sudah terjual',
  },
};
