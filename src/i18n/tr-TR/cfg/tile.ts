/*
 * Gives map tiles their Turkish name and description, keyed by tile id. Each entry is a pair in
 * that order, and tileTexts turns the pairs into the shape that the English tile table prescribes.
 * Stretches of coast share two description constants, while named places carry their own text.
 */
import { tileTexts } from '@/i18n-shared/generated-names';
import type * as english from '@/i18n/en-US/cfg/tile';

/**
 * Shared by the seven rocky shore tiles, 90007 to 90013, so an edit changes them all. The wording
 * must fit any of them and should not mention a single spot.
 */
const SHORE =
  'Dalgalar kara kayada kırılır, serpinti tuz ve eski enkaz tadındadır. Korsanlar köyden görünmeyen bu kıyıya çıkmayı sever.';
/**
 * Shared by the twelve golden beach tiles: 90015 to 90024, 90026 and 90030.
 */
const BEACH =
  'Göz alabildiğine sıcak, altın rengi kum. Sular çekilince yengeçler çıkar ve son zamanlarda fazla büyükler.';

/**
 * The number in a beach name does not follow the id: 90018 is beach 5, 90026 is beach 4, 90030 is
 * beach 11 and 90024 is beach 12. Do not derive one from the other or renumber in id order.
 * Swapping the two strings of a pair would still type-check as strings but show the description as
 * the name.
 */
export const tile: typeof english.tile = tileTexts({
  40038: [
    'Burun Balıkçı Köyü',
    "Karanın ucunda, eğri evlerin arasında ağlar kurur. Şafak Adası'ndan gelen gemiler buraya yanaşır.",
  ],
  90001: [
    'Yaşlının Kulübesi',
    'Kitaplar, kurutulmuş otlar ve hiç sönmeyen bir ateş. Öğüt arayan önce buraya gelir.',
  ],
  90002: ['Şafak Meydanı', 'Köyün kalbi. Bütün diyarın ilk güneş ışığı bu eski kuyuya düşer.'],
  90003: ['Harap Kulübe', 'Kendi dört duvarınız. Çatı akıtıyor ama deniz manzarası paha biçilmez.'],
  90004: ['Balıkçının Kulübesi', 'Duman ve ringa kokar. Penceredeki lamba geç kalan teknelere yol gösterir.'],
  90005: ['Ahşap Kulübe', 'Biri burada kış kapıdaymış gibi odun istifliyor.'],
  90006: [
    'Köy Girişi',
    'İki oymalı direk ve yabana giden bir patika. Köylüler yola çıkmadan uğur için tahtaya dokunur.',
  ],
  90007: ['Kayalık Kıyı 1', SHORE],
  90008: ['Kayalık Kıyı 2', SHORE],
  90009: ['Kayalık Kıyı 3', SHORE],
  90010: ['Kayalık Kıyı 4', SHORE],
  90011: ['Kayalık Kıyı 5', SHORE],
  90012: ['Kayalık Kıyı 6', SHORE],
  90013: ['Kayalık Kıyı 7', SHORE],
  90014: [
    'Akıncı Kampı',
    'Çalıntı fıçılar, yırtık yelkenler ve bütün gece yanan bir ateş. Korsan Kaptanı kendini evinde hissediyor.',
  ],
  90015: ['Altın Sahil 1', BEACH],
  90016: ['Altın Sahil 2', BEACH],
  90017: ['Altın Sahil 3', BEACH],
  90018: ['Altın Sahil 5', BEACH],
  90019: ['Altın Sahil 6', BEACH],
  90020: ['Altın Sahil 7', BEACH],
  90021: ['Altın Sahil 8', BEACH],
  90022: ['Altın Sahil 9', BEACH],
  90023: ['Altın Sahil 10', BEACH],
  90024: ['Altın Sahil 12', BEACH],
  90025: [
    'Terk Edilmiş İskele',
    'Tahtaların yarısı gitmiş. Ara sıra hâlâ tekne bağlanır, ama asla gün ışığında değil.',
  ],
  90026: ['Altın Sahil 4', BEACH],
  90027: [
    'Gelgit Mağarası',
    'Deniz uçurumu oymuş. Karanlıkta bir şey tıkırdıyor, tekrar tekrar, taşa vuran kıskaçlar gibi.',
  ],
  90028: [
    'Derin Gelgit Mağarası',
    'Buraya güneş ışığı ulaşmaz. Duvarlar cam gibi parlar ve biri nefes alıyor.',
  ],
  90029: [
    'Şafak İskelesi',
    "Aveon'a giden gemiler buradan kalkar. Gidenlerin pek azı geri dönmek istemiştir.",
  ],
  90030: ['Altın Sahil 11', BEACH],
});
