import type { SkillClauses } from '@/skills/texts/clauses';

// Unicode lists Korean syllables in groups of 28. Within a group, only the last letter differs: 하 (ha), 학 (hak), …
const FIRST_SYLLABLE = 0xac00;
const GROUP_SIZE = 28;
/** In Unicode, "합" (hap) is 17 characters after "하" (ha). */
const P_OFFSET = 17;

const endsInVowel = (word: string) => (word.charCodeAt(word.length - 1) - FIRST_SYLLABLE) % GROUP_SIZE === 0;

/** Ends a sentence politely: "얻다" (gains) becomes "얻습니다.", "입히다" (deals) becomes "입힙니다." */
const statement = (clause: string) =>
  clause.replace(/([가-힣])다$/, (_, last: string) =>
    endsInVowel(last) ? `${String.fromCharCode(last.charCodeAt(0) + P_OFFSET)}니다.` : `${last}습니다.`,
  );

/**
 * Changes the verb so that another clause can follow: "입히다" (deals) becomes "입히고", or "입히며" if a
 * neighboring clause already ends with "고".
 */
const linked = (clause: string, avoidGo = false) =>
  clause.replace(/([가-힣])다$/, (_, last: string) => {
    if (!avoidGo) return `${last}고`;
    return endsInVowel(last) ? `${last}며` : `${last}으며`;
  });

const chain = (all: readonly string[]) =>
  all.map((clause, at) => (at < all.length - 1 ? linked(clause, at % 2 > 0) : clause)).join(', ');

const isChance = (sentence: string) => /^\[percent:[^\]]+\]의 확률로/.test(sentence);
/** Whether the hero itself gets something, such as a buff. */
const isOwnGain = (sentence: string) => /^(자신의 |[^,]*얻다$)/.test(sentence);
const isSingleHit = (sentence: string) => /^<(?!.*[,.] ).*입히다$/.test(sentence);

/** Whether a comma, not a period, separates `text` from the next sentence. */
const needsComma = (text: string, next: string) =>
  // For example: "deals damage, has a 30% chance to stun", or "deals damage, gains a shield".
  isChance(next) || (isSingleHit(text) && isOwnGain(next));

/** Joins two sentences with a comma. Neighboring clauses should have different endings: "고" (go) and "며" (myeo). */
function joinWithComma(text: string, next: string) {
  const previousClauseHasGo = /고, [^,]*$/.test(text);
  const previousClauseHasMyeo = /며, [^,]*$/.test(text);
  const nextClauseHasGo = /^[^,]*고, /.test(next);
  const avoidGo = previousClauseHasGo || (nextClauseHasGo && !previousClauseHasMyeo);
  return `${linked(text, avoidGo)}, ${next}`;
}

/** For each word, adds the form for the object of a verb, with "을" or "를": "공격력을", "치명타를". */
const withObjects = <Name extends string>(words: Record<Name, string>): Record<Name, string> => ({
  ...words,
  ...Object.fromEntries(
    Object.entries<string>(words).map(([name, word]) => [
      `${name}.object`,
      word + (endsInVowel(word) ? '를' : '을'),
    ]),
  ),
});

export const clauses: SkillClauses = {
  label: (name) => `${name}: `,
  joinClauses: chain,
  joinSentences: (all) =>
    all.reduce((text, next) =>
      needsComma(text, next) ? joinWithComma(text, next) : `${statement(text)} ${next}`,
    ),
  chance: (percent, all) => `${percent}의 확률로 ${chain(all)}`,
  /**
   * Puts conditions about rounds first and the effect last. Adds the particle "는" (only) to conditions such as
   * "기절 상태의 대상에게" (to stunned targets).
   */
  consequence: (ifs, what) => {
    const rounds = ifs.filter((one) => /라운드(부터| 동안)$/.test(one));
    const others = ifs.filter((one) => !rounds.includes(one)).map((one) => one.replace(/에게$/, '에게는'));
    return [...rounds, ...others, what].join(' ');
  },
  and: (all) => all.join(all.some((one) => /[을를] /.test(one)) ? ', ' : ' 및 '),
  finish: (text) =>
    statement(text)
      // In "restores its HP by 10% of its max HP", leave out the second "its".
      .replace(/(?<=의 생명력을 )(?:자신|해당 영웅)의 (?=최대 생명력)/g, '')
      .replace('반격하고, ', '반격하여 ')
      .replace(/(반격하여 [^,]*)며, /, '$1고, ')
      .replace(/의 (?=받는 치료량|잃은 생명력)/g, '이 ')
      .replace(/(<stacks:\d+>) 효과를/g, '$1을'),

  who: withObjects({
    self: '자신',
    target: '대상',
    them: '해당 영웅',
    attacker: '공격자',
    ally: '해당 아군',
  }),
  attributeOf: {
    self: '자신의 {what}',
    target: '대상의 {what}',
    them: '해당 영웅의 {what}',
    attacker: '공격자의 {what}',
    ally: '해당 아군의 {what}',
    group: '{who}의 {what}',
  },

  attributes: withObjects({
    Atk: '공격력',
    Block: '막기',
    Crit: '치명타',
    CtrlImmunity: '제어 면역',
    CurrentHp: '현재 생명력',
    Def: '방어력',
    DefBreak: '방어력 무시',
    Dmg: '피해량',
    DmgActive: '스킬 피해',
    DmgBleed: '출혈 대상에 대한 피해',
    DmgBurn: '화상 대상에 대한 피해',
    DmgCrit: '치명타 피해',
    DmgRed: '피해 감면',
    DmgToRanger: '레인저에 대한 피해',
    Heal: '치료량',
    HealTaken: '받는 치료량',
    Hit: '명중률',
    LostHp: '잃은 생명력',
    MaxHp: '최대 생명력',
    Speed: '속도',
  }),
  changes: {
    raise: '{changes}만큼 {lasting}증가시키다',
    raisedAttribute: '{attribute.object} {amount}',
    lower: '{changes}만큼 {lasting}감소시키다',
    loweredAttribute: '{attribute.object} {amount}',
  },
  lasting: '{rounds} 동안 ',

  atkShare: '공격력의 {percent}',
  damageShare: '입힌 피해의 {percent}',
  shieldOf: '{amount}만큼의 {buff}',
  amounts: {
    targetAtk: '대상 공격력의 {percent}만큼의 피해',
    asDamage: '{amount}만큼의 피해',
    shareOf: '{what}의 {percent}',
    eachBuff: '중첩당 {percent} 공격 피해',
    sureCrit: '반드시 치명타로 적중하는 {amount}',
    pierce: '방어력을 무시하는 {amount}',
    limit: '{amount}(자신 공격력의 {times} 초과 불가)',
  },

  effects: {
    damage: '{who}에게 {amount}를 입히다',
    moreDamage: '추가로 {amount}를 입히다',
    extraDamage: '{percent}의 추가 피해를 입히다',
    heal: '{who}의 생명력을 {amount}만큼 회복하다',
    healEachRound: '{lasting}매 라운드 {who}의 생명력을 {amount}만큼 회복하다',
    bleed: '{who}에게 매 라운드 {amount}의 출혈 피해를 {lasting}입히다',
    burn: '{who}에게 매 라운드 {amount}의 화상 피해를 {lasting}입히다',
    poison: '{who}에게 매 라운드 {amount}의 중독 피해를 {lasting}입히다',
    stun: '{who.object} {lasting}기절시키다',
    frozen: '{who.object} {lasting}빙결시키다',
    petrify: '{who.object} {lasting}석화시키다',
    silence: '{who.object} {lasting}침묵시키다',
    lanternMark: '영혼 등불을 {lasting}설치하다',
    give: '{who}에게 {buff} 효과를 {lasting}부여하다',
    gain: '{buff} 효과를 {lasting}얻다',
    cleanse: '{who}의 모든 디버프 효과를 제거하다',
    cleanseControl: '{who}의 모든 제어 효과를 해제하다',
    cleanseSome: '{who}의 {debuffs}를 제거하다',
    dispel: '{who}의 모든 버프 효과를 제거하다',
    dispelSome: '{who}의 {buffs}를 제거하다',
    spend: '{buff} 중첩을 모두 소모하다',
    layers: '{buff} {stacks}',
    energy: '{who}의 분노를 {number} 회복하다',
    gainEnergy: '자신의 분노를 {number} 회복하다',
    loseEnergy: '{who}의 분노를 {number} 감소시키다',
    revive: '생명력 {percent}로 부활하다',
    reviveCharged: '생명력 {percent}, 분노 {number} 상태로 부활하다',
    stealAtk: '{who}의 공격력을 {percent}만큼 {lasting}빼앗다',
    stealDef: '{who}의 방어력을 {percent}만큼 {lasting}빼앗다',
    sacrifice: '자신의 현재 생명력을 {percent}만큼 소모하다',
    counterattack: '반격하다',
  },

  events: {
    battleStart: '전투 시작 시',
    roundStart: '매 라운드 시작 시',
    roundEnd: '매 라운드 종료 시',
    hit: '피해를 입히면',
    basicHit: '일반 공격 적중 시',
    crit: '치명타 발생 시',
    hitTaken: '공격받으면',
    critTaken: '치명타를 맞으면',
    block: '공격을 막으면',
    everyBlock: '{blocks} 시',
    allyHits: '아군이 피해를 입히면',
    allyHitTaken: '아군이 공격받으면',
    anyDeath: '영웅이 사망하면',
    allyDeath: '아군이 사망하면',
    enemyDeath: '적이 사망하면',
    ownDeath: '자신이 사망하면',
    basic: '일반 공격 후',
    active: '분노 스킬 사용 후',
    allySkill: '아군의 공격 후',
    hpBelow: '자신의 생명력이 처음으로 {percent} 미만이 되면',
    controlled: '제어 효과를 받으면',
  },
  conditions: {
    state: '{state} 상태의 {who}에게',
    buff: '{buff} 효과가 있는 {who}에게',
    ownBuff: '{buff} 효과가 있는 동안',
    class: '{class} 영웅에게',
    hpBelow: '생명력이 {percent} 미만인 {who}에게',
    hpAbove: '생명력이 {percent}를 초과하는 {who}에게',
    energyAtLeast: '{who}의 분노가 {number} 이상이면',
    energyBelow: '{who}의 분노가 {number} 미만이면',
    firstRounds: '처음 {number}라운드 동안',
    fromRound: '{number}라운드부터',
    timesARound: '라운드당 최대 {number}회,',
    moreHp: '자신보다 생명력이 높은 {who}에게',
    lessHp: '자신보다 생명력이 낮은 {who}에게',
    moreDamage: '{if} 입히는 피해가 {percent}만큼 증가하다',
    once: '전투당 한 번',
  },
  becomes: '<basicAttackBecomes> {what}',
  states: {
    bleed: '출혈',
    burn: '화상',
    frozen: '빙결',
    petrify: '석화',
    poison: '중독',
    silence: '침묵',
    stun: '기절',
  },
};
