import { resolve } from '@/core/container';
import { ownEntry } from '@/core/own-entry';
import { isCharacterHeroId } from '@/hero/lineup/occupant';
import { DEFAULT_AVATAR_ID } from '@/hero/tables/hero-bag-config';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { CharacterRules } from '@/player/character/character-rules';
import { CharacterPb } from '@/player/character/messages';
import { BattleRoleType, LINEUP_POS_LIST, LineupPos, LineupType } from '@/proto-enums';
import type { FighterPlan } from '../../fight/fighter';
import type { Side } from '../../fight/make-fight';
import { heroFighter } from '../../fight/sides';
import { heroes } from '../../rules/owned';
import type { Player } from '../../world/world';
import { artifacts } from '../hero/artifacts';
import { lineups } from '../hero/lineups';
import { wornGears } from '../inventory/identified-gear';
import { character } from '../player/character';

const FIRST_ATTACK = 20_001;

/** The player's character as a fighter. */
export function characterFighter(player: Player, pos: LineupPos): FighterPlan {
  const table = resolve(HeroConfigService);
  const build = CharacterRules.buildOf(CharacterPb.create(character(player)), wornGears(player));
  return {
    type: BattleRoleType.character,
    cfg: table.tryCfg(player.profile.avatarId) ?? table.cfg(DEFAULT_AVATAR_ID),
    level: player.profile.level,
    pos,
    attrs: CharacterRules.calcAttrs(build),
    skillIds: [FIRST_ATTACK, ...build.skills],
    playerId: player.id,
  };
}

/** The places of a lineup with their members: a hero's id, the character's, or something of the caller's. */
type Places = { readonly [place in `pos${LineupPos}`]?: string | null };

/** All members of a lineup that can fight, and its artifact. */
export function sideOf(
  player: Player,
  lineup: Places = {},
  artifactId?: string | null,
  others?: (id: string, pos: LineupPos) => FighterPlan | undefined,
): Side {
  const fighters = LINEUP_POS_LIST.flatMap((pos) => {
    const id = lineup[`pos${pos}`];
    if (!id) return [];
    if (isCharacterHeroId(id)) return [characterFighter(player, pos)];
    const hero = ownEntry(heroes(player), id);
    return (hero ? heroFighter(hero, pos, player.id) : others?.(id, pos)) ?? [];
  });
  const artifact = artifacts(player).artifacts.find(({ id }) => id === artifactId);
  return { fighters, ...(artifact && { artifact }) };
}

/** A saved lineup, as it would go into battle now. */
export function playerSide(player: Player, type = LineupType.attack): Side {
  const lineup = lineups(player)[type];
  return sideOf(player, lineup, lineup?.artifact);
}
