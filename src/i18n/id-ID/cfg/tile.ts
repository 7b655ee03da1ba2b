/*
 * Gives map tiles their Indonesian name and flavour text, keyed by tile id. Each entry is a pair
 * with the name first and the description second, and tileTexts turns the table into the shape
 * that the English version defines. Stretches of coast share one description through two
 * constants, so only their numbered names differ.
 */
import { tileTexts } from '@/i18n-shared/generated-names';
import type * as english from '@/i18n/en-US/cfg/tile';

/**
 * Shared by the seven rocky shore tiles, 90007 to 90013. An edit here changes all of them, so a
 * tile that needs its own text should get a literal instead. The constant has to stand above the
 * table, which reads it while the module loads.
 */
const SHORE =
  'Ombak pecah di batu hitam, dan percikannya berasa garam dan bangkai kapal tua. Bajak laut suka mendarat di sini, jauh dari pandangan desa.';
/**
 * Shared by the twelve golden beach tiles, so the wording must suit every one of them and mention
 * no single landmark.
 */
const BEACH =
  'Pasir emas yang hangat sejauh mata memandang. Saat surut kepiting-kepiting keluar, dan belakangan ini ukurannya keterlaluan.';

/**
 * Beach numbers do not follow the ids: 90017 is beach 3, 90018 is beach 5, while beach 4 sits at
 * 90026 and beach 11 at 90030. Look up a tile by its id, and do not renumber the names by
 * position.
 */
export const tile: typeof english.tile = tileTexts({
  40038: [
    'Kampung Nelayan Tanjung',
    'Jala dijemur di antara rumah-rumah miring di ujung daratan. Kapal dari Pulau Fajar berlabuh di sini.',
  ],
  90001: [
    'Kabin Tetua',
    'Buku, herba kering, dan api yang tak pernah padam. Siapa yang butuh nasihat datang ke sini dulu.',
  ],
  90002: [
    'Alun-Alun Fajar',
    'Jantung desa. Cahaya matahari pertama seluruh kerajaan jatuh di sumur tua ini.',
  ],
  90003: [
    'Gubuk Reyot',
    'Empat dinding milikmu sendiri. Atapnya bocor, tapi pemandangan lautnya tak ternilai.',
  ],
  90004: [
    'Gubuk Nelayan',
    'Berbau asap dan ikan haring. Lampu di jendela menuntun perahu yang kemalaman pulang.',
  ],
  90005: ['Gubuk Kayu', 'Gubuk kayu tempat warga desa tinggal.'],
  90006: [
    'Pintu Masuk Desa',
    'Dua tiang berukir dan jalan setapak ke alam liar. Penduduk menyentuh kayunya demi keberuntungan sebelum pergi.',
  ],
  90007: ['Pantai Berbatu 1', SHORE],
  90008: ['Pantai Berbatu 2', SHORE],
  90009: ['Pantai Berbatu 3', SHORE],
  90010: ['Pantai Berbatu 4', SHORE],
  90011: ['Pantai Berbatu 5', SHORE],
  90012: ['Pantai Berbatu 6', SHORE],
  90013: ['Pantai Berbatu 7', SHORE],
  90014: [
    'Kamp Perampok',
    'Tong curian, layar robek, dan api yang menyala sepanjang malam. Pemimpin bajak laut sudah betah di sini.',
  ],
  90015: ['Pantai Emas 1', BEACH],
  90016: ['Pantai Emas 2', BEACH],
  90017: ['Pantai Emas 3', BEACH],
  90018: ['Pantai Emas 5', BEACH],
  90019: ['Pantai Emas 6', BEACH],
  90020: ['Pantai Emas 7', BEACH],
  90021: ['Pantai Emas 8', BEACH],
  90022: ['Pantai Emas 9', BEACH],
  90023: ['Pantai Emas 10', BEACH],
  90024: ['Pantai Emas 12', BEACH],
  90025: [
    'Dermaga Terbengkalai',
    'Separuh papannya sudah hilang. Sesekali masih ada perahu berlabuh, tapi tak pernah di siang hari.',
  ],
  90026: ['Pantai Emas 4', BEACH],
  90027: [
    'Gua Pasang',
    'Laut telah mengikis tebing ini. Sesuatu berdetak dalam gelap, lagi dan lagi, seperti capit di atas batu.',
  ],
  90028: [
    'Gua Pasang Dalam',
    'Sinar matahari tak sampai ke sini. Dindingnya berkilau seperti kaca, dan salah satunya bernapas.',
  ],
  90029: [
    'Dermaga Fajar',
    'Dari sini kapal berlayar ke Aveon. Hampir tak ada yang pergi lalu ingin kembali.',
  ],
  90030: ['Pantai Emas 11', BEACH],
});
