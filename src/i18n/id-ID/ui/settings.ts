/*
 * Indonesian text for the settings screens: account and sign-in links, password, animation, sound,
 * appearance and system options. The nesting follows the sections, with the account group the
 * deepest because linking and passwords have their own subgroups. There are no templates, so
 * callers get finished strings with nothing to fill in.
 */
import type * as english from '@/i18n/en-US/ui/settings';

/**
 * The account texts carry consequences the player must read before acting: a deleted account
 * cannot be restored, a guest account is easily lost, and an unlinked sign-in method stops working
 * for that account. Keep these warnings when shortening. The link reward is described as needing a
 * verified email, which both rewardDesc and rewardEmailVerifyTip state, so change them together.
 */
export const settings: typeof english.settings = {
  account: {
    createAccount: 'Buat Akun',
    deleteAccount: 'Hapus Akun',
    deleteAccountTips:
      'Akun yang dihapus tidak dapat dipulihkan. Mendaftar lagi berarti membuat Karakter baru.',
    deleteCheckbox: 'Saya mengerti dan menyetujui penghapusan',
    guestWarning:
      'Anda masuk sebagai tamu. Akun tamu mudah hilang dan tidak dapat dipulihkan. Buat akun atau tautkan email.',
    label: 'Akun',
    link: {
      apple: 'Tautkan Akun Apple',
      changeEmail: 'Ganti Email',
      email: 'Tautkan Email',
      google: 'Tautkan Akun Google',
      rewardDesc: 'Tautkan email, akun Google, atau Apple dan verifikasi email untuk mengklaim hadiah',
      rewardEmailVerifyTip: 'Akun email harus diverifikasi sebelum mengklaim hadiah',
      rewardTitle: 'Hadiah Tautan',
      unlink: 'Lepas Tautan',
      unlinkTip:
        'Setelah tautan dilepas, metode masuk ini tidak dapat dipakai lagi untuk akun ini. Lanjutkan?',
      unverified: 'Belum Verifikasi',
      verify: 'Verifikasi',
      verifyTip: 'Kode verifikasi akan dikirim ke email Anda saat ini',
    },
    password: {
      byCurrent: 'Ganti lewat Kata Sandi Lama',
      byEmail: 'Ganti lewat Kode Email',
      change: 'Ganti',
      create: 'Buat',
      emailTip: 'Kode verifikasi akan dikirim ke email tertaut Anda',
      new: 'Kata Sandi Baru',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: 'Abaikan misi yang tersedia saat gerak otomatis',
  },
  animation: {
    battleScene: 'Efek Latar Pertarungan',
    page: {
      auto: 'Otomatis',
      fadeUp: 'Muncul',
      label: 'Transisi Halaman',
      off: 'Mati',
      slideSideways: 'Geser',
    },
    ui: 'Animasi UI',
  },
  appUpdate: {
    label: 'Perbarui',
  },
  audio: {
    bgmBattle: 'Musik Pertarungan',
    bgmGame: 'Musik Game',
    effectBattle: 'Efek Suara Pertarungan',
    effectGame: 'Efek Suara Game',
    label: 'Suara',
  },
  avatar: {
    dialog: 'Pilih Avatar',
    empty: 'Tidak ada avatar',
  },
  copied: 'Tersalin',
  darkMode: 'Mode Gelap',
  homeBrightness: 'Kecerahan Kota',
  player: {
    label: 'Pemain',
  },
  system: {
    label: 'Sistem',
    language: 'Bahasa',
    reloadApp: 'Mulai Ulang',
    resetToDefault: 'Kembalikan Bawaan',
    sections: {
      game: 'Pengaturan Game',
      interface: 'Pengaturan Tampilan',
      theme: 'Ubah Tema',
    },
  },
  uiScale: 'Skala UI',
  update: {
    label: 'Perbarui',
  },
  vip: {
    label: 'VIP',
    title: 'Level VIP Saya',
  },
};
