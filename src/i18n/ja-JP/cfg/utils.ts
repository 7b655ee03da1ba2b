/*
 * Supplies Japanese templates for attribute changes, effects, passives, rounds and random targets.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/utils';

/**
 * The By variants pass the value through a percent tag, while incr and decr print it as given. In
 * select.rand, 6 reads "敵全員" and 3 reads "ランダムな敵3体".
 */
export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate('[enum:attribute.{attr}.name]が{value}ポイント増加'),
    incrBy: createTemplate('[enum:attribute.{attr}.name]が[percent:{value}]上昇'),
    decr: createTemplate('[enum:attribute.{attr}.name]が{value}減少'),
    decrBy: createTemplate('[enum:attribute.{attr}.name]が[percent:{value}]減少'),
  },
  effect: {
    buffImmunity: createTemplate('{1}を無効化'),
    dmgImmunity: createTemplate('[percent:{1}]の確率で受けるダメージを{2}にする'),
    toBuffTarget: createTemplate('{1}状態の目標に対して{2}'),
    toClassType: createTemplate('[enum:classType.{1}]に対して{2}'),
  },
  passive: createTemplate('パッシブ効果：{1}'),
  round: createTemplate('{1}ターン'),
  select: {
    rand: createTemplate('{1, plural, =6 {敵全員} other {ランダムな敵#体}}'),
  },
};
