import type { LanguageCheck } from '../check/language-check';

export const check: LanguageCheck = {
  done: true,
  sameTexts: [
    'App Store',
    'Arena',
    'Auto',
    'Discord Reward',
    'Google Play',
    'ID',
    'Join our Discord server and claim your reward!',
    'Media',
    'NPC',
    'No restore charges left',
    'Premium',
    'Stop',
    'Teleport',
    'This battle is no longer available',
    'This encounter is no longer available',
    'VIP',
    'Wave already handled',
    'Wave not found',
    'You already waved at this player today',
  ],
};
