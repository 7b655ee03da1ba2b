/*
 * Names hero attributes, where their bonuses come from, and the classes, factions, qualities and
 * lineups heroes are sorted by. Tables that need an explanation use enumNames with a name and a
 * description; the others use enumTexts with a name alone. Templates elsewhere insert these names
 * into sentences by enum path, so a label has to read well both alone and inside a phrase.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AttrSource, Attribute, ClassType, FactionType, LineupType, Quality } from '@/proto-enums';

/**
 * The delta templates in utils.ts place the name directly before a signed value, as in "Ataque
 * +50", which favours short names. Descriptions of strength, agility, intellect and stamina
 * mention other attributes by name, so renaming one of those means updating these sentences as
 * well.
 */
export const attribute = enumNames(Attribute, {
  attack: ['Ataque', 'Aumenta o dano causado'],
  defense: ['Defesa', 'Aumenta a DEF e reduz dano direto recebido'],
  health: ['PV', 'Aumenta o PV máximo'],
  speed: ['Velocidade', 'Afeta a ordem de turnos na batalha'],
  expertise: ['Precisão', 'Contraria o bloqueio do alvo'],
  block: ['Bloqueio', 'Chance de bloquear dano direto e reduzir dano recebido'],
  ctrl: ['Chance de controle', 'Aumenta a chance de habilidades de controle acertarem'],
  ctrlImmunity: ['Imunidade a controle', 'Reduz a chance de ser afetado por controle'],
  crit: ['Crítico', 'Aumenta a chance de crítico'],
  critResist: ['Resist. a crítico', 'Reduz a chance de receber crítico'],
  damage: ['Dano', 'Aumenta o dano causado'],
  dmgRed: ['Redução de dano', 'Reduz o dano recebido'],
  dmgCrit: ['Dano crítico', 'Aumenta o multiplicador de dano em críticos'],
  defBreak: ['Quebra de armadura', 'Reduz a redução de dano por DEF do alvo'],
  heal: ['Cura', 'Aumenta a cura recebida'],
  dmgAssassin: ['Dano a assassinos', 'Aumenta o dano causado a heróis assassinos'],
  dmgMage: ['Dano a magos', 'Aumenta o dano causado a heróis magos'],
  dmgPriest: ['Dano a sacerdotes', 'Aumenta o dano causado a heróis sacerdotes'],
  dmgRanger: ['Dano a arqueiros', 'Aumenta o dano causado a heróis arqueiros'],
  dmgWarrior: ['Dano a guerreiros', 'Aumenta o dano causado a heróis guerreiros'],
  initEnergy: ['Energia inicial', 'Energia possuída no início da batalha'],
  moveSpeed: ['Veloc. de movimento', 'Velocidade de movimento nos mapas de aventura'],
  strength: ['Força', 'Cada ponto aumenta Ataque, DEF, Redução de Dano e Quebra de Armadura'],
  agility: ['Agilidade', 'Cada ponto aumenta PV, Velocidade, CRIT e Precisão'],
  intellect: ['Intelecto', 'Cada ponto aumenta Ataque, Cura, Dano Crítico e Dano de Habilidade'],
  stamina: ['Vigor', 'Cada ponto aumenta PV, DEF, Redução de Dano e Bloqueio'],
});

/**
 * The ten gear slots use the same words as gearType in items.ts, so a bonus from gearHelmet and
 * the helmet itself both read "Elmo". Rename them in both tables.
 */
export const attrSource = enumTexts(AttrSource, {
  base: 'Atributos Base',
  level: 'Nível do Herói',
  star: 'Estrelas do herói',
  gem: 'Gemas do Herói',
  gearSet: 'Conjunto',
  gearArmor: 'Armadura',
  gearBelt: 'Cinto',
  gearBoots: 'Botas',
  gearCloak: 'Capa',
  gearBracers: 'Braçadeiras',
  gearGloves: 'Luvas',
  gearHelmet: 'Elmo',
  gearRing: 'Anel',
  gearShield: 'Escudo',
  gearWeapon: 'Arma',
  gemRefine: 'Refino de Gemas',
  guild: 'Bônus de Guilda',
  skill: 'Habilidade',
  trinket: 'Acessório',
  artifact: 'Artefato',
  mob: 'Monstro',
  mount: 'Montaria',
});

/**
 * Inserted after "contra" by the toClassType effect, giving for example "Dano contra Mago". The
 * class damage attributes above spell the same names in the plural.
 */
export const classType = enumTexts(ClassType, {
  warrior: 'Guerreiro',
  mage: 'Mago',
  priest: 'Sacerdote',
  assassin: 'Assassino',
  ranger: 'Arqueiro',
});

/**
 * Mixes six real factions with four groupings: all, mixed, basic and premium. The descriptions of
 * basic and premium list their factions by displayed name, so they must follow a rename; note that
 * demon is shown as "Abismo". Grouping names are feminine to agree with "facção".
 */
export const factionType = enumNames(FactionType, {
  undead: ['Mortos-vivos', 'Almas inquietas dos caídos'],
  arcane: ['Arcana', 'Mestres da magia arcana'],
  demon: ['Abismo', 'Demônios da fenda'],
  nature: ['Natureza', 'Guardiões da mata'],
  shadow: ['Sombra', 'Agentes da escuridão'],
  light: ['Luz', 'Guerreiros sagrados da Luz'],
  all: ['Todas', 'Todas as facções'],
  mixed: ['Mista', 'Inclui facções básicas e premium'],
  basic: ['Básica', 'Inclui Mortos-vivos, Arcana, Abismo e Natureza'],
  premium: ['Premium', 'Inclui Sombra e Luz'],
});

/**
 * The artifact member reads "Mítico" because it is a quality grade here; the artifact feature and
 * attribute source are "Artefato". Conditions insert these words after "a qualidade" or in
 * parentheses.
 */
export const quality = enumTexts(Quality, {
  common: 'Comum',
  uncommon: 'Incomum',
  rare: 'Raro',
  epic: 'Épico',
  legendary: 'Lendário',
  artifact: 'Mítico',
});

/**
 * Each label names the full purpose of a lineup, so it can stand without a heading.
 */
export const lineupType = enumTexts(LineupType, {
  attack: 'Formação de Ataque',
  arenaDefense: 'Formação de Defesa da Arena',
  expedition: 'Formação de Expedição',
});
