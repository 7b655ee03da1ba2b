import { locationStore } from '@/shell/location-store';
import { navigateTo } from '@/shell/navigation';
import { ROUTES } from '@/shell/routes';

/** The page of one of the player's heroes; from there another hero takes its place. */
export function openHeroDetails(id: string) {
  const there = locationStore.isPath(ROUTES.TABS_HERO_DETAILS);
  return navigateTo(ROUTES.TABS_HERO_DETAILS, { id, ...(there && { action: 'replace' }) });
}
