import type { LanguageCheck } from '../check/language-check';

export const check: LanguageCheck = {
  done: true,
  sameTexts: [
    'App Store',
    'Arena',
    'Auto',
    'Discord Reward',
    'Google Play',
    'HP',
    'Helmet',
    'ID',
    'Join our Discord server and claim your reward!',
    'Media',
    'NPC',
    'Premium',
    'Stop',
    'Teleport',
    'Thai',
    'VIP',
  ],
};
