/*
 * Maps numeric ids to German sentences that describe skills, leaving the changing values as
 * markup. Three notations share each string: angle-bracket tags such as <percent:3> name a kind of
 * value and a position, braces such as {3} insert a position directly, and square brackets such as
 * [buff:taunt] refer to a named entry elsewhere. The sentences are plain data here, so whatever
 * consumes the table has to resolve all three. The annotation ties the object to the English
 * table's type, and because that import is type-only, no English text is loaded by it at run time.
 */
import type * as english from '@/i18n/en-US/cfg/skill-custom-texts';

/**
 * Positions follow the arguments, not the German word order, so moving words never means
 * renumbering: 130531 mentions <percent:2> before <randomEnemies.dat:1>, and 111211 goes from 4 to
 * 6. The .dat suffix follows case: "fügt ... zu" takes a dative tag, while "trifft
 * <randomEnemies:1>" takes a bare one. In 220811 position 4 is both a switch and a value: at 0 its
 * plural block yields nothing, at any other number the clause about the second target appears and
 * prints that chance. Position 5 works alike, with # printing the number, so 2 gives "erhält 2
 * Stapel".
 */
export const customTexts: typeof english.customTexts = {
  10100:
    'Fügt <randomEnemies.dat:1> <trueDamage:2> zu und verursacht pro Runde {3} Punkte Blutungsschaden für <rounds:4>; erhöht den Schaden <randomAllies.gen:5> gegen blutende Ziele um <percent:6> für <rounds:7>',
  20001: 'Fügt <enemies.dat:1> <atkDamage:2> zu',
  20009: 'Fügt <randomEnemies.dat:1> <atkDamage:2> zu',
  110311:
    'Fügt <weakestEnemies.dat:1> <atkDamage:2> zu und erhöht die eigene Präzision um <percent:3> für <rounds:4>',
  110811:
    'Fügt <weakestEnemies.dat:1> <atkDamage:2> zu, verursacht mit einer Chance von <percent:3> zusätzlich <percent:4> Schaden und stellt eigene Lebenspunkte in Höhe von <percent:5> des Angriffs wieder her',
  110841:
    '<basicAttackBecomes>: fügt <weakestEnemies.dat:1> <atkDamage:2> zu und verursacht mit einer Chance von <percent:3> zusätzlich <percent:4> Schaden',
  111111:
    'Fügt <randomEnemies.dat:1> <atkDamage:2> zu und verwandelt <percent:3> davon in einen [buff:shield4]; solange er steht, ist der Angriff immer kritisch und kostet <randomEnemies:4> zusätzlich <percent:5> der aktuellen LP (höchstens <times:6> des eigenen Angriffs)',
  111211:
    'Fügt <frontEnemies.dat> <atkDamage:1> zu, erhöht die eigene Schadensreduktion um <percent:2> und den Angriff um <percent:3> für <rounds:4> und belegt <allies> für <rounds:6> mit [buff:protect]',
  120441: 'Wird ein Verbündeter versteinert oder eingefroren, erhält der Held {1} Energie',
  130411:
    'Fügt <backEnemies.dat> <atkDamage:1> zu, hat eine Chance von <percent:2>, das Ziel für <rounds:3> zu versteinern, und erhöht die Präzision aller Verbündeten um <percent:4> für <rounds:5>',
  130531:
    'Am Ende jeder Runde: hat eine Chance von <percent:2>, <randomEnemies.dat:1> {3} Energie zu entziehen',
  140331:
    '<basicAttackBecomes>: fügt <weakestEnemies.dat:1> <atkDamage:2> zu und verringert die Verteidigung des Ziels um <percent:3>',
  150311:
    'Fügt <randomEnemies.dat:1> <atkDamage:2> zu, hat eine Chance von <percent:3>, das Ziel für <rounds:4> zu betäuben, und setzt es in Brand: <atkDamage:5> pro Runde für <rounds:6>',
  150431:
    'Fügt versteinerten Zielen <percent:1> mehr Schaden zu; <basicAttackBecomes>: fügt <backEnemies.dat> <atkDamage:2> zu und hat eine Chance von <percent:3>, das Ziel für <rounds:4> zu versteinern',
  210211:
    'Fügt <backEnemies.dat> <percent:1> Angriffsschaden zu und erhöht die eigene Schadensreduktion um <percent:2> für <rounds:3>',
  210442:
    'Wenn die LP erstmals unter <percent:1> fallen, steigt die Verteidigung aller Verbündeten um <percent:2> für <rounds:3>',
  210511:
    'Fügt <randomEnemies.dat:1> <atkDamage:2> zu und erhöht die eigene Blockrate um <percent:3>; verringert die Verteidigung des Ziels um <percent:4> und seine Blockrate um <percent:5>, verursacht pro Runde <percent:6> Verbrennungsschaden für <rounds:7> und belegt es mit 1 Stapel [buff:deathMark]',
  210611:
    'Greift <backEnemies> {1}-mal an und verursacht jedes Mal <atkDamage:2>; der erste Angriff hat eine Chance von <percent:3> auf [buff:taunt] für <rounds:4>; erhöht die eigene Schadensreduktion um <percent:5> für <rounds:6>',
  210641:
    'Stellt in den ersten <rounds:1> am Ende jeder Runde eigene Lebenspunkte in Höhe von <percent:2> des Angriffs wieder her; befreit sich nach <rounds:3> von allen Kontroll-Effekten, erhöht den eigenen kritischen Schaden um <percent:4> und erhält [buff:fury]',
  220711:
    'Ein Kettenblitz trifft <randomEnemies:1>: den ersten mit <atkDamage:2> (Chance von <percent:3>, ihn für <rounds:4> zu betäuben), den zweiten mit <atkDamage:5> (<percent:6>, <rounds:7>), den dritten mit <atkDamage:8> (<percent:9>, <rounds:10>) und den vierten mit <atkDamage:11>',
  220811:
    'Fügt <randomEnemies.dat:1> <atkDamage:2> zu; hat eine Chance von <percent:3>, das erste Ziel mit [buff:polymorph] zu belegen{4, plural, =0 {} other {, und eine Chance von <percent:4> beim zweiten}}{5, plural, =0 {} other {; erhält # Stapel [buff:inversion]}}',
  220841:
    'Verbraucht [buff:inversion]: <stacks:2>, wenn die LP erstmals unter <percent:1> fallen, um die LP mit denen von <strongestEnemies.dat:3> zu tauschen (höchstens <times:4> des eigenen Angriffs); <stacks:5> bei einem Kontroll-Effekt, um ihn auf <randomEnemies:6> zu übertragen; <stacks:7>, um einen anderen Debuff abzuschütteln',
  230321:
    '<basicAttackBecomes>: verursacht <percent:1> mehr Schaden und heilt <randomAllies:2> pro Runde um <percent:3> des Angriffs für <rounds:4>',
  250711:
    'Fügt <randomOrFrontEnemies.dat:1> <atkDamage:2> zu und erhöht den eigenen Angriff um <percent:3> für <rounds:4>',
  610211:
    'Fügt <enemies.dat> <atkDamage:1> zu und belegt sie mit 1 Stapel [buff:critMark]{3, plural, =0 {} other {; mit einer Chance von <percent:3> kommt ein weiterer hinzu, der <percent:4> Angriffsschaden verursacht}}; erhöht die eigene Kontrollimmunität um <percent:5> für <rounds:6>',
  650211:
    'Sammelt Licht und fügt <enemies.dat> damit zu Beginn der nächsten Runde <atkDamage:1> zu; erhöht den eigenen Angriff um <percent:2> für <rounds:3> und die Präzision um <percent:4> für <rounds:5> und erhält <stacks:6> [buff:lightArrow] für <rounds:7>',
};
