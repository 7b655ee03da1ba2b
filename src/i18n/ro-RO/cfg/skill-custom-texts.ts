/*
 * Holds hand-written Romanian skill descriptions, keyed by numeric id, for sentences in which
 * several effects are joined. The strings are inert patterns: angle-bracket tokens such as
 * <percent:3> pair a wording with an argument number, braces such as {3} take an argument bare,
 * and square-bracket tags point to a buff. Some tokens, such as <backEnemies>, carry no number and
 * use up none, so in 130411 the damage is argument 1. Values therefore come from outside, and the
 * number is what ties each one to its place in the sentence.
 */
import type * as english from '@/i18n/en-US/cfg/skill-custom-texts';

/**
 * Numbers follow the arguments, not the reading order: 111111 reads 1, 2, 3, 5, 6, 4 because
 * Romanian places the targets last. Renumbering by position would swap values. Optional clauses
 * use plural with an empty =0 branch and carry their own leading punctuation, so nothing dangles
 * when they vanish. In 220811, argument 5 at 0 adds nothing, 1 gives "; primește 1 strat de
 * [buff:inversion]" and 2 falls to other, giving "2 straturi". Amounts typed as digits, such as
 * the 20 energy in 550241, do not follow any argument and need a manual edit when the skill
 * changes.
 */
export const customTexts: typeof english.customTexts = {
  10100:
    'Țintește <randomEnemies:1>, provoacă <trueDamage:2> și {3} daune de sângerare pe rundă timp de <rounds:4>; crește daunele provocate de <randomAllies:5> țintelor care sângerează cu <percent:6> timp de <rounds:7>',
  110811:
    'Țintește <weakestEnemies:1>, provoacă <atkDamage:2>, are o șansă de <percent:3> să provoace daune suplimentare de <percent:4> și se vindecă cu <percent:5> din atac',
  110841:
    '<basicAttackBecomes>: țintește <weakestEnemies:1>, provoacă <atkDamage:2> și are o șansă de <percent:3> să provoace daune suplimentare de <percent:4>',
  111111:
    'Țintește <randomEnemies:1>, provoacă <atkDamage:2> și transformă în [buff:shield4] <percent:3> din ele; cât timp durează scutul, atacul este mereu critic și ia în plus <percent:5> din PV actual (cel mult <times:6> atacul) de la <randomEnemies:4>',
  120441: 'Când un aliat este pietrificat sau înghețat, primește <points:1> de energie',
  130411:
    'Țintește <backEnemies>, provoacă <atkDamage:1>, are o șansă de <percent:2> să pietrifice ținta timp de <rounds:3> și crește precizia tuturor aliaților cu <percent:4> timp de <rounds:5>',
  150311:
    'Țintește <randomEnemies:1>, provoacă <atkDamage:2>, are o șansă de <percent:3> să amețească ținta timp de <rounds:4> și îi dă foc: <atkDamage:5> pe rundă timp de <rounds:6>',
  150431:
    'Provoacă țintelor pietrificate daune cu <percent:1> mai mari, <basicAttackBecomes>: țintește <backEnemies>, provoacă <atkDamage:2> și are o șansă de <percent:3> să pietrifice ținta timp de <rounds:4>',
  210211:
    'Țintește <backEnemies>, provoacă daune de atac de <percent:1> și crește reducerea daunelor cu <percent:2> timp de <rounds:3>',
  210442:
    'Prima dată când PV proprii scad sub <percent:1>, crește apărarea tuturor aliaților cu <percent:2> timp de <rounds:3>',
  210511:
    'Țintește <randomEnemies:1>, provoacă <atkDamage:2> și crește blocajul cu <percent:3>; scade apărarea țintei cu <percent:4> și blocajul ei cu <percent:5>, provoacă daune de arsură de <percent:6> pe rundă timp de <rounds:7> și aplică 1 strat de [buff:deathMark]',
  210611:
    'Atacă de {1} ori <backEnemies> și provoacă <atkDamage:2> la fiecare atac; primul are o șansă de <percent:3> să aplice [buff:taunt] timp de <rounds:4>; crește reducerea daunelor cu <percent:5> timp de <rounds:6>',
  210641:
    'Timp de <rounds:1> se vindecă cu <percent:2> din atac la sfârșitul fiecărei runde; după <rounds:3> scapă de toate efectele de control, crește daunele critice cu <percent:4> și primește [buff:fury]',
  220711:
    'Un fulger sare între <randomEnemies:1>: primul primește <atkDamage:2> (șansă de <percent:3> să fie amețit timp de <rounds:4>), al doilea <atkDamage:5> (<percent:6>, <rounds:7>), al treilea <atkDamage:8> (<percent:9>, <rounds:10>), iar al patrulea <atkDamage:11>',
  220811:
    'Țintește <randomEnemies:1>, provoacă <atkDamage:2>; are o șansă de <percent:3> să aplice [buff:polymorph] primei ținte{4, plural, =0 {} other { și de <percent:4> celei de-a doua}}{5, plural, =0 {} one {; primește # strat de [buff:inversion]} other {; primește # straturi de [buff:inversion]}}',
  220841:
    'Consumă [buff:inversion]: <stacks:2> prima dată când PV proprii scad sub <percent:1>, pentru a face schimb de PV cu <strongestEnemies:3> (cel mult <times:4> atacul); <stacks:5> când primește un efect de control, pentru a-l trece la <randomEnemies:6>; <stacks:7> pentru a scăpa de alt efect negativ',
  230321:
    '<basicAttackBecomes>: provoacă daune cu <percent:1> mai mari și vindecă <randomAllies:2> cu <percent:3> din atac pe rundă timp de <rounds:4>',
  250711:
    'Țintește <randomOrFrontEnemies:1>, provoacă <atkDamage:2> și crește atacul cu <percent:3> timp de <rounds:4>',
  550241:
    'Când un inamic moare, se vindecă cu <percent:1> din PV maxim propriu și primește 20 de puncte de energie',
  610211:
    'Țintește <enemies>, provoacă <atkDamage:1> și aplică 1 strat de [buff:critMark]{3, plural, =0 {} other {; are o șansă de <percent:3> să aplice încă unul, cu daune de atac de <percent:4>}}; crește imunitatea la control cu <percent:5> timp de <rounds:6>',
  650211:
    'Adună lumină, iar la începutul rundei următoare țintește <enemies>, provoacă <atkDamage:1>; crește atacul cu <percent:2> timp de <rounds:3> și precizia cu <percent:4> timp de <rounds:5>, și primește <stacks:6> de [buff:lightArrow] timp de <rounds:7>',
};
