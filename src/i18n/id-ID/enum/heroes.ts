/*
 * Names hero attributes, their sources, classes, factions, qualities and lineups in Indonesian.
 * Tables that need an explanation pass name and description pairs through enumNames, and the
 * others pass single labels through enumTexts. The words chosen here recur inside other
 * descriptions and in the skill texts, so they act as the vocabulary for combat wording.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AttrSource, Attribute, ClassType, FactionType, LineupType, Quality } from '@/proto-enums';

/**
 * The first string is the label and the second explains the effect. strength, agility, intellect
 * and stamina describe themselves by listing other attributes by label, for example agility names
 * "HP, Kecepatan, CRIT, dan Presisi". Renaming an attribute therefore means searching these
 * descriptions as well; expertise, shown as "Presisi", also appears by that word in skill texts
 * such as 130411.
 */
export const attribute = enumNames(Attribute, {
  attack: ['Serangan', 'Meningkatkan kerusakan yang diberikan'],
  defense: ['Pertahanan', 'Meningkatkan Pertahanan dan mengurangi kerusakan langsung yang diterima'],
  health: ['HP', 'Meningkatkan HP maks'],
  speed: ['Kecepatan', 'Mempengaruhi urutan giliran dalam pertarungan'],
  expertise: ['Presisi', 'Melawan Blokir target'],
  block: ['Blokir', 'Peluang memblokir kerusakan langsung dan mengurangi kerusakan diterima'],
  ctrl: ['Peluang Kontrol', 'Meningkatkan peluang skill kontrol mengenai sasaran'],
  ctrlImmunity: ['Imunitas Kontrol', 'Mengurangi peluang terkena skill kontrol'],
  crit: ['CRIT', 'Meningkatkan peluang CRIT'],
  critResist: ['Resist Crit', 'Mengurangi peluang terkena serangan kritis'],
  damage: ['Kerusakan', 'Meningkatkan kerusakan yang diberikan'],
  dmgRed: ['Pengurangan Kerusakan', 'Mengurangi kerusakan diterima'],
  dmgCrit: ['Kerusakan Crit', 'Meningkatkan pengali kerusakan saat CRIT'],
  defBreak: ['Tembus Zirah', 'Mengurangi pengurangan kerusakan dari Pertahanan target'],
  heal: ['Penyembuhan', 'Meningkatkan penyembuhan diterima'],
  dmgAssassin: ['Kerusakan ke Assassin', 'Meningkatkan kerusakan ke hero Assassin'],
  dmgMage: ['Kerusakan ke Mage', 'Meningkatkan kerusakan ke hero Mage'],
  dmgPriest: ['Kerusakan ke Priest', 'Meningkatkan kerusakan ke hero Priest'],
  dmgRanger: ['Kerusakan ke Ranger', 'Meningkatkan kerusakan ke hero Ranger'],
  dmgWarrior: ['Kerusakan ke Warrior', 'Meningkatkan kerusakan ke hero Warrior'],
  initEnergy: ['Energi Awal', 'Energi saat pertarungan dimulai'],
  moveSpeed: ['Kecepatan Gerak', 'Kecepatan gerak di peta petualangan'],
  strength: [
    'Kekuatan',
    'Setiap poin meningkatkan Serangan, Pertahanan, Pengurangan Kerusakan, dan Tembus Zirah',
  ],
  agility: ['Kelincahan', 'Setiap poin meningkatkan HP, Kecepatan, CRIT, dan Presisi'],
  intellect: [
    'Kecerdasan',
    'Setiap poin meningkatkan Serangan, Penyembuhan, Kerusakan Crit, dan Kerusakan Skill',
  ],
  stamina: ['Stamina', 'Setiap poin meningkatkan HP, Pertahanan, Pengurangan Kerusakan, dan Blokir'],
});

/**
 * Says where a share of a hero's stats comes from. Ten of the gear entries stand for single
 * equipment slots, while gearSet is the bonus for wearing a set. The slot words are written out
 * separately from the gearType table, so a change there does not reach this one.
 */
export const attrSource = enumTexts(AttrSource, {
  base: 'Stat Dasar',
  level: 'Level Hero',
  star: 'Bintang Hero',
  gem: 'Permata Hero',
  gearSet: 'Bonus Set',
  gearArmor: 'Zirah',
  gearBelt: 'Sabuk',
  gearBoots: 'Sepatu',
  gearCloak: 'Jubah',
  gearBracers: 'Pelindung Lengan',
  gearGloves: 'Sarung Tangan',
  gearHelmet: 'Helm',
  gearRing: 'Cincin',
  gearShield: 'Perisai',
  gearWeapon: 'Senjata',
  gemRefine: 'Penyempurnaan Permata',
  guild: 'Bonus Guild',
  skill: 'Kemampuan',
  trinket: 'Perhiasan',
  artifact: 'Artefak',
  mob: 'Monster',
  mount: 'Tunggangan',
});

/**
 * Class names stay in English on purpose of consistency with the dmgAssassin to dmgWarrior
 * attributes and with skill texts that write "target Assassin". Translating one here would leave
 * those strings using another word.
 */
export const classType = enumTexts(ClassType, {
  warrior: 'Warrior',
  mage: 'Mage',
  priest: 'Priest',
  assassin: 'Assassin',
  ranger: 'Ranger',
});

/**
 * The first six members are single factions and the last four are groupings. basic covers undead,
 * arcane, demon and nature, while premium covers shadow and light. Those group descriptions spell
 * out their members by hand, so they need an edit whenever a faction changes name or group.
 */
export const factionType = enumNames(FactionType, {
  undead: ['Mayat Hidup', 'Jiwa gelisah yang telah jatuh'],
  arcane: ['Arkana', 'Penguasa sihir arkana'],
  demon: ['Jurang', 'Iblis dari celah'],
  nature: ['Alam', 'Penjaga alam liar'],
  shadow: ['Bayangan', 'Agen kegelapan'],
  light: ['Cahaya', 'Prajurit suci Cahaya'],
  all: ['Semua', 'Semua faksi'],
  mixed: ['Campuran', 'Termasuk faksi dasar dan premium'],
  basic: ['Dasar', 'Termasuk Undead, Arkana, Jurang, dan Alam'],
  premium: ['Premium', 'Termasuk Bayangan dan Cahaya'],
});

/**
 * Players see colours instead of rarity words: common is white, uncommon green, rare blue, epic
 * purple and legendary orange. artifact is the exception and reads "Mitik" (mythic). The keys keep
 * the rarity names.
 */
export const quality = enumTexts(Quality, {
  common: 'Putih',
  uncommon: 'Hijau',
  rare: 'Biru',
  epic: 'Ungu',
  legendary: 'Oranye',
  artifact: 'Mitik',
});

/**
 * Each label is a whole phrase beginning with "Formasi", so it can stand alone without a heading
 * beside it.
 */
export const lineupType = enumTexts(LineupType, {
  attack: 'Formasi Menyerang',
  arenaDefense: 'Formasi Pertahanan Arena',
  expedition: 'Formasi Ekspedisi',
});
