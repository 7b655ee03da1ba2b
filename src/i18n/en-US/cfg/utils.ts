import { createTemplate } from '@/i18n-shared/template';

/** Short descriptions of skill effects, such as "ATK increased by 10%". */
export const utils = {
  delta: {
    incr: createTemplate(
      '[enum:attribute.{attr}.name] increases by {value, plural, one {# point} other {# points}}',
    ),
    incrBy: createTemplate('[enum:attribute.{attr}.name] increased by [percent:{value}]'),
    decr: createTemplate('[enum:attribute.{attr}.name] reduced by {value}'),
    decrBy: createTemplate('[enum:attribute.{attr}.name] decreased by [percent:{value}]'),
  },
  effect: {
    buffImmunity: createTemplate('Immune to {1}'),
    dmgImmunity: createTemplate('[percent:{1}] chance to reduce damage taken to {2}'),
    toBuffTarget: createTemplate('{2} to targets with {1}'),
    toClassType: createTemplate('{2} to [enum:classType.{1}] units'),
  },
  passive: createTemplate('Passive Effect: {1}'),
  round: createTemplate('{1, plural, =1 {# round} other {# rounds}}'),
  select: {
    rand: createTemplate('{1, plural, =1 {# random enemy} =6 {all enemies} other {# random enemies}}'),
  },
};
