/*
 * Supplies short Korean templates for attribute changes, effects, rounds and target selection, in
 * the shape of the English ones.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/utils';

/**
 * incr and decr insert the value as given, while incrBy and decrBy wrap it in a percent tag. In
 * select.rand, 6 reads "모든 적" and 3 reads "무작위 적 3명".
 */
export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate('[enum:attribute.{attr}.name] {value} 증가'),
    incrBy: createTemplate('[enum:attribute.{attr}.name] [percent:{value}] 증가'),
    decr: createTemplate('[enum:attribute.{attr}.name] {value} 감소'),
    decrBy: createTemplate('[enum:attribute.{attr}.name] [percent:{value}] 감소'),
  },
  effect: {
    buffImmunity: createTemplate('{1} 면역'),
    dmgImmunity: createTemplate('[percent:{1}] 확률로 받는 피해를 {2}로 감소'),
    toBuffTarget: createTemplate('{1} 대상에게 {2}'),
    toClassType: createTemplate('[enum:classType.{1}] 유닛에게 {2}'),
  },
  passive: createTemplate('패시브 효과: {1}'),
  round: createTemplate('{1, plural, =1 {#라운드} other {#라운드}}'),
  select: {
    rand: createTemplate('{1, plural, =1 {무작위 적 #명} =6 {모든 적} other {무작위 적 #명}}'),
  },
};
