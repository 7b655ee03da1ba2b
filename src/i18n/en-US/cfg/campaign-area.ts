/*
 * Maps the campaign area ids 1 to 8 to their English names.
 */
import { namesById } from '@/i18n-shared/text-tables';

export const campaignArea = namesById({
  1: 'Misty Forest',
  2: 'Withered Valley',
  3: 'Moonlight Marsh',
  4: 'Molten Crag',
  5: 'Icicle Sanctum',
  6: 'Ruined Citadel',
  7: 'Skyfall Ruins',
  8: 'Stellar Ruins',
});
