import { ROOT_NAV_OPTIONS } from '@/core/event-bus';
import { locationStore } from '@/core/location-store';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';

/** The page of one of the player's heroes; from there another hero takes its place. */
export function openHeroDetails(id: string) {
  const there = locationStore.isPath(ROUTES.TABS_HERO_DETAILS);
  return navigateTo(ROUTES.TABS_HERO_DETAILS, { id, ...(there && { action: 'replace' }) });
}

/** A hero at a star, whether or not the player has it. */
export const openHeroCfgDetails = (id: number) => navigateTo(ROUTES.TABS_HERO_CFG_DETAILS, { id });

/** A tab of the heroes' page that deals with this hero. */
export const openHeroTab = (id: string, tab: string) =>
  navigateTo(ROUTES.TAB_HERO, { ...ROOT_NAV_OPTIONS, id, tab });
