/*
 * Supplies Malay text for sharing items and invitations, and for explaining why a shared card can
 * no longer be used or a guild can't be joined.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/share';

/**
 * The word expired appears at two levels: the outer one is a short status, while
 * unavailable.expired is a full sentence about an auction listing. expiresAt puts its value
 * straight after "Tamat", so the caller supplies the time already formatted.
 */
export const share: typeof english.share = {
  cardTitle: {
    teamArenaInvite: 'Jemputan Arena Pasukan',
  },
  channelPicker: 'Kongsi dengan',
  expired: 'Tamat Tempoh',
  expiresAt: createTemplate('Tamat {1}'),
  friendSearch: 'Cari rakan',
  friendsEmpty: 'Tiada rakan ditemui',
  goView: 'Lihat',
  joinReason: {
    alreadyMember: 'Anda sudah berada dalam sebuah persatuan',
    conditionNotMet: 'Anda tidak memenuhi syarat persatuan ini',
    full: 'Persatuan ini penuh',
    notRecruiting: 'Persatuan ini tidak mengambil ahli',
  },
  label: 'Kongsi',
  success: 'Dikongsi',
  type: {
    auctionListing: 'Barang Lelongan',
    guildInvite: 'Jemputan Persatuan',
    hero: 'Wira',
    identifiedGear: 'Kelengkapan Dikenal Pasti',
    mount: 'Tunggangan',
    teamArenaInvite: 'Jemputan Arena Pasukan',
    trinket: 'Perhiasan',
  },
  unavailable: {
    delisted: 'Barang lelongan ini telah ditarik balik',
    destroyed: 'Barang ini tidak wujud lagi',
    expired: 'Barang lelongan ini telah tamat tempoh',
    notFound: 'Ini tidak dapat ditemui lagi',
    sold: 'Sudah terjual',
  },
};
