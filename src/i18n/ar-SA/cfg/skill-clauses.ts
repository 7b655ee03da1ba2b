/*
 * Supplies the Arabic grammar from which skill descriptions are assembled. Templates for effects,
 * conditions and targets produce clauses, and the functions chance, consequence and the two join
 * functions combine them. Arabic changes the wording with the position in a sentence, so these
 * functions rewrite the start of a clause, and finish repairs combinations that no single template
 * can foresee. The rewriting works on literal words, which ties the templates to the patterns and
 * to the table of nouns.
 */
import type { SkillClauses } from '@/skills/texts/clauses';

/** After "a chance", a noun replaces the verb: "تسبب" (causes) becomes "للتسبب في" (of causing). */
const NOUNS: Record<string, string> = {
  تسبب: 'للتسبب في',
  تضيف: 'لإضافة',
  تزيد: 'لزيادة',
  تقلل: 'لتقليل',
  تطبق: 'لتطبيق',
  تستهلك: 'لاستهلاك',
  تسلب: 'لسلب',
  تسرق: 'لسرقة',
  تضحي: 'للتضحية',
  تشن: 'لشن',
  تمنح: 'لمنح',
};

/** Changes a clause for use after "a chance": "causes damage" becomes "of causing damage". */
const asNoun = (clause: string) =>
  clause
    // "يتم شفاء" (is healed) becomes "لشفاء" (of healing).
    .replace(/^يتم /, 'ل')
    .replace(/^\S+/, (verb) => NOUNS[verb] ?? verb)
    // After a noun, "counterattack" and "damage" lose their accusative endings.
    .replace('هجومًا مضادًا', 'هجوم مضاد')
    .replace('ضررًا', 'ضرر');

/**
 * Also serves as a marker: joined, consequence and finish recognize a chance clause by this exact
 * beginning, which the function chance puts there. A chance worded differently would get a wrong
 * "and" or keep the wrong opening.
 */
const CHANCE = 'مع احتمال';
/** Joins clauses with commas and "and". */
const joined = (all: readonly string[]) =>
  all
    .map((clause, i) => {
      // Compares with the unmodified clause. In the output, a leading "و" could already hide the
      // chance phrase. For the first clause, the index is -1 and the result undefined.
      const previous = all[i - 1];
      if (previous === undefined) return clause;
      // No "and" in "deals damage, with a chance of stunning the target".
      const isChanceAfterEffect = clause.startsWith(CHANCE) && !previous.startsWith(CHANCE);
      // The "و" is attached without a space, as Arabic spelling requires. Two chances in a row do
      // get it, because the second one doesn't belong to the first as it would to an effect.
      return isChanceAfterEffect ? clause : `و${clause}`;
    })
    .join('، ');
/**
 * Unlike joined, this uses no commas and makes no exception for chances. The space is before the
 * "و" only, so the letter joins the next word.
 */
const and = (all: readonly string[]) => all.join(' و');

/**
 * An effect that can follow a chance has to begin with "يتم" or with a verb from NOUNS; any other
 * first word stays as it is. Attribute forms ending in "لدى" rely on finish: Crit.of with the
 * owner target first gives "معدل الضربة الحرجة لدى الهدف", which then becomes "معدل الضربة الحرجة
 * للهدف". An amount can follow "بنسبة" in these templates even if it isn't a percentage, since
 * finish corrects the word.
 */
export const clauses: SkillClauses = {
  label: (name) => `${name}: `,
  joinClauses: joined,
  joinSentences: joined,
  // Each clause becomes a noun before the clauses are joined, because a "و" in front would keep
  // its verb from being found in NOUNS. With 30% and "يتم صعق الهدف", the result is "مع احتمال 30%
  // لصعق الهدف".
  chance: (percent, all) => `${CHANCE} ${percent} ${and(all.map(asNoun))}`,
  // After conditions, a chance is the main statement, so "with a chance" turns into "there is a
  // chance". It has to happen here because finish changes this phrase only at the very start of a
  // text, and the conditions come first.
  consequence: (ifs, what) =>
    [...ifs, what.startsWith(CHANCE) ? what.replace(CHANCE, 'هناك احتمال') : what].join('، '),
  and,
  // Percentages must still be written as [percent…] tags at this point. If they were already
  // formatted, "بنسبة" before them would be replaced too. The last step leaves a chance in the
  // middle of a text alone, where "with a chance" is correct.
  finish: (text) =>
    text
      // "لدى الهدف" (of the target) becomes one word: "للهدف".
      .replace(/لدى ال(?=ذات|هدف|مهاجم)/g, 'لل')
      .replace(/لدى كل منهم/g, 'لديهم')
      // "بنسبة" (at a rate of) is only correct before percentages. Other values need "بمقدار" (by).
      .replace(/بنسبة (?!\[percent)/g, 'بمقدار ')
      .replace(new RegExp(`^${CHANCE}`), 'هناك احتمال'),

  who: {
    self: 'الذات',
    'self.to': 'للذات',
    target: 'الهدف',
    'target.to': 'للهدف',
    them: 'كل منهم',
    'them.to': 'لكل منهم',
    attacker: 'المهاجم',
    'attacker.to': 'للمهاجم',
    ally: 'ذلك الحليف',
    'ally.to': 'لذلك الحليف',
  },
  attributeOf: {
    self: '{what.of} الذات',
    target: '{what.of} الهدف',
    them: '{what.of} كل منهم',
    attacker: '{what.of} المهاجم',
    ally: '{what.of} ذلك الحليف',
    group: '{what.of} {who}',
  },
  // The form `.of` is used before an owner: "هجوم الهدف" (the target's ATK).
  attributes: {
    Atk: 'الهجوم',
    'Atk.of': 'هجوم',
    Block: 'معدل الصد',
    'Block.of': 'معدل صد',
    Crit: 'معدل الضربة الحرجة',
    'Crit.of': 'معدل الضربة الحرجة لدى',
    CtrlImmunity: 'مناعة التحكم',
    'CtrlImmunity.of': 'مناعة التحكم لدى',
    CurrentHp: 'الصحة الحالية',
    'CurrentHp.of': 'الصحة الحالية لدى',
    Def: 'الدفاع',
    'Def.of': 'دفاع',
    DefBreak: 'اختراق الدفاع',
    'DefBreak.of': 'اختراق الدفاع لدى',
    Dmg: 'الضرر',
    'Dmg.of': 'ضرر',
    DmgActive: 'ضرر المهارات',
    'DmgActive.of': 'ضرر مهارات',
    DmgBleed: 'الضرر ضد الأهداف النازفة',
    'DmgBleed.of': 'الضرر ضد الأهداف النازفة لدى',
    DmgBurn: 'الضرر ضد الأهداف المحترقة',
    'DmgBurn.of': 'الضرر ضد الأهداف المحترقة لدى',
    DmgCrit: 'ضرر الضربة الحرجة',
    'DmgCrit.of': 'ضرر الضربة الحرجة لدى',
    DmgRed: 'تخفيض الضرر',
    'DmgRed.of': 'تخفيض الضرر لدى',
    DmgToRanger: 'الضرر ضد الرماة',
    'DmgToRanger.of': 'الضرر ضد الرماة لدى',
    Heal: 'الشفاء',
    'Heal.of': 'شفاء',
    HealTaken: 'الشفاء المتلقى',
    'HealTaken.of': 'الشفاء المتلقى لدى',
    Hit: 'الدقة',
    'Hit.of': 'دقة',
    LostHp: 'الصحة المفقودة',
    'LostHp.of': 'الصحة المفقودة لدى',
    MaxHp: 'حد الصحة الأقصى',
    'MaxHp.of': 'حد الصحة الأقصى لدى',
    Speed: 'السرعة',
    'Speed.of': 'سرعة',
  },
  changes: {
    raise: 'تزيد {changes}',
    raisedAttribute: '{attribute} بنسبة {amount}',
    lower: 'تقلل {changes}',
    loweredAttribute: '{attribute} بنسبة {amount}',
  },
  lasting: ' لمدة {rounds}',

  atkShare: '{percent} من الهجوم',
  damageShare: '{percent} من الضرر',
  shieldOf: '{buff} بقيمة {amount}',
  amounts: {
    targetAtk: 'ضررًا يعادل {percent} من هجوم الهدف',
    asDamage: 'ضررًا يعادل {amount}',
    shareOf: '{percent} من {what}',
    eachBuff: 'ضرر هجوم بنسبة {percent} لكل طبقة',
    sureCrit: '{amount} كضربة حرجة مؤكدة',
    pierce: '{amount} يتجاهل الدفاع',
    limit: '{amount} (لا يتجاوز {times} من الهجوم)',
  },
  effects: {
    damage: 'تسبب {amount} {who.to}',
    moreDamage: 'تضيف {amount}',
    extraDamage: 'تزيد الضرر بنسبة {percent}',
    heal: 'يتم شفاء {who} بمقدار {amount}',
    healEachRound: 'يتم شفاء {who} بمقدار {amount} في كل جولة',
    bleed: 'تسبب ضرر نزيف بنسبة {amount} {who.to} في كل جولة',
    burn: 'تسبب ضرر حرق بنسبة {amount} {who.to} في كل جولة',
    poison: 'تسبب ضرر سم بنسبة {amount} {who.to} في كل جولة',
    stun: 'يتم صعق {who}',
    frozen: 'يتم تجميد {who}',
    petrify: 'يتم تحجير {who}',
    silence: 'يتم إسكات {who}',
    lanternMark: 'يتم وضع فانوس الروح',
    give: 'تطبق {buff} على {who}',
    gain: 'تمنح الذات {buff}',
    cleanse: 'يتم إزالة جميع التأثيرات السلبية عن {who}',
    cleanseControl: 'يتم إزالة جميع تأثيرات التحكم عن {who}',
    cleanseSome: 'يتم إزالة {debuffs} عن {who}',
    dispel: 'يتم إزالة جميع التعزيزات من {who}',
    dispelSome: 'يتم إزالة {buffs} من {who}',
    spend: 'تستهلك {buff}',
    layers: '{stacks} من {buff}',
    energy: 'يتم منح {who} {number} من الطاقة',
    gainEnergy: 'تمنح الذات {number} من الطاقة',
    loseEnergy: 'تسلب {number} من طاقة {who}',
    revive: 'يتم إحياء البطل بنسبة {percent} من الصحة',
    reviveCharged: 'يتم إحياء البطل بنسبة {percent} من الصحة و{number} من الطاقة',
    stealAtk: 'تسرق {percent} من هجوم {who}',
    stealDef: 'تسرق {percent} من دفاع {who}',
    sacrifice: 'تضحي بنسبة {percent} من الصحة الحالية للذات',
    counterattack: 'تشن هجومًا مضادًا',
  },
  events: {
    battleStart: 'عند بدء المعركة',
    roundStart: 'في بداية كل جولة',
    roundEnd: 'في نهاية كل جولة',
    hit: 'عند إلحاق الضرر',
    basicHit: 'عند الهجوم العادي',
    crit: 'عند توجيه ضربة حرجة',
    hitTaken: 'عند التعرض للهجوم',
    critTaken: 'عند تلقي ضربة حرجة',
    block: 'بعد صد هجوم',
    everyBlock: 'كلما تم {blocks}',
    allyHits: 'عندما يُلحق أحد الحلفاء ضررًا',
    allyHitTaken: 'عند تعرض أحد الحلفاء للهجوم',
    anyDeath: 'عند موت أي بطل',
    allyDeath: 'عند موت أحد الحلفاء',
    enemyDeath: 'عند موت أحد الأعداء',
    ownDeath: 'عند موته',
    basic: 'بعد الهجوم العادي',
    active: 'بعد استخدام المهارة النشطة',
    allySkill: 'بعد هجوم أحد الحلفاء',
    hpBelow: 'عند انخفاض صحة الذات لأول مرة عن {percent}',
    controlled: 'عند التعرض لتأثير تحكم',
  },
  conditions: {
    state: 'إذا كان {who} {state}',
    buff: 'إذا كان {who} تحت تأثير {buff}',
    ownBuff: 'أثناء سريان {buff}',
    class: 'ضد أبطال فئة {class}',
    hpBelow: 'إذا كانت صحة {who} أقل من {percent}',
    hpAbove: 'إذا كانت صحة {who} أكثر من {percent}',
    energyAtLeast: 'إذا كانت طاقة {who} {number} على الأقل',
    energyBelow: 'إذا كانت طاقة {who} أقل من {number}',
    firstRounds: 'خلال أول {number} جولات',
    fromRound: 'ابتداءً من الجولة {number}',
    timesARound: 'بحد أقصى {number} في الجولة',
    moreHp: 'إذا كانت صحة {who} أعلى',
    lessHp: 'إذا كانت صحة {who} أدنى',
    moreDamage: 'تزيد الضرر بنسبة {percent} {if}',
    once: 'مرة واحدة في المعركة',
  },
  becomes: '<basicAttackBecomes>: {what}',
  states: {
    bleed: 'نازفًا',
    burn: 'محترقًا',
    frozen: 'متجمدًا',
    petrify: 'متحجرًا',
    poison: 'مسمومًا',
    silence: 'صامتًا',
    stun: 'مصعوقًا',
  },
};
