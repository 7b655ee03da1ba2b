/*
 * Supplies the Filipino wording for skill effects, attribute changes, round counts and target
 * selection. Sentences with gaps go through createTemplate, and the English module is imported as
 * a type only, so it fixes the shape without being loaded at run time.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/cfg/utils';

/**
 * The attr value becomes part of a tag path: attack turns the tag into
 * [enum:attribute.attack.name]. Numbered gaps may change order, as toBuffTarget prints {2} before
 * {1}. In rand, 3 gives "3 random na kaaway" while 6 takes its own branch, "lahat ng kaaway".
 */
export const utils: typeof english.utils = {
  delta: {
    incr: createTemplate('+{value} [enum:attribute.{attr}.name]'),
    incrBy: createTemplate('+[percent:{value}] [enum:attribute.{attr}.name]'),
    decr: createTemplate('-{value} [enum:attribute.{attr}.name]'),
    decrBy: createTemplate('-[percent:{value}] [enum:attribute.{attr}.name]'),
  },
  effect: {
    buffImmunity: createTemplate('Immune sa {1}'),
    dmgImmunity: createTemplate('[percent:{1}] chance na mabawasan ang damage na natatanggap sa {2}'),
    toBuffTarget: createTemplate('{2} sa mga target na may {1}'),
    toClassType: createTemplate('{2} sa mga unit na [enum:classType.{1}]'),
  },
  passive: createTemplate('Passive na Epekto: {1}'),
  round: createTemplate('{1, plural, =1 {# round} other {# round}}'),
  select: {
    rand: createTemplate(
      '{1, plural, =1 {# random na kaaway} =6 {lahat ng kaaway} other {# random na kaaway}}',
    ),
  },
};
