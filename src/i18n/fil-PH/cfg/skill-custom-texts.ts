/*
 * Holds hand-written Filipino descriptions for individual skills, keyed by skill id. The sentences
 * combine free text with tags in angle brackets, many of them named after entries in phrases.ts,
 * so that recurring wording such as damage or target groups comes out the same everywhere. The
 * number in a tag or brace selects an argument of the skill, and bracketed [buff:…] references
 * stand for the names of effects. Optional clauses are written as plural patterns that come out
 * empty for zero.
 */
import type * as english from '@/i18n/en-US/cfg/skill-custom-texts';

/**
 * Argument numbers belong to the skill, not to the sentence, so clauses can move but must keep
 * their numbers: 20001 names damage 2 before target 1. Tags such as <backEnemies> carry no number
 * because the group has no count to show. In 220811 the =0 {} cases remove a whole clause together
 * with its leading space or semicolon: with argument 4 = 0 and argument 5 = 2, the text goes from
 * "sa unang target" straight to "; makakuha ng 2 layer ng [buff:inversion]". Punctuation moved
 * outside the braces would remain when the clause is gone.
 */
export const customTexts: typeof english.customTexts = {
  10100:
    'Magdulot ng <trueDamage:2> sa <randomEnemies:1>, at {3} pinsalang Pagdurugo bawat round sa loob ng <rounds:4>; taasan ang damage ng <randomAllies:5> sa mga target na dumurugo nang <percent:6> sa loob ng <rounds:7>',
  20001: 'Nagdudulot ng <atkDamage:2> sa <enemies:1>',
  20009: 'Magdudulot ng <atkDamage:2> sa <randomEnemies:1>',
  110011: 'Nagdudulot ng <atkDamage:2> sa <enemies:1>',
  110811:
    'Magdulot ng <atkDamage:2> sa <weakestEnemies:1>, may <percent:3> tsansang magdulot ng <percent:4> dagdag na damage; pagalingin ang sarili nang <percent:5> ng Atake',
  110841:
    '<basicAttackBecomes>: magdulot ng <atkDamage:2> sa <weakestEnemies:1>, may <percent:3> tsansang magdulot ng <percent:4> dagdag na damage',
  111111:
    'Magdulot ng <atkDamage:2> sa <randomEnemies:1>, at gawing [buff:shield4] ang <percent:3> nito; habang may [buff:shield4], laging crit ang atake at binabawasan din ng <percent:5> ang kasalukuyang HP ng <randomEnemies:4> (hanggang <times:6> ng Atake)',
  111211:
    'Magdulot ng <atkDamage:1> sa <frontEnemies>, taasan ang sariling Damage Reduction nang <percent:2> at Atake nang <percent:3> sa loob ng <rounds:4>, at maglagay ng [buff:protect] sa <allies> sa loob ng <rounds:6>',
  120441: 'Kapag naging bato o nagyelo ang kakampi, makakuha ng {1} Energy',
  130411:
    'Magdulot ng <atkDamage:1> sa <backEnemies>, may <percent:2> tsansang gawing bato ang target sa loob ng <rounds:3>; taasan ang Presisyon ng lahat ng kakampi nang <percent:4> sa loob ng <rounds:5>',
  130511:
    'Magdulot ng <atkDamage:2> sa <randomEnemies:1>, may <percent:3> tsansang alisin ang <buffs:4> ng target; maglagay ng Parol ng Kaluluwa sa loob ng <rounds:5>',
  150311:
    'Magdulot ng <atkDamage:2> sa <randomEnemies:1>, may <percent:3> tsansang i-stun ang target sa loob ng <rounds:4>; sunugin ang target: <atkDamage:5> bawat round sa loob ng <rounds:6>',
  150431:
    'Magdulot ng <percent:1> dagdag na damage sa mga target na naging bato; <basicAttackBecomes>: magdulot ng <atkDamage:2> sa <backEnemies>, may <percent:3> tsansang gawing bato ang target sa loob ng <rounds:4>',
  210211:
    'Magdulot ng <atkDamage:1> sa <backEnemies>, taasan ang sariling Damage Reduction nang <percent:2> sa loob ng <rounds:3>',
  210442:
    'Kapag unang bumaba ang sariling HP sa <percent:1>, taasan ang Depensa ng lahat ng kakampi nang <percent:2> sa loob ng <rounds:3>',
  210511:
    'Magdulot ng <atkDamage:2> sa <randomEnemies:1>, at taasan ang sariling Block Rate nang <percent:3>; bawasan ang Depensa ng target nang <percent:4> at ang Block Rate nito nang <percent:5>, magdulot ng <percent:6> pinsalang Sunog bawat round sa loob ng <rounds:7>, at maglagay ng 1 layer ng [buff:deathMark]',
  210611:
    'Atakihin ang <backEnemies> nang {1} beses, bawat atake ay may <atkDamage:2>; ang una ay may <percent:3> tsansang maglagay ng [buff:taunt] sa loob ng <rounds:4>; taasan ang sariling Damage Reduction nang <percent:5> sa loob ng <rounds:6>',
  210641:
    'Sa unang <rounds:1>, pagalingin ang sarili nang <percent:2> ng Atake sa dulo ng bawat round; pagkalipas ng <rounds:3>, alisin ang lahat ng control effect sa sarili, taasan ang sariling Crit Damage nang <percent:4>, at makakuha ng [buff:fury]',
  220711:
    'Tumatalon ang kidlat sa <randomEnemies:1>: <atkDamage:2> sa una (<percent:3> tsansang i-stun sa loob ng <rounds:4>), <atkDamage:5> sa ikalawa (<percent:6>, <rounds:7>), <atkDamage:8> sa ikatlo (<percent:9>, <rounds:10>), at <atkDamage:11> sa ikaapat',
  220811:
    'Magdulot ng <atkDamage:2> sa <randomEnemies:1>; may <percent:3> tsansang maglagay ng [buff:polymorph] sa unang target{4, plural, =0 {} other { at <percent:4> sa ikalawa}}{5, plural, =0 {} other {; makakuha ng # layer ng [buff:inversion]}}',
  220841:
    'Gumastos ng [buff:inversion]: <stacks:2> kapag unang bumaba ang sariling HP sa <percent:1>, para ipagpalit ang HP sa <strongestEnemies:3> (hanggang <times:4> ng Atake); <stacks:5> kapag tinamaan ng control effect, para ipasa ito sa <randomEnemies:6>; <stacks:7> para iwaksi ang ibang debuff',
  230321:
    '<basicAttackBecomes>: magdulot ng <percent:1> dagdag na damage, at pagalingin ang <randomAllies:2> nang <percent:3> ng Atake bawat round sa loob ng <rounds:4>',
  250711:
    'Magdulot ng <atkDamage:2> sa <randomOrFrontEnemies:1>, taasan ang sariling Atake nang <percent:3> sa loob ng <rounds:4>',
  610211:
    'Magdulot ng <atkDamage:1> sa <enemies>, at maglagay ng 1 layer ng [buff:critMark]{3, plural, =0 {} other {; may <percent:3> tsansang maglagay ng isa pang may <percent:4> damage ng atake}}; taasan ang sariling Kaligtasan sa Control nang <percent:5> sa loob ng <rounds:6>',
  650211:
    'Mag-ipon ng liwanag, at sa simula ng susunod na round ay magdulot ng <atkDamage:1> sa <enemies>; taasan ang sariling Atake nang <percent:2> sa loob ng <rounds:3> at ang Presisyon nang <percent:4> sa loob ng <rounds:5>, at makakuha ng <stacks:6> ng [buff:lightArrow] sa loob ng <rounds:7>',
};
