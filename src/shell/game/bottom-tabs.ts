import { ROUTES, pathMatches } from '@/core/routes';
import type { Translator } from '@/i18n-shared';

export interface BottomTabDef {
  tab: string;
  href: string;
  icon: string;
  /** Color of the glow around the active icon: the name of an item quality, such as "rare". */
  glow: string;
  name: string;
}

const define = (tab: string, href: string, glow: string, name: string): BottomTabDef => ({
  tab,
  href,
  icon: `tab-${tab}`,
  glow,
  name,
});

export const bottomTabDefs = (t: Translator): BottomTabDef[] => {
  const { tabs } = t.ui.main;
  return [
    define('home', ROUTES.TAB_HOME, 'common', tabs.home),
    define('adventure', ROUTES.TABS_CAMPAIGN, 'uncommon', tabs.campaign),
    define('character', ROUTES.TAB_CHARACTER, 'rare', tabs.character),
    define('hero', ROUTES.TAB_HERO, 'epic', tabs.hero),
    define('bag', ROUTES.TAB_BAG, 'legendary', tabs.bag),
    define('social', ROUTES.TAB_SOCIAL, 'artifact', tabs.social),
  ];
};

export const isTabPath = ({ href }: BottomTabDef, path: string) => pathMatches(path, href);

export const hasTabHref = (defs: readonly BottomTabDef[], path: string) =>
  defs.some(({ href }) => href === path);

/** Returns the tab to highlight. For pages without a tab, that is `home`. */
export const tabForPath = (defs: readonly BottomTabDef[], path: string) =>
  defs.find(({ href }) => path.startsWith(href))?.tab ?? 'home';
