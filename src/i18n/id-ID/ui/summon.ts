/*
 * Indonesian text for summoning heroes: the basic, premium, diamond and seer kinds, themed events
 * with points, and the vote for the next featured hero.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/summon';

/**
 * The button knows two forms: 1 gives "Summon ×1" and other values give "Summon ×10", so passing 5
 * would still read ×10. The 30 points of a diamond summon appear in both diamondSummonTip and
 * themedHelpTips, so edit them together. By those tips, one diamond, one premium and one seer
 * summon add up to 33.
 */
export const summon: typeof english.summon = {
  button: createTemplate('{1, select, 1 {Summon ×1} other {Summon ×10}}'),
  diamondSummon: 'Summon Berlian',
  diamondSummonTip: 'Summon satu hero bintang 5 dan dapatkan 30 poin?',
  free: 'Gratis',
  helpTips: [
    'Summon Dasar gratis setiap 8 jam, Summon Premium sekali sehari.',
    'Setiap summon juga memberi Fragmen Summon. Kumpulkan cukup untuk memanggil hero bintang 5.',
  ],
  normal: 'Summon',
  point: {
    diamond: 'Summon Berlian',
    premium: 'Summon Premium',
    seer: 'Summon Peramal',
    total: 'Poin',
  },
  seer: 'Peramal',
  seerHelpTips: [
    'Summon Peramal memanggil hero dari faksi pilihan Anda.',
    'Tukar Relik Peramal dengan hero di Toko Summon.',
  ],
  skip: 'Lewati',
  themed: 'Bertema',
  themedClaimTips: 'Setelah Anda mengklaim hadiah, poin dihapus saat hitung mundur berakhir.',
  themedHelpTips: [
    'Setiap Summon Berlian memberi hero bintang 5 dan 30 poin.',
    'Setiap Summon Premium memberi 1 poin.',
    'Setiap Summon Peramal memberi 2 poin.',
    'Biaya menukar hero sama dengan di Toko Summon.',
    'Hero Cahaya dan Bayangan hanya dapat ditukar satu sama lain, begitu pula hero faksi lainnya.',
  ],
  vote: 'Pilih',
  voteHelpTips: [
    'Anda punya satu suara gratis per hari.',
    'Suara yang dibayar dengan Berlian dihitung 10.',
    'Hero dengan suara terbanyak tampil berikutnya.',
  ],
  votes: 'Suara',
};
