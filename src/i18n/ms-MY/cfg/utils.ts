import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/utils';

export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate(
      '[enum:attribute.{attr}.name] meningkat {value, plural, one {# mata} other {# mata}}',
    ),
    incrBy: createTemplate('[enum:attribute.{attr}.name] meningkat [percent:{value}]'),
    decr: createTemplate('[enum:attribute.{attr}.name] berkurang {value} mata'),
    decrBy: createTemplate('[enum:attribute.{attr}.name] berkurang [percent:{value}]'),
  },
  effect: {
    buffImmunity: createTemplate('Kebal terhadap {1}'),
    dmgImmunity: createTemplate(
      'Mempunyai [percent:{1}] peluang untuk mengurangkan kerosakan yang diterima kepada {2}',
    ),
    toBuffTarget: createTemplate('{2} kepada sasaran dengan {1}'),
    toClassType: createTemplate('{2} kepada unit [enum:classType.{1}]'),
  },
  passive: createTemplate('Kesan Pasif: {1}'),
  round: createTemplate('{1, plural, =1 {# pusingan} other {# pusingan}}'),
  select: {
    rand: createTemplate('{1, plural, =6 {Semua musuh} other {Rawak # musuh}}'),
  },
};
