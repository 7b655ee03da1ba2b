/*
 * Holds small Indonesian sentence templates for attribute changes, effects, durations and target
 * selection, which callers fill with named or numbered values.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/utils';

/**
 * The {attr} placeholder sits inside an enum reference, so attr must be an attribute key such as
 * attack, not a translated word. The effect templates put {2} before {1} where Indonesian names
 * the effect first. In select.rand, 3 gives "3 musuh acak", but exactly 6 gives "semua musuh".
 */
export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate(
      '[enum:attribute.{attr}.name] meningkat {value, plural, one {# poin} other {# poin}}',
    ),
    incrBy: createTemplate('[enum:attribute.{attr}.name] meningkat [percent:{value}]'),
    decr: createTemplate('[enum:attribute.{attr}.name] berkurang {value} poin'),
    decrBy: createTemplate('[enum:attribute.{attr}.name] berkurang [percent:{value}]'),
  },
  effect: {
    buffImmunity: createTemplate('Kebal terhadap {1}'),
    dmgImmunity: createTemplate('[percent:{1}] peluang mengurangi kerusakan yang diterima menjadi {2}'),
    toBuffTarget: createTemplate('{2} ke target dengan {1}'),
    toClassType: createTemplate('{2} ke unit [enum:classType.{1}]'),
  },
  passive: createTemplate('Efek Pasif: {1}'),
  round: createTemplate('{1, plural, =1 {# giliran} other {# giliran}}'),
  select: {
    rand: createTemplate('{1, plural, =1 {# musuh acak} =6 {semua musuh} other {# musuh acak}}'),
  },
};
