import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/share';

export const share: typeof english.share = {
  cardTitle: {
    teamArenaInvite: 'Takım Arenası Daveti',
  },
  channelPicker: 'Kiminle paylaşılsın?',
  expired: 'Süresi doldu',
  expiresAt: createTemplate('Bitiş: {1}'),
  friendSearch: 'Arkadaş ara',
  friendsEmpty: 'Arkadaş bulunamadı',
  goView: 'Görüntüle',
  joinReason: {
    alreadyMember: 'Zaten bir loncadasınız',
    conditionNotMet: 'Loncanın koşullarını karşılamıyorsunuz',
    full: 'Bu lonca dolu',
    notRecruiting: 'Bu lonca üye almıyor',
  },
  label: 'Paylaş',
  success: 'Paylaşıldı',
  type: {
    auctionListing: 'Açık Artırma İlanı',
    guildInvite: 'Lonca Daveti',
    hero: 'Kahraman',
    identifiedGear: 'Tanımlı Ekipman',
    mount: 'Binek',
    teamArenaInvite: 'Takım Arenası Daveti',
    trinket: 'Tılsım',
  },
  unavailable: {
    delisted: 'Bu ilan geri çekildi',
    destroyed: 'Bu eşya artık yok',
    expired: 'Bu ilanın süresi doldu',
    notFound: 'Bu artık bulunamıyor',
    sold: 'Zaten satıldı',
  },
};
