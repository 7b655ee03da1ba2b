/*
 * Supplies the Arabic texts for friends, friend requests and blocked players.
 */
import type * as english from '@/i18n/en-US/ui/contact';

/**
 * Keep `[item:10017]` exactly as written, since it is a reference and not wording. `blocked`
 * reports a finished block, while `blockTitle` names the action.
 */
export const contact: typeof english.contact = {
  accept: 'قبول',
  add: 'إضافة',
  applied: 'تم إرسال الطلب وهو بانتظار الموافقة',
  blocked: 'تم حظر اللاعب',
  blockTips: 'لن تتلقى رسائل من اللاعبين المحظورين.',
  blockTitle: 'حظر اللاعب',
  confirmRemove: 'هل أنت متأكد من رغبتك في إزالة جهة الاتصال هذه؟',
  emptyBlocked: 'لا يوجد لاعبون محظورون',
  emptyFriend: 'لا يوجد أصدقاء',
  emptyPending: 'لا توجد طلبات صداقة',
  emptyRecommend: 'لا يوجد أصدقاء مقترحون الآن. يُرجى المحاولة لاحقًا.',
  friendshipReceiveDailyLimit: 'تم بلوغ الحد اليومي لاستلام [item:10017]',
  newApplication: 'وصلك طلب صداقة جديد',
  receiveGift: 'استلام الهدية',
  recommend: 'مقترحون',
  reject: 'رفض',
  remove: 'إزالة',
  sendGift: 'إرسال هدية',
};
