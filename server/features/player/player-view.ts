/*
 * Answers a request for another player's profile with their attack lineup, the heroes in it, worn
 * gear, mount and guild buffs. Ids are collected first from the lineup and the character, then
 * looked up among what the viewed player owns. Places without an owned asset are left out.
 */
import { ownEntry } from '@/core/own-entry';
import { toHeroIdOrNull } from '@/hero/lineup/occupant';
import { PlayerViewRequest, PlayerViewResponse } from '@/player/messages';
import { GEAR_TYPE_LIST, GearType, LINEUP_POS_LIST, LineupType } from '@/proto-enums';
import { heroes, mounts } from '../../rules/owned';
import { route } from '../../wire/routes';
import { guildBuffRecords } from '../guild/guild-funds';
import { lineups } from '../hero/lineups';
import { identifiedGears } from '../inventory/identified-gear';
import { character } from './character';
import { findPlayer, viewOf } from './player';

/** Other players don't see which heroes and gear the owner has locked. */
export const withoutLock = <T extends { locked?: boolean | null }>(asset: T) => ({ ...asset, locked: false });

// The requesting player is ignored; every value comes from the player with the given id.
route(PlayerViewRequest, (_, { id }) => {
  const viewed = findPlayer(id);
  const own = character(viewed);
  const lineup = lineups(viewed)[LineupType.attack];
  // Without an attack lineup each position is undefined, so no hero is found and the list stays
  // empty.
  const members = LINEUP_POS_LIST.map((pos) => toHeroIdOrNull(lineup?.[`pos${pos}`]));
  // GearType[slot] turns the enum number back into its name, which is also the character's field:
  // GearType.weapon reads own.weapon.
  const worn = GEAR_TYPE_LIST.map((slot) => own[GearType[slot] as keyof typeof GearType]);
  return PlayerViewResponse.create({
    player: viewOf(viewed),
    lineup,
    heroes: members.flatMap((hero) => ownEntry(heroes(viewed), hero) ?? []).map(withoutLock),
    character: own,
    gears: worn.flatMap((gear) => ownEntry(identifiedGears(viewed), gear) ?? []).map(withoutLock),
    mount: ownEntry(mounts(viewed), own.mount),
    guildBuffs: guildBuffRecords(viewed),
  });
});
