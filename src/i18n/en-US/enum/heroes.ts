import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AttrSource, Attribute, ClassType, FactionType, LineupType, Quality } from '@/proto-enums';

export const attribute = enumNames(Attribute, {
  attack: ['Attack', 'Increases damage dealt'],
  defense: ['Defense', 'Increases Defense and reduces direct damage taken'],
  health: ['HP', 'Increases max HP'],
  speed: ['Speed', 'Affects turn order in battle'],
  expertise: ['Precision', "Counters target's Block"],
  block: ['Block', 'Chance to block direct damage and reduce damage taken'],
  ctrl: ['Control Chance', 'Increases chance for control skills to hit'],
  ctrlImmunity: ['Control Immunity', 'Reduces chance of being hit by control skills'],
  crit: ['CRIT', 'Increases CRIT chance'],
  critResist: ['Crit Resist', 'Reduces chance of being critically hit'],
  damage: ['Damage', 'Increases damage dealt'],
  dmgRed: ['Damage Reduction', 'Reduces damage taken'],
  dmgCrit: ['Crit Damage', 'Increases damage multiplier on CRIT'],
  defBreak: ['Armor Break', "Reduces target's Defense damage reduction"],
  heal: ['Healing', 'Increases healing received'],
  dmgAssassin: ['Damage to Assassins', 'Increases damage dealt to Assassin heroes'],
  dmgMage: ['Damage to Mages', 'Increases damage dealt to Mage heroes'],
  dmgPriest: ['Damage to Priests', 'Increases damage dealt to Priest heroes'],
  dmgRanger: ['Damage to Rangers', 'Increases damage dealt to Ranger heroes'],
  dmgWarrior: ['Damage to Warriors', 'Increases damage dealt to Warrior heroes'],
  initEnergy: ['Starting Energy', 'Energy possessed at battle start'],
  moveSpeed: ['Move Speed', 'Movement speed on adventure maps'],
  strength: ['Strength', 'Each point increases Attack, Defense, Damage Reduction, and Armor Break'],
  agility: ['Agility', 'Each point increases HP, Speed, CRIT, and Precision'],
  intellect: ['Intellect', 'Each point increases Attack, Healing, Crit Damage, and Skill Damage'],
  stamina: ['Stamina', 'Each point increases HP, Defense, Damage Reduction, and Block'],
});

export const attrSource = enumTexts(AttrSource, {
  base: 'Base Stats',
  level: 'Hero Level',
  star: 'Hero Star',
  gem: 'Hero Gem',
  gearSet: 'Set Bonus',
  gearArmor: 'Armor',
  gearBelt: 'Belt',
  gearBoots: 'Boots',
  gearCloak: 'Cloak',
  gearBracers: 'Bracers',
  gearGloves: 'Gloves',
  gearHelmet: 'Helmet',
  gearRing: 'Ring',
  gearShield: 'Shield',
  gearWeapon: 'Weapon',
  gemRefine: 'Gem Refinement',
  guild: 'Guild Bonus',
  skill: 'Skill',
  trinket: 'Trinket',
  artifact: 'Artifact',
  mob: 'Monster',
  mount: 'Mount',
});

export const classType = enumTexts(ClassType, {
  warrior: 'Warrior',
  mage: 'Mage',
  priest: 'Priest',
  assassin: 'Assassin',
  ranger: 'Ranger',
});

export const factionType = enumNames(FactionType, {
  undead: ['Undead', 'Restless souls of the fallen'],
  arcane: ['Arcane', 'Masters of arcane magic'],
  demon: ['Abyss', 'Demons from the rift'],
  nature: ['Nature', 'Guardians of the wild'],
  shadow: ['Shadow', 'Agents of darkness'],
  light: ['Light', 'Holy warriors of the Light'],
  all: ['All', 'All factions'],
  mixed: ['Mixed', 'Includes basic and premium factions'],
  basic: ['Basic', 'Includes Undead, Arcane, Abyss, and Nature'],
  premium: ['Premium', 'Includes Shadow and Light'],
});

export const quality = enumTexts(Quality, {
  common: 'Common',
  uncommon: 'Uncommon',
  rare: 'Rare',
  epic: 'Epic',
  legendary: 'Legendary',
  artifact: 'Mythic',
});

export const lineupType = enumTexts(LineupType, {
  attack: 'Attack Lineup',
  arenaDefense: 'Arena Defense Lineup',
  expedition: 'Expedition Lineup',
});
