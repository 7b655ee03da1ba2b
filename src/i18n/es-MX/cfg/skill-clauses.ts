/*
 * Supplies the Spanish grammar and wording from which skill descriptions are put together. Effects
 * are stored as clauses that open with an infinitive; chance nests them unchanged, while
 * joinClauses conjugates the first word of each clause and adds separators. Then finish repairs
 * contractions and conjunctions and sets the capital, for which it needs text whose placeholders
 * are already filled. The word tables feed the same templates, so their articles and prepositions
 * have to fit the sentence around them.
 */
import type { SkillClauses } from '@/skills/texts/clauses';

/** Changes the infinitive of a verb: "infligir" (to deal) becomes "inflige" (deals). */
const thirdPerson = (verb: string) =>
  verb
    .replace(/ener$/, 'iene')
    .replace(/ar$/, 'a')
    .replace(/[ei]r$/, 'e');

/**
 * Conjugates just the first word, so "tener un 30% de probabilidad de infligir" becomes "tiene un
 * 30% de probabilidad de infligir", with the inner infinitive kept as Spanish needs after "de".
 * Clauses that open with "si", "al" or a tag pass unchanged. In thirdPerson the "ener" rule has to
 * run first: "obtener" becomes "obtiene", which the later rules no longer match, while the last
 * rule alone would give "obtene".
 */
const statement = (clause: string) => clause.replace(/^\p{L}+/u, thirdPerson);

/**
 * An empty list gives an empty string and a single item comes back alone; "a", "b" and "c" give
 * "a, b y c". It writes "y" even before an i sound, since finish turns that into "e".
 */
const and = (all: readonly string[]) =>
  all.length < 2 ? all.join() : `${all.slice(0, -1).join(', ')} y ${all.at(-1)}`;

/** Returns the separator before a clause. Only clauses such as "has a 30% chance to …" need a semicolon. */
const separatorBefore = (clause: string, isLast: boolean) => {
  // Needs the clause after statement has run: chance writes "tener un ", and just the conjugated
  // form matches here. The test comes before isLast, so a chance clause at the end gets the
  // semicolon and no "y".
  if (clause.startsWith('tiene un ')) return '; ';
  // Two clauses give "inflige X, y aumenta Y". The comma before "y" sets whole clauses apart from
  // the items that the and helper joins inside one clause.
  return isLast ? ', y ' : ', ';
};

/**
 * Each effect has to open with its infinitive, because it may stand after "probabilidad de" or be
 * conjugated by statement. A new verb must be regular or end in "ener": "mover" would come out as
 * "move" instead of "mueve". Some attributes bring their own preposition: CurrentHp is "del PV
 * actual propio", so shareOf with 20% gives "20% del PV actual propio". The target has no
 * contracted form in who, so "a el objetivo" is left for finish to join.
 */
export const clauses: SkillClauses = {
  // The trailing space belongs to the label, so the text can be added directly after it.
  label: (name) => `${name}: `,
  // Conjugation runs over the whole list before separators are chosen, because separatorBefore
  // tests for the conjugated verb. Index 0 is falsy, so the first clause gets no separator. For
  // example, "infligir X", "aumentar ATQ en 20%" and "tener un 30% de probabilidad de Y" give
  // "inflige X, aumenta ATQ en 20%; tiene un 30% de probabilidad de Y".
  joinClauses: (all) =>
    all
      .map(statement)
      .map((clause, at) => (at ? separatorBefore(clause, at === all.length - 1) : '') + clause)
      .join(''),
  // A semicolon lets the next sentence go on in lower case; finish capitalises just the first
  // letter of the text it is given.
  joinSentences: (all) => all.join('; '),
  // The opening "tener un " is tied to the test in separatorBefore: changing one without the other
  // loses the semicolon. The percent has to arrive with its sign, as none is added here. All
  // listed effects share the one chance.
  chance: (percent, all) => `tener un ${percent} de probabilidad de ${and(all)}`,
  // Conditions come first and in the order given: "si X" and "una vez por batalla" with "Y" give
  // "si X, una vez por batalla, Y". Without conditions the result is the effect alone.
  consequence: (ifs, what) => [...ifs, what].join(', '),
  and,
  // First "a el" and "de el" contract to "al" and "del"; the lookahead is there because \b treats
  // an accented letter as the end of a word. Then "y" becomes "e" before an i sound, as in "e
  // inflige", but not before "hie", as in "y hielo". A tag right after "y" would hide the letter
  // being tested. Capitalising comes last, since the contraction matches lower case: an opening "A
  // el" would be missed.
  finish: (text) =>
    text
      .replace(/\b(a|de) el\b(?!\p{L})/gu, '$1l')
      .replace(/ y (?=h?i(?!e))/gi, ' e ')
      .replace(/^\p{Ll}/u, (letter) => letter.toUpperCase()),

  who: {
    self: 'sí mismo',
    'self.whom': 'a sí mismo',
    'self.hp': ' propio',
    'self.who': 'el héroe',
    target: 'el objetivo',
    'target.hp': ' del objetivo',
    them: 'cada uno',
    'them.whom': 'a cada uno',
    'them.hp': ' de cada uno',
    attacker: 'el atacante',
    'attacker.whom': 'al atacante',
    'attacker.hp': ' del atacante',
    ally: 'ese aliado',
    'ally.whom': 'a ese aliado',
    'ally.hp': ' de ese aliado',
  },
  attributeOf: {
    self: '{what}',
    target: '{what.the} del objetivo',
    them: '{what.the} de cada uno',
    attacker: '{what.the} del atacante',
    ally: '{what.the} de ese aliado',
    group: '{what.the} de {who}',
  },
  attributes: {
    Atk: 'ATQ',
    'Atk.the': 'el ATQ',
    Block: 'Bloqueo',
    'Block.the': 'el Bloqueo',
    Crit: 'CRIT',
    'Crit.the': 'el CRIT',
    CtrlImmunity: 'Inmunidad a Control',
    'CtrlImmunity.the': 'la Inmunidad a Control',
    CurrentHp: 'del PV actual propio',
    'CurrentHp.the': 'del PV actual',
    Def: 'DEF',
    'Def.the': 'la DEF',
    DefBreak: 'Ruptura de Armadura',
    'DefBreak.the': 'la Ruptura de Armadura',
    Dmg: 'Bonificación de Daño',
    'Dmg.the': 'la Bonificación de Daño',
    DmgActive: 'Daño de Habilidad',
    'DmgActive.the': 'el Daño de Habilidad',
    DmgBleed: 'el daño a objetivos con sangrado',
    DmgBurn: 'el daño a objetivos en llamas',
    DmgCrit: 'Daño CRIT',
    'DmgCrit.the': 'el Daño CRIT',
    DmgRed: 'Reducción de Daño',
    'DmgRed.the': 'la Reducción de Daño',
    DmgToRanger: 'el daño a exploradores',
    Heal: 'la curación causada',
    HealTaken: 'la curación recibida',
    Hit: 'Precisión',
    'Hit.the': 'la Precisión',
    LostHp: 'del PV perdido propio',
    'LostHp.the': 'del PV perdido',
    MaxHp: 'del PV máximo propio',
    'MaxHp.the': 'del PV máximo',
    Speed: 'VEL',
    'Speed.the': 'la VEL',
  },
  changes: {
    raise: 'aumentar {changes}',
    raisedAttribute: '{attribute} en {amount}',
    lower: 'reducir {changes}',
    loweredAttribute: '{attribute} en {amount}',
  },
  lasting: ' durante {rounds}',

  atkShare: '{percent} del ATQ',
  damageShare: '{percent} del daño infligido',
  shieldOf: '{buff} equivalente a {amount}',
  amounts: {
    targetAtk: 'daño igual a {percent} del ATQ del objetivo',
    asDamage: 'daño igual a {amount}',
    shareOf: '{percent} {what}',
    eachBuff: '{percent} de daño de ATQ por cada acumulación',
    sureCrit: '{amount} como Golpe Crítico seguro',
    pierce: '{amount} que ignora la DEF',
    limit: '{amount} (sin exceder {times} el ATQ)',
  },
  effects: {
    damage: 'infligir {amount} a {who}',
    moreDamage: 'infligir además {amount}',
    extraDamage: 'infligir {percent} de daño adicional',
    heal: 'restaurar PV{who.hp} igual a {amount}',
    healEachRound: 'restaurar PV{who.hp} igual a {amount} por ronda',
    bleed: 'infligir {amount} de daño de Sangrado por ronda a {who}',
    burn: 'infligir {amount} de daño de Quemadura por ronda a {who}',
    poison: 'infligir {amount} de daño de Veneno por ronda a {who}',
    stun: 'Aturdir {who.whom}',
    frozen: 'Congelar {who.whom}',
    petrify: 'Petrificar {who.whom}',
    silence: 'Silenciar {who.whom}',
    lanternMark: 'colocar una Linterna de Almas',
    give: 'aplicar {buff} a {who}',
    gain: 'obtener {buff}',
    cleanse: 'eliminar todos los efectos negativos de {who}',
    cleanseControl: 'eliminar todos los efectos de control de {who}',
    cleanseSome: 'eliminar {debuffs} de {who}',
    dispel: 'disipar todos los buffs de {who}',
    dispelSome: 'disipar {buffs} de {who}',
    spend: 'gastar {buff}',
    layers: '{stacks} de {buff}',
    energy: 'restaurar {number} de Energía a {who}',
    gainEnergy: 'restaurar {number} de Energía',
    loseEnergy: 'quitar {number} de Energía a {who}',
    revive: 'revivir con {percent} de PV',
    reviveCharged: 'revivir con {percent} de PV y {number} de Energía',
    stealAtk: 'robar {percent} del ATQ de {who}',
    stealDef: 'robar {percent} de la DEF de {who}',
    sacrifice: 'sacrificar {percent} del PV actual propio',
    counterattack: 'contraatacar',
  },
  events: {
    battleStart: 'al inicio de la batalla',
    roundStart: 'al inicio de cada ronda',
    roundEnd: 'al final de cada ronda',
    hit: 'al infligir daño',
    basicHit: 'al golpear con un Ataque Básico',
    crit: 'al asestar un Golpe Crítico',
    hitTaken: 'al ser atacado',
    critTaken: 'al recibir un Golpe Crítico',
    block: 'tras bloquear un ataque',
    everyBlock: 'tras cada {blocks}',
    allyHits: 'cuando un aliado inflige daño',
    allyHitTaken: 'cuando un aliado es atacado',
    anyDeath: 'cuando muere un héroe',
    allyDeath: 'cuando muere un aliado',
    enemyDeath: 'cuando muere un enemigo',
    ownDeath: 'al morir',
    basic: 'tras un Ataque Básico',
    active: 'tras usar la Habilidad Activa',
    allySkill: 'tras el ataque de un aliado',
    hpBelow: 'la primera vez que el PV propio cae por debajo de {percent}',
    controlled: 'al recibir un efecto de control',
  },
  conditions: {
    state: 'si {who.who} está {state}',
    buff: 'si {who.who} tiene {buff}',
    ownBuff: 'mientras dure el efecto {buff}',
    class: 'contra unidades {class}',
    hpBelow: 'si {who.who} tiene menos de {percent} de PV',
    hpAbove: 'si {who.who} tiene más de {percent} de PV',
    energyAtLeast: 'si {who.who} tiene al menos {number} de Energía',
    energyBelow: 'si {who.who} tiene menos de {number} de Energía',
    firstRounds: 'en las primeras {number} rondas',
    fromRound: 'a partir de la ronda {number}',
    timesARound: 'hasta {number} veces por ronda',
    moreHp: 'si {who.who} tiene más PV',
    lessHp: 'si {who.who} tiene menos PV',
    moreDamage: 'infligir {percent} más de daño {if}',
    once: 'una vez por batalla',
  },
  becomes: '<basicAttackBecomes>: {what}',
  states: {
    bleed: 'sangrando',
    burn: 'en llamas',
    frozen: 'congelado',
    petrify: 'petrificado',
    poison: 'envenenado',
    silence: 'silenciado',
    stun: 'aturdido',
  },
};
