import { ConfigTable } from '@/core/config-table';
import { resolve } from '@/core/container';
import { itemAtOrLast } from '@/core/lists';
import { type ClassType, type FactionType, type Quality } from '@/proto-enums';
import { heroStarId } from '@/rules/commands';
import { type HeroBaseCfg, HeroBaseRules, HeroBaseTable } from './hero-base';
import { HERO_SKILL_ROWS } from './hero-skill-rows';

/** A hero with a certain number of stars. */
export interface HeroCfg {
  /** Base id and star: 110706 is hero 1107 at 6 stars. */
  id: number;
  baseId: number;
  star: number;
  faction: FactionType;
  classType: ClassType;
  minStar: number;
  maxStar: number;
  worth: number;
  version: number;
  quality: Quality;
  icon: string;
  /** Id of the configuration that defines the growth per level. */
  growthId: number;
  /** The skill id of the basic attack. */
  attackId: number;
  skills: readonly number[];
  /** For each skill, the hero level that activates it. */
  activeLevels: readonly number[];
  /** The number of stars at which the hero reached its current skill levels: 10 for a 15-star hero. */
  minInheritStar: number;
  /** Whether the codex lists the hero with this number of stars. */
  codex: boolean;
}

const TOP_GROWTH_STAR = 6;
export const growthStarId = (star: number, baseId: number) =>
  heroStarId(baseId, Math.min(star, TOP_GROWTH_STAR));

/** The last star that improves skills. */
export const TOP_SKILL_STAR = 10;

/** At 6 stars, all skills have level 2. Stars 7 to 10 each raise one skill to level 3: skill 2, 3, 4, then 1. */
function skillLevel(star: number, index: number) {
  if (star < 6) return 1;
  return star >= TOP_SKILL_STAR || (index >= 1 && index <= star - 6) ? 3 : 2;
}

/** The last digits of a skill id are the number and level of the skill: 110723 is skill 2 at level 3. */
export const buildSkillIds = (baseId: number, star: number, count: number) =>
  Array.from({ length: count }, (_, index) => baseId * 100 + (index + 1) * 10 + skillLevel(star, index));

/** Hero levels that activate the skills. The key is 100 × star + number of skills. */
const ACTIVE_LEVELS: { readonly [key: number]: readonly number[] } = {
  101: [1],
  202: [1, 40],
  302: [1, 40],
  303: [1, 40, 60],
  402: [1, 60],
  403: [1, 40, 80],
  503: [1, 60, 100],
  504: [1, 40, 60, 100],
};
export const skillActiveLevels = (star: number, count: number) =>
  ACTIVE_LEVELS[star * 100 + count] ?? [1, 40, 80, 120];

/** Skill levels only change at 6, 7, 8, 9 and 10 stars. */
const firstStarWithSameSkillLevels = (star: number, minStar: number) =>
  star < 6 ? minStar : Math.min(star, TOP_SKILL_STAR);

const attackOf = (baseId: number, star: number) =>
  baseId === 3403 && star > 5 ? 20_036 : HERO_SKILL_ROWS[baseId]![0];

function skillCount(baseId: number, star: number, minStar: number) {
  const [, ...counts] = HERO_SKILL_ROWS[baseId]!;
  return itemAtOrLast(counts, star - minStar);
}

const skillsOf = ({ id, minStar }: HeroBaseCfg, star: number) =>
  buildSkillIds(id, star, skillCount(id, star, minStar));

export const heroSkillIds = (): ReadonlySet<number> =>
  new Set(
    resolve(HeroBaseTable).cfgs.flatMap((base) =>
      Array.from({ length: base.maxStar - base.minStar + 1 }, (_, index) =>
        skillsOf(base, base.minStar + index),
      ).flat(),
    ),
  );

/** Contains each hero with every possible number of stars. */
export class HeroConfigService extends ConfigTable<number, HeroCfg> {
  protected createKeys() {
    return resolve(HeroBaseTable).cfgs.flatMap(({ id, minStar, maxStar }) =>
      Array.from({ length: maxStar - minStar + 1 }, (_, index) => heroStarId(id, minStar + index)),
    );
  }

  protected createConfig(id: number): HeroCfg {
    const baseId = HeroBaseRules.toBaseId(id);
    const star = id % 100;
    const base = resolve(HeroBaseTable).cfg(baseId);
    if (star < base.minStar || star > base.maxStar) throw new Error(`Hero ${baseId} has no star ${star}`);
    const skills = skillsOf(base, star);
    return {
      ...base,
      id,
      baseId,
      star,
      quality: HeroBaseRules.worthToQuality(base.worth),
      icon: HeroBaseRules.genIcon(base, star),
      growthId: growthStarId(star, baseId),
      attackId: attackOf(baseId, star),
      skills,
      activeLevels: skillActiveLevels(star, skills.length),
      minInheritStar: firstStarWithSameSkillLevels(star, base.minStar),
      codex: base.worth >= 0 && (star <= 6 || star === 10),
    };
  }
}
