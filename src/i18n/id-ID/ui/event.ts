/*
 * Indonesian text for the event screens, from check-in and passes to invitations and limited
 * exchanges. Events with several strings have their own nested object, while short words such as
 * "go" and "remaining" sit at the top level. Nearly everything is a fixed string; templates appear
 * just where a day number or a code length has to be filled in.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/event';

/**
 * Several game rules are written out as literals: the 30% EXP bonus, the gap of more than 10
 * levels, the 30 days added per pass purchase. They do not follow the game's configuration, so a
 * rule change needs an edit here too. The invite text splits into two roles: referee strings
 * address the invited player, referrer strings the one who shares an ID.
 */
export const event: typeof english.event = {
  beginnerSummon: {
    gainTips: 'Klaim semua hadiah untuk mendapat hadiah terakhir',
  },
  checkIn: {
    day: 'Hari ke-',
  },
  go: 'Pergi',
  levelingFund: {
    expBonusTip:
      'Setelah diaktifkan, EXP pemain bertambah 30% selama level Anda lebih dari 10 di bawah level tertinggi pada papan peringkat Kampanye dan Kekuatan Tempur. Level tertinggi diperbarui berkala.',
    totalBasic: 'Total Hadiah Dasar',
    totalExtra: 'Total Hadiah Ekstra',
    totalRewards: 'Total Hadiah',
  },
  monthlyPass: {
    dailyGain: 'Hadiah Harian',
    gain: 'Hadiah Instan',
    helpTip: 'Setiap pembelian memperpanjang akses hadiah 30 hari.',
    remainingDays: 'Sisa Hari',
  },
  payDays: {
    days: 'Hari',
  },
  paySum: {
    amount: 'Total Belanja',
  },
  remaining: 'Sisa',
  sevenDayQuest: {
    nthDay: createTemplate('Hari {1}'),
  },
  social: {
    discord: 'Discord Reward',
    discordTip: 'Join our Discord server and claim your reward!',
    inviteCode: {
      invalid: 'Format kode undangan tidak valid',
      max: createTemplate('Kode undangan tidak boleh lebih dari {1} karakter'),
      min: createTemplate('Kode undangan minimal {1} karakter'),
      placeholder: 'Masukkan kode undangan',
    },
    link: 'Tautkan',
    linked: 'Tertaut',
    linkTip:
      'Masukkan kode undangan dan tautkan untuk mengklaim hadiah level (perlu masuk dengan Apple atau Google; setiap akun hanya bisa ikut sekali).',
    referralEmpty: 'Belum ada teman yang diundang',
    referralList: 'Daftar Undangan',
    rewardsRefereeTip: 'Naik level untuk membuka hadiah tiap tingkat',
    rewardsReferrerTip1:
      'Bagikan ID di bawah kepada teman untuk ditautkan. Anda dapat mengundang beberapa teman (mereka harus masuk dengan Apple atau Google; setiap akun hanya bisa ikut sekali).',
    rewardsReferrerTip2: 'Saat teman naik level, Anda dapat mengklaim peti hadiah tingkat tersebut.',
    type: {
      referee: 'Hadiah Undangan',
      referrer: 'Hadiah Pengundang',
    },
  },
  timedExchange: {
    dialog: 'Penukaran Terbatas',
    dropTip: 'Hadiah offline [feat:campaign] dapat menjatuhkan item penukaran.',
    inactive: 'Event penukaran ini sedang tidak aktif.',
    tips: 'Anda bisa menyimpan item dan menunggu putaran event berikutnya untuk menukarnya',
  },
};
