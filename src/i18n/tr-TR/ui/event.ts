import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/event';

export const event: typeof english.event = {
  beginnerSummon: {
    gainTips: 'Son ödül için tüm ödülleri alın',
  },
  checkIn: {
    day: 'Mevcut Gün',
  },
  go: 'Git',
  levelingFund: {
    expBonusTip:
      "Etkinleştirildikten sonra, seviyeniz Sefer ve Savaş Gücü sıralamasındaki en yüksek seviyenin 10'dan fazla altındayken kazanılan oyuncu EXP %30 artar. En yüksek seviye düzenli olarak yenilenir.",
    totalBasic: 'Toplam Temel Ödül',
    totalExtra: 'Toplam Ek Ödül',
    totalRewards: 'Toplam Ödül',
  },
  monthlyPass: {
    dailyGain: 'Günlük Ödüller',
    gain: 'Anında Ödül',
    helpTip: 'Her satın alım ödül erişimini 30 gün uzatır.',
    remainingDays: 'Kalan Gün',
  },
  payDays: {
    days: 'Gün',
  },
  paySum: {
    amount: 'Toplam Harcama',
  },
  remaining: 'Kalan',
  sevenDayQuest: {
    nthDay: createTemplate('{1}. Gün'),
  },
  social: {
    discord: 'Discord Ödülü',
    discordTip: 'Discord sunucumuza katılın ve ödülünüzü alın!',
    inviteCode: {
      invalid: 'Geçersiz davet kodu biçimi',
      max: createTemplate('Davet kodu {1} karakteri geçemez'),
      min: createTemplate('Davet kodu en az {1} karakter olmalı'),
      placeholder: 'Davet kodunu girin',
    },
    link: 'Bağla',
    linked: 'Bağlandı',
    linkTip:
      'Seviye ödülleri için davet kodu girip bağlayın (Apple veya Google girişi gerekir; her Apple veya Google hesabı yalnızca bir kez katılabilir).',
    referralEmpty: 'Henüz davet edilen arkadaş yok',
    referralList: 'Davet Listesi',
    rewardsRefereeTip: 'Her kademedeki ödülleri açmak için seviye atlayın',
    rewardsReferrerTip1:
      "Bağlanmaları için aşağıdaki ID'yi arkadaşlarınızla paylaşın. Birden çok arkadaş davet edebilirsiniz (Apple veya Google girişi kullanmalılar; her Apple veya Google hesabı yalnızca bir kez katılabilir).",
    rewardsReferrerTip2: 'Her arkadaşınız seviye atladığında ilgili kademenin sandık ödülünü alabilirsiniz.',
    type: {
      referee: 'Davet Edilen Ödülü',
      referrer: 'Davet Eden Ödülü',
    },
  },
  timedExchange: {
    dialog: 'Sınırlı Süreli Takas',
    dropTip: '[feat:campaign] çevrimdışı ödüllerinden takas eşyası düşebilir.',
    inactive: 'Bu takas etkinliği şu anda etkin değil.',
    tips: 'Eşyaları saklayıp sonraki etkinlikte takas edebilirsiniz',
  },
};
