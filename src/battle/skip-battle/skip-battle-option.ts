import { runInAction } from 'mobx';
import { observed } from '@/core/observed';
import { readStored, writeStored } from '@/core/storage';
import { lineupStore } from '@/hero/lineup/lineup-store';
import { teamArenaStore } from '@/modes/team-arena/team-arena-store';
import type { LineupType } from '@/proto-enums';

const SKIP_BATTLE_STORAGE_KEY = 'quarnveil:skip-battle';

/** The side whose fights are skipped: that of a lineup, or that of the team arena. */
export type SkipBattleSide = LineupType | 'team-arena';

interface SideEntry {
  /** The side has fighters. */
  isReady(): boolean;
  /** Lets the player choose the fighters; done when the choice is over, whatever came of it. */
  prepare(): Promise<unknown>;
}

const TEAM_ARENA: SideEntry = {
  isReady: () => !!teamArenaStore.team?.members?.length,
  async prepare() {
    const { openTeamArenaCreateDrawer, openTeamArenaEditDrawer } =
      await import('@/modes/team-arena/loadout/loadout-dialog');
    await (teamArenaStore.inTeam ? openTeamArenaEditDrawer() : openTeamArenaCreateDrawer());
  },
};

const lineupSide = (type: LineupType): SideEntry => ({
  isReady: () => !lineupStore.isEmpty(type),
  async prepare() {
    const { openLineupEditor } = await import('@/hero-screens/lineup-edit/open-lineup-editor');
    await openLineupEditor(type);
  },
});

const sideOf = (side: SkipBattleSide) => (side === 'team-arena' ? TEAM_ARENA : lineupSide(side));

/** One switch for all modes: players who repeat fights see only their results. */
export class SkipBattleOptionStore {
  enabled = readStored(SKIP_BATTLE_STORAGE_KEY) === true;

  constructor() {
    observed(this, 'enabled');
  }

  /** Skips nothing while the side has no fighters: the player is then asked to choose them. */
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
