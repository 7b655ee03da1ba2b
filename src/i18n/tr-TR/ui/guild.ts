import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/guild';

export const guild: typeof english.guild = {
  badge: {
    description: 'Değiştirmek için rozete dokunun.',
    dialog: 'Lonca Rozeti Seç',
  },
  boss: {
    battleGain: 'Savaş Ödülleri',
    challenge: 'Meydan Oku',
    challengeTimes: 'Mücadele Hakkı',
    claimTips: [
      'Katılmadan önce kazanılan patron ödüllerini almak için Elmas harcayın.',
      "Katkınız 20.000'i aşınca bunları ücretsiz alabilirsiniz.",
    ],
    damages: 'Hasar Sıralaması',
    helpTips: [
      'Sıranıza göre ödül kazanmak için lonca patronlarına hasar verin.',
      'Mücadele hakkı her gün sınırlıdır.',
      'Katkınız yeterince yüksek değilse, katılmadan önceki ödüller için Elmas gerekebilir.',
    ],
    label: 'Lonca Patronu',
    notParticipated: 'Katılmadı',
    skipBattle: 'Savaşı Atla',
  },
  buff: {
    helpTips: [
      'Lonca becerileriniz yalnızca kendi kahramanlarınızı etkiler.',
      'Loncadan ayrılıp yenisine katılsanız da lonca becerileri korunur.',
    ],
    label: 'Lonca Becerileri',
    resetTips: 'Becerileri sıfırlamak harcanan tüm Altını ve malzemeleri iade eder.',
    upgrade1: '1 Yükselt',
    upgrade5: '5 Yükselt',
  },
  changeName: 'Lonca Adını Değiştir',
  configTitle: 'Lonca Ayarları',
  create: 'Oluştur',
  demote: {
    label: 'Rütbe Düşür',
    tips: createTemplate('[player:{1}] adlı oyuncuyu normal üyeliğe düşürmek istediğinize emin misiniz?'),
  },
  donate: 'Bağış Yap',
  election: {
    helpTips: [
      'Lonca Lideri yoksa veya 3 günden uzun süredir çevrimdışıysa üyeler liderliğe aday olabilir.',
      'Seçim 3 gün sürer ve en yüksek katkılı aday yeni Lonca Lideri olur.',
    ],
    label: 'Liderliğe Aday Ol',
    tips: 'Lonca Lideri seçimine katılmak istediğinize emin misiniz?',
  },
  helpTips: [
    'Lonca katkısı ve lonca parası kazanmak için bağış yapın.',
    'Birlikte güçlenmek için Lonca Patronu ve Lonca Becerileri gibi etkinliklere katılın.',
  ],
  kickOut: {
    label: 'Loncadan At',
    tips: createTemplate('[player:{1}] adlı oyuncuyu loncadan atmak istediğinize emin misiniz?'),
  },
  list: {
    empty: 'Lonca bulunamadı',
    label: 'Lonca Listesi',
  },
  log: {
    empty: 'Lonca kaydı yok',
    label: 'Lonca Kayıtları',
  },
  member: {
    badge: 'Lonca',
    count: 'Üyeler',
    empty: 'Üye yok',
    label: 'Lonca Üyeleri',
  },
  minCp: {
    description: 'Katılmak için gereken en az savaş gücü',
    label: 'En Az Savaş Gücü',
    max: createTemplate('Savaş gücü üst sınırı {1}'),
    min: createTemplate('Savaş gücü alt sınırı {1}'),
  },
  minLevel: {
    description: 'Katılmak için gereken en düşük seviye',
    label: 'Gerekli Seviye',
    max: createTemplate('Seviye üst sınırı {1}'),
    min: createTemplate('Seviye alt sınırı {1}'),
  },
  name: {
    invalid: 'Lonca adında özel karakter olamaz; ortada bir boşluğa izin verilir.',
    label: 'Lonca Adı',
    maxWidth: createTemplate('Lonca adı {1} karakteri geçemez.'),
    minWidth: createTemplate('Lonca adı en az {1} karakter olmalı.'),
  },
  notice: {
    description: 'Lonca duyurusu, tüm üyeler görür',
    empty: 'Duyuru yok',
    label: 'Duyuru',
    max: createTemplate('Duyuru en fazla {1} karakter olabilir.'),
  },
  notJoined: 'Loncada değil',
  promote: {
    label: 'Rütbe Yükselt',
    tips: createTemplate('[player:{1}] adlı oyuncuyu yetkili yapmak istediğinize emin misiniz?'),
  },
  quit: {
    label: 'Ayrıl',
    tips: 'Mevcut loncanızdan ayrıldıktan sonraki gün başka bir loncaya katılabilirsiniz.',
  },
  settings: {
    badge: 'Rozeti Değiştir',
    config: 'Ayarları Düzenle',
    name: 'Adı Değiştir',
  },
  transfer: {
    label: 'Devret',
    tips: createTemplate('Loncayı [player:{1}] adlı oyuncuya devretmek istediğinize emin misiniz?'),
  },
};
