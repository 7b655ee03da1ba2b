import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/gear';

export const gear: typeof english.gear = {
  bound: 'Bağlı',
  capacitySubject: 'Ekipman Çantası',
  equip: 'Kuşan',
  equipAll: 'Tümünü Kuşan',
  forge: 'Üret',
  forgeTitle: 'Ekipman Üret',
  identifiedViewAttrsDesc: createTemplate('Tanımlı ekipman elde edildiğinde rastgele 1–{1} özellik kazanır.'),
  identifiedViewDesc: createTemplate(
    'Tanımlı ekipman elde edildiğinde rastgele kalitede 1–{1} özellik kazanır.',
  ),
  identify: 'Tanımla',
  identifyPreviewDesc: createTemplate('Rastgele kalitede 1 ile {1} arası özellik oluşturur'),
  identifySigil: {
    label: 'En düşük kalite',
    none: 'Rastgele',
    tier: createTemplate('En az {1} ({2} mühür)'),
  },
  identifyTips: 'Tanımsız ekipmanı kahramanlar kuşanır. Tanımlandıktan sonra Karakteriniz kuşanır.',
  select: 'Seç',
  sell: {
    confirm: 'Destansı veya üstü ekipman satışını onaylayın',
  },
  sellBatch: 'Toplu Sat',
  unbind: 'Bağı Çöz',
  unbindTip: "Bağ çözüldükten sonra ekipman [feat:auction]'nde ticaret için listelenebilir.",
  unbound: 'Bağsız',
  unequip: 'Çıkar',
  unequipAll: 'Tümünü Çıkar',
  loot: 'Hiçbir şey bulunamadı',
};
