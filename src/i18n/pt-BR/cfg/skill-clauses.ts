/*
 * Turns the parts of a skill description into Portuguese sentences, using templates for the words
 * and functions for the grammar. Effects are written with the verb in the infinitive, some with
 * the target in front, as in "contra o alvo, causar". That one form serves both uses: joinClauses
 * changes the verb to the third person for a plain statement, while chance keeps the infinitive
 * and moves the target behind it. The finish step works on the assembled text, and relies on the
 * verbs having been changed already.
 */
import type { SkillClauses } from '@/skills/texts/clauses';

/** Changes the infinitive of a verb: "causar" (to deal) becomes "causa" (deals). */
const thirdPerson = (verb: string) =>
  verb
    .replace(/^ter$/, 'tem')
    .replace(/uzir$/, 'uz')
    .replace(/ar$/, 'a')
    .replace(/[ei]r$/, 'e');

/** Changes the verb of a clause: "causar dano" (to deal damage) becomes "causa dano" (deals damage). */
const statement = (clause: string) =>
  // The clause can start with the target, such as "contra o alvo, " (against the target).
  clause.replace(/^(contra [^,]+, )?([\p{L}-]+)/u, (_, target = '', verb) => target + thirdPerson(verb));

/**
 * Changes a clause so that it can follow "a chance to": "contra um inimigo, causar dano" (against an enemy, deal
 * damage) becomes "causar dano a um inimigo" (deal damage to an enemy).
 */
const asChance = (clause: string) =>
  clause.replace(/^contra ([^,]+), (.*)$/, '$2 a $1').replace(' a o ', ' ao ');

/**
 * Puts commas between the parts and "e" before the last: three parts give "a, b e c", two give "a
 * e b". A single part comes back as it is, and an empty list gives an empty string.
 */
const and = (all: readonly string[]) =>
  all.length < 2 ? all.join() : `${all.slice(0, -1).join(', ')} e ${all.at(-1)}`;

/**
 * A new effect must start with its infinitive, or with "contra", a target and a comma, or the
 * functions here won't find the verb. The who entries have forms for each preposition because
 * Portuguese merges it with the article: "de" and "o alvo" become "do alvo". Attributes carry
 * their article, except the HP ones, which start with "do" so that they can follow a percentage:
 * "20% do próprio PV máximo". Their second form drops "próprio", since it is followed by an owner:
 * "do PV máximo do alvo".
 */
export const clauses: SkillClauses = {
  label: (name) => `${name}: `,
  // Each clause is changed before joining, because the pattern looks for the verb only at the
  // start of its text. "reduzir a defesa" becomes "reduz a defesa" and "contra-atacar" becomes
  // "contra-ataca"; a word without an infinitive ending, such as "ao", stays the same.
  joinClauses: (all) => all.map(statement).join(', '),
  // Sentences are joined with commas and not full stops, so the whole description reads as one
  // sentence and needs just one capital letter.
  joinSentences: (all) => all.join(', '),
  // Starts with the infinitive "ter" so that the result is itself a clause that joinClauses can
  // change: "ter 30% de chance de atordoar o alvo" becomes "tem 30% de chance de atordoar o alvo".
  // The verbs after "de" must stay in the infinitive. Targets are moved clause by clause before
  // the joining, as that pattern is tied to the start of the text.
  chance: (percent, all) => `ter ${percent} de chance de ${and(all.map(asChance))}`,
  // Conditions come first and the effect last: "ao causar dano, receber" and so on. Without
  // conditions the effect is returned alone, with no leading comma.
  consequence: (ifs, what) => [...ifs, what].join(', '),
  and,
  // The capital letter must come last. The first pattern looks for a lower-case "causa " earlier
  // in the text, and would miss it if the text began with "Causa". So "causa 50%, contra o alvo,
  // causa 10%" becomes "Causa 50%, causa 10%". A text that starts with a digit or a marker keeps
  // its first character.
  finish: (text) =>
    text
      // Leave out "against the target" if the text has already mentioned an attack.
      .replace(/(?<=causa .*), contra o alvo, /g, ', ')
      .replace(/^\p{Ll}/u, (letter) => letter.toUpperCase()),

  who: {
    self: 'si mesmo',
    'self.of': 'próprio',
    'self.from': 'de si mesmo',
    'self.on': 'em si',
    'self.who': 'o herói',
    target: 'o alvo',
    'target.of': 'do alvo',
    'target.from': 'do alvo',
    'target.on': 'no alvo',
    them: 'cada um',
    'them.of': 'de cada um',
    'them.from': 'de cada um',
    'them.on': 'em cada um',
    attacker: 'o atacante',
    'attacker.of': 'do atacante',
    'attacker.from': 'do atacante',
    'attacker.on': 'no atacante',
    ally: 'esse aliado',
    'ally.of': 'desse aliado',
    'ally.from': 'desse aliado',
    'ally.on': 'nesse aliado',
  },
  attributeOf: {
    self: '{what}',
    target: '{what.the} do alvo',
    them: '{what.the} de cada um',
    attacker: '{what.the} do atacante',
    ally: '{what.the} desse aliado',
    group: '{what.the} {who.of}',
  },
  attributes: {
    Atk: 'o ataque',
    Block: 'o bloqueio',
    Crit: 'a taxa crítica',
    CtrlImmunity: 'a imunidade a controle',
    CurrentHp: 'do próprio PV atual',
    'CurrentHp.the': 'do PV atual',
    Def: 'a defesa',
    DefBreak: 'a quebra de armadura',
    Dmg: 'o bônus de dano',
    DmgActive: 'o dano de habilidade',
    DmgBleed: 'o dano a alvos sangrando',
    DmgBurn: 'o dano a alvos em chamas',
    DmgCrit: 'o dano crítico',
    DmgRed: 'a redução de dano',
    DmgToRanger: 'o dano a arqueiros',
    Heal: 'a cura causada',
    HealTaken: 'a cura recebida',
    Hit: 'a precisão',
    LostHp: 'do próprio PV perdido',
    'LostHp.the': 'do PV perdido',
    MaxHp: 'do próprio PV máximo',
    'MaxHp.the': 'do PV máximo',
    Speed: 'a velocidade',
  },
  changes: {
    raise: 'aumentar {changes}',
    raisedAttribute: '{attribute} em {amount}',
    lower: 'reduzir {changes}',
    loweredAttribute: '{attribute} em {amount}',
  },
  lasting: ' por {rounds}',

  atkShare: '{percent} do ataque',
  damageShare: '{percent} do dano causado',
  shieldOf: '{buff} equivalente a {amount}',
  amounts: {
    targetAtk: 'dano igual a {percent} do ataque do alvo',
    asDamage: 'dano igual a {amount}',
    shareOf: '{percent} {what}',
    eachBuff: '{percent} de dano de ataque por camada',
    sureCrit: '{amount} como golpe crítico garantido',
    pierce: '{amount} que ignora a defesa',
    limit: '{amount} (não excedendo {times} o ataque)',
  },
  effects: {
    damage: 'contra {who}, causar {amount}',
    moreDamage: 'causar mais {amount}',
    extraDamage: 'causar {percent} de dano adicional',
    heal: 'restaurar PV {who.of} igual a {amount}',
    healEachRound: 'restaurar PV {who.of} igual a {amount} por rodada',
    bleed: 'contra {who}, causar {amount} de dano de Sangramento por rodada',
    burn: 'contra {who}, causar {amount} de dano de Queimadura por rodada',
    poison: 'contra {who}, causar {amount} de dano de Veneno por rodada',
    stun: 'atordoar {who}',
    frozen: 'congelar {who}',
    petrify: 'petrificar {who}',
    silence: 'silenciar {who}',
    lanternMark: 'colocar uma Lanterna das Almas',
    give: 'aplicar {buff} {who.on}',
    gain: 'receber {buff}',
    cleanse: 'remover todas as penalidades {who.from}',
    cleanseControl: 'remover todos os efeitos de controle {who.from}',
    cleanseSome: 'remover {debuffs} {who.from}',
    dispel: 'dissipar todos os buffs {who.from}',
    dispelSome: 'dissipar {buffs} {who.from}',
    spend: 'gastar {buff}',
    layers: '{stacks} de {buff}',
    energy: 'restaurar {number} de Energia {who.of}',
    gainEnergy: 'restaurar {number} de Energia',
    loseEnergy: 'tirar {number} de Energia {who.of}',
    revive: 'reviver com {percent} do PV',
    reviveCharged: 'reviver com {percent} do PV e {number} de Energia',
    stealAtk: 'roubar {percent} do ataque {who.of}',
    stealDef: 'roubar {percent} da defesa {who.of}',
    sacrifice: 'sacrificar {percent} do próprio PV atual',
    counterattack: 'contra-atacar',
  },
  events: {
    battleStart: 'no início da batalha',
    roundStart: 'no início de cada rodada',
    roundEnd: 'no fim de cada rodada',
    hit: 'ao causar dano',
    basicHit: 'ao acertar um Ataque Básico',
    crit: 'ao acertar um golpe crítico',
    hitTaken: 'ao ser atacado',
    critTaken: 'ao receber um golpe crítico',
    block: 'após bloquear um ataque',
    everyBlock: 'a cada {blocks}',
    allyHits: 'quando um aliado causa dano',
    allyHitTaken: 'quando um aliado é atacado',
    anyDeath: 'quando um herói morre',
    allyDeath: 'quando um aliado morre',
    enemyDeath: 'quando um inimigo morre',
    ownDeath: 'ao morrer',
    basic: 'após um Ataque Básico',
    active: 'após usar a Habilidade Ativa',
    allySkill: 'após o ataque de um aliado',
    hpBelow: 'na primeira vez que o próprio PV cai abaixo de {percent}',
    controlled: 'ao sofrer um efeito de controle',
  },
  conditions: {
    state: 'se {who.who} está {state}',
    buff: 'se {who.who} tem {buff}',
    ownBuff: 'enquanto durar o efeito {buff}',
    class: 'contra {class}',
    hpBelow: 'se {who.who} tem menos de {percent} do PV',
    hpAbove: 'se {who.who} tem mais de {percent} do PV',
    energyAtLeast: 'se {who.who} tem ao menos {number} de Energia',
    energyBelow: 'se {who.who} tem menos de {number} de Energia',
    firstRounds: 'nas primeiras {number} rodadas',
    fromRound: 'a partir da rodada {number}',
    timesARound: 'até {number} vezes por rodada',
    moreHp: 'se {who.who} tem mais PV',
    lessHp: 'se {who.who} tem menos PV',
    moreDamage: 'causar {percent} a mais de dano {if}',
    once: 'uma vez por batalha',
  },
  becomes: '<basicAttackBecomes>: {what}',
  states: {
    bleed: 'sangrando',
    burn: 'em chamas',
    frozen: 'congelado',
    petrify: 'petrificado',
    poison: 'envenenado',
    silence: 'silenciado',
    stun: 'atordoado',
  },
};
