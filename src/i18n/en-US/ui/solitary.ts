/*
 * Holds the daily dungeon's wording; supply is looked up by number, 16 to 19, and the 15-floor
 * step back and the limit of six heroes are literal text.
 */
import { allowAnyKey } from '@/i18n-shared/text-tables';
export const solitary = {
  dailyStage: 'Floors Today',
  helpTips: [
    'The dungeon, its items, and its shop stock reset every day.',
    'Your highest floor is remembered: each day begins 15 floors below it.',
  ],
  lineup: 'Choose Your Heroes',
  lineupTip: "Choose up to six heroes for today's challenge.",
  shopTip: 'Tap the Solitary Coin to restock a random offer.',
  supply: allowAnyKey({
    16: 'Restock',
    17: 'Restore Energy',
    18: 'Restore HP',
    19: 'Poison Boss',
  }),
};
