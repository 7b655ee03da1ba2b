/*
 * Supplies Malay text for the trials and their two ways to earn rewards.
 */
import type * as english from '@/i18n/en-US/ui/trial';

/**
 * Claiming directly costs an attempt for one reward; winning pays double, and losing costs none.
 */
export const trial: typeof english.trial = {
  claimDirect: 'Tuntut Pantas',
  claimHint: 'Langkau pertempuran dan tuntut satu ganjaran. Menggunakan 1 percubaan.',
  matchHint:
    'Menang untuk ganjaran berganda; kekalahan tidak menggunakan percubaan. Lawan mempunyai Kuasa Tempur yang hampir sama.',
  skipBattle: 'Langkau Pertempuran',
  trialExp: 'Ujian EXP',
  trialGold: 'Ujian Emas',
  trialHero: 'Ujian Wira',
};
