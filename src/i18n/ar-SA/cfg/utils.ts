/*
 * Contains short Arabic templates for attribute changes, special effects, rounds and random
 * targets. Numbered placeholders may appear in a different order than their numbers, as in
 * toBuffTarget, which starts with {2}.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/utils';

/**
 * The variants incrBy and decrBy format the value as a percentage, while incr and decr print it as
 * it is. In rand, 6 means all enemies.
 */
export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate('زيادة [enum:attribute.{attr}.name] بمقدار {value}'),
    incrBy: createTemplate('زيادة [enum:attribute.{attr}.name] بنسبة [percent:{value}]'),
    decr: createTemplate('خفض [enum:attribute.{attr}.name] بمقدار {value}'),
    decrBy: createTemplate('خفض [enum:attribute.{attr}.name] بنسبة [percent:{value}]'),
  },
  effect: {
    buffImmunity: createTemplate('مناعة ضد {1}'),
    dmgImmunity: createTemplate('[percent:{1}] فرصة لتقليل الضرر المتلقى إلى {2}'),
    toBuffTarget: createTemplate('{2} للأهداف التي لديها {1}'),
    toClassType: createTemplate('{2} لوحدات [enum:classType.{1}]'),
  },
  passive: createTemplate('تأثير كامن: {1}'),
  round: createTemplate('{1, plural, =1 {جولة واحدة} =2 {جولتين} few {# جولات} other {# جولة}}'),
  select: {
    rand: createTemplate('{1, plural, =1 {# عدو عشوائي} =6 {جميع الأعداء} other {# أعداء عشوائيين}}'),
  },
};
