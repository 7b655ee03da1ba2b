/*
 * Leads from a condition to the page where the player can work on it. The condition is split into
 * its parts, innermost first, and the first part whose type has an entry in the table decides the
 * page. For an "and" of several tasks, that is the first task in the list that has a page.
 * Combining types such as `and` have no entry themselves, so they never hide the page of a later
 * part.
 */
import { ROUTES } from '@/core/routes';
import { CondType } from '@/proto-enums';
import type { Cond } from './cond';
import { flattenCond } from './flatten';

/** The pages where the player can make progress on a condition. */
const COND_ROUTES: { readonly [type in CondType]?: string } = {
  [CondType.arenaScore]: ROUTES.TABS_ARENA,
  [CondType.arenaTimes]: ROUTES.TABS_ARENA,
  [CondType.bountyClaimed]: ROUTES.TABS_BOUNTY,
  [CondType.campaignLevel]: ROUTES.TABS_CAMPAIGN,
  [CondType.dailyQuest]: ROUTES.TABS_DAILY_QUEST,
  [CondType.gearForge]: ROUTES.TABS_FORGE,
  [CondType.expeditionStage]: ROUTES.TABS_EXPEDITION,
  [CondType.expeditionTimes]: ROUTES.TABS_EXPEDITION,
  [CondType.fastLoot]: ROUTES.TABS_CAMPAIGN,
  [CondType.friendshipSent]: `${ROUTES.TAB_SOCIAL}?tab=friends`,
  [CondType.guildDonate]: ROUTES.TABS_GUILD,
  [CondType.heroFuse]: ROUTES.TAB_HERO,
  [CondType.heroAscend]: ROUTES.TAB_HERO,
  [CondType.heroGem]: ROUTES.TAB_HERO,
  [CondType.heroLevel]: ROUTES.TAB_HERO,
  [CondType.heroSummon]: `${ROUTES.TABS_SUMMON}?tab=normal`,
  [CondType.heroTotal]: ROUTES.TABS_SUMMON,
  [CondType.lootTimes]: ROUTES.TABS_CAMPAIGN,
  [CondType.vipExp]: ROUTES.TABS_DIAMOND_STORE,
  [CondType.shopBuy]: ROUTES.TABS_STORE,
  [CondType.towerLevel]: ROUTES.TABS_TOWER,
  [CondType.trialTimes]: ROUTES.TABS_TRIAL,
  [CondType.wheelTimes]: ROUTES.TABS_WHEEL,
  [CondType.guildBossTimes]: ROUTES.TABS_GUILD_BOSS,
};

/** Finds the page where the player can make progress on a condition. Returns an array with one page or none. */
export const CondRouteResolver = {
  resolveRoutes(cond?: Cond | null): string[] {
    // Without a condition the list of parts is empty, so the result is empty too.
    for (const { type } of flattenCond(cond)) {
      // Compares with null instead of testing for truthiness, so that an enum value of 0 would
      // still be looked up.
      const route = type != null && COND_ROUTES[type];
      if (route) return [route];
    }
    return [];
  },
};
