/*
 * Maps route names to loader functions that produce the page components. Apart from the login
 * entry, which resolves to a component imported above, a loader holds its dynamic `import()`
 * inside the arrow function, so building this table starts no download; calling the loader does.
 * The game routes are built by walking the keys, filtering them by the path in `ROUTES`, so an
 * entry added here can become a route without a second list. `LazyComponent` wraps a loader and
 * remembers its promise, because the loaders themselves keep no state.
 */
import type { ComponentType } from 'react';
import type { RouteName } from '@/core/routes';
import { LoginPage } from './account/login/login-page';

/**
 * Takes no arguments, so whoever holds a loader can simply call it again: `LazyComponent` does so
 * after a rejected load. The resolved component is rendered without props, as `<Component />`, so
 * a page has to get its input from elsewhere, such as the URL, a context or a store.
 */
export type PageLoader = () => Promise<ComponentType>;

/** The code of each page is downloaded when the page is first shown. */
export const PAGES = {
  // `import()` resolves to the whole module, and the loader picks one named export from it, so
  // callers receive the component itself and not a `{ default }` object. If the import fails, the
  // async function rejects with the same error, which lets the caller offer a retry.
  PAGE_APP_UPDATE: async () => (await import('./update/app-update-page')).AppUpdatePage,
  PAGE_AUTH_CALLBACK: async () => (await import('./account/login/auth-callback-page')).AuthCallbackPage,
  // Shares its module with `TABS_SETTINGS_CHANGELOG`, which picks a different export. Once either
  // entry has loaded the module, the other one reuses it.
  PAGE_CHANGELOG: async () => (await import('./update/changelog-pages')).ChangelogPage,
  // `AppRouter` opens this route when an access or permission error arrives on the event bus. It
  // shares a module with the 404 page, so loading one brings in the code of both.
  PAGE_ERROR_403: async () => (await import('./http-error-pages')).Error403Page,
  PAGE_ERROR_404: async () => (await import('./http-error-pages')).Error404Page,
  // The login page isn't downloaded separately, because other pages need most of its code, too.
  PAGE_LOGIN: async () => LoginPage,
  PAGE_PLAYER_CREATE: async () => (await import('./account/login/player-create-page')).PlayerCreatePage,

  // The prefix of a key doesn't decide where a page is mounted. `GAME_ROUTES` looks up the path in
  // `ROUTES` and takes the page only if that path lies below `ROOT_GAME_TABS`.
  GAME_BATTLE: async () => (await import('@/battle/screens/battle-page')).BattlePage,
  TAB_ADVENTURE: async () => (await import('@/adventure/screens/adventure-page')).AdventurePage,
  TAB_BAG: async () => (await import('@/inventory/bag/bag-page')).BagPage,
  TAB_CHARACTER: async () => (await import('@/hero-screens/character/character-page')).CharacterPage,
  TAB_HERO: async () => (await import('@/hero-screens/heroes-page/hero-page')).HeroPage,
  // The router falls back to this page when the player goes back and there is no earlier page.
  // `GamePage` also shows it before the data stores are ready.
  TAB_HOME: async () => (await import('./home/home-page')).HomePage,
  TAB_SOCIAL: async () => (await import('@/social/page/social-page')).SocialPage,
  TABS_ACHIEVEMENT: async () =>
    (await import('@/quests/achievement/screens/achievement-page')).AchievementPage,
  TABS_ARENA: async () => (await import('@/modes/arena/screens/arena-page')).ArenaPage,
  TABS_ARENA_HUB: async () => (await import('@/modes/arena/screens/arena-hub-page')).ArenaHubPage,
  TABS_ARTIFACT: async () => (await import('@/hero-screens/artifact/artifact-page')).ArtifactPage,
  TABS_AUCTION: async () => (await import('@/shops/auction/screens/auction-page')).AuctionPage,
  TABS_BATTLE_PASS: async () =>
    (await import('@/quests/battle-pass/screens/battle-pass-page')).BattlePassPage,
  TABS_BOUNTY: async () => (await import('@/quests/bounty/screens/bounty-page')).BountyPage,
  TABS_CAMPAIGN: async () => (await import('@/modes/campaign/screens/campaign-page')).CampaignPage,
  TABS_COMMUNITY: async () => (await import('@/community/screens/community-page')).CommunityPage,
  TABS_COMMUNITY_MEDIA_MOD: async () =>
    (await import('@/community/moderation/media-moderation-page')).CommunityMediaModerationPage,
  TABS_COMMUNITY_MINE: async () =>
    (await import('@/community/screens/community-mine-page')).CommunityMinePage,
  TABS_COMMUNITY_POST: async () => (await import('@/community/post/post-page')).CommunityPostPage,
  TABS_DAILY_QUEST: async () => (await import('@/quests/daily/screens/daily-quest-page')).DailyQuestPage,
  TABS_DIAMOND_STORE: async () =>
    (await import('@/shops/payment/screens/diamond-store-page')).DiamondStorePage,
  TABS_EVENT: async () => (await import('@/quests/event/screens/event-page')).EventPage,
  // Seven event entries take their component from `staged-event-pages`, so the first of them to
  // load also brings the code of the other six. Moving one of these pages to another module means
  // changing its import path here.
  TABS_EVENT_BEGINNER_SUMMON: async () =>
    (await import('@/quests/event/screens/staged-event-pages')).BeginnerSummonPage,
  TABS_EVENT_CHECK_IN: async () => (await import('@/quests/event/screens/check-in-page')).CheckInPage,
  TABS_EVENT_DAILY_PAY_SUM: async () =>
    (await import('@/quests/event/screens/staged-event-pages')).DailyPaySumPage,
  TABS_EVENT_DAILY_VALUE_PACK: async () =>
    (await import('@/quests/event/screens/staged-event-pages')).DailyValuePackPage,
  TABS_EVENT_LEVELING_FUND: async () =>
    (await import('@/quests/event/screens/leveling-fund-page')).LevelingFundPage,
  // The key and the export may differ, as here with card and pass. The compiler ties the key to
  // `RouteName` and checks that the loader returns a component, but it can't tell whether the
  // component suits the route.
  TABS_EVENT_MONTHLY_CARD: async () =>
    (await import('@/quests/event/screens/monthly-pass-page')).MonthlyPassPage,
  TABS_EVENT_PAY_DAYS: async () => (await import('@/quests/event/screens/pay-days-page')).PayDaysPage,
  TABS_EVENT_PAY_SUM: async () => (await import('@/quests/event/screens/staged-event-pages')).PaySumPage,
  TABS_EVENT_PLAY_TIME: async () => (await import('@/quests/event/screens/staged-event-pages')).PlayTimePage,
  TABS_EVENT_REFERRAL_REWARDS: async () =>
    (await import('@/quests/referral/screens/referral-rewards-page')).ReferralRewardsPage,
  // This entry and the seven-day value pack use two exports of the same module, so they are
  // downloaded together.
  TABS_EVENT_SEVEN_DAY_QUEST: async () =>
    (await import('@/quests/event/screens/seven-day-quest-page')).SevenDayQuestPage,
  TABS_EVENT_SEVEN_DAY_VALUE_PACK: async () =>
    (await import('@/quests/event/screens/seven-day-quest-page')).SevenDayValuePackPage,
  TABS_EVENT_SOCIAL_REWARDS: async () =>
    (await import('@/quests/referral/screens/social-rewards-page')).SocialRewardsPage,
  TABS_EVENT_TIMED_EXCHANGE: async () =>
    (await import('@/quests/event/screens/timed-exchange-page')).TimedExchangePage,
  TABS_EVENT_TIMED_LEVELING: async () =>
    (await import('@/quests/event/screens/staged-event-pages')).TimedLevelingPage,
  TABS_EVENT_TIMED_PAY_SUM: async () =>
    (await import('@/quests/event/screens/staged-event-pages')).TimedPaySumPage,
  TABS_EVENT_VALUE_PACK: async () => (await import('@/quests/event/screens/value-pack-page')).ValuePackPage,
  TABS_EXPEDITION: async () => (await import('@/modes/expedition/screens/expedition-page')).ExpeditionPage,
  TABS_FORGE: async () => (await import('@/inventory/gear/screens/gear-forge-page')).GearForgePage,
  TABS_GUILD: async () => (await import('@/guild/screens/guild-page')).GuildPage,
  TABS_GUILD_BOSS: async () => (await import('@/guild/boss/screens/guild-boss-page')).GuildBossPage,
  TABS_GUILD_BUFF: async () => (await import('@/guild/buff/screens/guild-buff-page')).GuildBuffPage,
  TABS_GUILD_ELECTION: async () =>
    (await import('@/guild/members/screens/guild-election-page')).GuildElectionPage,
  TABS_GUILD_LIST: async () => (await import('@/guild/screens/guild-list-page')).GuildListPage,
  TABS_GUILD_LOG: async () => (await import('@/guild/log/screens/guild-log-page')).GuildLogPage,
  TABS_GUILD_MEMBERS: async () =>
    (await import('@/guild/members/screens/guild-members-page')).GuildMembersPage,
  // The cfg and codex variants come from one module, while `TABS_HERO_DETAILS` below imports its
  // own.
  TABS_HERO_CFG_DETAILS: async () =>
    (await import('@/hero-screens/details/hero-cfg-pages')).HeroCfgDetailsPage,
  TABS_HERO_CODEX_DETAILS: async () =>
    (await import('@/hero-screens/details/hero-cfg-pages')).HeroCodexDetailsPage,
  TABS_HERO_DETAILS: async () => (await import('@/hero-screens/details/hero-details-page')).HeroDetailsPage,
  TABS_LEADERBOARD: async () =>
    (await import('@/modes/leaderboard/screens/leaderboard-page')).LeaderboardPage,
  TABS_LINEUP: async () => (await import('@/hero-screens/lineup-page/lineup-page')).LineupPage,
  TABS_PLAYER_VIEW: async () => (await import('@/social/player/view/player-view-page')).PlayerViewPage,
  // `GamePage` renders the settings and their changelog even if the data stores aren't ready.
  // Their code still has to be downloaded first, so a failed import leads to the retry page here,
  // too.
  TABS_SETTINGS: async () => (await import('./settings/settings-page')).SettingsPage,
  TABS_SETTINGS_CHANGELOG: async () => (await import('./update/changelog-pages')).SettingsChangelogPage,
  // The blocked and pending lists are two exports of one module, so opening either loads both.
  TABS_SOCIAL_BLOCKED: async () =>
    (await import('@/social/contact/screens/contact-pages')).ContactBlockedPage,
  TABS_SOCIAL_PENDING: async () =>
    (await import('@/social/contact/screens/contact-pages')).ContactPendingPage,
  TABS_SOLITARY: async () => (await import('@/modes/solitary/screens/solitary-page')).SolitaryPage,
  TABS_SOLITARY_SHOP: async () =>
    (await import('@/modes/solitary/screens/solitary-shop-page')).SolitaryShopPage,
  TABS_STORE: async () => (await import('@/shops/store/screens/store-page')).StorePage,
  TABS_SUMMON: async () => (await import('@/shops/summon/screens/summon-page')).SummonPage,
  TABS_SUMMON_THEMED_VOTE: async () =>
    (await import('@/shops/themed-summon/screens/themed-vote-page')).SummonThemedVotePage,
  TABS_TEAM_ARENA: async () => (await import('@/modes/team-arena/screens/team-arena-page')).TeamArenaPage,
  TABS_TOWER: async () => (await import('@/modes/tower/screens/tower-page')).TowerPage,
  TABS_TRAVEL: async () => (await import('@/adventure/travel/screens/travel-page')).TravelPage,
  TABS_TRAVEL_CHARACTER: async () =>
    (await import('@/adventure/travel/screens/travel-character-page')).TravelCharacterPage,
  TABS_TRAVEL_IDENTIFIED_GEAR: async () =>
    (await import('@/adventure/travel/screens/travel-gear-page')).TravelIdentifiedGearPage,
  TABS_TREASURE: async () => (await import('@/modes/treasure/screens/treasure-page')).TreasurePage,
  TABS_TRIAL: async () => (await import('@/modes/trial/screens/trial-page')).TrialPage,
  TABS_TRINKET_CODEX: async () =>
    (await import('@/hero-screens/trinket/trinket-codex-page')).TrinketCodexPage,
  TABS_TRINKET_UPGRADE: async () =>
    (await import('@/hero-screens/trinket/trinket-upgrade-page')).TrinketUpgradePage,
  TABS_WHEEL: async () => (await import('@/quests/wheel/screens/wheel-page')).WheelPage,
  TABS_WORLD_BOSS: async () => (await import('@/modes/world-boss/screens/world-boss-page')).WorldBossPage,
  TABS_WORLD_BOSS_HISTORY: async () =>
    (await import('@/modes/world-boss/screens/world-boss-history-page')).WorldBossHistoryPage,
} satisfies { readonly [route in RouteName]?: PageLoader };

/**
 * Holds exactly the keys listed above, because `satisfies` checks the table without widening its
 * type. With a type annotation instead, `keyof` would give every `RouteName`, and each loader
 * could be undefined. A route name without an entry is allowed, but it isn't a `PageRoute`; a key
 * that isn't a `RouteName` fails to compile.
 */
export type PageRoute = keyof typeof PAGES;
