import { skillRows } from '@/i18n-shared/phrases';
import { type SkillTexts, toNameDescBuffTable } from '@/i18n-shared/records';
import { phrases } from './phrases';

/**
 * The texts of every skill by its id: name, description and the buffs told below it. A number stands for the
 * id of the skill whose texts are shared.
 */
export const skill: Readonly<Record<number, SkillTexts | number | undefined>> = toNameDescBuffTable(
  skillRows(phrases, {}),
);
