/*
 * Indonesian text for the prize wheel, its basic and premium versions and weekly spin targets.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/wheel';

/**
 * The button's {1} is the spin count: 10 gives "Putar ×10", with the multiplication sign already
 * in the template.
 */
export const wheel: typeof english.wheel = {
  button: createTemplate('Putar ×{1}'),
  buyLuckySilver: 'Beli Koin Perak Keberuntungan',
  helpTips: [
    'Pakai Koin Perak Keberuntungan atau Berlian untuk memutar roda.',
    'Roda premium memberi hadiah lebih baik, tetapi lebih mahal per putaran.',
    'Target putaran mingguan memberi hadiah tambahan.',
  ],
  refreshTitle: 'Konfirmasi Penyegaran',
  skipAnim: 'Lewati Animasi',
  weeklySpins: 'Putaran Minggu Ini',
  wheelBasic: 'Dasar',
  wheelPremium: 'Premium',
};
