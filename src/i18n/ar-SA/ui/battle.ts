/*
 * Supplies the Arabic texts of the battle screen: controls, statistics, results and the
 * line-by-line log. Log entries are templates filled per event, and the rest is mostly fixed
 * labels.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

/**
 * Log sentences use named values so that a translation can reorder them without touching callers.
 * `castBuff` and `damage` name the actor and skill; `addBuff` and `decHealth` have only a target,
 * for effects shown without a source. `round` and `attackBonus` take one numbered value.
 */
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
    addBuff: createTemplate('{target} يكتسب {buff}'),
    castBuff: createTemplate('{actor} يستخدم {skill}، و{target} يكتسب {buff}'),
    damage: createTemplate('{actor} يستخدم {skill} على {target} ويُلحق {value} من الضرر'),
    decHealth: createTemplate('{target} يتلقى {value} من الضرر'),
    gainEnergy: createTemplate('{target} يكتسب {value} من الطاقة'),
    heal: createTemplate('{actor} يستخدم {skill} على {target} ويعيد له {value} من الصحة'),
    label: 'سجل المعركة',
    loseEnergy: createTemplate('{target} يفقد {value} من الطاقة'),
    round: createTemplate('الجولة {1}'),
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
