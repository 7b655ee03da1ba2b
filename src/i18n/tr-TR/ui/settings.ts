import type * as english from '@/i18n/en-US/ui/settings';

export const settings: typeof english.settings = {
  account: {
    createAccount: 'Hesap Oluştur',
    deleteAccount: 'Hesabı Sil',
    deleteAccountTips: 'Silinen hesaplar kurtarılamaz. Yeniden kaydolmak yeni bir Karakter gerektirir.',
    deleteCheckbox: 'Yukarıdakini anladım ve silmeyi onaylıyorum',
    guestWarning:
      'Misafir olarak giriş yaptınız. Misafir hesapları kolayca kaybolur ve kurtarılamaz. Lütfen hesap oluşturun veya e-posta bağlayın.',
    label: 'Hesap',
    link: {
      apple: 'Apple Hesabını Bağla',
      changeEmail: 'E-postayı Değiştir',
      email: 'E-posta Bağla',
      google: 'Google Hesabını Bağla',
      rewardDesc: 'Ödül için e-posta, Google veya Apple hesabı bağlayın ve e-postayı doğrulayın',
      rewardEmailVerifyTip: 'Ödül almadan önce e-posta doğrulanmalı',
      rewardTitle: 'Bağlama Ödülü',
      unlink: 'Bağlantıyı Kes',
      unlinkTip: 'Bağlantı kesildikten sonra bu giriş yöntemi bu hesap için kullanılamaz. Devam edilsin mi?',
      unverified: 'Doğrulanmadı',
      verify: 'Doğrula',
      verifyTip: 'Mevcut e-postanıza bir doğrulama kodu gönderilecek',
    },
    password: {
      byCurrent: 'Mevcut Şifreyle Değiştir',
      byEmail: 'E-posta Koduyla Değiştir',
      change: 'Değiştir',
      create: 'Oluştur',
      emailTip: 'Bağlı e-postanıza bir doğrulama kodu gönderilecek',
      new: 'Yeni Şifre',
    },
  },
  adventure: {
    ignoreAutoWalkAcceptableQuest: 'Otomatik harekette yeni görevleri yok say',
  },
  animation: {
    battleScene: 'Savaş Sahnesi Efektleri',
    page: {
      auto: 'Otomatik',
      fadeUp: 'Yukarı Süzülme',
      label: 'Sayfa Geçişi',
      off: 'Kapalı',
      slideSideways: 'Yana Kayma',
    },
    ui: 'Arayüz Animasyonu',
  },
  appUpdate: {
    label: 'Güncelleme',
  },
  audio: {
    bgmBattle: 'Savaş Müziği',
    bgmGame: 'Oyun Müziği',
    effectBattle: 'Savaş Sesleri',
    effectGame: 'Oyun Sesleri',
    label: 'Ses Ayarları',
  },
  avatar: {
    dialog: 'Avatar Seç',
    empty: 'Avatar yok',
  },
  copied: 'Kopyalandı',
  darkMode: 'Karanlık Mod',
  homeBrightness: 'Ana Sayfa Parlaklığı',
  player: {
    label: 'Oyuncu',
  },
  system: {
    label: 'Sistem',
    language: 'Dil',
    reloadApp: 'Uygulamayı Yeniden Başlat',
    resetToDefault: 'Varsayılana Dön',
    sections: {
      game: 'Oyun Ayarları',
      interface: 'Arayüz Ayarları',
      theme: 'Tema Özelleştirme',
    },
  },
  uiScale: 'Arayüz Boyutu',
  update: {
    label: 'Güncelle',
  },
  vip: {
    label: 'VIP',
    title: 'VIP Seviyem',
  },
};
