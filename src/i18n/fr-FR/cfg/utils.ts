/*
 * Holds French templates for attribute changes, effects, rounds and target choices, filled in by
 * the caller's values.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/utils';

/**
 * The delta group takes named values, the others numbered ones. With attr "attack" and value 5,
 * incr becomes "[enum:attribute.attack.name] +5", still holding a reference to the attribute's
 * name. toBuffTarget prints {2} before {1}.
 */
export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate('[enum:attribute.{attr}.name] +{value}'),
    incrBy: createTemplate('[enum:attribute.{attr}.name] +[percent:{value}]'),
    decr: createTemplate('[enum:attribute.{attr}.name] -{value}'),
    decrBy: createTemplate('[enum:attribute.{attr}.name] -[percent:{value}]'),
  },
  effect: {
    buffImmunity: createTemplate('Immunité contre {1}'),
    dmgImmunity: createTemplate('A [percent:{1}] de chance de réduire les dégâts subis à {2}'),
    toBuffTarget: createTemplate('{2} sur les cibles avec {1}'),
    toClassType: createTemplate('{2} contre la classe [enum:classType.{1}]'),
  },
  passive: createTemplate('Effet passif : {1}'),
  round: createTemplate('{1, plural, one {# tour} other {# tours}}'),
  select: {
    rand: createTemplate(
      '{1, plural, =1 {# ennemi aléatoire} =6 {tous les ennemis} other {# ennemis aléatoires}}',
    ),
  },
};
