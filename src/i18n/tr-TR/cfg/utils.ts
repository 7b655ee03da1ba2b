/*
 * Provides the Turkish building blocks for effect lines, such as attribute changes, immunities,
 * round counts and target choices. Each is compiled by createTemplate, and several point on to
 * enum names or percent formatting through square-bracket references.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/utils';

/**
 * An inner slot completes its reference: attr "crit" turns the first part into
 * [enum:attribute.crit.name], which reads "Kritik". For rand, the exact case =6 wins over other,
 * so 6 gives "Tüm düşmanlar" and 3 gives "Rastgele 3 düşman".
 */
export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate(
      '[enum:attribute.{attr}.name] {value, plural, one {# puan} other {# puan}} artırıldı',
    ),
    incrBy: createTemplate('[enum:attribute.{attr}.name] [percent:{value}] artırıldı'),
    decr: createTemplate('[enum:attribute.{attr}.name] {value} puan azaltıldı'),
    decrBy: createTemplate('[enum:attribute.{attr}.name] [percent:{value}] oranında azaltıldı'),
  },
  effect: {
    buffImmunity: createTemplate('{1} bağışıklığı'),
    dmgImmunity: createTemplate('[percent:{1}] ihtimalle alınan hasarı {2} puana düşürür'),
    toBuffTarget: createTemplate('{1} hedefi için {2}'),
    toClassType: createTemplate('[enum:classType.{1}] sınıfına karşı {2}'),
  },
  passive: createTemplate('Pasif Etki: {1}'),
  round: createTemplate('{1, plural, =1 {# tur} other {# tur}}'),
  select: {
    rand: createTemplate('{1, plural, =6 {Tüm düşmanlar} other {Rastgele # düşman}}'),
  },
};
