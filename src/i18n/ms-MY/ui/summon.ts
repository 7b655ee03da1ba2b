/*
 * Supplies Malay text for summoning heroes, collecting points and voting. Rates and costs quoted
 * in the tips are fixed text, so they stay correct only while they match the game's own values.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/summon';

/**
 * The button template has two outcomes: 1 gives "Seru ×1", and any other value, even 5, gives
 * "Seru ×10". The 30 points for a diamond summon are quoted in both diamondSummonTip and
 * themedHelpTips, so a change must reach both.
 */
export const summon: typeof english.summon = {
  button: createTemplate('{1, select, 1 {Seru ×1} other {Seru ×10}}'),
  diamondSummon: 'Seruan Berlian',
  diamondSummonTip: 'Seru satu wira 5 bintang dan dapatkan 30 mata?',
  free: 'Percuma',
  helpTips: [
    'Seruan Asas percuma setiap 8 jam, Seruan Premium sekali sehari.',
    'Setiap seruan turut memberi Fragmen Seruan. Kumpul secukupnya untuk menyeru wira 5 bintang.',
  ],
  normal: 'Seru',
  point: {
    diamond: 'Seruan Berlian',
    premium: 'Seruan Premium',
    seer: 'Seruan Peramal',
    total: 'Mata',
  },
  seer: 'Peramal',
  seerHelpTips: [
    'Seruan Peramal memanggil wira daripada faksi pilihan anda.',
    'Tukar Relik Peramal dengan wira di Kedai Seruan.',
  ],
  skip: 'Langkau',
  themed: 'Bertema',
  themedClaimTips: 'Selepas menuntut ganjaran, mata anda dipadam apabila kiraan detik tamat.',
  themedHelpTips: [
    'Setiap Seruan Berlian memberi wira 5 bintang dan 30 mata.',
    'Setiap Seruan Premium memberi 1 mata.',
    'Setiap Seruan Peramal memberi 2 mata.',
    'Kos menukar wira sama seperti di Kedai Seruan.',
    'Wira Cahaya dan Bayangan hanya boleh ditukar sesama mereka, begitu juga wira faksi lain.',
  ],
  vote: 'Undi',
  voteHelpTips: [
    'Anda ada satu undi percuma sehari.',
    'Undi yang dibayar dengan Berlian dikira 10.',
    'Wira dengan undi terbanyak ditampilkan seterusnya.',
  ],
  votes: 'Undi',
};
