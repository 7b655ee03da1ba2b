/*
 * Builds the Italian phrases for attribute changes, combat effects, durations and random targets
 * as templates that are filled in later with named or numbered values.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/utils';

/**
 * Inside [enum:attribute.{attr}.name], {attr} picks whose name is shown. The effect templates put
 * {2} before {1} to suit Italian word order. In select.rand, 1 gives "1 nemico casuale", 3 gives
 * "3 nemici casuali", and exactly 6 gives "tutti i nemici" with no number.
 */
export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate('[enum:attribute.{attr}.name] +{value}'),
    incrBy: createTemplate('[enum:attribute.{attr}.name] +[percent:{value}]'),
    decr: createTemplate('[enum:attribute.{attr}.name] -{value}'),
    decrBy: createTemplate('[enum:attribute.{attr}.name] -[percent:{value}]'),
  },
  effect: {
    buffImmunity: createTemplate('Immunità a {1}'),
    dmgImmunity: createTemplate('[percent:{1}] di probabilità di ridurre i danni subiti a {2}'),
    toBuffTarget: createTemplate('{2} ai bersagli con {1}'),
    toClassType: createTemplate('{2} alle unità [enum:classType.{1}]'),
  },
  passive: createTemplate('Effetto passivo: {1}'),
  round: createTemplate('{1, plural, one {# turno} other {# turni}}'),
  select: {
    rand: createTemplate('{1, plural, =1 {# nemico casuale} =6 {tutti i nemici} other {# nemici casuali}}'),
  },
};
