import type * as english from '@/i18n/en-US/ui/release';

export const release: typeof english.release = {
  app: {
    appStore: 'App Store',
    googlePlay: 'Google Play',
    label: 'Uygulama Güncellemesi',
    version: 'Uygulama Sürümü',
  },
  asset: {
    label: 'İçerik Güncellemesi',
    showLessNotes: 'Daha Az Göster',
    showMoreNotes: 'Daha Fazla Göster',
    version: 'İçerik Sürümü',
  },
  changelog: 'Değişiklik Günlüğü',
  changelogEmpty: 'Henüz sürüm notu yok.',
  clean: 'Sürümü Temizle',
  cleanTip: 'Güncelleme başarısız olursa indirme önbelleğini temizleyip tekrar deneyin.',
  device: {
    label: 'Cihaz Bilgisi',
  },
  forceAppStore: 'Devam etmek için uygulamayı mağazadan güncelleyin.',
  forced: 'Zorunlu',
  forceDownloadFailed: 'İndirme başarısız. Lütfen tekrar deneyin.',
  forceDownloading: 'Güncelleme indiriliyor…',
  forceRequired: 'Güncelleme Gerekli',
  forceRetry: 'Tekrar Dene',
  fullUpdate: 'Tam Güncelleme',
  optional: 'İsteğe Bağlı',
  status: {
    upToDate: 'Güncel',
  },
  title: 'Güncelleme',
  update: 'Güncelle',
  updateTip:
    'Kısmi güncelleme başarısız olursa tam güncellemeyi deneyin. Tam güncelleme daha çok veri kullanır.',
};
