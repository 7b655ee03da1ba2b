/*
 * Builds Japanese skill descriptions from small clauses. The templates in the clauses object give
 * the wording of effects, events and conditions, and its functions join the filled-in pieces.
 * Japanese puts the verb last, so a clause that is followed by another must have its ending
 * changed first; both clause and sentence joining rely on the same helper for that. The joining
 * functions look at the text itself, at its particles, commas and opening words, so a change of
 * wording in a template can change how sentences are joined.
 */
import type { SkillClauses } from '@/skills/texts/clauses';

/** Endings of verbs, and what they become before another clause: "与える" (deals) becomes "与え". */
const LINKING: Record<string, string> = { する: 'し', う: 'い', す: 'し', る: '' };

/** Changes the verb so that another clause can follow. After the verb, there can be a duration in brackets. */
const linked = (clause: string) =>
  clause.replace(
    /(する|[うする])((?:（[^（）]*）)?)$/,
    (_, ending: string, time: string) => LINKING[ending] + time,
  );

/**
 * Links every clause except the last, which keeps its plain verb: "与える" and "回復する" become
 * "与え、…回復する". A single clause comes back unchanged.
 */
const chain = (all: readonly string[]) =>
  all.map((clause, at) => (at < all.length - 1 ? linked(clause) : clause)).join('、');

/**
 * Looks for the percent tag in its unrendered form. Sentences made by chance match only while
 * their percentage is still such a tag.
 */
const isChance = (sentence: string) => /^\[percent:[^\]]+\]の確率で/.test(sentence);
/** Whether the hero itself gets something, such as a buff. */
const isOwnGain = (sentence: string) => /^(自身の|[^、]*を獲得する)/.test(sentence);

/** Whether a comma, not a period, separates `text` from the next sentence. */
function needsComma(text: string, next: string) {
  // Here text is everything joined so far, not just the last sentence. Once it contains a comma or
  // opens with a chance, a gain of the hero's own starts a new sentence, which keeps long chains
  // from growing.
  const isSingleEffect = !isChance(text) && !text.includes('、');
  // For example: "deals damage, has a 30% chance to stun", or "deals damage, gains a shield".
  return isChance(next) || (isSingleEffect && isOwnGain(next));
}

/**
 * A template used as a clause must end in a verb that LINKING can change. Dropping "る" suits verbs
 * like "与える", but "上がる" would be cut to "上が". An ending that the pattern does not match stays as
 * it is before the comma.
 */
export const clauses: SkillClauses = {
  label: (name) => `${name}：`,
  joinClauses: chain,
  // Works from left to right, changing only the last verb of the text so far when a comma follows.
  // Damage, then "自身の怒気を50回復する", then a shield gain gives one comma and then a period. The list
  // must not be empty, because reduce has no starting value here. No period is added at the end.
  joinSentences: (all) =>
    all.reduce((text, next) => (needsComma(text, next) ? `${linked(text)}、${next}` : `${text}。${next}`)),
  // One chance covers all the clauses. The opening "の確率で" is what isChance looks for.
  chance: (percent, all) => `${percent}の確率で${chain(all)}`,
  /** Puts conditions about rounds first and the effect last. */
  consequence: (ifs, what) => {
    // Matches the endings of firstRounds and fromRound, "ターンは" and "ターン目から", but not timesARound,
    // which ends in "回まで".
    const rounds = ifs.filter((one) => /ターン(は|目から)$/.test(one));
    // Order within each group is kept. An HP condition followed by "最初の3ターンは" comes out with the
    // rounds first, then the HP condition, then the effect.
    return [...rounds, ...ifs.filter((one) => !rounds.includes(one)), what].join('、');
  },
  // "攻撃" and "防御" become "攻撃と防御". Items that already carry the object particle "を", such as
  // "攻撃を20%", are separated by commas, since "と" joins plain nouns.
  and: (all) => all.join(all.some((one) => one.includes('を')) ? '、' : 'と'),
  // Runs on joined text, because these patterns span two pieces. The last two steps remove the
  // comma after "戦闘中1回だけ" and between "ごとに" and a counterattack. With a string as pattern, replace
  // changes only the first match, whereas the HP step changes all of them.
  finish: (text) =>
    text
      // In "restores its HP by 10% of its max HP", leave out the second "its".
      .replace(/(?<=のHPを)(?:自身の|その)(?=最大HP)/g, '')
      .replace('だけ、', 'だけ')
      .replace('ごとに、反撃', 'ごとに反撃'),

  who: { self: '自身', target: '対象', them: 'その英雄', attacker: '攻撃者', ally: 'その味方' },
  attributeOf: {
    self: '自身の{what}',
    target: '対象の{what}',
    them: 'その{what}',
    attacker: '攻撃者の{what}',
    ally: 'その味方の{what}',
    group: '{who}の{what}',
  },

  attributes: {
    Atk: '攻撃',
    Block: 'ガード',
    Crit: '会心',
    CtrlImmunity: '制御免疫',
    CurrentHp: '現在のHP',
    Def: '防御',
    DefBreak: '防御貫通',
    Dmg: 'ダメージ',
    DmgActive: 'スキルダメージ',
    DmgBleed: '流血対象へのダメージ',
    DmgBurn: '燃焼対象へのダメージ',
    DmgCrit: '会心ダメージ',
    DmgRed: 'ダメージ軽減',
    DmgToRanger: 'レンジャーへのダメージ',
    Heal: '回復量',
    HealTaken: '受ける回復量',
    Hit: '命中',
    LostHp: '失ったHP',
    MaxHp: '最大HP',
    Speed: '速度',
  },
  changes: {
    raise: '{changes}上昇させる',
    raisedAttribute: '{attribute}を{amount}',
    lower: '{changes}低下させる',
    loweredAttribute: '{attribute}を{amount}',
  },
  lasting: '（{rounds}持続）',

  atkShare: '攻撃力の{percent}',
  damageShare: '与えたダメージの{percent}',
  shieldOf: '{amount}分の{buff}',
  amounts: {
    targetAtk: '対象の攻撃力の{percent}のダメージ',
    asDamage: '{amount}のダメージ',
    shareOf: '{what}の{percent}',
    eachBuff: '1層につき{percent}の攻撃ダメージ',
    sureCrit: '必ず会心になる{amount}',
    pierce: '防御を無視する{amount}',
    limit: '{amount}（自身の攻撃力の{times}を超えない）',
  },

  effects: {
    damage: '{who}に{amount}を与える',
    moreDamage: 'さらに{amount}を与える',
    extraDamage: '追加で{percent}のダメージを与える',
    heal: '{who}のHPを{amount}分回復する',
    healEachRound: '毎ターン{who}のHPを{amount}分回復する',
    bleed: '{who}に毎ターン{amount}の流血ダメージを与える',
    burn: '{who}に毎ターン{amount}の燃焼ダメージを与える',
    poison: '{who}に毎ターン{amount}の毒ダメージを与える',
    stun: '{who}を眩暈状態にする',
    frozen: '{who}を凍結させる',
    petrify: '{who}を石化させる',
    silence: '{who}を沈黙させる',
    lanternMark: '魂の灯籠を設置する',
    give: '{who}に{buff}を付与する',
    gain: '{buff}を獲得する',
    cleanse: '{who}のすべてのデバフを解除する',
    cleanseControl: '{who}のすべての制御状態を解除する',
    cleanseSome: '{who}の{debuffs}を解除する',
    dispel: '{who}のすべてのバフを解除する',
    dispelSome: '{who}の{buffs}を解除する',
    spend: '{buff}をすべて消費する',
    layers: '{stacks}の{buff}',
    energy: '{who}の怒気を{number}回復する',
    gainEnergy: '自身の怒気を{number}回復する',
    loseEnergy: '{who}の怒気を{number}減らす',
    revive: 'HP{percent}で復活する',
    reviveCharged: 'HP{percent}、怒気{number}で復活する',
    stealAtk: '{who}の攻撃を{percent}奪う',
    stealDef: '{who}の防御を{percent}奪う',
    sacrifice: '自身の現在のHPを{percent}消費する',
    counterattack: '反撃する',
  },

  events: {
    battleStart: '戦闘開始時',
    roundStart: '毎ターン開始時',
    roundEnd: '毎ターン終了時',
    hit: 'ダメージを与えた時',
    basicHit: '通常攻撃の命中時',
    crit: '会心の発生時',
    hitTaken: '攻撃を受けた時',
    critTaken: '会心を受けた時',
    block: '攻撃をガードした時',
    everyBlock: '{blocks}ごとに',
    allyHits: '味方がダメージを与えた時',
    allyHitTaken: '味方が攻撃を受けた時',
    anyDeath: '英雄が死亡した時',
    allyDeath: '味方が死亡した時',
    enemyDeath: '敵が死亡した時',
    ownDeath: '自身が死亡した時',
    basic: '通常攻撃の後',
    active: '怒気スキルの使用後',
    allySkill: '味方の攻撃後',
    hpBelow: '自身のHPが初めて{percent}を下回った時',
    controlled: '制御効果を受けた時',
  },
  conditions: {
    state: '{who}が{state}状態の場合',
    buff: '{who}に{buff}がある場合',
    ownBuff: '{buff}がある間',
    class: '{class}の英雄に対して',
    hpBelow: '{who}のHPが{percent}未満の場合',
    hpAbove: '{who}のHPが{percent}を超える場合',
    energyAtLeast: '{who}の怒気が{number}以上の場合',
    energyBelow: '{who}の怒気が{number}未満の場合',
    firstRounds: '最初の{number}ターンは',
    fromRound: '{number}ターン目から',
    timesARound: '1ターンに{number}回まで',
    moreHp: '{who}のHPが自身より高い場合',
    lessHp: '{who}のHPが自身より低い場合',
    moreDamage: '{if}、与えるダメージが{percent}増える',
    once: '戦闘中1回だけ',
  },
  becomes: '<basicAttackBecomes>{what}',
  states: {
    bleed: '流血',
    burn: '燃焼',
    frozen: '凍結',
    petrify: '石化',
    poison: '毒',
    silence: '沈黙',
    stun: '眩暈',
  },
};
