/*
 * Supplies German names for hero attributes, the sources they come from, and hero classes,
 * factions, qualities and lineups. Tables that need an explanation beside the name use enumNames
 * with pairs, the others use enumTexts with single strings. Several texts repeat names defined in
 * another table as plain words, so a renamed term does not carry over by itself. Other texts also
 * point here: the templates in cfg/utils.ts refer to attribute names and classes through
 * [enum:...] references.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AttrSource, Attribute, ClassType, FactionType, LineupType, Quality } from '@/proto-enums';

/**
 * Names must fit in front of phrases such as "um 5 Punkte erhöht", since the delta templates place
 * them there. The five entries for damage against a class spell out the plural, "Assassinen"
 * rather than the "Assassine" of classType, so they can't be assembled from that table. The last
 * four attributes describe themselves by listing others, for example "Krit-Schaden" under
 * intellect, and need editing when one of those names changes.
 */
export const attribute = enumNames(Attribute, {
  attack: ['Angriff', 'Erhöht den verursachten Schaden'],
  defense: ['Verteidigung', 'Erhöht die Verteidigung und reduziert direkten Schaden'],
  health: ['LP', 'Erhöht die maximalen LP'],
  speed: ['Geschwindigkeit', 'Beeinflusst die Zugreihenfolge im Kampf'],
  expertise: ['Präzision', 'Kontert das Blocken des Ziels'],
  block: ['Blocken', 'Chance, direkten Schaden zu blocken und erlittenen Schaden zu reduzieren'],
  ctrl: ['Kontrollchance', 'Erhöht die Trefferchance von Kontrollfähigkeiten'],
  ctrlImmunity: ['Kontrollimmunität', 'Reduziert die Chance, von Kontrollfähigkeiten getroffen zu werden'],
  crit: ['KRIT', 'Erhöht die KRIT-Chance'],
  critResist: ['Krit-Resistenz', 'Reduziert die Chance, kritisch getroffen zu werden'],
  damage: ['Schaden', 'Erhöht den verursachten Schaden'],
  dmgRed: ['Schadensreduktion', 'Reduziert erlittenen Schaden'],
  dmgCrit: ['Krit-Schaden', 'Erhöht den Schadensmultiplikator bei KRIT'],
  defBreak: ['Rüstungsdurchschlag', 'Reduziert die Verteidigungsschadensreduktion des Ziels'],
  heal: ['Heilung', 'Erhöht erhaltene Heilung'],
  dmgAssassin: ['Schaden gegen Assassinen', 'Erhöht den Schaden gegen Assassinen-Helden'],
  dmgMage: ['Schaden gegen Magier', 'Erhöht den Schaden gegen Magier-Helden'],
  dmgPriest: ['Schaden gegen Priester', 'Erhöht den Schaden gegen Priester-Helden'],
  dmgRanger: ['Schaden gegen Waldläufer', 'Erhöht den Schaden gegen Waldläufer-Helden'],
  dmgWarrior: ['Schaden gegen Krieger', 'Erhöht den Schaden gegen Krieger-Helden'],
  initEnergy: ['Startenergie', 'Energie zu Kampfbeginn'],
  moveSpeed: ['Bewegungsgeschwindigkeit', 'Bewegungsgeschwindigkeit auf Abenteuerkarten'],
  strength: ['Stärke', 'Jeder Punkt erhöht Angriff, Verteidigung, Schadensreduktion und Rüstungsdurchschlag'],
  agility: ['Beweglichkeit', 'Jeder Punkt erhöht LP, Geschwindigkeit, KRIT und Präzision'],
  intellect: ['Intelligenz', 'Jeder Punkt erhöht Angriff, Heilung, Krit-Schaden und Fähigkeitsschaden'],
  stamina: ['Ausdauer', 'Jeder Punkt erhöht LP, Verteidigung, Schadensreduktion und Blocken'],
});

/**
 * The ten gear slots use the same words as gearType in items.ts; keep them equal so a bonus can be
 * matched to the item it comes from.
 */
export const attrSource = enumTexts(AttrSource, {
  base: 'Basisattribute',
  level: 'Heldenstufe',
  star: 'Heldensterne',
  gem: 'Heldengemme',
  gearSet: 'Set',
  gearArmor: 'Rüstung',
  gearBelt: 'Gürtel',
  gearBoots: 'Stiefel',
  gearCloak: 'Umhang',
  gearBracers: 'Armschienen',
  gearGloves: 'Handschuhe',
  gearHelmet: 'Helm',
  gearRing: 'Ring',
  gearShield: 'Schild',
  gearWeapon: 'Waffe',
  gemRefine: 'Gemmenveredelung',
  guild: 'Gildenbonus',
  skill: 'Fähigkeit',
  trinket: 'Schmuckstück',
  artifact: 'Artefakt',
  mob: 'Monster',
  mount: 'Reittier',
});

/**
 * The singular forms also appear after "gegen" in the toClassType template, which needs the
 * accusative.
 */
export const classType = enumTexts(ClassType, {
  warrior: 'Krieger',
  mage: 'Magier',
  priest: 'Priester',
  assassin: 'Assassine',
  ranger: 'Waldläufer',
});

/**
 * The first six are single factions and the last four are groups. The group texts list their
 * members by name: basic covers "Untote, Arkan, Abgrund und Natur", premium "Schatten und Licht".
 * Renaming demon, shown as "Abgrund", therefore means changing the basic text as well.
 */
export const factionType = enumNames(FactionType, {
  undead: ['Untote', 'Ruhelose Seelen der Gefallenen'],
  arcane: ['Arkan', 'Meister der arkanen Magie'],
  demon: ['Abgrund', 'Dämonen aus dem Riss'],
  nature: ['Natur', 'Hüter der Wildnis'],
  shadow: ['Schatten', 'Diener der Dunkelheit'],
  light: ['Licht', 'Heilige Krieger des Lichts'],
  all: ['Alle', 'Alle Fraktionen'],
  mixed: ['Gemischt', 'Enthält Basis- und Premium-Fraktionen'],
  basic: ['Basis', 'Enthält Untote, Arkan, Abgrund und Natur'],
  premium: ['Premium', 'Enthält Schatten und Licht'],
});

/**
 * The artifact quality reads "Mythisch", which keeps it apart from the artifacts themselves,
 * called "Artefakt" in attrSource.
 */
export const quality = enumTexts(Quality, {
  common: 'Gewöhnlich',
  uncommon: 'Ungewöhnlich',
  rare: 'Selten',
  epic: 'Episch',
  legendary: 'Legendär',
  artifact: 'Mythisch',
});

/**
 * Each label is a full compound, so it can stand without a heading that says "Aufstellung".
 */
export const lineupType = enumTexts(LineupType, {
  attack: 'Angriffsaufstellung',
  arenaDefense: 'Arena-Verteidigungsaufstellung',
  expedition: 'Expeditionsaufstellung',
});
