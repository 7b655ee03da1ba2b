/*
 * Supplies the Italian descriptions of combat effects, keyed by numeric id. The strings are
 * patterns rather than finished sentences: a token such as <percent:3> or <rounds:4> points to
 * argument 3 or 4, and the word before the colon says what kind of value it is. Tokens without a
 * number, such as <backEnemies> or <basicAttackBecomes>, take no argument, while [buff:...] refers
 * to a buff by key. The English module is imported for its type alone, so the import vanishes at
 * compile time and serves to check this object against the shape of the English texts.
 */
import type * as english from '@/i18n/en-US/cfg/skill-custom-texts';

/**
 * Argument numbers follow meaning, not position: 10100 opens with argument 2 and then names the
 * targets from argument 1, so reword freely but keep the numbers. In 220711 the later hits give
 * their stun chance and duration as bare pairs in brackets, readable only because the first hit
 * spells them out. Plural blocks drop whole clauses: in 220811, argument 4 at 0 removes the second
 * target, and argument 5 gives nothing at 0, "accumulo" at 1 and "accumuli" at 2. The leading "; "
 * or space sits inside the block, so no stray punctuation is left behind.
 */
export const customTexts: typeof english.customTexts = {
  10100:
    'Infligge <trueDamage:2> a <randomEnemies:1> e {3} danni da sanguinamento a turno per <rounds:4>; aumenta del <percent:6> i danni di <randomAllies:5> ai bersagli sanguinanti per <rounds:7>',
  110811:
    "Infligge <atkDamage:2> a <weakestEnemies:1>, ha il <percent:3> di probabilità di infliggere il <percent:4> di danni in più e si cura del <percent:5> dell'attacco",
  110841:
    '<basicAttackBecomes>: infligge <atkDamage:2> a <weakestEnemies:1> e ha il <percent:3> di probabilità di infliggere il <percent:4> di danni in più',
  111111:
    "Infligge <atkDamage:2> a <randomEnemies:1> e ne trasforma il <percent:3> in [buff:shield4]; finché dura lo scudo, l'attacco è sempre critico e toglie anche il <percent:5> dei PV attuali a <randomEnemies:4> (fino a <times:6> l'attacco)",
  120441: 'Quando un alleato viene pietrificato o congelato, ottiene <points:1> di energia',
  130411:
    'Infligge <atkDamage:1> a <backEnemies>, ha il <percent:2> di probabilità di pietrificare il bersaglio per <rounds:3> e aumenta la precisione di tutti gli alleati del <percent:4> per <rounds:5>',
  150311:
    'Infligge <atkDamage:2> a <randomEnemies:1>, ha il <percent:3> di probabilità di stordire il bersaglio per <rounds:4> e lo incendia: <atkDamage:5> a turno per <rounds:6>',
  150431:
    "Infligge il <percent:1> di danni in più ai bersagli pietrificati; l'attacco base diventa: infligge <atkDamage:2> a <backEnemies> e ha il <percent:3> di probabilità di pietrificare il bersaglio per <rounds:4>",
  210211:
    'Infligge il <percent:1> di danni da attacco a <backEnemies> e aumenta la riduzione danni del <percent:2> per <rounds:3>',
  210442:
    'La prima volta che i suoi PV scendono sotto il <percent:1>, aumenta la difesa di tutti gli alleati del <percent:2> per <rounds:3>',
  210511:
    'Infligge <atkDamage:2> a <randomEnemies:1> e aumenta la parata del <percent:3>; riduce la difesa del bersaglio del <percent:4> e la sua parata del <percent:5>, infligge il <percent:6> di danni da ustione a turno per <rounds:7> e applica 1 accumulo di [buff:deathMark]',
  210611:
    'Attacca {1} volte <backEnemies> e infligge <atkDamage:2> a ogni attacco; il primo ha il <percent:3> di probabilità di applicare [buff:taunt] per <rounds:4>; aumenta la riduzione danni del <percent:5> per <rounds:6>',
  210641:
    "Per <rounds:1> si cura del <percent:2> dell'attacco alla fine di ogni turno; dopo <rounds:3> si libera da tutti gli effetti di controllo, aumenta il danno CRIT del <percent:4> e ottiene [buff:fury]",
  220711:
    'Un fulmine salta tra <randomEnemies:1>: il primo subisce <atkDamage:2> (<percent:3> di probabilità di stordimento per <rounds:4>), il secondo <atkDamage:5> (<percent:6>, <rounds:7>), il terzo <atkDamage:8> (<percent:9>, <rounds:10>) e il quarto <atkDamage:11>',
  220811:
    'Infligge <atkDamage:2> a <randomEnemies:1>; ha il <percent:3> di probabilità di applicare [buff:polymorph] al primo bersaglio{4, plural, =0 {} other { e il <percent:4> di applicarla al secondo}}{5, plural, =0 {} one {; ottiene # accumulo di [buff:inversion]} other {; ottiene # accumuli di [buff:inversion]}}',
  220841:
    "Consuma [buff:inversion]: <stacks:2> la prima volta che i suoi PV scendono sotto il <percent:1>, per scambiare i PV con <strongestEnemies:3> (fino a <times:4> l'attacco); <stacks:5> quando subisce un effetto di controllo, per passarlo a <randomEnemies:6>; <stacks:7> per liberarsi di un altro malus",
  230321:
    "<basicAttackBecomes>: infligge il <percent:1> di danni in più e cura <randomAllies:2> del <percent:3> dell'attacco a turno per <rounds:4>",
  250711:
    "Infligge <atkDamage:2> a <randomOrFrontEnemies:1> e aumenta l'attacco del <percent:3> per <rounds:4>",
  550241:
    'Quando un nemico muore, si cura del <percent:1> dei propri PV massimi e ottiene 20 punti di energia',
  610211:
    "Infligge <atkDamage:1> a <enemies> e applica 1 accumulo di [buff:critMark]{3, plural, =0 {} other {; ha il <percent:3> di probabilità di applicarne un altro che infligge il <percent:4> di danni da attacco}}; aumenta l'immunità al controllo del <percent:5> per <rounds:6>",
  650211:
    "Raccoglie la luce e all'inizio del turno successivo infligge <atkDamage:1> a <enemies>; aumenta l'attacco del <percent:2> per <rounds:3> e la precisione del <percent:4> per <rounds:5>, e ottiene <stacks:6> di [buff:lightArrow] per <rounds:7>",
};
