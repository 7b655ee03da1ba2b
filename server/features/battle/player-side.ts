/*
 * Turns a player's stored lineup into the side that a battle needs. `playerSide` picks the lineup
 * by type, `sideOf` resolves the id in each slot to a fighter, and `withArtifact` finally adds the
 * artifact's attributes to those fighters. Attributes are calculated anew from the player's
 * current data on each call, so a side shows the state at the moment it was built.
 */
import { resolve } from '@/core/container';
import { ownEntry } from '@/core/own-entry';
import { ArtifactLevelConfig } from '@/hero/artifact/tables/artifact-growth';
import { ArtifactConfig } from '@/hero/artifact/tables/artifact-table';
import { withSource } from '@/hero/attributes/attr-delta';
import { Hero } from '@/hero/hero';
import { calcHeroAttrs } from '@/hero/hero-attrs';
import { isCharacterHeroId } from '@/hero/lineup/occupant';
import type { HeroPb } from '@/hero/messages';
import { DEFAULT_AVATAR_ID } from '@/hero/tables/hero-bag-config';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { CharacterRules } from '@/player/character/character-rules';
import { CharacterPb } from '@/player/character/messages';
import { AttrSource, BattleRoleType, LINEUP_POS_LIST, LineupPos, LineupType } from '@/proto-enums';
import type { FighterSetup } from '../../fight/fighter';
import { skillIdsOf } from '../../fight/mob-fighter';
import type { ArtifactSetup, Side } from '../../fight/simulate-battle';
import { heroes } from '../../rules/owned';
import type { Player } from '../../world/world';
import { guildBuffRecords } from '../guild/guild-funds';
import { artifacts } from '../hero/artifacts';
import { lineups } from '../hero/lineups';
import { wornGears } from '../inventory/identified-gear';
import { character } from '../player/character';

/**
 * Comes first in the character's skill list, ahead of the skills that the build provides.
 */
const CHARACTER_ATTACK_ID = 20_001;

/**
 * The character is not a stored hero: its level comes from the profile, its attributes and skills
 * come from the build, and the fighter has no `heroId`. An avatar id without a config falls back
 * to the default avatar instead of failing.
 */
export function characterFighter(player: Player, pos: LineupPos): FighterSetup {
  const table = resolve(HeroConfigService);
  const build = CharacterRules.buildOf(CharacterPb.create(character(player)), wornGears(player));
  return {
    type: BattleRoleType.character,
    cfg: table.tryCfg(player.profile.avatarId) ?? table.cfg(DEFAULT_AVATAR_ID),
    level: player.profile.level,
    pos,
    attrs: CharacterRules.calcAttrs(build),
    skillIds: [CHARACTER_ATTACK_ID, ...build.skills],
    playerId: player.id,
  };
}

/** The attributes include equipment and guild buffs. */
export function heroFighter(player: Player, record: HeroPb, pos: LineupPos): FighterSetup {
  const hero = Hero.fromPb(record);
  const { cfg, level } = hero;
  return {
    type: BattleRoleType.hero,
    cfg,
    level,
    pos,
    attrs: calcHeroAttrs(hero, guildBuffRecords(player)),
    skillIds: skillIdsOf(cfg, level),
    playerId: player.id,
    heroId: hero.id,
  };
}

/**
 * Tier bonuses add up: at tier 3 the bonuses for tiers 1, 2 and 3 count together, and one for tier
 * 4 adds nothing. They come on top of the attributes for the artifact's level.
 */
const artifactAttrs = ({ cfgId, level, tier }: ArtifactSetup) =>
  withSource(AttrSource.artifact, [
    ...resolve(ArtifactLevelConfig).of(cfgId, level).attrs,
    ...resolve(ArtifactConfig)
      .cfg(cfgId)
      .attrs.flatMap((bonus) => (tier >= bonus.tier ? bonus.attrs : [])),
  ]);

/** Adds the artifact and its attributes, which apply to all fighters except training dummies (`mob`). */
export function withArtifact(fighters: readonly FighterSetup[], artifact?: ArtifactSetup): Side {
  if (!artifact) return { fighters };
  // This changes the `attrs` of the given fighters in place. Passing the same fighters twice would
  // add the artifact twice, so call it once for newly built fighters.
  for (const { type, attrs } of fighters)
    if (type !== BattleRoleType.mob) attrs.addTraced(artifactAttrs(artifact));
  return { fighters, artifact };
}

/** The id of the fighter in each slot: a hero, a training dummy (puppet) or the player's own character. */
type Slots = { readonly [slot in `pos${LineupPos}`]?: string | null };

/**
 * Pass `createPuppet` only where training dummies are allowed. Without it, an id that is neither
 * the character nor an owned hero leaves its slot empty instead of causing an error.
 */
export function sideOf(
  player: Player,
  lineup: Slots = {},
  artifactId?: string | null,
  createPuppet?: (id: string, pos: LineupPos) => FighterSetup | undefined,
): Side {
  // Empty slots are skipped, so the index in this list is not the slot. With only slots 1 and 4
  // filled there are two fighters, and their `pos` still says 1 and 4.
  const fighters = LINEUP_POS_LIST.flatMap((pos) => {
    const id = lineup[`pos${pos}`];
    if (!id) return [];
    if (isCharacterHeroId(id)) return [characterFighter(player, pos)];
    // Owned heroes are tried first, so `createPuppet` is asked only about ids that the player does
    // not own.
    const hero = ownEntry(heroes(player), id);
    return (hero ? heroFighter(player, hero, pos) : createPuppet?.(id, pos)) ?? [];
  });
  // An artifact id that the player does not own finds nothing, and the side then fights without an
  // artifact.
  return withArtifact(
    fighters,
    artifacts(player).artifacts.find(({ id }) => id === artifactId),
  );
}

/**
 * A lineup that was never saved becomes the empty default of `sideOf`. The result then has no
 * fighters, which callers must check before they start a fight.
 */
export function playerSide(player: Player, type = LineupType.attack): Side {
  const lineup = lineups(player)[type];
  return sideOf(player, lineup, lineup?.artifact);
}
