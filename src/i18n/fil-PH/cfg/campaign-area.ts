import type * as english from '@/i18n/en-US/cfg/campaign-area';

export const campaignArea: typeof english.campaignArea = {
  1: 'Misty Forest',
  2: 'Withered Valley',
  3: 'Moonlight Swamp',
  4: 'Lava Mountains',
  5: 'Ice Crystal Sanctuary',
  6: 'Ruined Castle',
  7: 'Sky Ruins',
  8: 'Star Relics',
};
