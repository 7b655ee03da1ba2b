/*
 * Small Chinese building blocks for describing attribute changes, effects, durations and targets.
 * Some take the output of others as arguments.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/utils';

/**
 * The incr and decr templates show value as points, while incrBy and decrBy send it through the
 * percent tag. In select.rand, 6 gives 全部敌人 and 3 gives 随机3名敌人.
 */
export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate('[enum:attribute.{attr}.name]增加{value}点'),
    incrBy: createTemplate('[enum:attribute.{attr}.name]提升[percent:{value}]'),
    decr: createTemplate('[enum:attribute.{attr}.name]减少{value}点'),
    decrBy: createTemplate('[enum:attribute.{attr}.name]降低[percent:{value}]'),
  },
  effect: {
    buffImmunity: createTemplate('免疫{1}'),
    dmgImmunity: createTemplate('有[percent:{1}]概率将受到的伤害降为{2}点'),
    toBuffTarget: createTemplate('对{1}的目标{2}'),
    toClassType: createTemplate('对[enum:classType.{1}]的{2}'),
  },
  passive: createTemplate('被动效果：{1}'),
  round: createTemplate('{1}回合'),
  select: {
    rand: createTemplate('{1, plural, =6 {全部敌人} other {随机#名敌人}}'),
  },
};
