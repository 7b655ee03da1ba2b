/*
 * Provides the French wording for hero attributes, where attribute values come from, classes,
 * factions, quality and lineups. Tables built with enumNames pair a name with an explanation,
 * while those built with enumTexts hold one label per key. Several words recur across tables, such
 * as class names inside attribute names and faction names inside faction groups, and each is
 * written out by hand, so a renamed term must be changed in every place.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AttrSource, Attribute, ClassType, FactionType, LineupType, Quality } from '@/proto-enums';

/**
 * The templates in cfg/utils.ts point here through "[enum:attribute.{attr}.name]", so these keys
 * are what their attr value has to match. The five dmgAssassin to dmgWarrior entries repeat the
 * labels of classType. The last four attributes describe themselves by the other attributes they
 * raise, so renaming one of those affects their text as well.
 */
export const attribute = enumNames(Attribute, {
  attack: ['Attaque', 'Augmente les dégâts infligés'],
  defense: ['Défense', 'Augmente la Défense et réduit les dégâts directs subis'],
  health: ['PV', 'Augmente les PV max'],
  speed: ['Vitesse', "Affecte l'ordre des tours en combat"],
  expertise: ['Précision', 'Contre le blocage de la cible'],
  block: ['Blocage', 'Chance de bloquer les dégâts directs et de réduire les dégâts subis'],
  ctrl: ['Précision contrôle', 'Augmente les chances que les compétences de contrôle touchent'],
  ctrlImmunity: ['Immunité contrôle', "Réduit les chances d'être touché par des compétences de contrôle"],
  crit: ['CRIT', 'Augmente les chances de CRIT'],
  critResist: ['Résistance aux critiques', "Réduit les chances d'être touché par un critique"],
  damage: ['Dégâts', 'Augmente les dégâts infligés'],
  dmgRed: ['Réduction dégâts', 'Réduit les dégâts subis'],
  dmgCrit: ['Dégâts critiques', 'Augmente le multiplicateur de dégâts sur CRIT'],
  defBreak: ['Perce-armure', 'Réduit la réduction des dégâts de Défense de la cible'],
  heal: ['Soins', 'Augmente les soins reçus'],
  dmgAssassin: ['Dégâts vs Assassin', 'Augmente les dégâts infligés aux héros Assassin'],
  dmgMage: ['Dégâts vs Mage', 'Augmente les dégâts infligés aux héros Mage'],
  dmgPriest: ['Dégâts vs Prêtre', 'Augmente les dégâts infligés aux héros Prêtre'],
  dmgRanger: ['Dégâts vs Ranger', 'Augmente les dégâts infligés aux héros Ranger'],
  dmgWarrior: ['Dégâts vs Guerrier', 'Augmente les dégâts infligés aux héros Guerrier'],
  initEnergy: ['Énergie initiale', 'Énergie possédée au début du combat'],
  moveSpeed: ['Vitesse de déplacement', "Vitesse de déplacement sur les cartes d'aventure"],
  strength: [
    'Force',
    "Chaque point augmente l'Attaque, la Défense, la Réduction des dégâts et la Perforation d'armure",
  ],
  agility: ['Agilité', 'Chaque point augmente les PV, la Vitesse, les CRIT et la Précision'],
  intellect: [
    'Intelligence',
    "Chaque point augmente l'Attaque, les Soins, les Dégâts critiques et les Dégâts de compétence",
  ],
  stamina: ['Endurance', 'Chaque point augmente les PV, la Défense, la Réduction des dégâts et le Blocage'],
});

/**
 * The ten slot labels, gearArmor to gearWeapon, use the same words as gearType in enum/items.ts,
 * where the keys lack the "gear" prefix. gearSet stands apart from them, as a source of its own.
 */
export const attrSource = enumTexts(AttrSource, {
  base: 'Attributs de base',
  level: 'Niveau du héros',
  star: 'Étoiles du héros',
  gem: 'Gemmes du héros',
  gearSet: 'Ensemble',
  gearArmor: 'Armure',
  gearBelt: 'Ceinture',
  gearBoots: 'Bottes',
  gearCloak: 'Cape',
  gearBracers: 'Brassards',
  gearGloves: 'Gants',
  gearHelmet: 'Casque',
  gearRing: 'Bague',
  gearShield: 'Bouclier',
  gearWeapon: 'Arme',
  gemRefine: 'Raffinage de gemme',
  guild: 'Bonus de guilde',
  skill: 'Compétence',
  trinket: 'Accessoire',
  artifact: 'Artefact',
  mob: 'Monstre',
  mount: 'Monture',
});

export const classType = enumTexts(ClassType, {
  warrior: 'Guerrier',
  mage: 'Mage',
  priest: 'Prêtre',
  assassin: 'Assassin',
  ranger: 'Ranger',
});

/**
 * The last four entries are groups, not single factions. basic lists undead, arcane, demon and
 * nature by their French names, and premium lists shadow and light. The key demon reads "Abysse",
 * and that word appears again in the text of basic.
 */
export const factionType = enumNames(FactionType, {
  undead: ['Mort-vivant', 'Les âmes sans repos des défunts'],
  arcane: ['Arcane', 'Les maîtres de la magie des arcanes'],
  demon: ['Abysse', 'Les démons venus de la faille'],
  nature: ['Nature', 'Les gardiens des terres sauvages'],
  shadow: ['Ombre', 'Les agents des ténèbres'],
  light: ['Lumière', 'Les guerriers sacrés de la Lumière'],
  all: ['Toutes', 'Toutes les factions'],
  mixed: ['Mixte', 'Factions de base et premium'],
  basic: ['De base', 'Mort-vivant, Arcane, Abysse et Nature'],
  premium: ['Premium', 'Ombre et Lumière'],
});

/**
 * The key artifact reads "Mythique" here, whereas attrSource.artifact reads "Artefact": the first
 * is a quality grade, the second a source of attributes.
 */
export const quality = enumTexts(Quality, {
  common: 'Commun',
  uncommon: 'Inhabituel',
  rare: 'Rare',
  epic: 'Épique',
  legendary: 'Légendaire',
  artifact: 'Mythique',
});

/**
 * Lineups for attack, arena defence and expedition each have their own label; the key attack is
 * unrelated to the attribute of the same name.
 */
export const lineupType = enumTexts(LineupType, {
  attack: "Composition d'attaque",
  arenaDefense: "Composition de défense d'arène",
  expedition: "Composition d'expédition",
});
