import { gearNames } from '@/i18n-shared/generated-names';

export const gear = gearNames({
  1: [
    'Pedang Pemula, Golok Besi Murni, Pedang Besi Halus, Staf Pengembara, Staf Cemerlang, Staf Tempur, Staf Kristal, Staf Sihir',
    'Pedang Rune, Pedang Penjaga, Pedang Obsidian, Tukul Mantra, Tukul Harapan, Kapak Cahaya Hitam, Kapak Cahaya Suci, Pedang Panjang Jiwa, Pedang Panjang Kejayaan, Pedang Panjang Cahaya Ungu, Pedang Panjang Jurang',
  ],
  2: [
    'Cincin Pemula, Cincin Tembaga Murni, Cincin Halus, Cincin Berlapis Emas, Cincin Sihir, Cincin Nilam, Cincin Jed Sihir, Cincin Pola Sihir',
    'Cincin Rune, Cincin Penjaga, Cincin Obsidian, Cincin Mantra, Cincin Harapan, Cincin Cahaya Hitam, Cincin Cahaya Suci, Cincin Jiwa, Cincin Kejayaan, Cincin Cahaya Ungu, Cincin Jurang',
  ],
  3: [
    'Helmet Pemula, Helmet Besi Murni, Helmet Halus, Helmet Duel, Helmet Pemimpin, Helmet Pemanah, Helmet Sihir, Helmet Pola Sihir',
    'Helmet Rune, Helmet Penjaga, Helmet Obsidian, Helmet Mantra, Helmet Harapan, Helmet Cahaya Hitam, Helmet Cahaya Suci, Helmet Jiwa, Helmet Kejayaan, Helmet Cahaya Ungu, Helmet Jurang',
  ],
  4: [
    'Pelindung Dada Pemula, Pelindung Dada Besi Murni, Pelindung Dada Halus, Pelindung Dada Duel, Pelindung Dada Pemimpin, Pelindung Dada Pemanah, Pelindung Dada Sihir, Pelindung Dada Pola Sihir',
    'Baju Zirah Rune, Baju Zirah Penjaga, Baju Zirah Obsidian, Baju Zirah Mantra, Baju Zirah Harapan, Baju Zirah Cahaya Hitam, Baju Zirah Cahaya Suci, Baju Zirah Jiwa, Baju Zirah Kejayaan, Baju Zirah Cahaya Ungu, Baju Zirah Jurang',
  ],
  11: [
    'Tali Pinggang Pemula, Tali Pinggang Kulit Kasar, Tali Pinggang Kulit Keras, Tali Pinggang Besi, Tali Pinggang Perak, Tali Pinggang Emas, Pelindung Pinggang Zamrud, Tali Pinggang Tentera',
    'Tali Pinggang Rune, Tali Pinggang Penjaga, Tali Pinggang Obsidian, Tali Pinggang Mantra, Tali Pinggang Harapan, Tali Pinggang Cahaya Hitam, Tali Pinggang Cahaya Suci, Tali Pinggang Jiwa, Tali Pinggang Kejayaan, Tali Pinggang Cahaya Ungu, Tali Pinggang Jurang',
  ],
  12: [
    'Kasut Kulit Usang, But Kulit Kasar, But Panjang Berbaris, But Besi, But Kulit Ringan, But Perak, But Emas, But Pendek Pemanah',
    'But Rune, But Penjaga, But Obsidian, But Mantra, But Harapan, But Cahaya Hitam, But Cahaya Suci, But Jiwa, But Kejayaan, But Cahaya Ungu, But Jurang',
  ],
  13: [
    'Jubah Kain Kasar, Jubah Tahan Angin, Jubah Kulit Tebal, Jubah Pemanah, Jubah Sutera, Jubah Bangsawan, Jubah Bayangan, Jubah Tempur',
    'Jubah Rune, Jubah Penjaga, Jubah Obsidian, Jubah Mantra, Jubah Harapan, Jubah Cahaya Hitam, Jubah Cahaya Suci, Jubah Jiwa, Jubah Kejayaan, Jubah Cahaya Ungu, Jubah Jurang',
  ],
  14: [
    'Pelindung Pergelangan Tangan Linen, Pelindung Pergelangan Tangan Kasar, Pelindung Pergelangan Tangan Kulit Keras, Pelindung Pergelangan Tangan Besi, Pelindung Pergelangan Tangan Gangsa, Pelindung Pergelangan Tangan Perak, Pelindung Pergelangan Tangan Emas, Pelindung Pergelangan Tangan Standard',
    'Pelindung Pergelangan Tangan Rune, Pelindung Pergelangan Tangan Penjaga, Pelindung Pergelangan Tangan Obsidian, Pelindung Pergelangan Tangan Mantra, Pelindung Pergelangan Tangan Harapan, Pelindung Pergelangan Tangan Cahaya Hitam, Pelindung Pergelangan Tangan Cahaya Suci, Pelindung Pergelangan Tangan Jiwa, Pelindung Pergelangan Tangan Kejayaan, Pelindung Pergelangan Tangan Cahaya Ungu, Pelindung Pergelangan Tangan Jurang',
  ],
  15: [
    'Sarung Tangan Pemula, Sarung Tangan Kulit, Sarung Tangan Pemburu, Sarung Tangan Keluli, Sarung Tangan Lawan, Sarung Tangan Perak, Sarung Tangan Emas, Sarung Tangan Elit',
    'Sarung Tangan Rune, Sarung Tangan Penjaga, Sarung Tangan Obsidian, Sarung Tangan Mantra, Sarung Tangan Harapan, Sarung Tangan Cahaya Hitam, Sarung Tangan Cahaya Suci, Sarung Tangan Jiwa, Sarung Tangan Kejayaan, Sarung Tangan Cahaya Ungu, Sarung Tangan Jurang',
  ],
  16: [
    'Perisai Kayu Usang, Perisai Kayu Bulat, Perisai Kayu Diperkuat, Perisai Besi, Perisai Besar Gangsa, Perisai Perak, Perisai Emas, Perisai Berduri',
    'Perisai Rune, Perisai Penjaga, Perisai Obsidian, Perisai Mantra, Perisai Harapan, Perisai Cahaya Hitam, Perisai Cahaya Suci, Perisai Jiwa, Perisai Kejayaan, Perisai Cahaya Ungu, Perisai Jurang',
  ],
});
