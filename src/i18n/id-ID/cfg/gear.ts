/*
 * Hands the Indonesian gear names to a shared helper as comma-separated lists instead of one entry
 * per item. Each numeric key stands for one kind of gear, such as 2 for rings, 3 for helmets and
 * 16 for shields. A name has no id of its own here, so its key, its list and its place in that
 * list are all that identify it. The order of the names is therefore data, and sorting or
 * regrouping them would move names to other items.
 */
import { gearNames } from '@/i18n-shared/generated-names';

/**
 * Each key holds two lists, the first with 8 names and the second with 11, so 19 names per key and
 * 190 for the 10 keys. The second lists run through the same themes in the same order, from Rune
 * to Jurang: the sixth is "Helm Cahaya Hitam" under 3 and "Jubah Cahaya Hitam" under 13. Keys jump
 * from 4 to 11, so they are not array positions. A comma separates names and cannot be part of
 * one. There is no English type annotation here, so a dropped name shifts the later ones without
 * an error at this declaration.
 */
export const gear = gearNames({
  1: [
    'Pedang Pemula, Golok Besi Murni, Pedang Besi Halus, Staf Pengembara, Staf Cemerlang, Staf Tempur, Staf Kristal, Staf Sihir',
    'Pedang Rune, Pedang Penjaga, Pedang Obsidian, Palu Mantra, Palu Harapan, Kapak Cahaya Hitam, Kapak Cahaya Suci, Pedang Panjang Jiwa, Pedang Panjang Kejayaan, Pedang Panjang Cahaya Ungu, Pedang Panjang Jurang',
  ],
  2: [
    'Cincin Pemula, Cincin Tembaga Murni, Cincin Halus, Cincin Berlapis Emas, Cincin Sihir, Cincin Safir Biru, Cincin Giok Sihir, Cincin Pola Sihir',
    'Cincin Rune, Cincin Penjaga, Cincin Obsidian, Cincin Mantra, Cincin Harapan, Cincin Cahaya Hitam, Cincin Cahaya Suci, Cincin Jiwa, Cincin Kejayaan, Cincin Cahaya Ungu, Cincin Jurang',
  ],
  3: [
    'Helm Pemula, Helm Besi Murni, Helm Halus, Helm Duel, Helm Pemimpin, Helm Ranger, Helm Sihir, Helm Pola Sihir',
    'Helm Rune, Helm Penjaga, Helm Obsidian, Helm Mantra, Helm Harapan, Helm Cahaya Hitam, Helm Cahaya Suci, Helm Jiwa, Helm Kejayaan, Helm Cahaya Ungu, Helm Jurang',
  ],
  4: [
    'Pelindung Dada Pemula, Pelindung Dada Besi Murni, Pelindung Dada Halus, Pelindung Dada Duel, Pelindung Dada Pemimpin, Pelindung Dada Ranger, Pelindung Dada Sihir, Pelindung Dada Pola Sihir',
    'Baju Zirah Rune, Baju Zirah Penjaga, Baju Zirah Obsidian, Baju Zirah Mantra, Baju Zirah Harapan, Baju Zirah Cahaya Hitam, Baju Zirah Cahaya Suci, Baju Zirah Jiwa, Baju Zirah Kejayaan, Baju Zirah Cahaya Ungu, Baju Zirah Jurang',
  ],
  11: [
    'Ikat Pinggang Pemula, Ikat Pinggang Kulit Kasar, Ikat Pinggang Kulit Keras, Ikat Pinggang Besi, Ikat Pinggang Perak, Ikat Pinggang Emas, Pelindung Pinggang Zamrud, Ikat Pinggang Militer',
    'Ikat Pinggang Rune, Ikat Pinggang Penjaga, Ikat Pinggang Obsidian, Ikat Pinggang Mantra, Ikat Pinggang Harapan, Ikat Pinggang Cahaya Hitam, Ikat Pinggang Cahaya Suci, Ikat Pinggang Jiwa, Ikat Pinggang Kejayaan, Ikat Pinggang Cahaya Ungu, Ikat Pinggang Jurang',
  ],
  12: [
    'Sepatu Kulit Usang, Sepatu Bot Kulit Kasar, Sepatu Bot Panjang Berbaris, Sepatu Bot Besi, Sepatu Bot Kulit Ringan, Sepatu Bot Perak, Sepatu Bot Emas, Sepatu Bot Pendek Ranger',
    'Sepatu Bot Rune, Sepatu Bot Penjaga, Sepatu Bot Obsidian, Sepatu Bot Mantra, Sepatu Bot Harapan, Sepatu Bot Cahaya Hitam, Sepatu Bot Cahaya Suci, Sepatu Bot Jiwa, Sepatu Bot Kejayaan, Sepatu Bot Cahaya Ungu, Sepatu Bot Jurang',
  ],
  13: [
    'Jubah Kain Kasar, Jubah Tahan Angin, Jubah Kulit Tebal, Jubah Ranger, Jubah Sutra, Jubah Bangsawan, Jubah Bayangan, Jubah Tempur',
    'Jubah Rune, Jubah Penjaga, Jubah Obsidian, Jubah Mantra, Jubah Harapan, Jubah Cahaya Hitam, Jubah Cahaya Suci, Jubah Jiwa, Jubah Kejayaan, Jubah Cahaya Ungu, Jubah Jurang',
  ],
  14: [
    'Pelindung Pergelangan Tangan Linen, Pelindung Pergelangan Tangan Kasar, Pelindung Pergelangan Tangan Kulit Keras, Pelindung Pergelangan Tangan Besi, Pelindung Pergelangan Tangan Perunggu, Pelindung Pergelangan Tangan Perak, Pelindung Pergelangan Tangan Emas, Pelindung Pergelangan Tangan Standar',
    'Pelindung Pergelangan Tangan Rune, Pelindung Pergelangan Tangan Penjaga, Pelindung Pergelangan Tangan Obsidian, Pelindung Pergelangan Tangan Mantra, Pelindung Pergelangan Tangan Harapan, Pelindung Pergelangan Tangan Cahaya Hitam, Pelindung Pergelangan Tangan Cahaya Suci, Pelindung Pergelangan Tangan Jiwa, Pelindung Pergelangan Tangan Kejayaan, Pelindung Pergelangan Tangan Cahaya Ungu, Pelindung Pergelangan Tangan Jurang',
  ],
  15: [
    'Sarung Tangan Pemula, Sarung Tangan Kulit, Sarung Tangan Pemburu, Sarung Tangan Baja, Sarung Tangan Petarung, Sarung Tangan Perak, Sarung Tangan Emas, Sarung Tangan Elit',
    'Sarung Tangan Rune, Sarung Tangan Penjaga, Sarung Tangan Obsidian, Sarung Tangan Mantra, Sarung Tangan Harapan, Sarung Tangan Cahaya Hitam, Sarung Tangan Cahaya Suci, Sarung Tangan Jiwa, Sarung Tangan Kejayaan, Sarung Tangan Cahaya Ungu, Sarung Tangan Jurang',
  ],
  16: [
    'Perisai Kayu Usang, Perisai Kayu Bulat, Perisai Kayu Diperkuat, Perisai Besi, Perisai Besar Perunggu, Perisai Perak, Perisai Emas, Perisai Berduri',
    'Perisai Rune, Perisai Penjaga, Perisai Obsidian, Perisai Mantra, Perisai Harapan, Perisai Cahaya Hitam, Perisai Cahaya Suci, Perisai Jiwa, Perisai Kejayaan, Perisai Cahaya Ungu, Perisai Jurang',
  ],
});
