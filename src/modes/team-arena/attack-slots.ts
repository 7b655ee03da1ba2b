import { runInAction } from 'mobx';
import { LINEUP_POS_LIST, type LineupPos } from '@/proto-enums';
import { observed } from '@/core/observed';
import { TeamArenaSlotPb } from './messages';

/** A fighter of a team: a member's own character, or the hero that the member has brought. */
export interface TeamUnit {
  character: boolean;
  playerId: string;
}

interface HasMembers {
  members?: readonly { playerId?: string | null }[] | null;
}

/** Where the fighters of a team stand. */
export class TeamArenaAttackSlots {
  /** By position; replaced as a whole. */
  units: readonly (TeamUnit | null)[] = LINEUP_POS_LIST.map(() => null);

  constructor() {
    observed(this, 'units');
  }

  /** Side by side: each member's character, then the member's hero. */
  static defaultFromTeam({ members }: HasMembers) {
    const slots = new TeamArenaAttackSlots();
    const pairs = (members ?? []).flatMap(({ playerId }) =>
      [true, false].map((character) => ({ character, playerId: playerId ?? '' })),
    );
    pairs.slice(0, LINEUP_POS_LIST.length).forEach((unit, pos) => slots.set(pos, unit));
    return slots;
  }

  static fromPb(records: readonly TeamArenaSlotPb[]) {
    const slots = new TeamArenaAttackSlots();
    for (const { pos, character, playerId } of records)
      slots.set(pos ?? 0, { character: !!character, playerId: playerId ?? '' });
    return slots;
  }

  toPb() {
    return this.units.flatMap((unit, pos) => (unit ? TeamArenaSlotPb.create({ ...unit, pos }) : []));
  }

  get(pos: LineupPos) {
    return this.units[pos] ?? null;
  }

  set(pos: LineupPos, unit: TeamUnit | null) {
    runInAction(() => (this.units = this.units.map((before, index) => (index === pos ? unit : before))));
  }

  swap(a: LineupPos, b: LineupPos) {
    const other: { [pos: number]: LineupPos } = { [a]: b, [b]: a };
    runInAction(() => (this.units = this.units.map((_, pos) => this.get(other[pos] ?? pos))));
  }
}
