/*
 * Indonesian text for expeditions: the rules, the battle skip and the supply choices.
 */
import type * as english from '@/i18n/en-US/ui/expedition';

/**
 * Supply labels are keyed by number, so renumbering them would break both lookups and the type
 * match.
 */
export const expedition: typeof english.expedition = {
  helpTips: [
    'Pilih kesulitan, lalu selesaikan titik ekspedisi untuk mendapat hadiah.',
    'Gunakan perbekalan untuk memulihkan energi, HP, atau membangkitkan hero.',
  ],
  skipBattle: 'Lewati Pertarungan',
  supply: {
    6: 'Pulihkan Energi',
    7: 'Pulihkan HP',
    8: 'Bangkitkan Hero',
  },
};
