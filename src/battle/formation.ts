import { BACK_POSITIONS, FRONT_POSITIONS } from '@/hero/lineup/occupant';
import { BattleType, LineupPos } from '@/proto-enums';

export enum BattleFormation {
  /** Two slots in front, four behind. An empty slot leaves a gap on the screen. */
  standard = 0,
  single = 1,
  /** One fighter in front, two behind. */
  triangle = 2,
}

type Placed = readonly { readonly pos: LineupPos }[];

const occupied = (positions: readonly LineupPos[], members: Placed) =>
  positions.filter((pos) => members.some((member) => member.pos === pos));

export function battleFormationOf(members: Placed, battleType?: BattleType | null): BattleFormation {
  if (battleType === BattleType.guildBoss) return BattleFormation.triangle;
  if (battleType === BattleType.worldBoss || battleType === BattleType.travel) return BattleFormation.single;
  const [front, back] = [FRONT_POSITIONS, BACK_POSITIONS].map((row) => occupied(row, members).length);
  if (front! + back! === 1) return BattleFormation.single;
  return front === 1 && back === 2 ? BattleFormation.triangle : BattleFormation.standard;
}

/** Returns the slots to draw in each row. */
export const formationRows = (formation: BattleFormation, members: Placed) =>
  formation === BattleFormation.standard
    ? { front: FRONT_POSITIONS, back: BACK_POSITIONS }
    : { front: occupied(FRONT_POSITIONS, members), back: occupied(BACK_POSITIONS, members) };

export const sortRolesByPos = <T extends { pos: LineupPos }>(roles: readonly T[]): T[] =>
  roles.toSorted((a, b) => a.pos - b.pos);
