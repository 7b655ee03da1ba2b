import { gearNames } from '@/i18n-shared/generated-names';

const SETS =
  'Runic, Guardian, Obsidian, Spell, Hope, Darklight, Holy Light, Spirit Link, Glory, Purple Light, Abyss';
const WEAPONS =
  'War Sword, War Sword, War Sword, War Hammer, War Hammer, War Axe, War Axe, Longsword, Longsword, Longsword, Longsword';

export const gear = gearNames(
  SETS,
  {
    1: [
      WEAPONS,
      "Novice Sword, Pure Iron Scimitar, Fine Iron Sword, Wanderer's Staff, Radiant Staff, Battle Staff, Crystal Staff, Mana Staff",
    ],
    2: [
      'Ring',
      'Novice Ring, Pure Copper Ring, Fine Ring, Gilded Ring, Magic Ring, Sapphire Ring, Mana Jade Ring, Spellwoven Ring',
    ],
    3: [
      'Helmet',
      "Novice Helmet, Pure Iron Helmet, Fine Helmet, Duelist's Helmet, Leader's Helmet, Ranger's Helmet, Magic Helmet, Spellwoven Helmet",
    ],
    4: [
      'Armor',
      "Novice Armor, Pure Iron Armor, Fine Armor, Duelist's Armor, Leader's Armor, Ranger's Armor, Magic Armor, Spellwoven Armor",
    ],
    11: [
      'Belt',
      'Novice Belt, Rough Leather Belt, Hardened Belt, Iron Belt, Silver Belt, Golden Belt, Emerald Girdle, Soldier Belt',
    ],
    12: [
      'Boots',
      "Worn Leather Shoes, Rough Leather Boots, Marching Boots, Iron Boots, Light Leather Boots, Silver Boots, Golden Boots, Ranger's Ankle Boots",
    ],
    13: [
      'Cloak',
      "Burlap Cape, Windproof Cape, Thick Leather Cape, Ranger's Cloak, Silk Cloak, Noble Cloak, Shadow Cloak, Battle Cloak",
    ],
    14: [
      'Bracers',
      'Linen Bracers, Rough Bracers, Hardened Bracers, Iron Bracers, Bronze Bracers, Silver Bracers, Golden Bracers, Standard Bracers',
    ],
    15: [
      'Gloves',
      "Novice Gloves, Leather Gloves, Hunter's Gloves, Steel Gloves, Fighter's Gloves, Silver Gloves, Golden Gloves, Elite Gloves",
    ],
    16: [
      'Shield',
      'Worn Wooden Shield, Round Wooden Shield, Reinforced Shield, Iron Shield, Bronze Greatshield, Silver Shield, Golden Shield, Spiked Shield',
    ],
  },
  (set, noun) => `${set} ${noun}`,
);
