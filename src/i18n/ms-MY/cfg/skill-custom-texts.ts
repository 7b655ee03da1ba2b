import type * as english from '@/i18n/en-US/cfg/skill-custom-texts';

export const customTexts: typeof english.customTexts = {
  10100:
    'Menyerang <randomEnemies:1>, memberikan <trueDamage:2>, memberikan {3} kerosakan Pendarahan setiap pusingan selama <rounds:4>; menaikkan kerosakan <randomAllies:5> kepada sasaran pendarahan sebanyak <percent:6> selama <rounds:7>',
  110811:
    'Menyerang <weakestEnemies:1>, memberikan <atkDamage:2>, peluang <percent:3> memberikan <percent:4> kerosakan tambahan; memulihkan HP sendiri sebanyak <percent:5> Serangan',
  110841:
    '<basicAttackBecomes>: menyerang <weakestEnemies:1>, memberikan <atkDamage:2>, peluang <percent:3> memberikan <percent:4> kerosakan tambahan',
  111111:
    'Menyerang <randomEnemies:1>, memberikan <atkDamage:2>, dan mengubah <percent:3> daripadanya menjadi [buff:shield4]; selagi [buff:shield4] kekal, serangan sentiasa kritikal dan juga mengurangkan <percent:5> HP semasa <randomEnemies:4> (sehingga <times:6> Serangan)',
  120441: 'Apabila rakan Membatu atau membeku, memulihkan {1} Tenaga',
  130411:
    'Menyerang <backEnemies>, memberikan <atkDamage:1>, peluang <percent:2> menyebabkan sasaran Membatu selama <rounds:3>; menaikkan Ketepatan semua rakan sebanyak <percent:4> selama <rounds:5>',
  150311:
    'Menyerang <randomEnemies:1>, memberikan <atkDamage:2>, peluang <percent:3> menyebabkan sasaran Pengsan selama <rounds:4>; membakar sasaran: <atkDamage:5> setiap pusingan selama <rounds:6>',
  150431:
    'Memberikan kerosakan <percent:1> lebih tinggi kepada sasaran yang Membatu; <basicAttackBecomes>: menyerang <backEnemies>, memberikan <atkDamage:2>, peluang <percent:3> menyebabkan sasaran Membatu selama <rounds:4>',
  210211:
    'Menyerang <backEnemies>, memberikan <percent:1> Kerosakan Serangan, menaikkan Pengurangan Kerosakan sebanyak <percent:2> selama <rounds:3>',
  130311:
    'Menyerang <frontEnemies>, memberikan <atkDamage:1>, peluang <percent:2> membekukan sasaran selama <rounds:3>, memulihkan HP <weakestAllies:4> sebanyak <percent:5> Serangan',
  210442:
    'Apabila HP sendiri buat kali pertama jatuh di bawah <percent:1>, menaikkan Pertahanan semua rakan sebanyak <percent:2> selama <rounds:3>',
  210511:
    'Menyerang <randomEnemies:1>, memberikan <atkDamage:2>, menaikkan Sekat sebanyak <percent:3>; menurunkan Pertahanan sasaran sebanyak <percent:4> dan Sekatnya sebanyak <percent:5>, memberikan <percent:6> kerosakan Bakar setiap pusingan selama <rounds:7>, dan mengenakan 1 lapis [buff:deathMark]',
  210611:
    'Menyerang <backEnemies> sebanyak {1} kali, setiap serangan memberikan <atkDamage:2>; yang pertama mempunyai peluang <percent:3> mengenakan [buff:taunt] selama <rounds:4>; menaikkan Pengurangan Kerosakan sebanyak <percent:5> selama <rounds:6>',
  210641:
    'Dalam <rounds:1> pertama, memulihkan HP sendiri sebanyak <percent:2> Serangan pada akhir setiap pusingan; selepas <rounds:3>, membuang semua kesan kawalan daripada diri sendiri, menaikkan Kerosakan Crit sebanyak <percent:4>, dan mendapat [buff:fury]',
  220711:
    'Kilat melompat di antara <randomEnemies:1>: yang pertama menerima <atkDamage:2> (peluang <percent:3> Pengsan selama <rounds:4>), yang kedua <atkDamage:5> (<percent:6>, <rounds:7>), yang ketiga <atkDamage:8> (<percent:9>, <rounds:10>), dan yang keempat <atkDamage:11>',
  220811:
    'Menyerang <randomEnemies:1>, memberikan <atkDamage:2>; peluang <percent:3> mengenakan [buff:polymorph] pada sasaran pertama{4, plural, =0 {} other { dan <percent:4> pada sasaran kedua}}{5, plural, =0 {} other {; mendapat # lapis [buff:inversion]}}',
  220841:
    'Menggunakan [buff:inversion]: <stacks:2> apabila HP sendiri buat kali pertama jatuh di bawah <percent:1>, untuk bertukar HP dengan <strongestEnemies:3> (sehingga <times:4> Serangan); <stacks:5> apabila terkena kesan kawalan, untuk memindahkannya kepada <randomEnemies:6>; <stacks:7> untuk membuang kesan buruk lain',
  230321:
    '<basicAttackBecomes>: memberikan kerosakan <percent:1> lebih tinggi, memulihkan HP <randomAllies:2> sebanyak <percent:3> Serangan setiap pusingan selama <rounds:4>',
  250711:
    'Menyerang <randomOrFrontEnemies:1>, memberikan <atkDamage:2>, menaikkan Serangan sebanyak <percent:3> selama <rounds:4>',
  350341:
    'Pada awal pertempuran, menaikkan kerosakan <backAllies> kepada sasaran terbakar sebanyak <percent:1> selama <rounds:2>',
  610211:
    'Menyerang <enemies>, memberikan <atkDamage:1>, mengenakan 1 lapis [buff:critMark]{3, plural, =0 {} other {; peluang <percent:3> mengenakan satu lagi yang memberikan <percent:4> Kerosakan Serangan}}; menaikkan Imuniti Kawalan sebanyak <percent:5> selama <rounds:6>',
  650211:
    'Mengumpulkan cahaya, lalu pada awal pusingan berikutnya menyerang <enemies>, memberikan <atkDamage:1>; menaikkan Serangan sebanyak <percent:2> selama <rounds:3> dan Ketepatan sebanyak <percent:4> selama <rounds:5>, serta mendapat <stacks:6> [buff:lightArrow] selama <rounds:7>',
};
