/*
 * Supplies the Thai wording for stat changes, effects, passives, rounds and target picks as
 * templates filled in by the caller. Bracketed tags such as [enum:…] and [percent:…] stay in the
 * text as markup, with placeholders inside them.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/utils';

/**
 * Thai word order puts {2} before {1} in the two per-target effects, so arguments go by number,
 * not position. In `rand`, 6 selects "all enemies", while 3 gives "ศัตรูสุ่ม 3 ตัว".
 */
export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate('[enum:attribute.{attr}.name] เพิ่มขึ้น {value} แต้ม'),
    incrBy: createTemplate('[enum:attribute.{attr}.name] เพิ่มขึ้น [percent:{value}]'),
    decr: createTemplate('[enum:attribute.{attr}.name] ลดลง {value} แต้ม'),
    decrBy: createTemplate('[enum:attribute.{attr}.name] ลดลง [percent:{value}]'),
  },
  effect: {
    buffImmunity: createTemplate('ต้านทาน{1}'),
    dmgImmunity: createTemplate('มีโอกาส [percent:{1}] ที่จะลดความเสียหายที่ได้รับเหลือ {2} หน่วย'),
    toBuffTarget: createTemplate('{2} ต่อเป้าหมายที่มี{1}'),
    toClassType: createTemplate('{2} ต่อ[enum:classType.{1}]'),
  },
  passive: createTemplate('เอฟเฟกต์ติดตัว: {1}'),
  round: createTemplate('{1} รอบ'),
  select: {
    rand: createTemplate('{1, plural, =6 {ศัตรูทั้งหมด} other {ศัตรูสุ่ม # ตัว}}'),
  },
};
