/*
 * Supplies Malay text for the prize wheel, its two grades and weekly spin goals.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/wheel';

/**
 * The multiplication sign belongs to the button template, so pass a bare count: 10 gives "Putar
 * ×10".
 */
export const wheel: typeof english.wheel = {
  button: createTemplate('Putar ×{1}'),
  buyLuckySilver: 'Beli Syiling Perak Bertuah',
  helpTips: [
    'Guna Syiling Perak Bertuah atau Berlian untuk memutar roda.',
    'Roda premium memberi ganjaran lebih baik tetapi lebih mahal setiap putaran.',
    'Sasaran putaran mingguan memberi ganjaran tambahan.',
  ],
  refreshTitle: 'Sahkan Penyegaran',
  skipAnim: 'Langkau Animasi',
  weeklySpins: 'Putaran Minggu Ini',
  wheelBasic: 'Asas',
  wheelPremium: 'Premium',
};
