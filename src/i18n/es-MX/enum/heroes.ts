/*
 * Mexican Spanish wording for hero data: attributes and where they come from, classes, factions,
 * qualities and lineups. Enums that need an explanation go through enumNames as a name and
 * description pair, and the rest go through enumTexts as one string. Several descriptions spell
 * out names defined in other entries as plain text, so renaming a class, faction or attribute
 * means searching the wording for its old name too.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AttrSource, Attribute, ClassType, FactionType, LineupType, Quality } from '@/proto-enums';

/**
 * The second text tells the player what the attribute does. Some entries are opposites and should
 * be reworded together: expertise counters block, ctrlImmunity counters ctrl, and critResist
 * counters crit. The four primary attributes at the end list the others they raise by name;
 * strength, for example, mentions ataque, defensa, reducción de daño and romper armadura, which
 * are the labels of attack, defense, dmgRed and defBreak.
 */
export const attribute = enumNames(Attribute, {
  attack: ['Ataque', 'Aumenta el daño infligido'],
  defense: ['Defensa', 'Aumenta la defensa y reduce el daño directo recibido'],
  health: ['PV', 'Aumenta los PV máximos'],
  speed: ['Velocidad', 'Afecta el orden de turnos en batalla'],
  expertise: ['Precisión', 'Contrarresta el bloqueo del objetivo'],
  block: ['Bloqueo', 'Probabilidad de bloquear daño directo y reducir el daño recibido'],
  ctrl: ['Probabilidad de control', 'Aumenta la probabilidad de que las habilidades de control acierten'],
  ctrlImmunity: ['Inmunidad a control', 'Reduce la probabilidad de ser afectado por habilidades de control'],
  crit: ['CRIT', 'Aumenta la probabilidad de CRIT'],
  critResist: ['Resistencia a CRIT', 'Reduce la probabilidad de recibir golpes críticos'],
  damage: ['Daño', 'Aumenta el daño infligido'],
  dmgRed: ['Reducción de daño', 'Reduce el daño recibido'],
  dmgCrit: ['Daño crítico', 'Aumenta el multiplicador de daño en CRIT'],
  defBreak: ['Romper armadura', 'Reduce la reducción de daño por defensa del objetivo'],
  heal: ['Curación', 'Aumenta la curación recibida'],
  dmgAssassin: ['Daño a asesinos', 'Aumenta el daño infligido a héroes asesinos'],
  dmgMage: ['Daño a magos', 'Aumenta el daño infligido a héroes magos'],
  dmgPriest: ['Daño a sacerdotes', 'Aumenta el daño infligido a héroes sacerdotes'],
  dmgRanger: ['Daño a exploradores', 'Aumenta el daño infligido a héroes exploradores'],
  dmgWarrior: ['Daño a guerreros', 'Aumenta el daño infligido a héroes guerreros'],
  initEnergy: ['Energía inicial', 'Energía al inicio de la batalla'],
  moveSpeed: ['Velocidad de movimiento', 'Velocidad de movimiento en mapas de aventura'],
  strength: ['Fuerza', 'Cada punto aumenta ataque, defensa, reducción de daño y romper armadura'],
  agility: ['Agilidad', 'Cada punto aumenta PV, velocidad, CRIT y precisión'],
  intellect: ['Intelecto', 'Cada punto aumenta ataque, curación, daño crítico y daño de habilidad'],
  stamina: ['Resistencia', 'Cada punto aumenta PV, defensa, reducción de daño y bloqueo'],
});

/**
 * The ten gear slot entries repeat the words used by gearType in the items enum texts, so a slot
 * reads the same in an attribute breakdown as on the item itself. Change both together.
 */
export const attrSource = enumTexts(AttrSource, {
  base: 'Estadísticas base',
  level: 'Nivel de héroe',
  star: 'Estrellas de héroe',
  gem: 'Gema de héroe',
  gearSet: 'Bonificación de conjunto',
  gearArmor: 'Armadura',
  gearBelt: 'Cinturón',
  gearBoots: 'Botas',
  gearCloak: 'Capa',
  gearBracers: 'Brazales',
  gearGloves: 'Guantes',
  gearHelmet: 'Casco',
  gearRing: 'Anillo',
  gearShield: 'Escudo',
  gearWeapon: 'Arma',
  gemRefine: 'Refinamiento de gema',
  guild: 'Bonificación de gremio',
  skill: 'Habilidad',
  trinket: 'Accesorio',
  artifact: 'Artefacto',
  mob: 'Monstruo',
  mount: 'Montura',
});

/**
 * These names return in the plural in the class damage attributes above, for example Explorador in
 * "Daño a exploradores".
 */
export const classType = enumTexts(ClassType, {
  warrior: 'Guerrero',
  mage: 'Mago',
  priest: 'Sacerdote',
  assassin: 'Asesino',
  ranger: 'Explorador',
});

/**
 * The last four entries are groupings, not single factions. The description of basic lists
 * No-muertos, Arcana, Abismo and Naturaleza, and premium lists Sombra and Luz, so a renamed
 * faction must be updated there as well. The demon entry is shown as Abismo.
 */
export const factionType = enumNames(FactionType, {
  undead: ['No-muertos', 'Almas inquietas de los caídos'],
  arcane: ['Arcana', 'Maestros de la magia arcana'],
  demon: ['Abismo', 'Demonios venidos de la grieta'],
  nature: ['Naturaleza', 'Guardianes de lo salvaje'],
  shadow: ['Sombra', 'Agentes de la oscuridad'],
  light: ['Luz', 'Guerreros sagrados de la Luz'],
  all: ['Todas', 'Todas las facciones'],
  mixed: ['Mixta', 'Incluye facciones básicas y premium'],
  basic: ['Básica', 'Incluye No-muertos, Arcana, Abismo y Naturaleza'],
  premium: ['Premium', 'Incluye Sombra y Luz'],
});

/**
 * The artifact quality is shown as Mítico, which keeps it apart from the artifact feature, whose
 * label is Artefacto.
 */
export const quality = enumTexts(Quality, {
  common: 'Común',
  uncommon: 'Poco común',
  rare: 'Raro',
  epic: 'Épico',
  legendary: 'Legendario',
  artifact: 'Mítico',
});

export const lineupType = enumTexts(LineupType, {
  attack: 'Alineación de ataque',
  arenaDefense: 'Alineación de defensa de arena',
  expedition: 'Alineación de expedición',
});
