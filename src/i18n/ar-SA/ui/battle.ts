import type * as english from '@/i18n/en-US/ui/battle';
import { createTemplate } from '@/i18n-shared/template';

export const battle: typeof english.battle = {
  artifactTip: 'لا توجد قطعة أثرية مجهزة',
  audio: {
    mute: 'كتم موسيقى المعركة ومؤثراتها',
    unmute: 'تشغيل موسيقى المعركة ومؤثراتها',
  },
  auto: 'تلقائي',
  autoStop: 'إيقاف',
  back: 'الخلف',
  berserk: {
    attackBonus: createTemplate('الهجوم +{1}'),
    label: 'ضراوة',
  },
  block: 'صد',
  defeat: 'هزيمة',
  front: 'الأمام',
  log: {
    apply: 'على',
    buffGain: 'يكتسب',
    damageUnit: ' ضرر',
    deals: 'ويُلحق',
    energyUnit: ' طاقة',
    gain: 'يكتسب',
    healUnit: ' صحة',
    label: 'سجل المعركة',
    receive: 'يتلقى',
    reduce: 'يفقد',
    restore: 'ويستعيد',
    round: createTemplate('الجولة {1}'),
    to: 'على',
    use: 'يستخدم',
  },
  next: 'التالي',
  rerun: 'إعادة المشاهدة',
  sceneAnimation: {
    disable: 'إيقاف مؤثرات مشهد المعركة',
    enable: 'تشغيل مؤثرات مشهد المعركة',
  },
  skip: 'التخطي إلى النهاية',
  stat: {
    attack: 'هجوم',
    damage: 'الضرر',
    defend: 'دفاع',
    heal: 'الشفاء',
    label: 'إحصاءات المعركة',
  },
  timeUp: 'انتهت الجولات',
  title: 'المعركة',
  victory: 'انتصار',
};
