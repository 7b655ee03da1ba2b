/*
 * Runs a whole battle on the server and packs it into a record. The setups of both sides become
 * numbered fighters, whose state changes while the fight produces its results. Afterwards, the
 * same fighters are converted to role messages, which therefore hold both the initial and the
 * final values. Artifacts act through fighters of their own, which are kept out of the roles.
 */
import {
  BattleArtifactPb,
  BattleMetaPb,
  BattlePb,
  BattleRoleCharacterPb,
  BattleRoleHeroPb,
  BattleRoleMobPb,
  BattleRolePb,
} from '@/alias/battle';
import { resolve } from '@/core/container';
import { AttributeSet } from '@/hero/attributes/attribute-set';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { BattleParty, BattleRoleType, BattleType, LineupPos } from '@/proto-enums';
import { artifactSkillId } from '@/skills/skill-ids';
import type { Random } from '../world/random';
import { world } from '../world/world';
import { type ArtifactFighter, Fight } from './fight';
import { Fighter, type FighterSetup, MAX_ENERGY } from './fighter';

const MAX_ROUND = 15;
const MAX_TRAVEL_ROUND = 30;

export interface ArtifactSetup {
  cfgId: number;
  level: number;
  tier: number;
}

export interface Side {
  fighters: readonly FighterSetup[];
  artifact?: ArtifactSetup;
}

const ROLE_CLASSES = {
  [BattleRoleType.artifact]: BattleRolePb,
  [BattleRoleType.hero]: BattleRoleHeroPb,
  [BattleRoleType.mob]: BattleRoleMobPb,
  [BattleRoleType.character]: BattleRoleCharacterPb,
};

/**
 * The rest pattern copies only own properties, so the values taken from `state` must be instance
 * fields of the fighter, not getters of its class.
 */
function toRolePb({ id, party, setup, ...state }: Fighter) {
  const { cfg, type, level, pos, skillIds, playerId, heroId, npcId, battleScale } = setup;
  const { maxHealth, initHealth, initEnergy, health, energy, statDmg, statHeal } = state;
  // Not every role class declares these fields. The filter below drops the ones that are undefined
  // or that the chosen class lacks.
  const own = { playerId, heroId, npcId, battleScale };
  const kind = ROLE_CLASSES[type];
  return kind.create({
    id,
    type,
    cfgId: cfg.id,
    faction: cfg.faction,
    classType: cfg.classType,
    level,
    party,
    pos,
    maxHealth,
    maxEnergy: MAX_ENERGY,
    initHealth,
    initEnergy,
    skillIds: [...skillIds],
    turn: 0,
    health,
    energy,
    statDmg,
    statHeal,
    ...Object.fromEntries(
      Object.entries(own).filter(([name, value]) => value !== undefined && name in kind.fields),
    ),
  });
}

/**
 * Finds the registered subclass of which `meta` is an instance and returns its tag as the battle
 * type, or undefined if none matches.
 */
const battleTypeOf = (meta: BattleMetaPb) =>
  [...BattleMetaPb.shape.subtypes!.byTag].find(([, subtype]) => meta instanceof subtype)?.[0];

/**
 * Represents an artifact in effects that need an actor. Clients don't show this fighter, so it can have any hero
 * configuration. With a health of 0, it can't be hit, and counterattacks ignore it.
 */
const artifactActor = (party: BattleParty, id: number) =>
  new Fighter(id, party, {
    type: BattleRoleType.artifact,
    cfg: resolve(HeroConfigService).first,
    level: 1,
    pos: LineupPos.pos0,
    attrs: new AttributeSet(),
    skillIds: [],
    health: 0,
  });

/** Simulates a battle and returns its record. Adds the type, id, start time and round limit to `meta`. */
export function simulateBattle(
  meta: BattleMetaPb,
  attackers: Side,
  defenders: Side,
  random: Random = world().random,
): BattlePb {
  const sides = [
    [BattleParty.ATK, attackers],
    [BattleParty.DEF, defenders],
  ] as const;
  const setups = sides.flatMap(([party, { fighters }]) => fighters.map((setup) => [party, setup] as const));
  // Ids start at 1 and attackers come first: with two attackers and three defenders, 1 and 2
  // attack, and 3 to 5 defend.
  const fighters = setups.map(([party, setup], index) => new Fighter(index + 1, party, setup));
  // With a party number p of 0 or more, the id -1 - p is negative, so it can't collide with the
  // ids of the fighters.
  const artifacts: ArtifactFighter[] = sides.flatMap(([party, { artifact }]) =>
    artifact
      ? [
          {
            self: artifactActor(party, -1 - party),
            skillId: artifactSkillId(artifact.cfgId, artifact.tier),
            energy: 0,
          },
        ]
      : [],
  );

  // This changes the caller's object but keeps a type that is already set. The type must be
  // settled before the round limit, which depends on it.
  meta.type ??= battleTypeOf(meta);
  meta.battleId = world().nextId();
  meta.startAt = Date.now();
  meta.maxRound = meta.type === BattleType.travel ? MAX_TRAVEL_ROUND : MAX_ROUND;
  const fight = new Fight(fighters, artifacts, random);
  // The fight must run before the record is created, because the roles and the winner are read
  // from the state that it leaves behind.
  const results = fight.run(meta.maxRound);
  return BattlePb.create({
    meta,
    roles: fighters.map(toRolePb),
    artifacts: sides.flatMap(([party, { artifact }]) =>
      artifact ? [BattleArtifactPb.create({ party, ...artifact, energy: 0, maxEnergy: MAX_ENERGY })] : [],
    ),
    results,
    winner: fight.winner,
  });
}
