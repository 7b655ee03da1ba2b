/*
 * Provides German sentence templates for attribute changes, effects, rounds and target selection.
 * Their placeholders can sit inside bracketed references, so filling {attr} also completes the
 * name of the enum text to look up.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/utils';

/**
 * Changes take named arguments, the rest numbered ones. In toClassType the second argument is
 * printed first. For rand, 6 gives "Alle Gegner" and 3 gives "Zufällig 3 Gegner".
 */
export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate(
      '[enum:attribute.{attr}.name] um {value, plural, one {# Punkt} other {# Punkte}} erhöht',
    ),
    incrBy: createTemplate('[enum:attribute.{attr}.name] um [percent:{value}] erhöht'),
    decr: createTemplate(
      '[enum:attribute.{attr}.name] um {value, plural, one {# Punkt} other {# Punkte}} verringert',
    ),
    decrBy: createTemplate('[enum:attribute.{attr}.name] um [percent:{value}] verringert'),
  },
  effect: {
    buffImmunity: createTemplate('Immun gegen {1}'),
    dmgImmunity: createTemplate(
      'Hat eine Chance von [percent:{1}], erlittenen Schaden auf {2} zu reduzieren',
    ),
    toBuffTarget: createTemplate('{2} auf Ziele mit {1}'),
    toClassType: createTemplate('{2} gegen [enum:classType.{1}]'),
  },
  passive: createTemplate('Passiver Effekt: {1}'),
  round: createTemplate('{1, plural, one {# Runde} other {# Runden}}'),
  select: {
    rand: createTemplate('{1, plural, =6 {Alle Gegner} other {Zufällig # Gegner}}'),
  },
};
