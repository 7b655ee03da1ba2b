/*
 * Builds the Turkish labels for hero data: attributes and where they come from, classes, factions,
 * quality grades and lineups. Attributes and factions go through enumNames with a name and an
 * explanation, the others through enumTexts with a single label. Some labels do not stand alone:
 * the effect templates in utils.ts pull attribute and class names into longer sentences, so a
 * wording has to work there too.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AttrSource, Attribute, ClassType, FactionType, LineupType, Quality } from '@/proto-enums';

/**
 * The first string is what [enum:attribute.{attr}.name] inserts, so it must read well in front of
 * an amount: speed with 5 gives "Hız 5 puan artırıldı". Keep it a bare noun without case endings.
 * The second string explains the effect. For strength, agility, intellect and stamina it lists the
 * attributes each point raises, so those four texts must be updated when that conversion changes.
 */
export const attribute = enumNames(Attribute, {
  attack: ['Saldırı', 'Verilen hasarı artırır'],
  defense: ['Savunma', 'Savunmayı artırır ve doğrudan hasarı azaltır'],
  health: ['Can', 'Maksimum canı artırır'],
  speed: ['Hız', 'Savaşta sıra düzenini etkiler'],
  expertise: ['İsabet', 'Hedefin blok değerine karşı koyar'],
  block: ['Blok', 'Doğrudan hasarı engelleme ve hasar azaltma şansı'],
  ctrl: ['Kontrol Şansı', 'Kontrol becerilerinin isabet şansını artırır'],
  ctrlImmunity: ['Kontrol Bağışıklığı', 'Kontrol becerilerine yakalanma şansını azaltır'],
  crit: ['Kritik', 'Kritik vuruş şansını artırır'],
  critResist: ['Kritik Direnci', 'Kritik vurulma şansını azaltır'],
  damage: ['Hasar', 'Verilen hasarı artırır'],
  dmgRed: ['Hasar Azaltma', 'Alınan hasarı azaltır'],
  dmgCrit: ['Kritik Hasar', 'Kritik vuruşlarda hasar çarpanını artırır'],
  defBreak: ['Zırh Kırma', 'Hedefin savunma hasar azaltmasını düşürür'],
  heal: ['İyileştirme', 'Alınan iyileştirmeyi artırır'],
  dmgAssassin: ['Suikastçılara Hasar', 'Suikastçı kahramanlara verilen hasarı artırır'],
  dmgMage: ['Büyücülere Hasar', 'Büyücü kahramanlara verilen hasarı artırır'],
  dmgPriest: ['Rahiplere Hasar', 'Rahip kahramanlara verilen hasarı artırır'],
  dmgRanger: ['Okçulara Hasar', 'Okçu kahramanlara verilen hasarı artırır'],
  dmgWarrior: ['Savaşçılara Hasar', 'Savaşçı kahramanlara verilen hasarı artırır'],
  initEnergy: ['Başlangıç Enerjisi', 'Savaş başında sahip olunan enerji'],
  moveSpeed: ['Hareket Hızı', 'Macera haritalarındaki hareket hızı'],
  strength: ['Güç', 'Her puan saldırı, savunma, hasar azaltma ve zırh kırmayı artırır'],
  agility: ['Çeviklik', 'Her puan can, hız, kritik ve isabeti artırır'],
  intellect: ['Zeka', 'Her puan saldırı, iyileştirme, kritik hasar ve beceri hasarını artırır'],
  stamina: ['Dayanıklılık', 'Her puan can, savunma, hasar azaltma ve bloku artırır'],
});

/**
 * The ten gear entries use the same words as gearType, so that a bonus can be matched to the item
 * it comes from. Change both tables together.
 */
export const attrSource = enumTexts(AttrSource, {
  base: 'Temel İstatistikler',
  level: 'Kahraman Seviyesi',
  star: 'Kahraman Yıldızı',
  gem: 'Kahraman Mücevheri',
  gearSet: 'Set Bonusu',
  gearArmor: 'Zırh',
  gearBelt: 'Kemer',
  gearBoots: 'Bot',
  gearCloak: 'Pelerin',
  gearBracers: 'Kolluk',
  gearGloves: 'Eldiven',
  gearHelmet: 'Miğfer',
  gearRing: 'Yüzük',
  gearShield: 'Kalkan',
  gearWeapon: 'Silah',
  gemRefine: 'Mücevher Arındırma',
  guild: 'Lonca Bonusu',
  skill: 'Beceri',
  trinket: 'Tılsım',
  artifact: 'Eser',
  mob: 'Canavar',
  mount: 'Binek',
});

/**
 * utils.ts puts these names before "sınıfına karşı", as in "Büyücü sınıfına karşı", so they must
 * stay singular and without endings. The class damage attributes above spell the same classes in
 * the plural.
 */
export const classType = enumTexts(ClassType, {
  warrior: 'Savaşçı',
  mage: 'Büyücü',
  priest: 'Rahip',
  assassin: 'Suikastçı',
  ranger: 'Okçu',
});

/**
 * The first six are single factions; all, mixed, basic and premium are groupings of them. The
 * descriptions of basic and premium spell out their members by name, so renaming a faction means
 * editing those sentences as well, including the Turkish suffix after the apostrophe. The seer
 * entries of summonType repeat the names too.
 */
export const factionType = enumNames(FactionType, {
  undead: ['Hortlak', 'Düşenlerin huzursuz ruhları'],
  arcane: ['Gizem', 'Gizem büyüsünün ustaları'],
  demon: ['Uçurum', 'Yarıktan gelen iblisler'],
  nature: ['Doğa', 'Vahşi doğanın koruyucuları'],
  shadow: ['Gölge', 'Karanlığın temsilcileri'],
  light: ['Işık', 'Işığın kutsal savaşçıları'],
  all: ['Tümü', 'Tüm fraksiyonlar'],
  mixed: ['Karma', 'Temel ve ileri fraksiyonları içerir'],
  basic: ['Temel', "Hortlak, Gizem, Uçurum ve Doğa'yı içerir"],
  premium: ['Premium', "Gölge ve Işık'ı içerir"],
});

/**
 * The key artifact is a grade here and reads "Mitik"; as a feature or attribute source the same
 * key reads "Eser". Do not merge the two translations.
 */
export const quality = enumTexts(Quality, {
  common: 'Sıradan',
  uncommon: 'Sıra Dışı',
  rare: 'Nadir',
  epic: 'Destansı',
  legendary: 'Efsanevi',
  artifact: 'Mitik',
});

export const lineupType = enumTexts(LineupType, {
  attack: 'Saldırı Dizilişi',
  arenaDefense: 'Arena Savunma Dizilişi',
  expedition: 'Keşif Dizilişi',
});
