/*
 * Provides small Romanian sentence patterns, each compiled by createTemplate, for attribute
 * changes, effects and round or target counts.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/utils';

/**
 * The delta patterns write the sign themselves, so a decrease of 5 is passed as 5 and reads "-5";
 * passing -5 would double the minus. Placeholders inside tags complete a key: attr "attack" gives
 * [enum:attribute.attack.name]. In select.rand the exact =6 branch wins over other, so 6 reads
 * "toți inamicii" and 3 reads "3 inamici aleatorii".
 */
export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate('[enum:attribute.{attr}.name] +{value}'),
    incrBy: createTemplate('[enum:attribute.{attr}.name] +[percent:{value}]'),
    decr: createTemplate('[enum:attribute.{attr}.name] -{value}'),
    decrBy: createTemplate('[enum:attribute.{attr}.name] -[percent:{value}]'),
  },
  effect: {
    buffImmunity: createTemplate('Imun la {1}'),
    dmgImmunity: createTemplate('[percent:{1}] șansă de a reduce daunele primite la {2}'),
    toBuffTarget: createTemplate('{2} asupra țintelor cu {1}'),
    toClassType: createTemplate('{2} asupra unităților [enum:classType.{1}]'),
  },
  passive: createTemplate('Efect pasiv: {1}'),
  round: createTemplate('{1, plural, =1 {# rundă} other {# runde}}'),
  select: {
    rand: createTemplate(
      '{1, plural, =1 {# inamic aleatoriu} =6 {toți inamicii} other {# inamici aleatorii}}',
    ),
  },
};
