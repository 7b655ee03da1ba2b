import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/hero';

export const hero: typeof english.hero = {
  capacitySubject: 'Kahraman Kapasitesi',
  codex: {
    empty: 'Uygun kahraman bulunamadı',
    label: 'Koleksiyon',
  },
  convert: {
    desc: '6 yıldız ve üstü kahramanları belirtilen kahramana dönüştürür.',
    label: 'Dönüştür',
  },
  disassemble: {
    confirm: '4 yıldız ve üstü kahramanların sökülmesini onaylayın',
    label: 'Sök',
  },
  faction: {
    counter: 'Fraksiyon Üstünlüğü',
  },
  fuse: {
    desc: '4 yıldızlı kahramanları birleştirip 5 yıldız, 5 yıldızlıları birleştirip 6 yıldız yapın.',
    label: 'Birleştir',
    refundLabel: 'İade edilecek kaynaklar',
  },
  gem: {
    convert: 'Dönüştür',
    convertTips:
      'Rastgele özellik türü oluşturur. Mevcut özellik yalnızca onaydan sonra değişir. İptal edilirse malzeme iade edilmez.',
    lock: 'Özelliği Kilitle',
    refine: 'Arındır',
    refineLimit: 'Arındırma limitine ulaşıldı',
    refineTips: 'Mücevher özelliklerini güçlendirir. Özellik türünü değiştirmez.',
    replace: 'Değiştir',
    upgradeLimit: 'Yükseltme limitine ulaşıldı',
    upgradeTips:
      'Mücevher özelliklerini güçlendirir. Türü korumak için "Özelliği Kilitle" seçeneğini işaretleyin.',
  },
  hero: {
    empty: 'Kahraman yok',
    generic: createTemplate(
      '{1, plural, =-1 {} other {{1} yıldızlı }}{2, plural, =100 {} other {[enum:factionType.{2}.name] }}kahraman{2, plural, =100 {} =101 {} =102 {} other {ı}}',
    ),
    label: 'Kahraman',
  },
  level: {
    upgrade: createTemplate('Sv +{1}'),
    upTitle: 'Seviye Atla',
  },
  material: {
    factions: 'Geçerli Fraksiyonlar',
  },
  materialTips: [
    'Sökülen kahramanlar kuşandıkları ekipmanı ve seviye, yükseltme, mücevher güçlendirme ve arındırma için harcanan malzemeleri iade eder.',
  ],
  next: 'Sonraki kahraman',
  previous: 'Önceki kahraman',
  rarity: {
    2000: 'Sıradan',
    4000: 'Nadir',
    6000: 'Destansı',
    8000: 'Efsanevi',
    10000: 'Mitik',
    12000: 'Ebedi',
    label: 'Nadirlik',
    tip: "Nadirlik arttıkça, Çağırma Mağazası'nda kahraman takası için daha çok Kâhin Kalıntısı gerekir",
    txt_2000: 'Sıradan',
    txt_4000: 'Nadir',
    txt_6000: 'Çok Nadir',
    txt_8000: 'Aşırı Nadir',
    txt_10000: 'En Nadir',
    txt_12000: 'Ebedi',
  },
  replace: {
    desc: '4 ve 5 yıldızlı kahramanları rastgele değiştirir.',
    empty: 'Değiştirilecek kahraman yok',
    label: 'Değiştir',
  },
  revert: {
    desc: 'Kahramanı ilk haline döndürür.',
    label: 'Geri Döndür',
  },
  select: {
    label: 'Seç',
    unlockTip: 'Kahramanın kilidini açmayı onaylıyor musunuz?',
  },
  shard: 'Parça',
  skill: {
    label: 'Beceriler',
    level: createTemplate('{1}. seviyede açılır'),
    levels: 'Beceri Yükseltme Önizlemesi',
  },
  star: {
    label: 'Yıldız',
    level: createTemplate('{1} yıldız'),
    preview: 'Yükseltme Önizlemesi',
  },
  tier: {
    ascend: 'Yükselt',
  },
};
