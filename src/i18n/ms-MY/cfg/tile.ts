import { tileTexts } from '@/i18n-shared/generated-names';
import type * as english from '@/i18n/en-US/cfg/tile';

const SHORE =
  'Ombak memecah di batu hitam, dan percikannya berasa garam dan bangkai kapal lama. Lanun suka mendarat di sini, jauh daripada pandangan kampung.';
const BEACH =
  'Pasir keemasan yang panas sejauh mata memandang. Ketika air surut ketam keluar, dan kebelakangan ini saiznya melampau.';

export const tile: typeof english.tile = tileTexts({
  40038: [
    'Kampung Nelayan Tanjung',
    'Pukat dijemur di antara rumah-rumah senget di hujung daratan. Kapal dari Pulau Fajar singgah di sini.',
  ],
  90001: [
    'Kabin Ketua Kampung',
    'Buku, herba kering, dan api yang tidak pernah padam. Sesiapa yang perlukan nasihat datang ke sini dahulu.',
  ],
  90002: [
    'Dataran Fajar',
    'Jantung kampung. Cahaya matahari pertama seluruh kerajaan jatuh pada perigi lama ini.',
  ],
  90003: [
    'Pondok Usang',
    'Empat dinding milikmu sendiri. Bumbungnya bocor, tetapi pemandangan lautnya tidak ternilai.',
  ],
  90004: [
    'Pondok Nelayan',
    'Berbau asap dan ikan hering. Pelita di tingkap memandu perahu yang lewat pulang.',
  ],
  90005: ['Pondok Kayu', 'Seseorang menimbun kayu api di sini seolah-olah musim sejuk sudah di pintu.'],
  90006: [
    'Pintu Masuk Kampung',
    'Dua tiang berukir dan denai ke alam liar. Penduduk menyentuh kayunya untuk tuah sebelum pergi.',
  ],
  90007: ['Pantai Berbatu 1', SHORE],
  90008: ['Pantai Berbatu 2', SHORE],
  90009: ['Pantai Berbatu 3', SHORE],
  90010: ['Pantai Berbatu 4', SHORE],
  90011: ['Pantai Berbatu 5', SHORE],
  90012: ['Pantai Berbatu 6', SHORE],
  90013: ['Pantai Berbatu 7', SHORE],
  90014: [
    'Kem Penjarah',
    'Tong curi, layar koyak, dan api yang menyala sepanjang malam. Pemimpin lanun sudah selesa di sini.',
  ],
  90015: ['Pantai Keemasan 1', BEACH],
  90016: ['Pantai Keemasan 2', BEACH],
  90017: ['Pantai Keemasan 3', BEACH],
  90018: ['Pantai Keemasan 5', BEACH],
  90019: ['Pantai Keemasan 6', BEACH],
  90020: ['Pantai Keemasan 7', BEACH],
  90021: ['Pantai Keemasan 8', BEACH],
  90022: ['Pantai Keemasan 9', BEACH],
  90023: ['Pantai Keemasan 10', BEACH],
  90024: ['Pantai Keemasan 12', BEACH],
  90025: [
    'Jeti Terbiar',
    'Separuh papannya sudah tiada. Sekali-sekala masih ada perahu singgah, tetapi tidak pernah pada waktu siang.',
  ],
  90026: ['Pantai Keemasan 4', BEACH],
  90027: [
    'Gua Pasang Surut',
    'Laut telah mengorek tebing ini. Sesuatu berdetik dalam gelap, lagi dan lagi, seperti sepit di atas batu.',
  ],
  90028: [
    'Gua Pasang Surut Dalam',
    'Cahaya matahari tidak sampai ke sini. Dindingnya berkilau seperti kaca, dan salah satu daripadanya bernafas.',
  ],
  90029: [
    'Jeti Fajar',
    'Dari sini kapal belayar ke Aveon. Hampir tiada yang pergi lalu ingin berpatah balik.',
  ],
  90030: ['Pantai Keemasan 11', BEACH],
});
