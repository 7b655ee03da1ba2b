/*
 * Supplies the Malay text for the settings screens: account security, animation, audio, display
 * and system options. Every entry is a fixed string, so no values are filled in here. The nesting
 * follows the English table's type, which is imported for checking alone and disappears from the
 * emitted code.
 */
import type * as english from '@/i18n/en-US/ui/settings';

/**
 * Several account texts state consequences the player must know before acting: deletion can't be
 * undone, an unlinked login method stops working for the account, and link rewards need a verified
 * e-mail. The two code notices differ on purpose in wording: link.verifyTip speaks of the current
 * e-mail, password.emailTip of the linked one. In animation.page, label is the heading and sits
 * among the choices auto, fadeUp, off and slideSideways, so code that lists the choices has to
 * leave it out.
 */
export const settings: typeof english.settings = {
  account: {
    createAccount: 'Cipta Akaun',
    deleteAccount: 'Padam Akaun',
    deleteAccountTips: 'Akaun yang dipadam tidak dapat dipulihkan. Mendaftar semula memerlukan Watak baharu.',
    deleteCheckbox: 'Saya faham dan mengesahkan pemadaman',
    guestWarning:
      'Anda log masuk sebagai tetamu. Akaun tetamu mudah hilang dan tidak dapat dipulihkan. Sila cipta akaun atau pautkan e-mel.',
    label: 'Akaun',
    link: {
      apple: 'Pautkan Akaun Apple',
      changeEmail: 'Tukar E-mel',
      email: 'Pautkan E-mel',
      google: 'Pautkan Akaun Google',
      rewardDesc: 'Pautkan e-mel, akaun Google atau Apple dan sahkan e-mel untuk menuntut ganjaran',
      rewardEmailVerifyTip: 'Akaun e-mel mesti disahkan sebelum menuntut ganjaran',
      rewardTitle: 'Ganjaran Pautan',
      unlink: 'Nyahpaut',
      unlinkTip:
        'Selepas dinyahpaut, kaedah log masuk ini tidak boleh digunakan lagi untuk akaun ini. Teruskan?',
      unverified: 'Belum Disahkan',
      verify: 'Sahkan',
      verifyTip: 'Kod pengesahan akan dihantar ke e-mel semasa anda',
    },
    password: {
      byCurrent: 'Tukar melalui Kata Laluan Lama',
      byEmail: 'Tukar melalui Kod E-mel',
      change: 'Tukar',
      create: 'Cipta',
      emailTip: 'Kod pengesahan akan dihantar ke e-mel yang dipautkan',
      new: 'Kata Laluan Baharu',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: 'Abaikan tugas yang tersedia semasa gerak automatik',
  },
  animation: {
    battleScene: 'Kesan Latar Pertempuran',
    page: {
      auto: 'Automatik',
      fadeUp: 'Pudar naik',
      label: 'Peralihan Halaman',
      off: 'Mati',
      slideSideways: 'Luncur sisi',
    },
    ui: 'Animasi Antara Muka',
  },
  appUpdate: {
    label: 'Kemas Kini',
  },
  audio: {
    bgmBattle: 'Muzik Pertempuran',
    bgmGame: 'Muzik Permainan',
    effectBattle: 'Kesan Bunyi Pertempuran',
    effectGame: 'Kesan Bunyi Permainan',
    label: 'Bunyi',
  },
  avatar: {
    dialog: 'Pilih Gambar Profil',
    empty: 'Tiada gambar profil',
  },
  copied: 'Disalin',
  darkMode: 'Mod Gelap',
  homeBrightness: 'Kecerahan Kota',
  player: {
    label: 'Pemain',
  },
  system: {
    label: 'Sistem',
    language: 'Bahasa',
    reloadApp: 'Mulakan Semula',
    resetToDefault: 'Tetapan Asal',
    sections: {
      game: 'Tetapan Permainan',
      interface: 'Tetapan Paparan',
      theme: 'Ubah Suai Tema',
    },
  },
  uiScale: 'Skala Paparan',
  update: {
    label: 'Kemas Kini',
  },
  vip: {
    label: 'VIP',
    title: 'Tahap VIP Saya',
  },
};
