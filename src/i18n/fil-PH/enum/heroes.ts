/*
 * Provides Filipino wording for hero attributes, the sources those attributes come from, classes,
 * factions, quality grades and lineups. Attributes and factions carry a name plus an explanation
 * through enumNames, and the rest carry a single label through enumTexts. Several explanations
 * quote labels defined in the same tables, so the wording has to be changed together.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AttrSource, Attribute, ClassType, FactionType, LineupType, Quality } from '@/proto-enums';

/**
 * The primary attributes describe their effect by quoting other labels. Strength, for example,
 * lists "Atake, Depensa, Damage Reduction, at Pagbasag ng Depensa", the names given to attack,
 * defense, dmgRed and defBreak. Renaming one of those means editing these sentences too, since
 * they are plain text and not linked to the entries.
 */
export const attribute = enumNames(Attribute, {
  attack: ['Atake', 'Nagpapataas ng damage na naibibigay'],
  defense: ['Depensa', 'Nagpapataas ng Depensa at binabawasan ang direct damage na natatanggap'],
  health: ['HP', 'Nagpapataas ng max HP'],
  speed: ['Bilis', 'Nakakaapekto sa turn order sa laban'],
  expertise: ['Presisyon', 'Nilalampasan ang Block ng target'],
  block: ['Block', 'Tsansang i-block ang direct damage at bawasan ang damage na natatanggap'],
  ctrl: ['Control Rate', 'Nagpapataas ng tsansang tumama ang control skills'],
  ctrlImmunity: ['Kaligtasan sa Control', 'Binabawasan ang tsansang matamaan ng control skills'],
  crit: ['CRIT', 'Nagpapataas ng CRIT chance'],
  critResist: ['Resist sa Crit', 'Binabawasan ang tsansang ma-crit'],
  damage: ['Pinsala', 'Nagpapataas ng damage na naibibigay'],
  dmgRed: ['Damage Reduction', 'Binabawasan ang damage na natatanggap'],
  dmgCrit: ['Crit Damage', 'Nagpapataas ng damage multiplier sa CRIT'],
  defBreak: ['Pagbasag ng Depensa', 'Binabawasan ang damage reduction ng target'],
  heal: ['Pagpapagaling', 'Nagpapataas ng healing na natatanggap'],
  dmgAssassin: ['Pinsala sa Assassin', 'Nagpapataas ng damage laban sa Assassin na bayani'],
  dmgMage: ['Pinsala sa Mage', 'Nagpapataas ng damage laban sa Mage na bayani'],
  dmgPriest: ['Pinsala sa Priest', 'Nagpapataas ng damage laban sa Priest na bayani'],
  dmgRanger: ['Pinsala sa Ranger', 'Nagpapataas ng damage laban sa Ranger na bayani'],
  dmgWarrior: ['Pinsala sa Warrior', 'Nagpapataas ng damage laban sa Warrior na bayani'],
  initEnergy: ['Panimulang Energy', 'Energy na mayroon sa simula ng laban'],
  moveSpeed: ['Bilis ng paggalaw', 'Bilis ng paggalaw sa adventure maps'],
  strength: [
    'Lakas',
    'Bawat punto ay nagpapataas ng Atake, Depensa, Damage Reduction, at Pagbasag ng Depensa',
  ],
  agility: ['Agilidad', 'Bawat punto ay nagpapataas ng HP, Bilis, CRIT, at Presisyon'],
  intellect: [
    'Intelekto',
    'Bawat punto ay nagpapataas ng Atake, Pagpapagaling, Crit Damage, at Pinsala ng Skill',
  ],
  stamina: ['Tibay', 'Bawat punto ay nagpapataas ng HP, Depensa, Damage Reduction, at Block'],
});

/**
 * The gear slots here use the same words as gearType in items.ts, such as "Sandata" for a weapon,
 * so a player can match a bonus to the item giving it.
 */
export const attrSource = enumTexts(AttrSource, {
  base: 'Batayang Stats',
  level: 'Level ng Bayani',
  star: 'Star ng Bayani',
  gem: 'Gem ng Bayani',
  gearSet: 'Set',
  gearArmor: 'Baluti',
  gearBelt: 'Sinturon',
  gearBoots: 'Bota',
  gearCloak: 'Kapa',
  gearBracers: 'Braseras',
  gearGloves: 'Guwantes',
  gearHelmet: 'Helmete',
  gearRing: 'Singsing',
  gearShield: 'Pananggalang',
  gearWeapon: 'Sandata',
  gemRefine: 'Gem Refine',
  guild: 'Bonus ng Guild',
  skill: 'Kakayahan',
  trinket: 'Alahas',
  artifact: 'Artefak',
  mob: 'Halimaw',
  mount: 'Tunggangan',
});

/**
 * Class names stay in English, and the class damage attributes above repeat them, as in "Pinsala
 * sa Mage".
 */
export const classType = enumTexts(ClassType, {
  warrior: 'Warrior',
  mage: 'Mage',
  priest: 'Priest',
  assassin: 'Assassin',
  ranger: 'Ranger',
});

/**
 * The demon faction is shown as "Abyss". The last four entries are groups, not single factions:
 * basic covers Undead, Arcane, Abyss and Nature, premium covers Shadow and Liwanag, and mixed
 * covers both sets.
 */
export const factionType = enumNames(FactionType, {
  undead: ['Undead', 'Mga kaluluwang hindi matahimik'],
  arcane: ['Arcane', 'Mga dalubhasa sa mahikang arcane'],
  demon: ['Abyss', 'Mga demonyo mula sa bitak'],
  nature: ['Nature', 'Mga tagapangalaga ng kalikasan'],
  shadow: ['Shadow', 'Mga kinatawan ng kadiliman'],
  light: ['Liwanag', 'Mga banal na mandirigma ng Liwanag'],
  all: ['Lahat', 'Lahat ng paksyon'],
  mixed: ['Halo-halo', 'Kasama ang basic at premium na paksyon'],
  basic: ['Basic', 'Kasama ang Undead, Arcane, Abyss, at Nature'],
  premium: ['Premium', 'Kasama ang Shadow at Liwanag'],
});

/**
 * The artifact grade reads "Mitiko" (mythic), which keeps it apart from the artifact item, called
 * "Artefak".
 */
export const quality = enumTexts(Quality, {
  common: 'Karaniwan',
  uncommon: 'Di-karaniwan',
  rare: 'Bihira',
  epic: 'Epic',
  legendary: 'Maalamat',
  artifact: 'Mitiko',
});

/**
 * The arena defence lineup names its mode because it is set up separately from the attacking one.
 */
export const lineupType = enumTexts(LineupType, {
  attack: 'Lineup ng Atake',
  arenaDefense: 'Lineup ng Depensa sa Arena',
  expedition: 'Lineup ng Expedition',
});
