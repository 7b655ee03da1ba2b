/*
 * Names what describes a hero in Italian: attributes and where their bonuses come from, class,
 * faction, quality and lineup. Attributes and factions carry a name and an explanation, the rest a
 * plain label. The labels are also building blocks for other texts, which fetch them by key, so a
 * change of wording here shows up inside effect phrases and goals as well.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AttrSource, Attribute, ClassType, FactionType, LineupType, Quality } from '@/proto-enums';

/**
 * The first element is what [enum:attribute.{attr}.name] picks up in the change templates, so it
 * has to read well before a figure: attack with 50 gives "Attacco +50". The descriptions of
 * strength, agility, intellect and stamina list other attributes by their Italian names as plain
 * text; when you rename one of those, update these four lines by hand.
 */
export const attribute = enumNames(Attribute, {
  attack: ['Attacco', 'Aumenta il danno inflitto'],
  defense: ['Difesa', 'Aumenta la difesa e riduce i danni diretti subiti'],
  health: ['PV', 'Aumenta i PV massimi'],
  speed: ['Velocità', "Influisce sull'ordine dei turni in battaglia"],
  expertise: ['Precisione', 'Contrasta la parata del bersaglio'],
  block: ['Parata', 'Probabilità di parare il danno diretto e ridurre i danni subiti'],
  ctrl: ['Probabilità di controllo', 'Aumenta la probabilità che le abilità di controllo colpiscano'],
  ctrlImmunity: ['Immunità al controllo', 'Riduce la probabilità di essere colpiti da abilità di controllo'],
  crit: ['CRIT', 'Aumenta la probabilità di CRIT'],
  critResist: ['Resistenza CRIT', 'Riduce la probabilità di subire colpi critici'],
  damage: ['Danno', 'Aumenta il danno inflitto'],
  dmgRed: ['Riduzione Danni', 'Riduce i danni subiti'],
  dmgCrit: ['Danno CRIT', 'Aumenta il moltiplicatore di danno sui critici'],
  defBreak: ['Perforazione difesa', 'Riduce la riduzione danni da Difesa del bersaglio'],
  heal: ['Cura', 'Aumenta la cura ricevuta'],
  dmgAssassin: ['Danno agli Assassini', 'Aumenta il danno inflitto agli eroi assassini'],
  dmgMage: ['Danno ai Maghi', 'Aumenta il danno inflitto agli eroi maghi'],
  dmgPriest: ['Danno ai Sacerdoti', 'Aumenta il danno inflitto agli eroi sacerdoti'],
  dmgRanger: ['Danno ai Ranger', 'Aumenta il danno inflitto agli eroi ranger'],
  dmgWarrior: ['Danno ai Guerrieri', 'Aumenta il danno inflitto agli eroi guerrieri'],
  initEnergy: ['Energia iniziale', "Energia posseduta all'inizio del combattimento"],
  moveSpeed: ['Velocità di movimento', 'Velocità di movimento sulle mappe avventura'],
  strength: ['Forza', 'Ogni punto aumenta Attacco, Difesa, Riduzione danni e Perforazione difesa'],
  agility: ['Agilità', 'Ogni punto aumenta PV, Velocità, CRIT e Precisione'],
  intellect: ['Intelletto', 'Ogni punto aumenta Attacco, Cura, Danno CRIT e Danno abilità'],
  stamina: ['Vigore', 'Ogni punto aumenta PV, Difesa, Riduzione danni e Parata'],
});

/**
 * The ten gear slots repeat the wording of gearType in the item texts, "Arma" for gearWeapon and
 * weapon alike. Nothing links the two tables, so change them together.
 */
export const attrSource = enumTexts(AttrSource, {
  base: 'Statistiche Base',
  level: 'Livello eroe',
  star: 'Stelle eroe',
  gem: 'Gemma eroe',
  gearSet: 'Bonus Set',
  gearArmor: 'Armatura',
  gearBelt: 'Cintura',
  gearBoots: 'Stivali',
  gearCloak: 'Mantello',
  gearBracers: 'Bracciali',
  gearGloves: 'Guanti',
  gearHelmet: 'Elmo',
  gearRing: 'Anello',
  gearShield: 'Scudo',
  gearWeapon: 'Arma',
  gemRefine: 'Raffinamento gemma',
  guild: 'Bonus gilda',
  skill: 'Abilità',
  trinket: 'Accessorio',
  artifact: 'Artefatto',
  mob: 'Mostro',
  mount: 'Cavalcatura',
});

/**
 * Singular on purpose of grammar: the class effect template sets the label after "alle unità",
 * giving "alle unità Mago".
 */
export const classType = enumTexts(ClassType, {
  warrior: 'Guerriero',
  mage: 'Mago',
  priest: 'Sacerdote',
  assassin: 'Assassino',
  ranger: 'Ranger',
});

/**
 * The demon key is displayed as "Abisso", and the matching seer summons use that word too. The
 * descriptions of basic and premium spell out their member factions, four and two of them, so
 * renaming a faction means editing those lines as well.
 */
export const factionType = enumNames(FactionType, {
  undead: ['Non morto', 'Anime irrequiete dei caduti'],
  arcane: ['Arcano', 'Maestri della magia arcana'],
  demon: ['Abisso', 'Demoni provenienti dalla fenditura'],
  nature: ['Natura', 'Guardiani della natura selvaggia'],
  shadow: ['Ombra', "Agenti dell'oscurità"],
  light: ['Luce', 'Guerrieri sacri della Luce'],
  all: ['Tutti', 'Tutte le fazioni'],
  mixed: ['Misto', 'Include fazioni base e premium'],
  basic: ['Base', 'Include Non morto, Arcano, Abisso e Natura'],
  premium: ['Premium', 'Include Ombra e Luce'],
});

/**
 * The artifact key reads "Mitico", the top grade of quality, and has nothing to do with the
 * "Artefatto" feature. Goals add these labels in brackets, as in "(Epico)", in the masculine
 * whatever noun comes before.
 */
export const quality = enumTexts(Quality, {
  common: 'Comune',
  uncommon: 'Non comune',
  rare: 'Raro',
  epic: 'Epico',
  legendary: 'Leggendario',
  artifact: 'Mitico',
});

/**
 * Arena defence has its own entry, apart from the attack lineup.
 */
export const lineupType = enumTexts(LineupType, {
  attack: "Formazione d'attacco",
  arenaDefense: 'Formazione difesa arena',
  expedition: 'Formazione spedizione',
});
