/*
 * Supplies French sentences for skills, keyed by numeric id. Each value is a message pattern, not
 * finished text: braces hold arguments and plural choices, angle brackets hold named tags, and
 * square brackets refer to buffs by key. The number after a tag's colon uses the same numbering as
 * the braces, as 220811 shows by testing {4} and then printing <percent:4>. The English module is
 * imported for its type alone, so it adds nothing at run time but lets the compiler compare the
 * two tables.
 */
import type * as english from '@/i18n/en-US/cfg/skill-custom-texts';

/**
 * Argument numbers belong to the value, not to its place in the sentence, so French may reorder
 * them but must not renumber them: 110311 prints argument 2 before argument 1. Exact plural cases
 * win over the general ones. In 10100, a first argument of 3 gives "3 héros ennemis au hasard",
 * while -1 or 6 gives "tous les héros ennemis". French plural rules put 0 under "one", so 220811
 * needs its =0 branch to drop the stack clause. Optional clauses carry their own leading space:
 * with {4} at 0 and {5} at 2, the text runs "à la première cible ; gagne 2 cumuls".
 */
export const customTexts: typeof english.customTexts = {
  10100:
    'Inflige <trueDamage:2> à {1, plural, =-1 {tous les héros ennemis} =6 {tous les héros ennemis} other {# héros ennemis au hasard}}. Inflige {3} points de dégâts de saignement par tour pendant <rounds:4>. Augmente les dégâts infligés aux cibles en saignement de <percent:6> pour {5, plural, =-1 {tous les héros alliés} =6 {tous les héros alliés} other {# héros alliés au hasard}} pendant <rounds:7>.',
  110311:
    'Inflige <atkDamage:2> à <weakestEnemies:1> et augmente votre précision de <percent:3> pendant <rounds:4>',
  110811:
    "Inflige <atkDamage:2> à <weakestEnemies:1>, a <percent:3> de chances d'infliger <percent:4> de dégâts supplémentaires et restaure vos PV à hauteur de <percent:5> de votre attaque",
  110841:
    "<basicAttackBecomes> : inflige <atkDamage:2> à <weakestEnemies:1> et a <percent:3> de chances d'infliger <percent:4> de dégâts supplémentaires",
  111111:
    "Inflige <atkDamage:2> à <randomEnemies:1> et en change <percent:3> en [buff:shield4] ; tant que ce bouclier tient, l'attaque est toujours critique et retire aussi <percent:5> des PV actuels <randomEnemies.of:4> (sans dépasser <times:6> votre attaque)",
  111211:
    'Inflige <atkDamage:1> à <frontEnemies>, augmente votre réduction de dégâts de <percent:2> et votre attaque de <percent:3> pendant <rounds:4>, et applique [buff:protect] à <allies> pendant <rounds:6>',
  120441:
    "Lorsqu'un allié est pétrifié ou gelé, restaure {1, plural, one {# point} other {# points}} d'énergie",
  130411:
    'Inflige <atkDamage:1> à <backEnemies>, a <percent:2> de chances de pétrifier la cible pendant <rounds:3> et augmente la précision de tous les alliés de <percent:4> pendant <rounds:5>',
  140331:
    '<basicAttackBecomes> : inflige <atkDamage:2> à <weakestEnemies:1> et réduit la défense de la cible de <percent:3>',
  150311:
    "Inflige <atkDamage:2> à <randomEnemies:1>, a <percent:3> de chances d'étourdir la cible pendant <rounds:4> et la brûle : <atkDamage:5> par tour pendant <rounds:6>",
  150431:
    'Inflige <percent:1> de dégâts en plus aux cibles pétrifiées ; <basicAttackBecomes> : inflige <atkDamage:2> à <backEnemies> et a <percent:3> de chances de pétrifier la cible pendant <rounds:4>',
  210211:
    "Inflige <percent:1> de dégâts d'attaque à <backEnemies> et augmente votre réduction de dégâts de <percent:2> pendant <rounds:3>",
  210442:
    'La première fois que vos PV tombent sous <percent:1>, augmente la défense de tous les alliés de <percent:2> pendant <rounds:3>',
  210511:
    'Inflige <atkDamage:2> à <randomEnemies:1> et augmente votre taux de blocage de <percent:3> ; réduit la défense de la cible de <percent:4> et son taux de blocage de <percent:5>, inflige <percent:6> de dégâts de brûlure par tour pendant <rounds:7> et applique 1 cumul de [buff:deathMark]',
  210611:
    "Attaque {1} fois <backEnemies> et inflige <atkDamage:2> à chaque attaque ; la première a <percent:3> de chances d'appliquer [buff:taunt] pendant <rounds:4> ; augmente votre réduction de dégâts de <percent:5> pendant <rounds:6>",
  210641:
    'Pendant <rounds:1>, restaure vos PV à hauteur de <percent:2> de votre attaque à la fin du tour ; après <rounds:3>, retire tous vos effets de contrôle, augmente vos dégâts critiques de <percent:4> et vous donne [buff:fury]',
  220711:
    "Un éclair bondit sur <randomEnemies:1> : le premier subit <atkDamage:2> (<percent:3> de chances d'être étourdi pendant <rounds:4>), le deuxième <atkDamage:5> (<percent:6>, <rounds:7>), le troisième <atkDamage:8> (<percent:9>, <rounds:10>) et le quatrième <atkDamage:11>",
  220811:
    "Inflige <atkDamage:2> à <randomEnemies:1> ; a <percent:3> de chances d'appliquer [buff:polymorph] à la première cible{4, plural, =0 {} other { et <percent:4> de chances de l'appliquer à la deuxième}}{5, plural, =0 {} one { ; gagne # cumul : [buff:inversion]} other { ; gagne # cumuls : [buff:inversion]}}",
  220841:
    "Consomme [buff:inversion] : <stacks:2> la première fois que vos PV tombent sous <percent:1>, pour échanger vos PV avec <strongestEnemies:3> (sans dépasser <times:4> votre attaque) ; <stacks:5> lors d'un effet de contrôle subi, pour le transmettre à <randomEnemies:6> ; <stacks:7> pour vous défaire d'un autre affaiblissement",
  230321:
    '<basicAttackBecomes> : inflige <percent:1> de dégâts en plus et restaure <randomAllies.hp:2> à hauteur de <percent:3> de votre attaque par tour pendant <rounds:4>',
  250711:
    'Inflige <atkDamage:2> à <randomOrFrontEnemies:1> et augmente votre attaque de <percent:3> pendant <rounds:4>',
  610211:
    "Inflige <atkDamage:1> à <enemies> et applique 1 cumul de [buff:critMark]{3, plural, =0 {} other { ; a <percent:3> de chances d'appliquer un autre cumul qui inflige <percent:4> de dégâts d'attaque}} ; augmente votre immunité au contrôle de <percent:5> pendant <rounds:6>",
  650211:
    'Rassemble la lumière et, au début du tour suivant, inflige <atkDamage:1> à <enemies> ; augmente votre attaque de <percent:2> pendant <rounds:3> et votre précision de <percent:4> pendant <rounds:5>, et gagne <stacks:6> de [buff:lightArrow] pendant <rounds:7>',
};
