/*
 * Names the hero-related enums in Romanian: attributes, where their values come from, classes,
 * factions, quality tiers and lineups. Attributes and factions go through enumNames as pairs of
 * name and explanation, the rest through enumTexts as single labels. Some explanations spell out
 * names defined in a neighbouring table instead of referring to them, so the tables have to be
 * kept in step by hand.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AttrSource, Attribute, ClassType, FactionType, LineupType, Quality } from '@/proto-enums';

/**
 * The delta patterns in the utils texts ask for [enum:attribute.{attr}.name], so the name must
 * stand alone in front of a signed value, as in "Atac +5"; the explanation belongs in the second
 * element. Wording follows the game's meaning more than the key: expertise is "Precizie", the same
 * word the skill texts use for it. The class names in the dmgAssassin to dmgWarrior entries repeat
 * classType and change with it.
 */
export const attribute = enumNames(Attribute, {
  attack: ['Atac', 'Crește daunele provocate'],
  defense: ['Apărare', 'Crește Apărarea și reduce daunele directe primite'],
  health: ['Viață', 'Crește PV maxim'],
  speed: ['Viteză', 'Influențează ordinea turelor în luptă'],
  expertise: ['Precizie', 'Contracarează blocajul țintei'],
  block: ['Blocaj', 'Șansă de a bloca daunele directe și de a reduce daunele primite'],
  ctrl: ['Probabilitate control', 'Crește șansa ca abilitățile de control să lovească'],
  ctrlImmunity: ['Imunitate la control', 'Reduce șansa de a fi lovit de abilități de control'],
  crit: ['CRIT', 'Crește șansa de CRIT'],
  critResist: ['Rezistență critică', 'Reduce șansa de a fi lovit critic'],
  damage: ['Daune', 'Crește daunele provocate'],
  dmgRed: ['Reducere daune', 'Reduce daunele primite'],
  dmgCrit: ['Daune critice', 'Crește multiplicatorul de daune la CRIT'],
  defBreak: ['Penetrare apărare', 'Reduce reducerea daunelor din Apărarea țintei'],
  heal: ['Vindecare', 'Crește vindecarea primită'],
  dmgAssassin: ['Daune vs Asasin', 'Crește daunele provocate eroilor Asasin'],
  dmgMage: ['Daune vs Mag', 'Crește daunele provocate eroilor Mag'],
  dmgPriest: ['Daune vs Preot', 'Crește daunele provocate eroilor Preot'],
  dmgRanger: ['Daune vs Ranger', 'Crește daunele provocate eroilor Ranger'],
  dmgWarrior: ['Daune vs Războinic', 'Crește daunele provocate eroilor Războinic'],
  initEnergy: ['Energie inițială', 'Energie la începutul luptei'],
  moveSpeed: ['Viteză de mișcare', 'Viteza de mișcare pe hărțile de aventură'],
  strength: ['Forță', 'Fiecare punct crește Atacul, Apărarea, Reducerea daunelor și Penetrarea apărării'],
  agility: ['Agilitate', 'Fiecare punct crește PV, Viteza, CRIT și Precizia'],
  intellect: [
    'Inteligență',
    'Fiecare punct crește Atacul, Vindecarea, Daunele critice și Daunele abilității',
  ],
  stamina: ['Stamină', 'Fiecare punct crește PV, Apărarea, Reducerea daunelor și Blocajul'],
});

/**
 * Names the origin of a bonus, not the attribute it raises. The gear entries repeat the words of
 * gearType under prefixed keys, so gearHelmet and helmet both read "Cască" and should be changed
 * together.
 */
export const attrSource = enumTexts(AttrSource, {
  base: 'Atribute de bază',
  level: 'Nivel erou',
  star: 'Stele erou',
  gem: 'Pietre prețioase',
  gearSet: 'Set echipament',
  gearArmor: 'Armură',
  gearBelt: 'Curea',
  gearBoots: 'Cizme',
  gearCloak: 'Mantie',
  gearBracers: 'Brățări',
  gearGloves: 'Mănuși',
  gearHelmet: 'Cască',
  gearRing: 'Inel',
  gearShield: 'Scut',
  gearWeapon: 'Armă',
  gemRefine: 'Rafinare pietre',
  guild: 'Bonus breaslă',
  skill: 'Abilități',
  trinket: 'Accesoriu',
  artifact: 'Artefact',
  mob: 'Monstru',
  mount: 'Montură',
});

/**
 * Singular forms, because the toClassType pattern places one after "unităților" as a bare class
 * name.
 */
export const classType = enumTexts(ClassType, {
  warrior: 'Războinic',
  mage: 'Mag',
  priest: 'Preot',
  assassin: 'Asasin',
  ranger: 'Ranger',
});

/**
 * The last four keys are groupings, not single factions. The texts of basic and premium list their
 * members by name, four and two of them, so renaming "Abis" for demon also means editing basic.
 * The seer entries of summonType repeat these names once more.
 */
export const factionType = enumNames(FactionType, {
  undead: ['Strigoi', 'Suflete neliniștite ale celor căzuți'],
  arcane: ['Arcan', 'Maeștri ai magiei arcanice'],
  demon: ['Abis', 'Demoni din ruptură'],
  nature: ['Natură', 'Gardieni ai sălbăticiei'],
  shadow: ['Umbră', 'Agenți ai întunericului'],
  light: ['Lumină', 'Războinici sfinți ai Luminii'],
  all: ['Toate', 'Toate facțiunile'],
  mixed: ['Mixt', 'Include facțiuni de bază și premium'],
  basic: ['De bază', 'Include Strigoi, Arcan, Abis și Natură'],
  premium: ['Avansat', 'Include Umbră și Lumină'],
});

/**
 * Tiers are named by colour up to legendary, and only the top one, artifact, gets a word of its
 * own, "Mitic". Condition texts show them in parentheses after a noun, as in "3 piese de
 * echipament (Violet)", where a colour works without agreement.
 */
export const quality = enumTexts(Quality, {
  common: 'Alb',
  uncommon: 'Verde',
  rare: 'Albastru',
  epic: 'Violet',
  legendary: 'Portocaliu',
  artifact: 'Mitic',
});

/**
 * Full phrases, so that attack and defence lineups stay distinct wherever the label appears alone.
 */
export const lineupType = enumTexts(LineupType, {
  attack: 'Formație de atac',
  arenaDefense: 'Formație de apărare în arenă',
  expedition: 'Formație de expediție',
});
