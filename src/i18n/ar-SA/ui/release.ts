/*
 * Provides the Arabic texts for updating the app and its assets. The type import vanishes at run
 * time, so it brings no English text along and serves just to check the keys.
 */
import type * as english from '@/i18n/en-US/ui/release';

/**
 * App and asset updates have separate labels and versions. The tips tell players to clear the
 * downloads or try a full update after a failure, so they must match what those actions do.
 */
export const release: typeof english.release = {
  app: {
    appStore: 'App Store',
    googlePlay: 'Google Play',
    label: 'تحديث التطبيق',
    version: 'إصدار التطبيق',
  },
  asset: {
    label: 'تحديث الموارد',
    showLessNotes: 'عرض أقل',
    showMoreNotes: 'عرض المزيد',
    version: 'إصدار الموارد',
  },
  changelog: 'سجل التغييرات',
  changelogEmpty: 'لا توجد ملاحظات إصدار بعد.',
  clean: 'مسح التنزيلات',
  cleanTip: 'إذا فشل التحديث، امسح ذاكرة التنزيل المؤقتة وحاول مرة أخرى.',
  device: {
    label: 'معلومات الجهاز',
  },
  forceAppStore: 'يُرجى تحديث التطبيق من المتجر للمتابعة.',
  forced: 'إلزامي',
  forceDownloadFailed: 'فشل التنزيل. يُرجى المحاولة مرة أخرى.',
  forceDownloading: 'جارٍ تنزيل التحديث…',
  forceRequired: 'التحديث مطلوب',
  forceRetry: 'إعادة المحاولة',
  fullUpdate: 'تحديث كامل',
  optional: 'اختياري',
  status: {
    upToDate: 'محدّث',
  },
  title: 'التحديث',
  update: 'تحديث',
  updateTip: 'إذا فشل التحديث الجزئي، جرّب تحديثًا كاملًا. التحديث الكامل يستهلك بيانات أكثر.',
};
