import { resolve } from '@/core/container';
import { isDefined } from '@/core/lists';
import { type AttrDelta, withSource } from '@/hero/attributes/attr-delta';
import { type GuildBuffLevel, attrsFrom } from '@/hero/attributes/attr-sources';
import { AttributeRules } from '@/hero/attributes/attribute-rules';
import { AttributeSet } from '@/hero/attributes/attribute-set';
import { ATTRS_ALL, CHARACTER_ATTRIBUTES, isFlatAttribute } from '@/hero/attributes/attribute-table';
import { calcCombatPower } from '@/hero/attributes/combat-power';
import { HeroConfigService } from '@/hero/tables/hero-config';
import type { Translator } from '@/i18n-shared';
import type { IdentifiedGear } from '@/inventory/identified-gear/identified-gear';
import { identifiedGearStore } from '@/inventory/identified-gear/identified-gear-store';
import { AttrSource, Attribute } from '@/proto-enums';
import { bonusDelta, flatDelta } from '@/rules/value-delta';
import { SkillService } from '@/skills/skill-service';
import { characterStore } from './character-store';
import type { CharacterPb } from './messages';
import { type CharacterPoints, pointsOf } from './points';
import { HeroAttrSettings } from './tables/hero-attr-settings';

/** The basic attack. Every character has it, so it is shown but not stored. */
const DEFAULT_ATTACK_SKILL = 20_001;

/** The values that a character's attributes are calculated from. */
interface CharacterBuild {
  points: CharacterPoints;
  skills: readonly number[];
  gears: readonly IdentifiedGear[];
  trinket: number | null;
  /** The hero in the player's portrait. */
  avatarId?: number;
  /** Only buffs for the class of the hero `avatarId` apply. Without `avatarId`, none do. */
  guildBuffs?: readonly GuildBuffLevel[];
}

const mappingOf = (attr: Attribute) => resolve(HeroAttrSettings).cfg.attrMappings[attr] ?? [];

/** The attributes gained from spent points. */
const mappedAttrs = (points: CharacterPoints): AttrDelta[] =>
  CHARACTER_ATTRIBUTES.flatMap((primary) => {
    const spent = points[Attribute[primary] as keyof CharacterPoints];
    if (!spent) return [];
    return mappingOf(primary).map(([attr, perPoint]) => ({
      attr,
      ...(isFlatAttribute(attr) ? flatDelta(spent * perPoint) : bonusDelta((spent * perPoint) / 100)),
    }));
  });

function guildAttrs({ avatarId, guildBuffs }: CharacterBuild) {
  const classType = resolve(HeroConfigService).tryCfg(avatarId)?.classType;
  return guildBuffs && classType !== undefined ? attrsFrom('guildBuffs', classType, guildBuffs) : [];
}

/** Includes attribute points that aren't saved yet. */
const ownBuild = (): CharacterBuild => ({
  points: characterStore.tempPoints,
  skills: characterStore.skills,
  gears: characterStore
    .getGears()
    .map((id) => identifiedGearStore.findById(id))
    .filter(isDefined),
  trinket: characterStore.trinket,
});

const calcAttrs = (build = ownBuild()) =>
  new AttributeSet(
    resolve(HeroAttrSettings).cfg.initAttrs,
    withSource(AttrSource.base, mappedAttrs(build.points)),
    attrsFrom('skills', build.skills),
    attrsFrom('identifiedGear', build.gears),
    attrsFrom(
      'gearSets',
      build.gears.map(({ cfgId }) => cfgId),
    ),
    build.trinket ? attrsFrom('trinket', build.trinket) : [],
    guildAttrs(build),
  );

const withoutAttack = (skills: readonly number[]) => skills.filter((id) => id !== DEFAULT_ATTACK_SKILL);

export const CharacterRules = {
  calcAttrs,
  calcCombatPower: (build?: CharacterBuild) => calcCombatPower(calcAttrs(build)),

  /** Converts the record of another player's character. */
  buildOf: (
    record: CharacterPb,
    gears: readonly IdentifiedGear[],
    extra?: Pick<CharacterBuild, 'avatarId' | 'guildBuffs'>,
  ): CharacterBuild => ({
    points: pointsOf(record),
    skills: record.skills ?? [],
    gears,
    trinket: record.trinket || null,
    ...extra,
  }),

  /** Leaves out skills that only a newer client knows. */
  getDisplaySkills: (skills = characterStore.skills) => [
    DEFAULT_ATTACK_SKILL,
    ...withoutAttack(skills).filter((id) => resolve(SkillService).exists(id)),
  ],
  replaceSkills: (skills: readonly number[]) => characterStore.setSkills(withoutAttack(skills)),

  /** Returns one line for each attribute that a point of `primary` increases. */
  getAttrMappingTips: (t: Translator, primary: Attribute) =>
    mappingOf(primary).map(([attr, perPoint]) => {
      const { attrMappingFlat, attrMappingPercent } = t.ui.character;
      const tip = isFlatAttribute(attr) ? attrMappingFlat : attrMappingPercent;
      return tip(t.tpl.number(perPoint), AttributeRules.getName(t, attr));
    }),

  /** Returns the attributes that grow with strength, agility and so on, for example `attack`. */
  getMappedAttrs() {
    const mapped = new Set(CHARACTER_ATTRIBUTES.flatMap((attr) => mappingOf(attr).map(([target]) => target)));
    return ATTRS_ALL.filter((attr) => mapped.has(attr));
  },
};
