import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/event';

export const event: typeof english.event = {
  beginnerSummon: {
    gainTips: 'Tuntut semua ganjaran untuk mendapat ganjaran terakhir',
  },
  checkIn: {
    day: 'Hari ke-',
  },
  go: 'Pergi',
  levelingFund: {
    expBonusTip:
      'Selepas diaktifkan, EXP pemain bertambah 30% selagi tahap anda lebih 10 di bawah tahap tertinggi pada papan kedudukan Kempen dan Kuasa Tempur. Tahap tertinggi dikemas kini dari semasa ke semasa.',
    totalBasic: 'Jumlah Ganjaran Asas',
    totalExtra: 'Jumlah Ganjaran Tambahan',
    totalRewards: 'Jumlah Ganjaran',
  },
  monthlyPass: {
    dailyGain: 'Ganjaran Harian',
    gain: 'Ganjaran Segera',
    helpTip: 'Setiap pembelian melanjutkan ganjaran selama 30 hari.',
    remainingDays: 'Baki Hari',
  },
  payDays: {
    days: 'Hari',
  },
  paySum: {
    amount: 'Jumlah Belanja',
  },
  remaining: 'Baki',
  sevenDayQuest: {
    nthDay: createTemplate('Hari {1}'),
  },
  social: {
    discord: 'Discord Reward',
    discordTip: 'Join our Discord server and claim your reward!',
    inviteCode: {
      invalid: 'Format kod jemputan tidak sah',
      max: createTemplate('Kod jemputan tidak boleh melebihi {1} aksara'),
      min: createTemplate('Kod jemputan mestilah sekurang-kurangnya {1} aksara'),
      placeholder: 'Masukkan kod jemputan',
    },
    link: 'Pautkan',
    linked: 'Dipautkan',
    linkTip:
      'Masukkan kod jemputan dan pautkan untuk menuntut ganjaran tahap (perlu log masuk dengan Apple atau Google; setiap akaun hanya boleh menyertai sekali).',
    referralEmpty: 'Belum ada rakan dijemput',
    referralList: 'Senarai Jemputan',
    rewardsRefereeTip: 'Naik tahap untuk membuka ganjaran setiap peringkat',
    rewardsReferrerTip1:
      'Kongsi ID di bawah dengan rakan untuk dipautkan. Anda boleh menjemput beberapa rakan (mereka mesti log masuk dengan Apple atau Google; setiap akaun hanya boleh menyertai sekali).',
    rewardsReferrerTip2: 'Apabila rakan naik tahap, anda boleh menuntut peti ganjaran peringkat itu.',
    type: {
      referee: 'Ganjaran Jemputan',
      referrer: 'Ganjaran Penjemput',
    },
  },
  timedExchange: {
    dialog: 'Pertukaran Terhad',
    dropTip: 'Ganjaran luar talian [feat:campaign] mungkin menjatuhkan item penukaran.',
    inactive: 'Acara pertukaran ini tidak aktif sekarang.',
    tips: 'Anda boleh menyimpan item dan menunggu acara berikutnya untuk menukarnya',
  },
};
