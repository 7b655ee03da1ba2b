/*
 * Supplies the Arabic texts for sharing things with friends, including why a guild can't be joined
 * and why a shared thing is no longer available.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/share';

/**
 * The invitation to the team arena has the same text in `cardTitle` and `type`, so change both
 * together. In `expiresAt`, {1} is filled in later.
 */
export const share: typeof english.share = {
  cardTitle: {
    teamArenaInvite: 'دعوة إلى حلبة الفريق',
  },
  channelPicker: 'مشاركة مع',
  expired: 'منتهية',
  expiresAt: createTemplate('تنتهي في {1}'),
  friendSearch: 'البحث عن أصدقاء',
  friendsEmpty: 'لم يُعثر على أصدقاء',
  goView: 'عرض',
  joinReason: {
    alreadyMember: 'أنت عضو في نقابة بالفعل',
    conditionNotMet: 'لا تستوفي شروط النقابة',
    full: 'هذه النقابة ممتلئة',
    notRecruiting: 'هذه النقابة لا تقبل أعضاء',
  },
  label: 'مشاركة',
  success: 'تمت المشاركة',
  type: {
    auctionListing: 'عرض مزاد',
    guildInvite: 'دعوة إلى نقابة',
    hero: 'بطل',
    identifiedGear: 'عتاد محدد',
    mount: 'مطية',
    teamArenaInvite: 'دعوة إلى حلبة الفريق',
    trinket: 'زينة',
  },
  unavailable: {
    delisted: 'تم سحب هذا العرض',
    destroyed: 'لم يعد هذا العنصر موجودًا',
    expired: 'انتهت صلاحية هذا العرض',
    notFound: 'لم يعد هذا موجودًا',
    sold: 'تم بيعه',
  },
};
