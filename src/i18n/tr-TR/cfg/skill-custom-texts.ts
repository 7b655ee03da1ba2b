/*
 * Holds Turkish skill descriptions keyed by numeric id, written as templates rather than finished
 * prose. Angle-bracket tags such as <percent:3> and bare slots such as {3} stand for values
 * supplied from outside the table, [buff:...] points to a buff by key, and plural blocks choose a
 * clause by number. The number in a tag says which value it takes, not where it stands, so Turkish
 * word order is free to differ from the value order. There is no logic here: a text is looked up
 * by id and filled in elsewhere. The English table is imported as a type only, so the import
 * leaves nothing at run time.
 */
import type * as english from '@/i18n/en-US/cfg/skill-custom-texts';

/**
 * Keep tag numbers when rewording. In 10100 <rounds:7> stands before <percent:6> because the
 * duration comes first in Turkish; renumbering by position would swap the values. 120421 uses
 * <percent:2> twice, so one value gives both the enemy's loss and the caster's gain. Tags ending
 * in .first open a text, while .dat sits where the verb needs a dative, so moving a tag can
 * require another form. In 220811 a value 4 of 0 selects the empty branch and drops the
 * second-target clause. Its comma lies inside the other branch, so no stray comma remains; the
 * leading space in 610211 works likewise.
 */
export const customTexts: typeof english.customTexts = {
  10100:
    '<randomEnemies.first:1> <trueDamage:2> verir; <rounds:4> boyunca her tur {3} kanama hasarı verir; kanayan hedeflere <randomAllies:5> tarafından verilen hasarı <rounds:7> boyunca <percent:6> artırır',
  20001: '<enemies.first:1> <atkDamage:2> verir',
  110811:
    '<weakestEnemies.first:1> <atkDamage:2> verir, <percent:3> ihtimalle ek <percent:4> hasar verir; saldırının <percent:5> kadarı can yeniler',
  110841:
    '<basicAttackBecomes> <weakestEnemies.dat:1> <atkDamage:2> verir, <percent:3> ihtimalle ek <percent:4> hasar verir',
  111041:
    'Her <blocks:1> sonrasında tüm kontrol etkilerini giderir ve <randomEnemies.dat:2> maksimum canın <percent:3> kadarı hasar verir (saldırının <times:4> katıyla sınırlı); verilen hasarın <percent:5> kadarı can yeniler',
  111111:
    '<randomEnemies.first:1> <atkDamage:2> verir ve bunun <percent:3> kadarını [buff:shield4] olarak alır; [buff:shield4] sürerken saldırı her zaman kritiktir ve <randomEnemies:4> hedefinden mevcut canın <percent:5> kadarını da alır (saldırının <times:6> katıyla sınırlı)',
  120421:
    '<basicAttackBecomes> <frontEnemies.dat> <atkDamage:1> verir; <rounds:3> boyunca hedefin saldırısını <percent:2> azaltır ve kendi saldırısını <percent:2> artırır',
  120441:
    'Bir müttefik taşlaştığında veya donduğunda {1, plural, one {# enerji puanı} other {# enerji puanı}} kazanır',
  130411:
    '<backEnemies.first> <atkDamage:1> verir, <percent:2> ihtimalle hedefi <rounds:3> boyunca taşlaştırır; tüm müttefiklerin isabetini <rounds:5> boyunca <percent:4> artırır',
  130511:
    '<randomEnemies.first:1> <atkDamage:2> verir; <percent:3> ihtimalle hedeften <buffs:4> giderir ve <rounds:5> boyunca bir Ruh Feneri yerleştirir',
  150311:
    '<randomEnemies.first:1> <atkDamage:2> verir, <percent:3> ihtimalle hedefi <rounds:4> boyunca sersemletir; hedefi yakar: <rounds:6> boyunca her tur <atkDamage:5>',
  150431:
    'Taşlaşmış hedeflere <percent:1> daha fazla hasar verir; <basicAttackBecomes> <backEnemies.dat> <atkDamage:2> verir, <percent:3> ihtimalle hedefi <rounds:4> boyunca taşlaştırır',
  150511:
    '<randomEnemies.first:1> <atkDamage:2> verir, hedeflerin saldırısını <rounds:4> boyunca <percent:3> azaltır ve <rounds:5> boyunca [buff:soulHarm] uygular',
  210211:
    '<backEnemies.first> <percent:1> saldırı hasarı verir, kendi hasar azaltmasını <rounds:3> boyunca <percent:2> artırır',
  210442:
    'Kendi canı ilk kez <percent:1> altına düştüğünde tüm müttefiklerin savunmasını <rounds:3> boyunca <percent:2> artırır',
  210511:
    '<randomEnemies.first:1> <atkDamage:2> verir ve kendi blok oranını <percent:3> artırır; hedefin savunmasını <percent:4>, blok oranını <percent:5> azaltır, <rounds:7> boyunca her tur <percent:6> yanma hasarı verir ve 1 yığın [buff:deathMark] uygular',
  210611:
    '<backEnemies.first> {1} kez saldırır, her saldırı <atkDamage:2> verir; ilki <percent:3> ihtimalle <rounds:4> boyunca [buff:taunt] uygular; kendi hasar azaltmasını <rounds:6> boyunca <percent:5> artırır',
  210641:
    'İlk <rounds:1> içinde her tur sonunda saldırının <percent:2> kadarı can yeniler; <rounds:3> sonra kendinden tüm kontrol etkilerini giderir, kendi kritik hasarını <percent:4> artırır ve [buff:fury] kazanır',
  220711:
    'Şimşek <randomEnemies:1> arasında sıçrar: ilki <atkDamage:2> alır (<percent:3> ihtimalle <rounds:4> sersemler), ikincisi <atkDamage:5> (<percent:6>, <rounds:7>), üçüncüsü <atkDamage:8> (<percent:9>, <rounds:10>) ve dördüncüsü <atkDamage:11>',
  220811:
    '<randomEnemies.first:1> <atkDamage:2> verir; <percent:3> ihtimalle ilk hedefe [buff:polymorph] uygular{4, plural, =0 {} other {, <percent:4> ihtimalle ikincisine de}}{5, plural, =0 {} other {; # yığın [buff:inversion] kazanır}}',
  220841:
    '[buff:inversion] harcar: kendi canı ilk kez <percent:1> altına düştüğünde <stacks:2> ile canını <strongestEnemies:3> ile değiştirir (saldırının <times:4> katıyla sınırlı); bir kontrol etkisine uğradığında <stacks:5> ile onu <randomEnemies.dat:6> aktarır; <stacks:7> ile başka bir debuff atar',
  230321:
    '<basicAttackBecomes> <percent:1> daha fazla hasar verir ve <randomAllies.dat:2> <rounds:4> boyunca her tur saldırının <percent:3> kadarı can kazandırır',
  250711:
    '<randomOrFrontEnemies.first:1> <atkDamage:2> verir, kendi saldırısını <rounds:4> boyunca <percent:3> artırır',
  610211:
    '<enemies.first> <atkDamage:1> verir; 1 [buff:critMark] ekler{3, plural, =0 {} other { ve <percent:3> ihtimalle <percent:4> saldırı hasarı veren ek bir [buff:critMark] ekler}}; kendi kitle kontrolü bağışıklığını <rounds:6> boyunca <percent:5> artırır',
  650211:
    'Işık toplar, sonraki turun başında <enemies.dat> <atkDamage:1> verir; kendi saldırısını <rounds:3> boyunca <percent:2>, isabetini <rounds:5> boyunca <percent:4> artırır ve <rounds:7> boyunca <stacks:6> [buff:lightArrow] kazanır',
  650231: 'Normal saldırı yapıldığında <rounds:2> boyunca {1} yığın [buff:lightArrow] kazanır',
};
