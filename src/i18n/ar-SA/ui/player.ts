/*
 * Gives the Arabic texts about players, from the avatar to the rules for a name. Fixed texts are
 * strings, while the two width limits go through `createTemplate` because their wording depends on
 * a number.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/player';

/**
 * Arabic needs several plural forms: a limit of 2 takes the exact case "=2", 3 to 10 take "few",
 * 12 takes "many" and 100 takes "other".
 */
export const player: typeof english.player = {
  avatar: {
    ariaLabel: 'الصورة الرمزية',
    description: 'اضغط على الصورة لتغييرها',
  },
  crystal: {
    convert: 'تحويل إلى ألماس',
    convertTips: 'لا يمكن تحويل الألماس إلى بلورات مرة أخرى',
  },
  deleted: '[محذوف]',
  identifier: 'ID',
  leaderboardTips: 'لا يعرض التصنيف إلا اللاعبين النشطين خلال آخر 3 أيام.',
  lineup: {
    tips: 'اضغط على بطل لعرض تفاصيله',
  },
  me: 'أنا',
  menu: {
    add: 'إضافة صديق',
    block: 'حظر',
    chat: 'دردشة',
    mail: 'بريد',
    report: 'إبلاغ',
    view: 'عرض',
  },
  name: {
    change: 'تغيير الاسم',
    create: {
      cardTitle: 'إنشاء الشخصية',
      submit: 'إنشاء',
    },
    invalid: 'لا يُسمح بالرموز الخاصة. يُسمح بمسافة واحدة في الوسط.',
    label: 'اسم الشخصية',
    maxWidth: createTemplate(
      'يجب ألا يتجاوز اسم الشخصية {1, plural, =1 {حرفًا واحدًا} =2 {حرفين} few {# أحرف} many {# حرفًا} other {# حرف}}',
    ),
    minWidth: createTemplate(
      'يجب ألا يقل اسم الشخصية عن {1, plural, =1 {حرفًا واحدًا} =2 {حرفين} few {# أحرف} many {# حرفًا} other {# حرف}}',
    ),
    random: 'عشوائي',
  },
  status: {
    offline: 'غير متصل',
    online: 'متصل',
  },
};
