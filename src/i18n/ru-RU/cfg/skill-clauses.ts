/*
 * Supplies the words and joining rules from which Russian skill descriptions are put together.
 * Templates give single effects, events and conditions, the functions join them into clauses and
 * sentences, and `finish` mends grammar that only shows once the parts stand side by side.
 * `finish` looks for `[...]` and `<...>` tags, so it has to run before they are replaced.
 */
import type { SkillClauses } from '@/skills/texts/clauses';

/**
 * Three items give "a, b и c". The length check matters: a single item would otherwise become " и
 * a", and an empty list would end in "undefined".
 */
const series = (all: readonly string[]) =>
  all.length < 2 ? all.join('') : `${all.slice(0, -1).join(', ')} и ${all.at(-1)}`;

/** Joins clauses. After "deals 50% damage", "deals the target 30% damage" becomes "another 30% damage". */
const together = (all: readonly string[]) =>
  series(
    all.map((clause, i) =>
      all[i - 1]?.startsWith('наносит ') ? clause.replace(/^наносит (?:цели|атакующему) /, 'ещё ') : clause,
    ),
  );

/** Conditions that start with these words need commas: "когда погибает враг, …" (when an enemy dies, …). */
const NEEDS_COMMA = /^(?:когда|если|пока) /;

/**
 * Each template picks the case its verb needs: `{who}` is dative, `{who.acc}` accusative,
 * `{who.gen}` genitive. `target` has no genitive entry, as the word equals its dative. The
 * functions recognise some texts by their opening words, so rewording "наносит" in `effects`, or
 * "когда", "если" and "пока" in `events` and `conditions`, also changes how clauses are joined.
 */
export const clauses: SkillClauses = {
  label: (name) => `${name}: `,
  joinClauses: together,
  // Semicolons keep the whole description one sentence, which is why `finish` capitalises only its
  // first letter.
  joinSentences: (all) => all.join('; '),
  // The chance stands once, before all its clauses. The first of them has no predecessor, so it
  // keeps its verb and recipient; later ones may be shortened by `together`, which checks the
  // original wording of the clause before, not the shortened one.
  chance: (percent, all) => `с ${percent} шансом ${together(all)}`,
  // Without a starting value, `reduce` takes the first part as the text and calls back from index
  // 1, so `ifs[i - 1]` exists. With no conditions the callback never runs and `what` is returned
  // unchanged.
  consequence: (ifs, what) =>
    [...ifs, what].reduce((text, next, i) => {
      // Before the outcome, only the last condition decides; between conditions, either neighbour
      // can ask for a comma. "в начале боя" is followed by a space, but "в начале каждого раунда"
      // and "если у цели меньше 50% ОЗ" get a comma between them and another before the outcome.
      const apart =
        i === ifs.length
          ? NEEDS_COMMA.test(ifs.at(-1)!)
          : NEEDS_COMMA.test(next) || NEEDS_COMMA.test(ifs[i - 1]!);
      return `${text}${apart ? ', ' : ' '}${next}`;
    }),
  and: series,
  // Buff tags already in quotes are left alone. "каждый раунд на [round:{3}]" becomes "каждый
  // раунд <during:3>". "с" turns into "со" only before a genitive tag without a number, which
  // starts with "всех"; "с <randomEnemies.gen:2>" stays. The next step moves the owner of the
  // damage before "по горящим целям". Capitalising comes last so that an "эффект" inserted at the
  // start is covered too, and `\p{Ll}` with the `u` flag is what matches Cyrillic letters.
  finish: (text) =>
    text
      // The names of buffs can't change their endings, so the word "эффект" (effect) precedes them.
      .replace(/(?<!«)\[buff:\w+\]/g, 'эффект «$&»')
      .replace(/(?<=каждый раунд )на \[round:\{(\d+)\}\]/g, '<during:$1>')
      .replace(/ с (?=<\w+\.gen>)/g, ' со ')
      .replace(/урон (по \S+ целям) (<[^>]+>)/g, 'урон $2 $1')
      .replaceAll('их макс. ОЗ', 'макс. ОЗ')
      .replace(/^\p{Ll}/u, (letter) => letter.toUpperCase()),

  who: {
    self: 'себе',
    'self.acc': 'себя',
    'self.gen': 'себя',
    target: 'цели',
    'target.acc': 'цель',
    them: 'им',
    'them.acc': 'их',
    'them.gen': 'них',
    attacker: 'атакующему',
    'attacker.acc': 'атакующего',
    'attacker.gen': 'атакующего',
    ally: 'этому союзнику',
    'ally.acc': 'этого союзника',
    'ally.gen': 'этого союзника',
  },
  attributeOf: {
    self: '{what.own}',
    target: '{what} цели',
    them: 'их {what}',
    attacker: '{what} атакующего',
    ally: '{what} этого союзника',
    group: '{what} {who.gen}',
  },
  attributes: {
    Atk: 'атаку',
    'Atk.own': 'собственную атаку',
    Block: 'блок',
    'Block.own': 'собственный блок',
    Crit: 'шанс крит. удара',
    'Crit.own': 'собственный шанс крит. удара',
    CtrlImmunity: 'иммунитет к контролю',
    'CtrlImmunity.own': 'собственный иммунитет к контролю',
    CurrentHp: 'текущих ОЗ',
    'CurrentHp.own': 'собственных текущих ОЗ',
    Def: 'защиту',
    'Def.own': 'собственную защиту',
    DefBreak: 'пробитие брони',
    'DefBreak.own': 'собственное пробитие брони',
    Dmg: 'урон',
    'Dmg.own': 'собственный урон',
    DmgActive: 'урон активного навыка',
    'DmgActive.own': 'собственный урон активного навыка',
    DmgBleed: 'урон по кровоточащим целям',
    DmgBurn: 'урон по горящим целям',
    DmgCrit: 'крит. урон',
    'DmgCrit.own': 'собственный крит. урон',
    DmgRed: 'снижение урона',
    'DmgRed.own': 'собственное снижение урона',
    DmgToRanger: 'урон по следопытам',
    'DmgToRanger.own': 'собственный урон по следопытам',
    Heal: 'исцеление',
    'Heal.own': 'собственное исцеление',
    HealTaken: 'получаемое исцеление',
    Hit: 'точность',
    'Hit.own': 'собственную точность',
    LostHp: 'потерянных ОЗ',
    'LostHp.own': 'собственных потерянных ОЗ',
    MaxHp: 'макс. ОЗ',
    'MaxHp.own': 'собственных макс. ОЗ',
    Speed: 'скорость',
    'Speed.own': 'собственную скорость',
  },
  changes: {
    raise: 'увеличивает {changes}',
    raisedAttribute: '{attribute} на {amount}',
    lower: 'снижает {changes}',
    loweredAttribute: '{attribute} на {amount}',
  },
  lasting: ' на {rounds}',

  atkShare: '{percent} атаки',
  damageShare: '{percent} нанесённого урона',
  shieldOf: 'эффект «{buff}» в размере {amount}',
  amounts: {
    targetAtk: 'урон в размере {percent} атаки цели',
    asDamage: 'урон в размере {amount}',
    shareOf: '{percent} {what}',
    eachBuff: '{percent} урона атаки за каждый заряд',
    sureCrit: '{amount} гарантированным крит. ударом',
    pierce: '{amount} в обход защиты',
    limit: '{amount} (не более {times} от атаки)',
  },

  effects: {
    damage: 'наносит {who} {amount}',
    moreDamage: 'дополнительно наносит {amount}',
    extraDamage: 'наносит {percent} дополнительного урона',
    heal: 'исцеляет {who.acc} на {amount}',
    healEachRound: 'исцеляет {who.acc} на {amount} каждый раунд',
    bleed: 'наносит {who} {amount} урона от кровотечения каждый раунд',
    burn: 'наносит {who} {amount} урона от горения каждый раунд',
    poison: 'наносит {who} {amount} урона от яда каждый раунд',
    stun: 'оглушает {who.acc}',
    frozen: 'замораживает {who.acc}',
    petrify: 'обращает {who.acc} в камень',
    silence: 'накладывает безмолвие на {who.acc}',
    lanternMark: 'размещает фонарь душ',
    give: 'накладывает на {who.acc} {buff}',
    gain: 'получает {buff}',
    cleanse: 'снимает с {who.gen} все дебаффы',
    cleanseControl: 'снимает с {who.gen} все эффекты контроля',
    cleanseSome: 'снимает с {who.gen} {debuffs}',
    dispel: 'снимает с {who.gen} все баффы',
    dispelSome: 'снимает с {who.gen} {buffs}',
    spend: 'расходует все заряды «{buff}»',
    layers: '{stacks} «{buff}»',
    energy: 'восстанавливает {who} {number} ед. энергии',
    gainEnergy: 'получает {number} ед. энергии',
    loseEnergy: 'отнимает у {who.gen} {number} ед. энергии',
    revive: 'возрождается с {percent} ОЗ',
    reviveCharged: 'возрождается с {percent} ОЗ и {number} ед. энергии',
    stealAtk: 'крадёт {percent} атаки {who.gen}',
    stealDef: 'крадёт {percent} защиты {who.gen}',
    sacrifice: 'жертвует {percent} собственных текущих ОЗ',
    counterattack: 'контратакует',
  },

  events: {
    battleStart: 'в начале боя',
    roundStart: 'в начале каждого раунда',
    roundEnd: 'в конце каждого раунда',
    hit: 'при нанесении урона',
    basicHit: 'при базовой атаке',
    crit: 'при крит. ударе',
    hitTaken: 'при получении атаки',
    critTaken: 'при получении крит. удара',
    block: 'после блока',
    everyBlock: 'каждые {blocks}',
    allyHits: 'когда союзник наносит урон',
    allyHitTaken: 'когда атакуют союзника',
    anyDeath: 'когда погибает любой герой',
    allyDeath: 'когда погибает союзник',
    enemyDeath: 'когда погибает враг',
    ownDeath: 'при собственной гибели',
    basic: 'после базовой атаки',
    active: 'после активного навыка',
    allySkill: 'после атаки союзника',
    hpBelow: 'когда собственные ОЗ впервые опускаются ниже {percent}',
    controlled: 'при получении эффекта контроля',
  },
  conditions: {
    state: 'если {who.acc} {state}',
    buff: 'если у {who.gen} есть «{buff}»',
    ownBuff: 'пока действует «{buff}»',
    class: 'если класс цели — {class}',
    hpBelow: 'если у {who.gen} меньше {percent} ОЗ',
    hpAbove: 'если у {who.gen} больше {percent} ОЗ',
    energyAtLeast: 'если у {who.gen} не менее {number} ед. энергии',
    energyBelow: 'если у {who.gen} менее {number} ед. энергии',
    firstRounds: 'в первые {number.rounds}',
    fromRound: 'начиная с {number}-го',
    timesARound: 'до {number} раз за раунд',
    moreHp: 'если у {who.gen} больше ОЗ',
    lessHp: 'если у {who.gen} меньше ОЗ',
    moreDamage: 'наносит на {percent} больше урона, {if}',
    once: 'один раз за бой',
  },
  becomes: '<basicAttackBecomes>: {what}',
  states: {
    bleed: 'кровоточит',
    burn: 'горит',
    frozen: 'заморожена',
    petrify: 'обращена в камень',
    poison: 'отравлена',
    silence: 'под безмолвием',
    stun: 'оглушена',
  },
};
