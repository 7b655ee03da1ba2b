/*
 * Supplies the Russian wording for stat changes, battle effects, round counts and target
 * selection. Callers fill the placeholders, while bracketed parts such as [percent:{value}] are
 * references to resolve within the text.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/utils';

/**
 * Placeholder numbers follow the argument order, not the word order: toBuffTarget prints {2}
 * before {1}. In select.rand the exact match =6 wins over the plural category, so 6 gives "все
 * враги" where 5 gives "5 случайных врагов".
 */
export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate('[enum:attribute.{attr}.name] +{value}'),
    incrBy: createTemplate('[enum:attribute.{attr}.name] +[percent:{value}]'),
    decr: createTemplate('[enum:attribute.{attr}.name] −{value}'),
    decrBy: createTemplate('[enum:attribute.{attr}.name] −[percent:{value}]'),
  },
  effect: {
    buffImmunity: createTemplate('Иммунитет: {1}'),
    dmgImmunity: createTemplate('[percent:{1}] шанс снизить получаемый урон до {2}'),
    toBuffTarget: createTemplate('{2} к целям с {1}'),
    toClassType: createTemplate('{2} к юнитам [enum:classType.{1}]'),
  },
  passive: createTemplate('Пассивный эффект: {1}'),
  round: createTemplate('{1, plural, one {# раунд} few {# раунда} many {# раундов} other {# раунда}}'),
  select: {
    rand: createTemplate(
      '{1, plural, one {# случайный враг} =6 {все враги} few {# случайных врага} many {# случайных врагов} other {# случайных врагов}}',
    ),
  },
};
