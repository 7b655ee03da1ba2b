/*
 * Supplies hand-written Indonesian descriptions for individual skills, keyed by numeric skill id.
 * Each string mixes plain prose with tokens: angle brackets pair a kind with an argument number,
 * square brackets name a buff by key, and braces hold a bare argument or a plural choice. The
 * prose may be reworded freely, but token kinds, buff keys and argument numbers are tied to the
 * data that fills them in. The import is type-only, so the English table serves here as a
 * compile-time shape and adds no runtime load.
 */
import type * as english from '@/i18n/en-US/cfg/skill-custom-texts';

/**
 * Argument numbers, not word order, bind the values: 210311 puts <atkDamage:2> before
 * <weakestEnemies:1> because the Indonesian sentence needs it. In 220711 arguments 2-4 describe
 * the first target, 5-7 the second, 8-10 the third and 11 the fourth, so renumbering one shifts
 * damage onto the wrong hit. Plural blocks drop optional clauses: in 220811 a 0 for argument 4
 * prints nothing about a second target, while a 2 for argument 5 adds "; mendapat 2 lapis" and the
 * buff. The leading space or semicolon sits inside the branch so that no stray punctuation stays
 * behind.
 */
export const customTexts: typeof english.customTexts = {
  10100:
    'Menyerang <randomEnemies:1>, memberikan <trueDamage:2>, memberikan {3} kerusakan Pendarahan per giliran selama <rounds:4>; menaikkan kerusakan <randomAllies:5> ke target pendarahan sebesar <percent:6> selama <rounds:7>',
  110811:
    'Menyerang <weakestEnemies:1>, memberikan <atkDamage:2>, peluang <percent:3> memberikan <percent:4> kerusakan tambahan; memulihkan HP sendiri sebesar <percent:5> Serangan',
  110841:
    '<basicAttackBecomes>: menyerang <weakestEnemies:1>, memberikan <atkDamage:2>, peluang <percent:3> memberikan <percent:4> kerusakan tambahan',
  111111:
    'Menyerang <randomEnemies:1>, memberikan <atkDamage:2>, dan mengubah <percent:3> darinya menjadi [buff:shield4]; selama [buff:shield4] bertahan, serangan selalu kritis dan juga mengurangi <percent:5> HP saat ini dari <randomEnemies:4> (hingga <times:6> Serangan)',
  120441: 'Saat kawan Membatu atau membeku, memulihkan {1} Energi',
  130411:
    'Menyerang <backEnemies>, memberikan <atkDamage:1>, peluang <percent:2> membuat target Membatu selama <rounds:3>; menaikkan Presisi semua kawan sebesar <percent:4> selama <rounds:5>',
  150311:
    'Menyerang <randomEnemies:1>, memberikan <atkDamage:2>, peluang <percent:3> membuat target Pingsan selama <rounds:4>; membakar target: <atkDamage:5> per giliran selama <rounds:6>',
  150431:
    'Memberikan kerusakan <percent:1> lebih besar ke target yang Membatu; <basicAttackBecomes>: menyerang <backEnemies>, memberikan <atkDamage:2>, peluang <percent:3> membuat target Membatu selama <rounds:4>',
  210211:
    'Menyerang <backEnemies>, memberikan <percent:1> Kerusakan Serangan, menaikkan Pengurangan Kerusakan sebesar <percent:2> selama <rounds:3>',
  210311:
    'Berikan <atkDamage:2> kepada <weakestEnemies:1>, berikan tambahan <atkDamage:3> kepada target Assassin',
  210442:
    'Saat HP sendiri pertama kali turun di bawah <percent:1>, menaikkan Pertahanan semua kawan sebesar <percent:2> selama <rounds:3>',
  210511:
    'Menyerang <randomEnemies:1>, memberikan <atkDamage:2>, menaikkan Blokir sebesar <percent:3>; menurunkan Pertahanan target sebesar <percent:4> dan Blokirnya sebesar <percent:5>, memberikan <percent:6> kerusakan Bakar per giliran selama <rounds:7>, dan menerapkan 1 lapis [buff:deathMark]',
  210611:
    'Menyerang <backEnemies> sebanyak {1} kali, setiap serangan memberikan <atkDamage:2>; yang pertama berpeluang <percent:3> menerapkan [buff:taunt] selama <rounds:4>; menaikkan Pengurangan Kerusakan sebesar <percent:5> selama <rounds:6>',
  210641:
    'Dalam <rounds:1> pertama, memulihkan HP sendiri sebesar <percent:2> Serangan di akhir setiap giliran; setelah <rounds:3>, menghapus semua efek kontrol dari diri sendiri, menaikkan Kerusakan Crit sebesar <percent:4>, dan mendapat [buff:fury]',
  220711:
    'Petir melompat di antara <randomEnemies:1>: yang pertama menerima <atkDamage:2> (peluang <percent:3> Pingsan selama <rounds:4>), yang kedua <atkDamage:5> (<percent:6>, <rounds:7>), yang ketiga <atkDamage:8> (<percent:9>, <rounds:10>), dan yang keempat <atkDamage:11>',
  220811:
    'Menyerang <randomEnemies:1>, memberikan <atkDamage:2>; peluang <percent:3> menerapkan [buff:polymorph] pada target pertama{4, plural, =0 {} other { dan <percent:4> pada target kedua}}{5, plural, =0 {} other {; mendapat # lapis [buff:inversion]}}',
  220841:
    'Memakai [buff:inversion]: <stacks:2> saat HP sendiri pertama kali turun di bawah <percent:1>, untuk bertukar HP dengan <strongestEnemies:3> (hingga <times:4> Serangan); <stacks:5> saat terkena efek kontrol, untuk memindahkannya ke <randomEnemies:6>; <stacks:7> untuk membuang debuff lain',
  230321:
    '<basicAttackBecomes>: memberikan kerusakan <percent:1> lebih besar, memulihkan HP <randomAllies:2> sebesar <percent:3> Serangan per giliran selama <rounds:4>',
  250711:
    'Menyerang <randomOrFrontEnemies:1>, memberikan <atkDamage:2>, menaikkan Serangan sebesar <percent:3> selama <rounds:4>',
  350341:
    'Di awal pertarungan, menaikkan kerusakan <backAllies> ke target terbakar sebesar <percent:1> selama <rounds:2>',
  610211:
    'Menyerang <enemies>, memberikan <atkDamage:1>, menerapkan 1 lapis [buff:critMark]{3, plural, =0 {} other {; peluang <percent:3> menerapkan satu lagi yang memberikan <percent:4> Kerusakan Serangan}}; menaikkan Imunitas Kontrol sebesar <percent:5> selama <rounds:6>',
  650211:
    'Mengumpulkan cahaya, lalu di awal giliran berikutnya menyerang <enemies>, memberikan <atkDamage:1>; menaikkan Serangan sebesar <percent:2> selama <rounds:3> dan Presisi sebesar <percent:4> selama <rounds:5>, serta mendapat <stacks:6> [buff:lightArrow] selama <rounds:7>',
};
