/*
 * Lists the English gear names in a compact form that gearNames expands. A numeric key selects a
 * row, and each row holds two strings of names separated by a comma and a space: eight names in
 * the first, eleven in the second. No name has an id of its own here, so its row, string and
 * position are all that identify it.
 */
import { gearNames } from '@/i18n-shared/generated-names';

/**
 * Adding, dropping or moving a name shifts the ones after it, so a new word must take the exact
 * place of the old one, and a name must not contain a comma. The second strings follow one order
 * of prefixes, from Runic to Abyss: "Hope Ring" is fifth in row 2, just as "Hope Belt" is fifth in
 * row 11. Row 1 keeps these prefixes but changes the noun along the way (three war swords, two
 * hammers, two axes, four longswords), so its names can't be built from a prefix and one fixed
 * noun.
 */
export const gear = gearNames({
  1: [
    "Novice Sword, Pure Iron Scimitar, Fine Iron Sword, Wanderer's Staff, Radiant Staff, Battle Staff, Crystal Staff, Mana Staff",
    'Runic War Sword, Guardian War Sword, Obsidian War Sword, Spell War Hammer, Hope War Hammer, Darklight War Axe, Holy Light War Axe, Spirit Link Longsword, Glory Longsword, Purple Light Longsword, Abyss Longsword',
  ],
  2: [
    'Novice Ring, Pure Copper Ring, Fine Ring, Gilded Ring, Magic Ring, Sapphire Ring, Mana Jade Ring, Spellwoven Ring',
    'Runic Ring, Guardian Ring, Obsidian Ring, Spell Ring, Hope Ring, Darklight Ring, Holy Light Ring, Spirit Link Ring, Glory Ring, Purple Light Ring, Abyss Ring',
  ],
  3: [
    "Novice Helmet, Pure Iron Helmet, Fine Helmet, Duelist's Helmet, Leader's Helmet, Ranger's Helmet, Magic Helmet, Spellwoven Helmet",
    'Runic Helmet, Guardian Helmet, Obsidian Helmet, Spell Helmet, Hope Helmet, Darklight Helmet, Holy Light Helmet, Spirit Link Helmet, Glory Helmet, Purple Light Helmet, Abyss Helmet',
  ],
  4: [
    "Novice Armor, Pure Iron Armor, Fine Armor, Duelist's Armor, Leader's Armor, Ranger's Armor, Magic Armor, Spellwoven Armor",
    'Runic Armor, Guardian Armor, Obsidian Armor, Spell Armor, Hope Armor, Darklight Armor, Holy Light Armor, Spirit Link Armor, Glory Armor, Purple Light Armor, Abyss Armor',
  ],
  11: [
    'Novice Belt, Rough Leather Belt, Hardened Belt, Iron Belt, Silver Belt, Golden Belt, Emerald Girdle, Soldier Belt',
    'Runic Belt, Guardian Belt, Obsidian Belt, Spell Belt, Hope Belt, Darklight Belt, Holy Light Belt, Spirit Link Belt, Glory Belt, Purple Light Belt, Abyss Belt',
  ],
  12: [
    "Worn Leather Shoes, Rough Leather Boots, Marching Boots, Iron Boots, Light Leather Boots, Silver Boots, Golden Boots, Ranger's Ankle Boots",
    'Runic Boots, Guardian Boots, Obsidian Boots, Spell Boots, Hope Boots, Darklight Boots, Holy Light Boots, Spirit Link Boots, Glory Boots, Purple Light Boots, Abyss Boots',
  ],
  13: [
    "Burlap Cape, Windproof Cape, Thick Leather Cape, Ranger's Cloak, Silk Cloak, Noble Cloak, Shadow Cloak, Battle Cloak",
    'Runic Cloak, Guardian Cloak, Obsidian Cloak, Spell Cloak, Hope Cloak, Darklight Cloak, Holy Light Cloak, Spirit Link Cloak, Glory Cloak, Purple Light Cloak, Abyss Cloak',
  ],
  14: [
    'Linen Bracers, Rough Bracers, Hardened Bracers, Iron Bracers, Bronze Bracers, Silver Bracers, Golden Bracers, Standard Bracers',
    'Runic Bracers, Guardian Bracers, Obsidian Bracers, Spell Bracers, Hope Bracers, Darklight Bracers, Holy Light Bracers, Spirit Link Bracers, Glory Bracers, Purple Light Bracers, Abyss Bracers',
  ],
  15: [
    "Novice Gloves, Leather Gloves, Hunter's Gloves, Steel Gloves, Fighter's Gloves, Silver Gloves, Golden Gloves, Elite Gloves",
    'Runic Gloves, Guardian Gloves, Obsidian Gloves, Spell Gloves, Hope Gloves, Darklight Gloves, Holy Light Gloves, Spirit Link Gloves, Glory Gloves, Purple Light Gloves, Abyss Gloves',
  ],
  16: [
    'Worn Wooden Shield, Round Wooden Shield, Reinforced Shield, Iron Shield, Bronze Greatshield, Silver Shield, Golden Shield, Spiked Shield',
    'Runic Shield, Guardian Shield, Obsidian Shield, Spell Shield, Hope Shield, Darklight Shield, Holy Light Shield, Spirit Link Shield, Glory Shield, Purple Light Shield, Abyss Shield',
  ],
});
