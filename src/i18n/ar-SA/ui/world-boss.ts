/*
 * Gives the Arabic texts of the world boss battles, their records and the idle bonus after a
 * victory.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/world-boss';

/**
 * The limit of 10 records is stated in both `helpTips` and `historyHint`, so change them together.
 * Placeholders are matched by number, not by position: {3} in `idleBonusDesc` is the duration,
 * wherever the sentence puts it.
 */
export const worldBoss: typeof english.worldBoss = {
  battleGain: 'مكافآت المعركة',
  challenge: 'تحدٍ',
  challengeTimes: 'محاولات التحدي',
  damages: 'ترتيب الضرر',
  detailHint: 'اضغط للتفاصيل',
  helpTips: [
    'يظهر زعماء العالم وفق جدول. تحدهم قبل أن يهربوا.',
    'تُحفظ آخر 10 سجلات فقط؛ استلم المكافآت في وقتها.',
    'تمنح هزيمة زعيم العالم زيادة في مكافآت خمول الحملة لفترة محدودة.',
  ],
  history: 'السجلات الأخيرة',
  historyEmpty: 'لا توجد سجلات أخيرة',
  historyHint: 'تُحفظ آخر 10 سجلات لزعماء العالم فقط. استلم المكافآت في وقتها.',
  idleBonus: 'بركة النصر',
  idleBonusActive: createTemplate('+{1} من {2} الخمول'),
  idleBonusClaimHint: 'تُطبق بحسب حالة البركة عند استلام مكافآت الخمول. الهروب لا يمنح هذه البركة.',
  idleBonusDesc: createTemplate('هزيمة زعيم العالم هذا تمنح +{1} من {2} خمول الحملة لمدة {3}.'),
  killGain: 'مكافأة النصر',
  killNotice: createTemplate('هُزم زعيم العالم على يد {1}'),
  myDamage: 'ضرري',
  notParticipated: 'لم يشارك',
  outcomeEscaped: 'هرب',
  outcomeKilled: 'هُزم',
  rankGainPct: createTemplate('المكافآت {1}'),
  skipBattle: 'تخطي المعركة',
};
