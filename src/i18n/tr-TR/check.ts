import type { LanguageCheck } from '../check/language-check';

export const check: LanguageCheck = {
  done: true,
  sameTexts: [
    'App Store',
    'Arena',
    'Avatar',
    'Discord Reward',
    'Google Play',
    'ID',
    'Join our Discord server and claim your reward!',
    'Limit',
    'NPC',
    'Normal',
    'Premium',
    'VIP',
    'VIP EXP',
  ],
  otherForm: ['contact.friendshipReceiveDailyLimit', 'guild.demote.tips', 'guild.promote.tips'],
};
