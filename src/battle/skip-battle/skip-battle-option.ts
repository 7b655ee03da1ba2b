import { runInAction } from 'mobx';
import { lineupStore } from '@/hero/lineup/lineup-store';
import type { LineupType } from '@/proto-enums';
import { observed } from '@/core/observed';
import { readStored, writeStored } from '@/core/storage';

const SKIP_BATTLE_STORAGE_KEY = 'quarnveil:skip-battle';

/** Whose fights are meant: those of a lineup, or those of the team arena. */
export type SkipBattleSide = LineupType | 'team-arena';

interface SideEntry {
  /** There is somebody to fight. */
  isReady(): boolean;
  /** Lets the player choose them; done when the choice is over, whatever came of it. */
  prepare(): Promise<unknown>;
}

let prepareLineup: (type: LineupType) => Promise<unknown> = async () => {};
let teamArena: SideEntry = { isReady: () => false, prepare: async () => {} };

/** The lineup editor enters itself here. */
export const registerLineupPreparation = (prepare: typeof prepareLineup) => void (prepareLineup = prepare);
export const registerTeamArenaSide = (side: SideEntry) => void (teamArena = side);

const sideOf = (side: SkipBattleSide): SideEntry =>
  side === 'team-arena'
    ? teamArena
    : { isReady: () => !lineupStore.isEmpty(side), prepare: () => prepareLineup(side) };

/** One switch for all modes: whoever repeats fights sees only what comes of them. */
export class SkipBattleOptionStore {
  enabled = readStored(SKIP_BATTLE_STORAGE_KEY) === true;

  constructor() {
    observed(this, 'enabled');
  }

  /** Without anybody to fight, the player is asked for them instead. */
  isEffective(side: SkipBattleSide) {
    return this.enabled && sideOf(side).isReady();
  }

  setEnabled(enabled: boolean) {
    runInAction(() => (this.enabled = enabled));
    writeStored(SKIP_BATTLE_STORAGE_KEY, enabled || null);
  }

  /** Can only be on for a side that is ready to fight, so that is brought about first. */
  async toggle(side: SkipBattleSide, wanted: boolean) {
    const { isReady, prepare } = sideOf(side);
    if (wanted && !isReady()) await prepare();
    this.setEnabled(wanted && isReady());
  }
}

export const skipBattleOption = new SkipBattleOptionStore();
