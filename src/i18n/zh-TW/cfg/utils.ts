/*
 * Provides small Traditional Chinese sentence parts for describing effects: attribute changes,
 * immunities, targets, durations and random selection.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/utils';

/**
 * The delta pairs differ in unit: incr and decr show points, incrBy and decrBy wrap the value in a
 * percent tag. In select.rand, 6 reads 全部敵人 and 3 reads 隨機3名敵人.
 */
export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate('[enum:attribute.{attr}.name]增加{value}點'),
    incrBy: createTemplate('[enum:attribute.{attr}.name]提升[percent:{value}]'),
    decr: createTemplate('[enum:attribute.{attr}.name]減少{value}點'),
    decrBy: createTemplate('[enum:attribute.{attr}.name]降低[percent:{value}]'),
  },
  effect: {
    buffImmunity: createTemplate('免疫{1}'),
    dmgImmunity: createTemplate('有[percent:{1}]機率將受到的傷害降為{2}點'),
    toBuffTarget: createTemplate('對{1}的目標{2}'),
    toClassType: createTemplate('對[enum:classType.{1}]的{2}'),
  },
  passive: createTemplate('被動效果：{1}'),
  round: createTemplate('{1}回合'),
  select: {
    rand: createTemplate('{1, plural, =6 {全部敵人} other {隨機#名敵人}}'),
  },
};
