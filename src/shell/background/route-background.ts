/*
 * Selects the background picture, its position and its vignette for a path and query.
 * `routeBackground` first asks `specialBackground`, which knows about tabs and exact paths, then
 * searches `BY_ROUTE`, and finally falls back to `PLAIN`. The result is plain data:
 * `routeBackgroundVars` turns it into CSS variables for a side pane, and other callers can use the
 * fields themselves.
 */
import { pathMatches, ROUTES } from '@/core/routes';

interface RouteBackground {
  image: string;
  position: string;
  vignette: string;
}

/**
 * `strong` has two layers: the second one also darkens the centre, which the first leaves
 * transparent. `homeFade` darkens just the lowest 4.5rem.
 */
const VIGNETTES = {
  none: 'none',
  soft: 'radial-gradient(ellipse at center 25%, transparent 38%, rgb(0 0 0 / 26%) 100%)',
  strong:
    'radial-gradient(ellipse at center, transparent 18%, rgb(0 0 0 / 50%) 100%), linear-gradient(rgb(0 0 0 / 30%), rgb(0 0 0 / 30%))',
  homeFade: 'linear-gradient(to top, rgb(0 0 0 / 78%) 0%, rgb(0 0 0 / 48%) 2.25rem, transparent 4.5rem)',
} as const;

const imagePath = (name: string) => `/assets/image/bg-${name}.webp`;

/**
 * With just a name, the picture is placed at `center 25%`, the same point around which the `soft`
 * vignette is centred.
 */
const picture = (
  name: string,
  position = 'center 25%',
  vignette: keyof typeof VIGNETTES = 'soft',
): RouteBackground => ({ image: imagePath(name), position, vignette: VIGNETTES[vignette] });

const PLAIN = picture('ui', 'center', 'none');

export const ROCK_BACKGROUND: RouteBackground = picture('rock', 'center', 'none');

/** `routeBackground` uses the first entry whose route is the current path or one of its parents. */
const BY_ROUTE: readonly [path: string, background: RouteBackground][] = [
  [ROUTES.TAB_HOME, picture('home', 'center', 'homeFade')],
  [ROUTES.TABS_CAMPAIGN, picture('campaign')],
  [ROUTES.TABS_HERO_DETAILS, PLAIN],
  [ROUTES.TABS_HERO_CODEX_DETAILS, PLAIN],
  [ROUTES.TABS_HERO_CFG_DETAILS, PLAIN],
  [ROUTES.TABS_DIAMOND_STORE, picture('diamond-store')],
  [ROUTES.TABS_TRAVEL_IDENTIFIED_GEAR, picture('bag')],
  [ROUTES.TAB_CHARACTER, PLAIN],
  [ROUTES.TAB_HERO, picture('hero')],
  [ROUTES.TAB_BAG, picture('bag')],
  [ROUTES.TAB_SOCIAL, PLAIN],
  [ROUTES.TABS_CHAT, PLAIN],
  [ROUTES.TABS_SUMMON, picture('summon')],
  [ROUTES.TABS_TOWER, picture('tower')],
  [ROUTES.TABS_WHEEL, PLAIN],
  [ROUTES.TABS_TRIAL, picture('trial')],
  [ROUTES.TABS_EXPEDITION, picture('expedition')],
  [ROUTES.TABS_SOLITARY, picture('solitary')],
  [ROUTES.TABS_STORE, picture('store')],
  [ROUTES.TABS_AUCTION, picture('auction')],
  [ROUTES.TABS_BOUNTY, picture('bounty')],
  [ROUTES.TABS_GUILD, picture('guild', 'center', 'none')],
  [ROUTES.TABS_WORLD_BOSS, picture('world-boss')],
  [ROUTES.TABS_EVENT, picture('event')],
  [ROUTES.TABS_TREASURE, picture('treasure')],
  [ROUTES.TABS_TRINKET_CODEX, picture('bag')],
  [ROUTES.TABS_ARENA_HUB, picture('arena')],
  [ROUTES.TABS_ARENA, picture('arena')],
  [ROUTES.TABS_TEAM_ARENA, picture('arena')],
  [ROUTES.TABS_BATTLE_PASS, picture('battle-pass')],
  [ROUTES.TABS_LEADERBOARD, picture('leaderboard')],
  [ROUTES.TABS_ACHIEVEMENT, picture('achievement')],
  [ROUTES.TABS_ARTIFACT, picture('artifact')],
  [ROUTES.TABS_DAILY_QUEST, picture('daily-quest')],
  [ROUTES.GAME_BATTLE, picture('battle', 'center', 'strong')],
  [ROUTES.TAB_ADVENTURE, picture('adventure')],
  [ROUTES.PAGE_LOGIN, PLAIN],
];

const MAIL = picture('mail');
const CONTACT = picture('contact');

/** Returns backgrounds that `BY_ROUTE` can't define, for example because they depend on a tab. */
function specialBackground(path: string, tab: string): RouteBackground | undefined {
  const within = (...routes: string[]) => routes.some((route) => pathMatches(path, route));
  // This applies to the social page itself and not to its subpages. Without a tab in the query,
  // the page counts as `chat`; on other pages the value is empty and matches nothing below.
  const social = path === ROUTES.TAB_SOCIAL ? tab || 'chat' : '';
  // Unlike above, subpages count too. For `?tab=gear` the value is `gear`, which matches no case
  // here, so `BY_ROUTE` decides and returns `PLAIN`.
  const character = within(ROUTES.TAB_CHARACTER) ? tab || 'character' : '';
  // The slash excludes the guild page itself, which gets its picture from `BY_ROUTE`.
  if (path.startsWith(`${ROUTES.TABS_GUILD}/`)) return picture('guild-hall');
  if (social === 'chat' || character === 'character') return PLAIN;
  if (within(ROUTES.TABS_TRAVEL_CHARACTER, ROUTES.TABS_SETTINGS)) return PLAIN;
  if (social === 'mail' || within(ROUTES.TABS_MAIL)) return MAIL;
  if (character === 'mount') return picture('mount');
  if (social === 'friends' || path === ROUTES.TABS_SOCIAL_BLOCKED || path === ROUTES.TABS_SOCIAL_PENDING) {
    return CONTACT;
  }
  return within(ROUTES.TABS_CONTACTS) ? CONTACT : undefined;
}

/**
 * Example: `/game/tabs/bag/forge` is no special case, so the entry of its parent `/game/tabs/bag`
 * supplies the `bag` picture. In `BY_ROUTE`, a subpage with its own background must therefore come
 * before its parent, as the hero details do.
 */
export function routeBackground(path: string, search = ''): RouteBackground {
  const background =
    specialBackground(path, new URLSearchParams(search).get('tab') ?? '') ??
    BY_ROUTE.find(([route]) => pathMatches(path, route))?.[1] ??
    PLAIN;
  // The guild page gets the strong vignette in place of the one in its entry. The spread makes a
  // copy, because the entry is shared between calls.
  return path === ROUTES.TABS_GUILD ? { ...background, vignette: VIGNETTES.strong } : background;
}

/**
 * The quotes keep the URL valid if the path contains spaces or parentheses.
 */
export const cssUrl = (path: string) => `url("${path}")`;

/** Returns the background of a side pane as CSS variables for its inline style. */
export function routeBackgroundVars(path: string, search?: string) {
  const { image, position, vignette } = routeBackground(path, search);
  return {
    '--pane-bg-image': cssUrl(image),
    '--pane-bg-position': position,
    '--pane-bg-vignette': vignette,
  } as Record<`--${string}`, string>;
}
