/*
 * Stores one lineup per type for each player and handles the requests to list them and to replace
 * one. An update is checked completely before it overwrites the stored lineup, and then the combat
 * power is pushed.
 */
import { ownEntry } from '@/core/own-entry';
import { LineupListRequest, LineupListResponse, LineupPb, LineupUpdateRequest } from '@/hero/lineup/messages';
import { isCharacterHeroId, toHeroIdOrNull } from '@/hero/lineup/occupant';
import { ErrorCode, LINEUP_POS_LIST, LineupType } from '@/proto-enums';
import { heroes } from '../../rules/owned';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { definePlayerData } from '../../world/world';
import { pushCombatPower } from '../battle/combat-power';
import { artifacts } from './artifacts';

type Stored = Partial<LineupPb> & { type: LineupType };

/**
 * The starting attack lineup takes the last three hero ids in key order, last one first: from a,
 * b, c, d it takes d, c, b. With fewer heroes, the remaining positions stay undefined.
 */
export const lineups = definePlayerData<Partial<Record<LineupType, Stored>>>('lineups', (player) => {
  const [pos2, pos3, pos4] = Object.keys(heroes(player)).reverse();
  return { [LineupType.attack]: { type: LineupType.attack, pos0: '0', pos2, pos3, pos4 } };
});

/**
 * Positions without a hero id give an empty array, which `flatMap` drops.
 */
const heroIdsOf = (lineup: Partial<LineupPb>) =>
  LINEUP_POS_LIST.flatMap((pos) => toHeroIdOrNull(lineup[`pos${pos}`]) ?? []);

route(LineupListRequest, (player) =>
  LineupListResponse.create({
    lineups: Object.values(lineups(player)).map((lineup) => LineupPb.create(lineup)),
  }),
);

route(LineupUpdateRequest, (player, { lineup }) => {
  if (lineup?.type == null || !(lineup.type in LineupType)) return refuse(ErrorCode.BAD_REQUEST);
  const ids = heroIdsOf(lineup);
  // Lineups of other types may be empty.
  if (!ids.length && lineup.type === LineupType.attack) refuse(ErrorCode.LINEUP_CANNOT_BE_EMPTY);
  if (new Set(ids).size < ids.length) refuse(ErrorCode.LINEUP_DUPLICATED_HERO);
  if (ids.some((id) => !isCharacterHeroId(id) && !ownEntry(heroes(player), id)))
    refuse(ErrorCode.HERO_NOT_FOUND);
  const { type, pos0, pos1, pos2, pos3, pos4, pos5 } = lineup;
  // An artifact that the player doesn't own is dropped without refusing the update.
  const artifact = artifacts(player).artifacts.find(({ id }) => id === lineup.artifact)?.id;
  lineups(player)[type] = { type, artifact, pos0, pos1, pos2, pos3, pos4, pos5 };
  pushCombatPower(player);
});
