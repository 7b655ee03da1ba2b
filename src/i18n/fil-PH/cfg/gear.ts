import { gearNames } from '@/i18n-shared/generated-names';

export const gear = gearNames({
  1: [
    'Baguhan na Espada, Espadang Purong Bakal, Pinong Espadang Bakal, Tungkod ng Gala, Maningning na Tungkod, Tungkod-Pandigma, Kristal na Tungkod, Mahikang Tungkod',
    'Rune Sword, Guardian Sword, Obsidian Sword, Spell Hammer, Hope Hammer, Blacklight Axe, Holy Light Axe, Spirit Sword, Glory Sword, Purple Light Sword, Abyss Sword',
  ],
  2: [
    'Baguhang Singsing, Singsing na Purong Tanso, Pinong Singsing, Singsing na Ginintuan, Mahikang Singsing, Singsing na Sapiro, Singsing na Mahikang Jade, Singsing na Hinabing Spell',
    'Singsing ng Rune, Singsing ng Tagapangalaga, Singsing ng Obsidian, Singsing ng Spell, Singsing ng Pag-asa, Singsing ng Darklight, Singsing ng Banal na Liwanag, Singsing ng Spirit, Singsing ng Kaluwalhatian, Singsing ng Lilang Liwanag, Singsing ng Abyss',
  ],
  3: [
    'Baguhang Helmet, Helmet na Purong Bakal, Pinong Helmet, Helmet ng Duelista, Helmet ng Pinuno, Helmet ng Ranger, Mahikang Helmet, Helmet na Hinabing Spell',
    'Rune Helmet, Helmet ng Tagapangalaga, Helmet ng Obsidian, Helmet ng Spell, Helmet ng Pag-asa, Helmet ng Darklight, Helmet ng Banal na Liwanag, Helmet ng Spirit, Helmet ng Kaluwalhatian, Helmet ng Lilang Liwanag, Helmet ng Abyss',
  ],
  4: [
    'Baguhang Chestplate, Chestplate na Purong Bakal, Pinong Chestplate, Chestplate ng Duelista, Chestplate ng Pinuno, Chestplate ng Ranger, Magic Chestplate, Chestplate na Hinabing Spell',
    'Chestplate ng Rune, Chestplate ng Tagapangalaga, Chestplate ng Obsidian, Chestplate ng Spell, Chestplate ng Pag-asa, Chestplate ng Darklight, Chestplate ng Banal na Liwanag, Chestplate ng Spirit, Chestplate ng Kaluwalhatian, Chestplate ng Lilang Liwanag, Chestplate ng Abyss',
  ],
  11: [
    'Baguhang Belt, Belt na Magaspang na Balat, Belt na Matigas na Balat, Belt na Bakal, Belt na Pilak, Gintong Belt, Sinturong Esmeralda, Belt ng Sundalo',
    'Belt ng Rune, Belt ng Tagapangalaga, Belt ng Obsidian, Belt ng Spell, Belt ng Pag-asa, Belt ng Darklight, Belt ng Banal na Liwanag, Belt ng Spirit, Belt ng Kaluwalhatian, Belt ng Lilang Liwanag, Belt ng Abyss',
  ],
  12: [
    'Lumang Bota, Botang Magaspang na Balat, Botang Pangmartsa, Botang Bakal, Magaang Botang Balat, Botang Pilak, Gintong Bota, Maikling Bota ng Ranger',
    'Bota ng Rune, Bota ng Tagapangalaga, Bota ng Obsidian, Bota ng Spell, Bota ng Pag-asa, Bota ng Darklight, Bota ng Banal na Liwanag, Bota ng Spirit, Bota ng Kaluwalhatian, Bota ng Lilang Liwanag, Bota ng Abyss',
  ],
  13: [
    'Cloth Cape, Kapang Panangga sa Hangin, Kapang Makapal na Balat, Kapa ng Ranger, Kapang Seda, Kapa ng Maharlika, Kapa ng Anino, Kapang Pandigma',
    'Kapa ng Rune, Kapa ng Tagapangalaga, Kapa ng Obsidian, Kapa ng Spell, Kapa ng Pag-asa, Kapa ng Darklight, Kapa ng Banal na Liwanag, Kapa ng Spirit, Kapa ng Kaluwalhatian, Kapa ng Lilang Liwanag, Kapa ng Abyss',
  ],
  14: [
    'Linen Bracer, Magaspang na Bracer, Bracer na Matigas na Balat, Bracer na Bakal, Bracer na Tanso, Bracer na Pilak, Gintong Bracer, Karaniwang Bracer',
    'Bracer ng Rune, Bracer ng Tagapangalaga, Bracer ng Obsidian, Bracer ng Spell, Bracer ng Pag-asa, Bracer ng Darklight, Bracer ng Banal na Liwanag, Bracer ng Spirit, Bracer ng Kaluwalhatian, Bracer ng Lilang Liwanag, Bracer ng Abyss',
  ],
  15: [
    'Baguhang Guwantes, Guwantes na Balat, Guwantes ng Mangangaso, Guwantes na Bakal, Guwantes ng Mambubuno, Guwantes na Pilak, Gintong Guwantes, Guwantes ng Elite',
    'Guwantes ng Rune, Guwantes ng Tagapangalaga, Guwantes ng Obsidian, Guwantes ng Spell, Guwantes ng Pag-asa, Guwantes ng Darklight, Guwantes ng Banal na Liwanag, Guwantes ng Spirit, Guwantes ng Kaluwalhatian, Guwantes ng Lilang Liwanag, Guwantes ng Abyss',
  ],
  16: [
    'Lumang Kahoy na Kalasag, Bilog na Kahoy na Kalasag, Pinatibay na Kahoy na Kalasag, Pananggalang na Bakal, Malaking Pananggalang na Tanso, Pananggalang na Pilak, Gintong Pananggalang, Pananggalang na may Tinik',
    'Pananggalang ng Rune, Pananggalang ng Tagapangalaga, Pananggalang ng Obsidian, Pananggalang ng Spell, Pananggalang ng Pag-asa, Pananggalang ng Darklight, Pananggalang ng Banal na Liwanag, Pananggalang ng Spirit, Pananggalang ng Kaluwalhatian, Pananggalang ng Lilang Liwanag, Pananggalang ng Abyss',
  ],
});
