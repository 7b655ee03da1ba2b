/*
 * Supplies whole Polish sentences for skills, keyed by numeric id, with slots for the values. A
 * slot such as <percent:3> names a kind of value and the argument that fills it, {3} takes the
 * bare argument, and [buff:shield4] refers to a buff by its key. Slots for targets can carry a
 * suffix for the grammatical case the Polish sentence needs, such as .dat after "Zadaje" or .acc
 * after "leczy". The English table is imported as a type alone, so it adds nothing at run time and
 * just sets the shape this table has to match.
 */
import type * as english from '@/i18n/en-US/cfg/skill-custom-texts';

/**
 * Argument numbers need not follow word order: 220841 shows argument 2 before argument 1, so a
 * slot keeps its number when a sentence is rearranged. Plural blocks also switch clauses on and
 * off. In 220811, argument 4 equal to 0 drops the second target, and argument 5 gives no ending
 * for 0, "1 ładunek" for 1, "2 ładunki" for 2 and, through other, "5 ładunków" for 5. In 610211 a
 * zero argument 3 removes the whole clause that holds <percent:3> and <percent:4>. Punctuation and
 * leading spaces sit inside the branches, so an empty branch leaves no stray "; " behind.
 */
export const customTexts: typeof english.customTexts = {
  10100:
    'Zadaje <trueDamage:2> <randomEnemies.dat:1> oraz {3} obrażeń od krwawienia co turę przez <turns:4>; zwiększa obrażenia zadawane przez <randomAllies.acc:5> krwawiącym celom o <percent:6> na <turns:7>',
  10400:
    'Zadaje <trueDamage:2> <randomEnemies.dat:1>; ma <percent:3> szansy na uciszenie celu na <turns:4> i przywraca <randomAllies.dat:5> {6} Energii',
  110811:
    'Zadaje <atkDamage:2> <weakestEnemies.dat:1>; ma <percent:3> szansy na zadanie dodatkowych <percent:4> obrażeń; leczy się za <percent:5> ATK',
  110841:
    '<basicAttackBecomes>: zadaje <atkDamage:2> <weakestEnemies.dat:1>; ma <percent:3> szansy na zadanie dodatkowych <percent:4> obrażeń',
  111041:
    'Co <blocks:1> usuwa z siebie wszystkie efekty kontroli i kontratakuje <randomEnemies.acc:2>, zadając obrażenia równe <percent:3> własnego maks. HP (maks. <times:4> ATK); leczy się za <percent:5> zadanych obrażeń',
  111111:
    'Zadaje <atkDamage:2> <randomEnemies.dat:1> i zamienia <percent:3> z nich w efekt [buff:shield4]; dopóki działa [buff:shield4], atak jest zawsze krytyczny i trafia też <randomEnemies.acc:4>, odbierając <percent:5> obecnego HP (maks. <times:6> ATK)',
  111141:
    'Na końcu każdej tury, dopóki działa [buff:shield4], atakuje <randomEnemies.acc:1>, zadając obrażenia równe <percent:2> obecnego HP celu (maks. <times:3> ATK)',
  111211:
    'Zadaje <atkDamage:1> <frontEnemies.dat>; zwiększa własną redukcję obrażeń o <percent:2> i ATK o <percent:3> na <turns:4> i nakłada efekt [buff:protect] na <allies.acc> na <rounds:6>',
  120441: 'Gdy sojusznik zostaje zamieniony w kamień lub zamrożony, zyskuje <energy:1>',
  130411:
    'Zadaje <atkDamage:1> <backEnemies.dat>; ma <percent:2> szansy na zamianę celu w kamień na <turns:3>; zwiększa precyzję wszystkich sojuszników o <percent:4> na <turns:5>',
  130511:
    'Zadaje <atkDamage:2> <randomEnemies.dat:1>; ma <percent:3> szansy na usunięcie <buffs:4> z celu i nałożenie Latarni dusz na <rounds:5>',
  150311:
    'Zadaje <atkDamage:2> <randomEnemies.dat:1>; ma <percent:3> szansy na oszołomienie celu na <turns:4>; podpala cel, zadając <atkDamage:5> co turę przez <turns:6>',
  150431:
    'Zadaje o <percent:1> więcej obrażeń skamieniałym celom; <basicAttackBecomes>: zadaje <atkDamage:2> <backEnemies.dat>; ma <percent:3> szansy na zamianę celu w kamień na <turns:4>',
  210211:
    'Zadaje <percent:1> obrażeń od ATK <backEnemies.dat>; zwiększa własną redukcję obrażeń o <percent:2> na <turns:3>',
  210442:
    'Gdy własne HP po raz pierwszy spadnie poniżej <percent:1>, zwiększa obronę wszystkich sojuszników o <percent:2> na <turns:3>',
  210511:
    'Zadaje <atkDamage:2> <randomEnemies.dat:1> i zwiększa własną szansę na blok o <percent:3>; zmniejsza obronę celu o <percent:4> i jego szansę na blok o <percent:5>, zadaje <percent:6> obrażeń od podpalenia co turę przez <turns:7> i nakłada 1 ładunek efektu [buff:deathMark]',
  210611:
    'Atakuje {1} razy <backEnemies>, za każdym razem zadając <atkDamage:2>; pierwszy atak ma <percent:3> szansy na nałożenie efektu [buff:taunt] na <turns:4>; zwiększa własną redukcję obrażeń o <percent:5> na <turns:6>',
  210641:
    'Przez pierwsze <turns:1> leczy się na końcu każdej tury za <percent:2> ATK; gdy miną <rounds:3>, usuwa z siebie wszystkie efekty kontroli, zwiększa własne obrażenia krytyczne o <percent:4> i zyskuje efekt [buff:fury]',
  220711:
    'Błyskawica przeskakuje przez <randomEnemies.acc:1>: pierwszy otrzymuje <atkDamage:2> (<percent:3> szansy na oszołomienie na <turns:4>), drugi <atkDamage:5> (<percent:6> szansy, <rounds:7>), trzeci <atkDamage:8> (<percent:9> szansy, <rounds:10>), a czwarty <atkDamage:11>',
  220811:
    'Zadaje <atkDamage:2> <randomEnemies.dat:1>; ma <percent:3> szansy na nałożenie efektu [buff:polymorph] na pierwszy cel{4, plural, =0 {} other { i <percent:4> na drugi}}{5, plural, =0 {} one {; zyskuje # ładunek efektu [buff:inversion]} few {; zyskuje # ładunki efektu [buff:inversion]} other {; zyskuje # ładunków efektu [buff:inversion]}}',
  220841:
    'Zużywa ładunki efektu [buff:inversion]: <stacks:2>, gdy własne HP po raz pierwszy spadnie poniżej <percent:1>, by zamienić się HP z <strongestEnemies.with:3> (maks. <times:4> ATK); <stacks:5> po otrzymaniu efektu kontroli, by przerzucić go na <randomEnemies.acc:6>; <stacks:7>, by zrzucić inne osłabienie',
  230321:
    '<basicAttackBecomes>: zadaje o <percent:1> więcej obrażeń i leczy <randomAllies.acc:2> za <percent:3> ATK co turę przez <turns:4>',
  250711: 'Zadaje <atkDamage:2> <randomOrFrontEnemies.dat:1>; zwiększa własny ATK o <percent:3> na <turns:4>',
  550241: 'Gdy ginie wróg, leczy się za <percent:1> własnego maks. HP i zyskuje 20 punktów energii',
  610211:
    'Zadaje <atkDamage:1> <enemies.dat> i nakłada 1 ładunek efektu [buff:critMark]{3, plural, =0 {} other {; ma <percent:3> szansy na nałożenie kolejnego, który zadaje <percent:4> obrażeń od ATK}}; zwiększa własną odporność na kontrolę o <percent:5> na <turns:6>',
  650211:
    'Skupia światło, a na początku następnej tury zadaje nim <atkDamage:1> <enemies.dat>; zwiększa własny ATK o <percent:2> na <turns:3> i precyzję o <percent:4> na <turns:5>, po czym zyskuje <stacks:6> efektu [buff:lightArrow] na <turns:7>',
};
