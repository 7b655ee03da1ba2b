import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { LINEUP_POS_LIST, type LineupPos } from '@/proto-enums';
import { TeamArenaSlotPb } from './messages';

/** A fighter of a team: the character or the hero of a member. */
interface TeamUnit {
  character: boolean;
  playerId: string;
}

interface HasMembers {
  members?: readonly { playerId?: string | null }[] | null;
}

export class TeamArenaAttackSlots {
  /** Indexed by `LineupPos`. Changes replace the whole array. */
  units: readonly (TeamUnit | null)[] = LINEUP_POS_LIST.map(() => null);

  constructor() {
    makeFieldsObservable(this, 'units');
  }

  /** Places each member's character and chosen hero side by side. */
  static defaultFromTeam(team: HasMembers) {
    return new TeamArenaAttackSlots().complete(team);
  }

  static fromPb(records: readonly TeamArenaSlotPb[]) {
    const slots = new TeamArenaAttackSlots();
    for (const { pos, character, playerId } of records)
      slots.set(pos ?? 0, { character: !!character, playerId: playerId ?? '' });
    return slots;
  }

  /** Removes members who have left, and puts new ones into the free slots. */
  complete({ members }: HasMembers) {
    const unplaced = (members ?? []).flatMap(({ playerId }) =>
      [true, false].map((character) => ({ character, playerId: playerId ?? '' })),
    );
    const takeUnplaced = (unit: TeamUnit | null) => {
      const index = unplaced.findIndex(
        ({ character, playerId }) => character === unit?.character && playerId === unit.playerId,
      );
      return index < 0 ? null : unplaced.splice(index, 1)[0]!;
    };
    const remaining = this.units.map(takeUnplaced);
    runInAction(() => (this.units = remaining.map((unit) => unit ?? unplaced.shift() ?? null)));
    return this;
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
