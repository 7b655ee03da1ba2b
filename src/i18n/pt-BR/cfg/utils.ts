/*
 * Holds the Portuguese sentence patterns for attribute changes, battle effects and target counts.
 * Callers fill the braces, and bracketed parts refer to other texts or formats by a path that can
 * itself contain an argument.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/utils';

export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate('[enum:attribute.{attr}.name] +{value}'),
    incrBy: createTemplate('[enum:attribute.{attr}.name] +[percent:{value}]'),
    decr: createTemplate('[enum:attribute.{attr}.name] -{value}'),
    decrBy: createTemplate('[enum:attribute.{attr}.name] -[percent:{value}]'),
  },
  effect: {
    buffImmunity: createTemplate('Imune a {1}'),
    dmgImmunity: createTemplate('Tem [percent:{1}] de chance de reduzir o dano recebido para {2}'),
    toBuffTarget: createTemplate('{2} em alvos com {1}'),
    toClassType: createTemplate('{2} contra [enum:classType.{1}]'),
  },
  passive: createTemplate('Efeito Passivo: {1}'),
  round: createTemplate('{1, plural, one {# rodada} other {# rodadas}}'),
  select: {
    rand: createTemplate(
      '{1, plural, =1 {# inimigo aleatório} =6 {todos os inimigos} other {# inimigos aleatórios}}',
    ),
  },
};
