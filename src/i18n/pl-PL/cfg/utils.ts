/*
 * Builds the small Polish phrases that other texts are assembled from: attribute changes,
 * immunities, passives, turn counts and random targets.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/utils';

/**
 * The decr forms write the minus themselves, so value is a magnitude. round gives "1 tura", "3
 * tury", "5 tur" and, through other, "1,5 tury". In rand the exact cases =1 and =6 win over the
 * plural categories, so 6 reads "wszyscy wrogowie" without a number, while 5 reads "5 losowych
 * wrogów".
 */
export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate('[enum:attribute.{attr}.name] +{value}'),
    incrBy: createTemplate('[enum:attribute.{attr}.name] +[percent:{value}]'),
    decr: createTemplate('[enum:attribute.{attr}.name] −{value}'),
    decrBy: createTemplate('[enum:attribute.{attr}.name] −[percent:{value}]'),
  },
  effect: {
    buffImmunity: createTemplate('Odporność na {1}'),
    dmgImmunity: createTemplate('[percent:{1}] szansy na zmniejszenie otrzymywanych obrażeń do {2}'),
    toBuffTarget: createTemplate('{2} wobec celów z {1}'),
    toClassType: createTemplate('{2} wobec jednostek [enum:classType.{1}]'),
  },
  passive: createTemplate('Efekt pasywny: {1}'),
  round: createTemplate('{1, plural, one {# tura} few {# tury} many {# tur} other {# tury}}'),
  select: {
    rand: createTemplate(
      '{1, plural, =1 {# losowy wróg} =6 {wszyscy wrogowie} one {# losowy wróg} few {# losowych wrogów} many {# losowych wrogów} other {# losowego wroga}}',
    ),
  },
};
