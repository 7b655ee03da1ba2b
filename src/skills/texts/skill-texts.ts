import { type PhraseBook, composePhrases } from '@/i18n-shared/phrases';
import { type Template, createTemplate } from '@/i18n-shared/template';
import type { Names, SkillTexts } from '@/i18n-shared/text-tables';
import { BuffType, EffectType, SkillType } from '@/proto-enums';
import type { SkillEffect } from '../effect-nodes';
import { skillKindOf } from '../skill-ids';
import { skillEffectRows } from '../tables/skill-effect-rows';
import type { SkillClauses } from './clauses';
import { buffsToDescribe } from './describe-buffs';
import { SkillDescriber } from './describe-skill';
import { placeholderArgs, plainValue } from './positions';

/** The words and clauses from which the skill texts of a language are composed. */
export interface SkillWords {
  phrases: PhraseBook;
  clauses: SkillClauses;
  nameOf(id: number): string;
  /** Descriptions that replace the generated ones, by skill id. */
  customTexts: Names;
  /** Whether there is a description of this buff. */
  isExplained(type: BuffType): boolean;
}

/** Whether a passive skill only changes attributes and gives immunities. The text of such a skill is a simple list. */
const isAttributeList = (effects: readonly SkillEffect[]): boolean =>
  effects.some(({ type }) => type === EffectType.attr) &&
  effects.every(
    ({ type }) =>
      type === EffectType.attr || type === EffectType.buffImmunity || type === EffectType.dmgImmunity,
  );

const LABELS: Partial<Record<SkillType, string>> = {
  [SkillType.active]: '<active>',
  [SkillType.passive]: '<passive>',
};
const HAS_LABEL = new RegExp(`^(?:${Object.values(LABELS).join('|')})`);

function composeDescription(id: number, effects: readonly SkillEffect[], clauses: SkillWords['clauses']) {
  try {
    return new SkillDescriber(clauses).describe(effects);
  } catch (cause) {
    const hint = `Describe skill ${id} in cfg/skill-custom-texts.ts of every language`;
    throw new Error(`${hint}: ${(cause as Error).message}`, { cause });
  }
}

/** Returns texts with placeholders such as `<attributes>`, which `composePhrases` replaces later. */
export function describeSkill(id: number, effects: readonly SkillEffect[], words: SkillWords) {
  const label = LABELS[skillKindOf(id)];
  const body =
    words.customTexts[id] ??
    (isAttributeList(effects) ? '<attributes>' : composeDescription(id, effects, words.clauses));
  const buffDescs = [...buffsToDescribe(effects).values()]
    .filter(({ type }) => words.clauses.buffDescs !== false && words.isExplained(type))
    .map(
      ({ type, descValues }) =>
        `[buffDesc:${[BuffType[type], ...(descValues ?? []).map(plainValue)].join(':')}]`,
    );
  const desc = label && !HAS_LABEL.test(body) ? words.clauses.label(label, id) + body : body;
  return { desc, buffDescs };
}

/**
 * The texts of all skills by id. A number refers to another skill with the same texts. Descriptions are composed on
 * first access.
 */
export function skillTexts(words: SkillWords): Readonly<Record<number, SkillTexts | number | undefined>> {
  const table: Record<number, SkillTexts | number> = {};
  for (const [id, [args, builder]] of skillEffectRows()) {
    if (typeof builder === 'number') table[id] = builder;
    else if (skillKindOf(id) === SkillType.artifact && id % 100 > 0) table[id] = id - (id % 100);
    else {
      let made: { desc: Template; buffs: Template[] } | undefined;
      const texts = () => {
        if (!made) {
          const template = (text: string) => createTemplate(composePhrases(words.phrases, text));
          const { desc, buffDescs } = describeSkill(id, builder(...placeholderArgs(args.length)), words);
          made = { desc: template(desc), buffs: buffDescs.map(template) };
        }
        return made;
      };
      table[id] = {
        name: words.nameOf(id),
        get desc() {
          return texts().desc;
        },
        get buffs() {
          return texts().buffs;
        },
      };
    }
  }
  return table;
}
