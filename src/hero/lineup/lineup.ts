import { makeObservable, observableRef, runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { isDefined } from '@/core/lists';
import { playerStore } from '@/player/player-store';
import { LINEUP_POS_LIST, type LineupPos, type LineupType } from '@/proto-enums';
import type { Hero } from '../hero';
import { heroStore } from '../hero-store';
import { DEFAULT_AVATAR_ID } from '../tables/hero-bag-config';
import { type HeroCfg, HeroConfigService } from '../tables/hero-config';
import { LineupPb } from './messages';
import {
  type Occupant,
  isCharacterHeroId,
  isHeroOccupant,
  isPuppetId,
  puppetCfgIdOf,
  toHeroIdOrNull,
} from './occupant';

export interface LineupMemberView {
  id: string;
  cfg: HeroCfg;
  level: number;
  pos: LineupPos;
  isCharacter?: boolean;
  isPuppet?: boolean;
}

/** Returns the default portrait if `avatarId` is unknown: other players can have a newer client. */
export function avatarCfg(avatarId: number) {
  const table = resolve(HeroConfigService);
  return table.tryCfg(avatarId) ?? table.cfg(DEFAULT_AVATAR_ID);
}

type ListedHero = Pick<Hero, 'id' | 'cfg' | 'level'>;

/** Up to six fighters and their artifact. */
export class Lineup {
  /** The members by slot. Null is a free slot. */
  positions: readonly Occupant[] = LINEUP_POS_LIST.map(() => null);
  artifact: string | null = null;

  constructor(readonly type: LineupType) {
    makeObservable(this, { positions: observableRef, artifact: observableRef });
  }

  static fromPb(record: LineupPb) {
    const lineup = new Lineup(record.type!);
    lineup.update(record);
    return lineup;
  }

  update(record: LineupPb) {
    this.setAll(
      LINEUP_POS_LIST.map((pos) => toHeroIdOrNull(record[`pos${pos}`])),
      toHeroIdOrNull(record.artifact),
    );
  }

  setAll(positions: readonly Occupant[], artifact = this.artifact) {
    runInAction(() => {
      this.positions = positions;
      this.artifact = artifact;
    });
  }

  toPb() {
    const [pos0, pos1, pos2, pos3, pos4, pos5] = this.positions;
    return LineupPb.create({ type: this.type, pos0, pos1, pos2, pos3, pos4, pos5, artifact: this.artifact });
  }

  /** Editors change a copy. The stored lineup only changes after the server has saved the copy. */
  clone() {
    const copy = new Lineup(this.type);
    copy.setAll(this.positions, this.artifact);
    return copy;
  }

  equals(other: Lineup) {
    return this.artifact === other.artifact && this.positions.every((id, pos) => id === other.positions[pos]);
  }

  getHeroId(pos: LineupPos): Occupant {
    return this.positions[pos] ?? null;
  }

  setHeroId(pos: LineupPos, id: Occupant) {
    this.setAll(this.positions.map((before, index) => (index === pos ? id : before)));
  }

  swap(a: LineupPos, b: LineupPos) {
    const { positions } = this;
    const other: { [pos: number]: LineupPos } = { [a]: b, [b]: a };
    this.setAll(positions.map((id, pos) => (pos in other ? positions[other[pos]!]! : id)));
  }

  setArtifactId(artifact: string | null) {
    this.setAll(this.positions, artifact);
  }

  keepOnly(ids: readonly string[]) {
    this.setAll(this.positions.map((id) => (id !== null && ids.includes(id) ? id : null)));
  }

  get isEmpty() {
    return this.positions.every((id) => id === null);
  }

  /** Excludes the character, training dummies and heroes that the player no longer owns. */
  getHeroes() {
    return this.positions.map((id) => heroStore.findById(id)).filter(isDefined);
  }

  /** Ids of the lineup's character and of its heroes that the player still owns. */
  getHeroIds() {
    return this.positions.filter((id) => isCharacterHeroId(id) || heroStore.findById(id)).filter(isDefined);
  }

  /** Pass `heroes` and `character` of another player to show that player's lineup. */
  toViewHeroes(
    heroes: readonly ListedHero[],
    character: { avatarId: number; level: number } = playerStore,
  ): LineupMemberView[] {
    return this.positions.flatMap((id, pos): LineupMemberView | [] => {
      if (id === null) return [];
      if (isCharacterHeroId(id))
        return { id, pos, cfg: avatarCfg(character.avatarId), level: character.level, isCharacter: true };
      if (isPuppetId(id))
        return { id, pos, cfg: resolve(HeroConfigService).cfg(puppetCfgIdOf(id)), level: 1, isPuppet: true };
      const hero = heroes.find((candidate) => candidate.id === id);
      return hero ? { id, pos, cfg: hero.cfg, level: hero.level } : [];
    });
  }

  /**
   * Applies the player's selection of heroes. A single new hero takes the first free slot. If several heroes are new,
   * all heroes are rearranged in the order of selection.
   */
  syncHeroSelection(ids: readonly string[]) {
    const added = ids.filter((id) => !this.positions.includes(id));
    const rearranged = added.length > 1;
    const incoming = [...(rearranged ? ids : added)];
    this.setAll(
      this.positions.map((id) => {
        const stays = id !== null && (!isHeroOccupant(id) || (!rearranged && ids.includes(id)));
        return stays ? id : (incoming.shift() ?? null);
      }),
    );
  }
}
