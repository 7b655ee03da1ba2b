/*
 * Connects the team arena to the hero-use and skip-battle modules when it is imported. The dialogs
 * are imported on demand, so registering doesn't load the loadout UI; `prepare` opens the edit or
 * create drawer, depending on membership.
 */
import { registerTeamArenaSide } from '@/battle/skip-battle/skip-battle-option';
import { registerTeamHero } from '@/hero/hero-use';
import { isHeroInTeamArena } from './team';
import { teamArenaStore } from './team-arena-store';

const loadouts = () => import('./loadout/loadout-dialog');

registerTeamHero(isHeroInTeamArena, async () => (await loadouts()).openTeamArenaEditDrawer());

registerTeamArenaSide({
  isReady: () => !!teamArenaStore.team?.members?.length,
  async prepare() {
    const { openTeamArenaCreateDrawer, openTeamArenaEditDrawer } = await loadouts();
    await (teamArenaStore.inTeam ? openTeamArenaEditDrawer() : openTeamArenaCreateDrawer());
  },
});
