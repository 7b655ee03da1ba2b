/*
 * Computes the enemies of a battle from a group id. The id's range selects the game mode, and its
 * offset from the mode's base is the stage, floor or boss index that drives stars, level and
 * bonuses. Except for world bosses, heroes are drawn from a pool that depends on the stars, with a
 * seed made of group id and slot, so the same id and pool give the same enemies. `MobGroupConfig`
 * offers the result as a config table.
 */
import { ConfigTable } from '@/core/config-table';
import { resolve } from '@/core/container';
import { SeededRandom } from '@/core/seeded-random';
import {
  type AttrDelta,
  attackBonus,
  healthBonus,
  healthFlat,
  withSource,
} from '@/hero/attributes/attr-delta';
import { HeroCategoryTable } from '@/hero/tables/hero-categories';
import { AttrSource, HeroCategory, LINEUP_POS_LIST, LineupPos } from '@/proto-enums';
import type { HeroCategoryEntry } from '@/rules/commands';
import { GAME_LIMITS } from '@/rules/game-limits';

interface MobCfg {
  /** The group's id * 100 + the group's stars. All enemies of a group have the same id. */
  id: number;
  heroId: number;
  level: number;
  star: number;
  pos: LineupPos;
  attrs: readonly AttrDelta[];
  /** Display size in battles; 1 is normal. */
  battleScale?: number;
}

interface MobGroup {
  id: number;
  cfgs: readonly MobCfg[];
}

const { campaign, tower, guild, solitary, worldBoss, mob } = GAME_LIMITS;
const POOLS = [
  HeroCategory.star1,
  HeroCategory.star2,
  HeroCategory.star3,
  HeroCategory.star4,
  HeroCategory.star5,
  HeroCategory.star6,
];

/**
 * Stars above 6 share the last pool, e.g. 9 stars give min(9, 6) - 1 = 5. The version filter keeps
 * out heroes added later, which could otherwise change what a seed draws.
 */
const poolOf = (star: number, version: number) =>
  resolve(HeroCategoryTable)
    .getCfgs(POOLS[Math.min(star, POOLS.length) - 1]!)
    .filter((hero) => hero.version <= version);

/** Must return the same hero as the server for the same group and slot. */
const pick = (groupId: number, slot: number, pool: readonly HeroCategoryEntry[]) =>
  SeededRandom.randomOne(groupId * 100 + slot, pool).id;

const mobAttrs = (...deltas: AttrDelta[]) => withSource(AttrSource.mob, deltas);

/**
 * Enemies have one star at stage 1, and one more each time the square root of the stage number has grown by `step`, up
 * to 10.
 */
const starAt = (squareRoot: number, step: number) => Math.min(10, Math.floor((squareRoot - 1) / step) + 1);

type Place = Pick<MobCfg, 'heroId' | 'pos'> & Partial<MobCfg>;
/**
 * Members are spread last, so their own `attrs` replace the empty default. Level and stars apply
 * to the whole group unless a member brings its own.
 */
const group = (id: number, star: number, level: number, members: readonly Place[]): MobGroup => ({
  id,
  cfgs: members.map((member) => ({ id: id * 100 + star, level, star, attrs: [], ...member })),
});

/**
 * Inclusive: stage 300 still draws from the weaker heroes, stage 301 from the full pool.
 */
const WEAKER_HEROES_UP_TO = 300;
const WEAKER_WORTH = 6000;

function genCampaignMob(id: number): MobGroup {
  const stage = id - mob.campaignBase;
  // The + 1 gives stage 0 one star. Without it, the result would be 0 stars, for which there is no
  // pool.
  const star = starAt(Math.sqrt(stage + 1), 2);
  const pool = poolOf(star, mob.campaignVersion).filter(
    ({ worth }) => stage > WEAKER_HEROES_UP_TO || worth < WEAKER_WORTH,
  );
  // Levels grow by 0.2 per stage, by 0.6 after stage 200 and by 1.2 after stage 400. Stage 500
  // gives 1 + floor(100 + 120 + 60) = 281.
  const level =
    1 + Math.floor(stage * 0.2 + Math.max(0, (stage - 200) * 0.4) + Math.max(0, (stage - 400) * 0.6));
  const attrs = stage >= 300 && stage % 10 === 0 ? mobAttrs(healthBonus(0.5), attackBonus(0.5)) : [];
  // Stages 1 to 5 have one enemy, 6 to 10 two, and so on up to six from stage 26.
  const places = LINEUP_POS_LIST.slice(0, Math.min(6, Math.ceil(stage / 5)));
  return group(
    id,
    star,
    level,
    places.map((pos) => ({ heroId: pick(id, pos, pool), pos, attrs })),
  );
}

const TOWER_EXCEPTION = 1290;

export function getTowerMobDeltas(floor: number) {
  // The formula below would give this floor 1 + 0.02 * 290 = 6.8 for both bonuses.
  if (floor === TOWER_EXCEPTION) return mobAttrs(healthBonus(3), attackBonus(0.2));
  const bonus = 1 + 0.02 * Math.max(0, floor - 1000);
  return mobAttrs(healthBonus(bonus), attackBonus(bonus));
}

/** On every fifth floor, all enemies are the same hero. On the floor before, there are only two different heroes. */
function towerSlot(floor: number, pos: LineupPos) {
  // The slot is part of the seed, so equal slots draw the same hero. On floor 4, the first two
  // positions use slot 0 and the others slot 1; two slots can still happen to draw the same hero.
  if (floor % 5 === 0) return 0;
  return floor % 5 === 4 ? Number(pos > LineupPos.pos1) : pos;
}

function genTowerMob(id: number): MobGroup {
  const floor = id - mob.towerBase;
  const star = starAt(Math.sqrt(floor), 4);
  const pool = poolOf(star, mob.towerVersion);
  // One level per four floors, then one per floor. The parts join without a jump: floor 1199 gives
  // floor(300.75) = 300, and floor 1200 gives 1200 - 900 = 300.
  const level = floor < 1200 ? Math.floor(1 + floor / 4) : floor - 900;
  const attrs = getTowerMobDeltas(floor);
  return group(
    id,
    star,
    level,
    LINEUP_POS_LIST.map((pos) => ({ heroId: pick(id, towerSlot(floor, pos), pool), pos, attrs })),
  );
}

/** The health of guild bosses grows from 1 million to 2 billion, more slowly after boss 80. */
export const getBossHpByIndex = (index: number) =>
  index <= 80
    ? 999_973 * (400_000_000 / 999_973) ** ((index - 1) / 79)
    : 400_000_000 * (1_999_999_997 / 400_000_000) ** ((index - 80) / 120);

function genGuildBossMob(id: number): MobGroup {
  const index = id - mob.guildBossBase;
  // Not limited to 10 as in `starAt`: boss 200 has 3 + 20 = 23 stars and draws from the last pool.
  const star = 3 + Math.ceil(index / 10);
  const pool = poolOf(star, mob.guildBossVersion);
  // Each of the three enemies gets the full health for this index; it isn't divided among them.
  // Their attack bonuses are 0, 0.002 and 0.004.
  return group(
    id,
    star,
    20 + index,
    [LineupPos.pos0, LineupPos.pos2, LineupPos.pos5].map((pos, slot) => ({
      heroId: pick(id, slot, pool),
      pos,
      battleScale: 1.3,
      attrs: mobAttrs(healthFlat(getBossHpByIndex(index)), attackBonus(0.002 * slot)),
    })),
  );
}

function genSolitaryMob(id: number): MobGroup {
  const stage = id - mob.solitaryBase;
  // Stage 100 gives floor((10 - 1) / 2.5) + 1 = 4 stars.
  const star = starAt(Math.sqrt(stage), 2.5);
  const bonus = healthBonus(1 + 0.02 * Math.max(0, stage - 500));
  const heroId = pick(id, 0, poolOf(star, mob.solitaryVersion));
  return group(id, star, 1 + stage, [{ heroId, pos: LineupPos.pos0, attrs: mobAttrs(bonus, bonus) }]);
}

const WORLD_BOSS_HEROES: Readonly<Record<number, number>> = { 1: 320_706, 2: 530_206 };

function genWorldBossMob(id: number): MobGroup {
  const index = id - mob.worldBossBase;
  const heroId = WORLD_BOSS_HEROES[index];
  // The range check in `createConfig` lets through any id of the mode, so an index without a hero
  // has to be rejected here.
  if (!heroId) throw new Error(`Unknown world boss mob index: ${index}`);
  const attrs = mobAttrs(healthFlat(100_000_000), attackBonus(0.1));
  return group(id, 6, 300, [{ heroId, pos: LineupPos.pos0, battleScale: 2.2, attrs }]);
}

/** The mob groups of a game mode have the ids `base` + 1 to `base` + `count`. */
const MODES: readonly [base: number, count: number, generate: (id: number) => MobGroup][] = [
  [mob.campaignBase, campaign.maxLevel, genCampaignMob],
  [mob.towerBase, tower.maxLevel, genTowerMob],
  [mob.guildBossBase, guild.bossCount, genGuildBossMob],
  [mob.solitaryBase, solitary.maxLevel, genSolitaryMob],
  [mob.worldBossBase, worldBoss.bossCount, genWorldBossMob],
];
/**
 * Also the upper limit for a mode's `count`: keys beyond it would fall outside the range that
 * `createConfig` assigns to the mode.
 */
const IDS_PER_MODE = 10_000;

/** Mob groups aren't stored, but generated from their id. */
export class MobGroupConfig extends ConfigTable<number, MobGroup> {
  protected createKeys() {
    return MODES.flatMap(([base, count]) => Array.from({ length: count }, (_, index) => base + index + 1));
  }

  protected createConfig(id: number): MobGroup {
    // Tests the range, not `count`, so ids that aren't keys can still produce a group.
    const mode = MODES.find(([base]) => base <= id && id < base + IDS_PER_MODE);
    if (!mode) throw new Error(`Unknown mob group id: ${id}`);
    return mode[2](id);
  }
}
