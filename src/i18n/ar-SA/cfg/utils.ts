import type * as english from '@/i18n/en-US/cfg/utils';
import { createTemplate } from '@/i18n-shared/template';

export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate('[enum:attribute.{attr}.name] تزداد بمقدار {value} نقطة'),
    incrBy: createTemplate('[enum:attribute.{attr}.name] ازدادت بنسبة [percent:{value}]'),
    decr: createTemplate('[enum:attribute.{attr}.name] انخفضت بمقدار {value}'),
    decrBy: createTemplate('[enum:attribute.{attr}.name] انخفضت بنسبة [percent:{value}]'),
  },
  effect: {
    buffImmunity: createTemplate('مناعة ضد {1}'),
    dmgImmunity: createTemplate('[percent:{1}] فرصة لتقليل الضرر المتلقى إلى {2}'),
    toBuffTarget: createTemplate('{2} للأهداف التي لديها {1}'),
    toClassType: createTemplate('{2} لوحدات [enum:classType.{1}]'),
  },
  passive: createTemplate('تأثير سلبي: {1}'),
  round: createTemplate('{1, plural, =1 {# جولة} other {# جولات}}'),
  select: {
    rand: createTemplate('{1, plural, =1 {# عدو عشوائي} =6 {جميع الأعداء} other {# أعداء عشوائيين}}'),
  },
};
