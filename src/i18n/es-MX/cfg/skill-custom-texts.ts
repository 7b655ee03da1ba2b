/*
 * Holds complete Spanish descriptions for individual skills, keyed by number, as whole sentences
 * instead of clauses to be joined. The numbers are filled in through tags and placeholders: the
 * part before the colon names a phrase, such as atkDamage or randomEnemies from the phrase book,
 * and the number after it picks the argument. Plain placeholders such as {3} insert an argument
 * without a phrase. Because the sentences are already finished, conjugated verbs, contractions and
 * forms like "e inflige" are written out by hand.
 */
import type * as english from '@/i18n/en-US/cfg/skill-custom-texts';

/**
 * Argument numbers need not rise along the sentence: in 250711 the damage is argument 2 and the
 * targets are argument 1, so Spanish word order can change as long as each number keeps its
 * meaning. There, 0 as argument 1 gives "toda la fila delantera", and 2 gives "2 héroes enemigos
 * aleatorios". Some parts vanish on zero: in 220811, argument 4 = 0 drops the second target, and
 * argument 5 = 0 drops the stacks, while 2 adds "; obtiene 2 acumulaciones de". The leading
 * semicolon or space sits inside the branch, so an omitted part leaves no stray punctuation.
 */
export const customTexts: typeof english.customTexts = {
  10100:
    'Inflige <trueDamage:2> a <randomEnemies:1>, y causa {3} de daño de Sangrado por ronda durante <rounds:4>; aumenta el daño de <randomAllies:5> a objetivos con sangrado en <percent:6> durante <rounds:7>',
  10500:
    'Inflige <trueDamage:2> a <randomEnemies:1>; tiene un <percent:3> de probabilidad de Aturdir el objetivo durante <rounds:4>, y aumenta la Bonificación de Daño de <randomAllies:5> en <percent:6> durante <rounds:7>',
  110811:
    'Inflige <atkDamage:2> a <weakestEnemies:1>; tiene un <percent:3> de probabilidad de infligir <percent:4> de daño adicional, y restaura PV igual a <percent:5> del ATQ',
  110841:
    '<basicAttackBecomes>: inflige <atkDamage:2> a <weakestEnemies:1>; tiene un <percent:3> de probabilidad de infligir <percent:4> de daño adicional',
  111111:
    'Inflige <atkDamage:2> a <randomEnemies:1>, y convierte <percent:3> de ese daño en [buff:shield4]; mientras dure el escudo, el ataque siempre es un Golpe Crítico y también quita <percent:5> del PV actual de <randomEnemies:4> (sin exceder <times:6> el ATQ)',
  120441: 'Cuando un aliado queda petrificado o congelado, restaura <points:1> de Energía',
  130411:
    'Inflige <atkDamage:1> a <backEnemies>; tiene un <percent:2> de probabilidad de Petrificar el objetivo durante <rounds:3>, y aumenta la Precisión de todos los aliados en <percent:4> durante <rounds:5>',
  150311:
    'Inflige <atkDamage:2> a <randomEnemies:1>; tiene un <percent:3> de probabilidad de Aturdir el objetivo durante <rounds:4>, y prende fuego al objetivo: <atkDamage:5> por ronda durante <rounds:6>',
  150431:
    'Inflige <percent:1> más de daño a objetivos petrificados; <basicAttackBecomes>: inflige <atkDamage:2> a <backEnemies>; tiene un <percent:3> de probabilidad de Petrificar el objetivo durante <rounds:4>',
  210211:
    'Inflige <percent:1> de daño de ATQ a <backEnemies>, y aumenta Reducción de Daño en <percent:2> durante <rounds:3>',
  210442:
    'La primera vez que el PV propio cae por debajo de <percent:1>, aumenta la DEF de todos los aliados en <percent:2> durante <rounds:3>',
  210511:
    'Inflige <atkDamage:2> a <randomEnemies:1>, y aumenta Bloqueo en <percent:3>; reduce la DEF del objetivo en <percent:4> y su Bloqueo en <percent:5>, causa <percent:6> de daño de Quemadura por ronda durante <rounds:7>, y aplica 1 acumulación de [buff:deathMark]',
  210611:
    'Ataca {1} veces a <backEnemies> e inflige <atkDamage:2> con cada ataque; el primero tiene un <percent:3> de probabilidad de aplicar [buff:taunt] durante <rounds:4>; aumenta Reducción de Daño en <percent:5> durante <rounds:6>',
  210641:
    'Durante <rounds:1>, restaura PV igual a <percent:2> del ATQ al final de cada ronda; tras <rounds:3>, elimina todos los efectos de control propios, aumenta Daño CRIT en <percent:4> y obtiene [buff:fury]',
  220711:
    'Un rayo salta entre <randomEnemies:1>: el primero recibe <atkDamage:2> (<percent:3> de probabilidad de quedar aturdido durante <rounds:4>), el segundo <atkDamage:5> (<percent:6>, <rounds:7>), el tercero <atkDamage:8> (<percent:9>, <rounds:10>) y el cuarto <atkDamage:11>',
  220811:
    'Inflige <atkDamage:2> a <randomEnemies:1>; tiene un <percent:3> de probabilidad de aplicar [buff:polymorph] al primer objetivo{4, plural, =0 {} other { y un <percent:4> de aplicarla al segundo}}{5, plural, =0 {} one {; obtiene # acumulación de [buff:inversion]} other {; obtiene # acumulaciones de [buff:inversion]}}',
  220841:
    'Gasta [buff:inversion]: <stacks:2> la primera vez que el PV propio cae por debajo de <percent:1>, para intercambiar PV con <strongestEnemies:3> (sin exceder <times:4> el ATQ); <stacks:5> al recibir un efecto de control, para pasarlo a <randomEnemies:6>; <stacks:7> para librarse de otro efecto negativo',
  230321:
    '<basicAttackBecomes>: inflige <percent:1> más de daño, y restaura PV de <randomAllies:2> igual a <percent:3> del ATQ por ronda durante <rounds:4>',
  250711: 'Inflige <atkDamage:2> a <randomOrFrontEnemies:1>, y aumenta ATQ en <percent:3> durante <rounds:4>',
  610211:
    'Inflige <atkDamage:1> a <enemies>, y aplica 1 acumulación de [buff:critMark]{3, plural, =0 {} other {; tiene un <percent:3> de probabilidad de aplicar otra que inflige <percent:4> de daño de ATQ}}; aumenta Inmunidad a Control en <percent:5> durante <rounds:6>',
  650211:
    'Reúne luz y, al inicio de la siguiente ronda, inflige <atkDamage:1> a <enemies>; aumenta ATQ en <percent:2> durante <rounds:3> y Precisión en <percent:4> durante <rounds:5>, y obtiene <stacks:6> de [buff:lightArrow] durante <rounds:7>',
};
