/*
 * Holds the Thai text for attribute points and skill inheritance.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/character';

/**
 * The percent variant adds the % itself, so 0.5 is shown as "+0.5%". Inheriting consumes the hero,
 * hence the explicit confirmation text.
 */
export const character: typeof english.character = {
  attrAllocate: 'จัดสรร',
  attrMappingFlat: createTemplate('ต่อแต้ม +{1} {2}'),
  attrMappingPercent: createTemplate('ต่อแต้ม +{1}% {2}'),
  character: 'ตัวละคร',
  inheritSkill: 'สืบทอดสกิล',
  inheritSkillConfirm: 'ฮีโร่ที่ใช้จะหายไป ตัวละครจะสืบทอดสกิลและเลเวลสกิลของฮีโร่นั้น',
  inheritSkillStarTooHigh: createTemplate('สกิลฮีโร่นี้ถึงเลเวลสูงสุดที่ {1} ดาวแล้ว ใช้ฮีโร่ดาวสูงกว่าจะเสียทรัพยากรส่วนเกิน'),
};
