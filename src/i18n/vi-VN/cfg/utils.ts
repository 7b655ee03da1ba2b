/*
 * Builds small sentence templates for attribute changes, effects, rounds and target selection, to
 * be filled with arguments later.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/utils';

/**
 * An argument can complete a reference: attr = attack turns the delta marker into
 * [enum:attribute.attack.name]. In rand, 6 gives "Tất cả kẻ địch", while 3 gives "Ngẫu nhiên 3 kẻ
 * địch".
 */
export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate('[enum:attribute.{attr}.name] tăng {value} điểm'),
    incrBy: createTemplate('[enum:attribute.{attr}.name] tăng [percent:{value}]'),
    decr: createTemplate('[enum:attribute.{attr}.name] giảm {value} điểm'),
    decrBy: createTemplate('[enum:attribute.{attr}.name] giảm [percent:{value}]'),
  },
  effect: {
    buffImmunity: createTemplate('Miễn nhiễm {1}'),
    dmgImmunity: createTemplate('Có [percent:{1}] xác suất giảm sát thương phải chịu xuống còn {2} điểm'),
    toBuffTarget: createTemplate('{2} lên mục tiêu {1}'),
    toClassType: createTemplate('{2} lên [enum:classType.{1}]'),
  },
  passive: createTemplate('Hiệu ứng bị động: {1}'),
  round: createTemplate('{1} vòng'),
  select: {
    rand: createTemplate('{1, plural, =6 {Tất cả kẻ địch} other {Ngẫu nhiên # kẻ địch}}'),
  },
};
