/*
 * Turkish texts for browsing, dismantling, reverting and upgrading trinkets. Under `upgrade`,
 * `star` and `starTitle` belong to strengthening, while `tierTitle` names the separate tier
 * upgrade.
 */
import type * as english from '@/i18n/en-US/ui/trinket';

export const trinket: typeof english.trinket = {
  codex: {
    empty: 'Ölçüte uyan tılsım yok',
    label: 'Koleksiyon',
    title: 'Tılsım Koleksiyonu',
  },
  disassemble: {
    label: 'Sök',
    title: 'Tılsım Sök',
  },
  maxTier: 'Maksimum kademeye ulaşıldı',
  revert: {
    label: 'Geri Döndür',
    title: 'Tılsımı Geri Döndür',
  },
  select: 'Seç',
  upgrade: {
    star: 'Güçlendir',
    starTitle: 'Tılsım Güçlendirme',
    tierTitle: 'Tılsım Yükseltme',
  },
};
