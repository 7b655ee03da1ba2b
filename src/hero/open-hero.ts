import { ROOT_NAV_OPTIONS } from '@/core/event-bus';
import { locationStore } from '@/core/location-store';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';

/** Replaces the current page if it already shows a hero. */
export function openHeroDetails(id: string) {
  const isOpen = locationStore.isPath(ROUTES.TABS_HERO_DETAILS);
  return navigateTo(ROUTES.TABS_HERO_DETAILS, { id, ...(isOpen && { action: 'replace' }) });
}

/** `id` is a `cfgId`, because the player might not own this hero. */
export const openHeroCfgDetails = (id: number) => navigateTo(ROUTES.TABS_HERO_CFG_DETAILS, { id });

export const openHeroTab = (id: string, tab: string) =>
  navigateTo(ROUTES.TAB_HERO, { ...ROOT_NAV_OPTIONS, id, tab });
