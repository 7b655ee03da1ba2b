import { type SkillRow, type SkillTexts, toNameDescBuffTable } from '@/i18n-shared/records';
import type { Template } from '@/i18n-shared/template';

/** The texts of every skill by its id; a number stands for the id of the skill whose texts are shared. */
const rows: Record<number, SkillRow<Template>> = {};

export const skill: Readonly<Record<number, SkillTexts | number | undefined>> = toNameDescBuffTable(rows);
