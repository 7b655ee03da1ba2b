/*
 * Builds the Turkish names and descriptions of the game events. Each id maps to a pair, name first
 * and description second, and toNameDescTable turns the pairs into the shape that the English
 * table defines. The English module is imported for its type only, so loading this table does not
 * load the English texts.
 */
import { toNameDescTable } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/event';

/**
 * Position decides the role of a string, so swapping a pair would show the description as the
 * name. Ids 1008 to 1011 share one name, which means a name does not identify an event. Turkish
 * puts the percent sign before the number, as in %20. The bonus in 1014 is worded to last until 10
 * levels below the top of the ranking: with a leader at level 80, until level 70.
 */
export const event: typeof english.event = toNameDescTable({
  1001: ['Günlük Giriş', 'Ödülleri almak için giriş yapın, her 30 günde bir yenilenir.'],
  1002: ['Aylık Kart', 'Bir kez satın alın, 30 gün boyunca her gün ödül alın.'],
  1003: ['Acemi Kahraman Çağrısı', ''],
  1004: ['Çevrimiçi Ödülü', 'Belirtilen süre boyunca çevrimiçi kalın ve ödülleri alın.'],
  1005: [
    'Yedi Günlük Görevler',
    'Yeni başlayanların gelişmesine yardımcı olmak için özel yedi günlük görevler.',
  ],
  1006: ['7 Günlük Değer Paketi', 'Satın alma tutarları yedi gün boyunca birikir.'],
  1007: [
    'Sınırlı Süreli Seviye Atlama',
    'Yedi gün içinde belirtilen seviyeye ulaşın ve lüks ödüller kazanın.',
  ],
  1008: ['Sınırlı Süreli Takas', ''],
  1009: ['Sınırlı Süreli Takas', ''],
  1010: ['Sınırlı Süreli Takas', ''],
  1011: ['Sınırlı Süreli Takas', ''],
  1012: ['Satın Alma Günleri', 'Tüm ödüller alındıktan sonra etkinlik sıfırlanır.'],
  1013: [
    'Kümülatif Satın Alma',
    'Tüm ödüller alındıktan sonra etkinlik sıfırlanır. Fazla tutar sıfırlamada korunur.',
  ],
  1014: [
    'Seviye Fonu',
    'Seviyenizi yükseltin ve ödülleri alın. Etkinleştirince: sıralamadaki en yükseğe 10 seviye kalana kadar +%30 oyuncu EXP.',
  ],
  1015: ['Süreli Kümülatif Satın Alma', ''],
  1016: ['Günlük Kümülatif Satın Alma', 'Ödül almak için satın alma tutarına ulaşın. Her gün yenilenir.'],
  1017: ['Günlük Paket', 'Avantaj paketini alın, her gün yenilenir.'],
  1018: [
    'Çağrı Parşömeni İadesi',
    "Alım sırasında toplam premium çağrı sayısının %20'si iade edilir, sadece bir kez iade edilir.",
  ],
  1019: ['Sosyal Paket', 'Ödül almak için arkadaşlarınızı davet ederek bağlayın.'],
  1020: ['Ücretsiz Aylık Kart', ''],
});
