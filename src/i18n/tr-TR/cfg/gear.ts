/*
 * Lists the Turkish gear names in compact form and hands them to gearNames, which gives the export
 * its type. The names are grouped under ten numeric keys, one per kind of gear: 1 to 4 hold
 * weapons, rings, helmets and armour, and 11 to 16 hold belts, boots, cloaks, bracers, gloves and
 * shields. Nothing but its place in a list ties a name to an item, so order and count carry the
 * meaning.
 */
import { gearNames } from '@/i18n-shared/generated-names';

/**
 * Each key has two comma-separated strings, the first with 8 names and the second with 11, which
 * makes 19 per key and 190 in total. A comma inside a name would split it and shift the names
 * after it. The second strings keep one order of themes across the keys: the third name is the
 * obsidian one for swords, rings and shields alike. A new name therefore belongs at the same
 * position under every key. Key 1 mixes swords, staffs, hammers and axes, so its nouns vary where
 * the other keys mostly repeat theirs.
 */
export const gear = gearNames({
  1: [
    'Acemi Kılıcı, Saf Demir Pala, Kaliteli Demir Kılıç, Gezgin Asası, Parlak Asa, Savaş Asası, Kristal Asa, Mana Asası',
    'Rün Savaş Kılıcı, Muhafız Savaş Kılıcı, Obsidyen Savaş Kılıcı, Büyü Çekici, Umut Çekici, Kara Işık Baltası, Kutsal Işık Baltası, Ruhsal Uzun Kılıç, Zafer Uzun Kılıcı, Mor Işık Uzun Kılıcı, Uçurum Uzun Kılıcı',
  ],
  2: [
    'Acemi Yüzüğü, Saf Bakır Yüzük, Kaliteli Yüzük, Yaldızlı Yüzük, Sihirli Yüzük, Safir Yüzük, Mana Yeşimi Yüzük, Büyü Dokulu Yüzük',
    'Rün Yüzüğü, Muhafız Yüzüğü, Obsidyen Yüzük, Büyü Yüzüğü, Umut Yüzüğü, Kara Işık Yüzüğü, Kutsal Işık Yüzüğü, Ruhsal Yüzük, Zafer Yüzüğü, Mor Işık Yüzüğü, Uçurum Yüzüğü',
  ],
  3: [
    'Acemi Miğferi, Saf Demir Miğfer, Kaliteli Miğfer, Düellocu Miğferi, Lider Miğferi, Okçu Miğferi, Sihirli Miğfer, Büyü Dokulu Miğfer',
    'Rün Savaş Miğferi, Muhafız Savaş Miğferi, Obsidyen Savaş Miğferi, Büyü Savaş Miğferi, Umut Savaş Miğferi, Kara Işık Savaş Miğferi, Kutsal Işık Savaş Miğferi, Ruhsal Savaş Miğferi, Zafer Savaş Miğferi, Mor Işık Savaş Miğferi, Uçurum Savaş Miğferi',
  ],
  4: [
    'Acemi Zırhı, Saf Demir Zırh, Kaliteli Zırh, Düellocu Zırhı, Lider Zırhı, Okçu Zırhı, Sihirli Zırh, Büyü Dokulu Zırh',
    'Rün Savaş Zırhı, Muhafız Savaş Zırhı, Obsidyen Savaş Zırhı, Büyü Savaş Zırhı, Umut Savaş Zırhı, Kara Işık Savaş Zırhı, Kutsal Işık Savaş Zırhı, Ruhsal Savaş Zırhı, Zafer Savaş Zırhı, Mor Işık Savaş Zırhı, Uçurum Savaş Zırhı',
  ],
  11: [
    'Acemi Kemeri, Kaba Deri Kemer, Sert Deri Kemer, Demir Kemer, Gümüş Kemer, Altın Kemer, Zümrüt Kuşak, Asker Kemeri',
    'Rün Kemeri, Muhafız Kemeri, Obsidyen Kemeri, Büyü Kemeri, Umut Kemeri, Kara Işık Kemeri, Kutsal Işık Kemeri, Ruh Bağı Kemeri, Zafer Kemeri, Mor Işık Kemeri, Uçurum Kemeri',
  ],
  12: [
    'Eski Deri Ayakkabı, Kaba Deri Bot, Yürüyüş Botu, Demir Bot, Hafif Deri Bot, Gümüş Bot, Altın Bot, Okçu Kısa Botu',
    'Rün Savaş Botu, Muhafız Savaş Botu, Obsidyen Savaş Botu, Büyü Savaş Botu, Umut Savaş Botu, Kara Işık Savaş Botu, Kutsal Işık Savaş Botu, Ruhsal Savaş Botu, Zafer Savaş Botu, Mor Işık Savaş Botu, Uçurum Savaş Botu',
  ],
  13: [
    'Çuval Pelerin, Rüzgâr Geçirmez Pelerin, Kalın Deri Pelerin, Okçu Pelerini, İpek Pelerin, Soylu Pelerini, Gölge Pelerini, Savaş Pelerini',
    'Rün Pelerini, Muhafız Pelerini, Obsidyen Pelerin, Büyü Pelerini, Umut Pelerini, Kara Işık Pelerini, Kutsal Işık Pelerini, Ruh Bağı Pelerini, Zafer Pelerini, Mor Işık Pelerini, Uçurum Pelerini',
  ],
  14: [
    'Keten Kolluk, Kaba Kolluk, Sert Deri Kolluk, Demir Kolluk, Bronz Kolluk, Gümüş Bileklik, Altın Kolluk, Standart Kolluk',
    'Rün Bileklik, Muhafız Bilekliği, Obsidyen Kolluk, Büyü Bilekliği, Umut Bilekliği, Kara Işık Bilekliği, Kutsal Işık Bilekliği, Ruh Bağı Kolluğu, Zafer Bilekliği, Mor Işık Bilekliği, Uçurum Bilekliği',
  ],
  15: [
    'Acemi Eldiveni, Deri Eldiven, Avcı Eldiveni, Çelik Eldiven, Dövüşçü Eldiveni, Gümüş Eldiven, Altın Eldiven, Elit Eldiven',
    'Rün Eldiveni, Muhafız Eldiveni, Obsidyen Eldiven, Büyü Eldiveni, Umut Eldiveni, Kara Işık Eldiveni, Kutsal Işık Eldiveni, Ruh Bağı Eldiveni, Zafer Eldiveni, Mor Işık Eldiveni, Uçurum Eldiveni',
  ],
  16: [
    'Eski Ahşap Kalkan, Yuvarlak Ahşap Kalkan, Güçlendirilmiş Kalkan, Demir Kalkan, Büyük Bronz Kalkan, Gümüş Kalkan, Altın Kalkan, Dikenli Kalkan',
    'Rün Kalkanı, Muhafız Kalkanı, Obsidyen Kalkan, Büyü Kalkanı, Umut Kalkanı, Kara Işık Kalkanı, Kutsal Işık Kalkanı, Ruh Bağı Kalkanı, Zafer Kalkanı, Mor Işık Kalkanı, Uçurum Kalkanı',
  ],
});
