import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { readStored, writeStored } from '@/core/storage';
import { lineupStore } from '@/hero/lineup/lineup-store';
import { teamArenaStore } from '@/modes/team-arena/team-arena-store';
import type { LineupType } from '@/proto-enums';

const SKIP_BATTLE_STORAGE_KEY = 'quarnveil:skip-battle';

/** Who fights in a battle that can be skipped: a lineup of heroes, or the player's team in the team arena. */
export type SkipBattleTeam = LineupType | 'team-arena';

interface TeamEntry {
  /** Whether the player has chosen fighters. */
  isReady(): boolean;
  /** Lets the player choose fighters. Resolves when the dialog closes, even without a choice. */
  prepare(): Promise<unknown>;
}

const TEAM_ARENA: TeamEntry = {
  isReady: () => !!teamArenaStore.team?.members?.length,
  async prepare() {
    const { openTeamArenaCreateDrawer, openTeamArenaEditDrawer } =
      await import('@/modes/team-arena/loadout/loadout-dialog');
    await (teamArenaStore.inTeam ? openTeamArenaEditDrawer() : openTeamArenaCreateDrawer());
  },
};

const lineupEntry = (type: LineupType): TeamEntry => ({
  isReady: () => !lineupStore.isEmpty(type),
  async prepare() {
    const { openLineupEditor } = await import('@/hero-screens/lineup-edit/open-lineup-editor');
    await openLineupEditor(type);
  },
});

const entryOf = (team: SkipBattleTeam) => (team === 'team-arena' ? TEAM_ARENA : lineupEntry(team));

/** If enabled, all game modes only show the results of battles. */
export class SkipBattleOptionStore {
  enabled = readStored(SKIP_BATTLE_STORAGE_KEY) === true;

  constructor() {
    makeFieldsObservable(this, 'enabled');
  }

  /**
   * Whether the battles of this team are skipped. False while the team is empty: the player must choose its fighters
   * first.
   */
  shouldSkip(team: SkipBattleTeam) {
    return this.enabled && entryOf(team).isReady();
  }

  setEnabled(enabled: boolean) {
    runInAction(() => (this.enabled = enabled));
    writeStored(SKIP_BATTLE_STORAGE_KEY, enabled || null);
  }

  /** Battles can only be skipped if there are fighters, so let the player choose them first. */
  async toggle(team: SkipBattleTeam, enabled: boolean) {
    const { isReady, prepare } = entryOf(team);
    if (enabled && !isReady()) await prepare();
    this.setEnabled(enabled && isReady());
  }
}

export const skipBattleOption = new SkipBattleOptionStore();
