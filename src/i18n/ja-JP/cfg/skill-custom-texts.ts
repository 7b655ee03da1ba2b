/*
 * Supplies complete Japanese descriptions for skills whose text is written by hand, keyed by
 * number. Tags in the sentences name phrases, such as those in phrases.ts, and the number after
 * the colon says which argument the phrase receives. Plain slots in braces take an argument
 * directly. The English table contributes only its type, so the wording and word order here are
 * free to differ.
 */
import type * as english from '@/i18n/en-US/cfg/skill-custom-texts';

/**
 * Argument numbers belong to the values, not to the order of words, so keep them when moving parts
 * of a sentence; 111211 goes from 4 to 6 without using 5. In 220811 and 610211, a plural choice
 * with an empty =0 branch leaves out an optional sentence. The period that starts that sentence is
 * inside the other branch, so with 0 no stray "。" remains: in 220811, argument 4 at 0 drops the
 * second target, while 30 adds its 30% chance.
 */
export const customTexts: typeof english.customTexts = {
  10100:
    '<randomEnemies:1>に<trueDamage:2>を与え、毎ターン{3}の流血ダメージを<rounds:4>付与する。<randomAllies:5>の流血対象へのダメージが<percent:6>上昇する（<rounds:7>持続）',
  110811:
    '<weakestEnemies:1>に<atkDamage:2>を与え、<percent:3>の確率で追加<percent:4>のダメージを与える。自身のHPを攻撃力の<percent:5>分回復する',
  110841:
    '<basicAttackBecomes><weakestEnemies:1>に<atkDamage:2>を与え、<percent:3>の確率で追加<percent:4>のダメージを与える',
  111041:
    '<blocks:1>ごとに、自身のすべての制御状態を解除し、<randomEnemies:2>に自身の最大HPの<percent:3>のダメージ（自身の攻撃力の<times:4>を超えない）を与え、自身のダメージの<percent:5>分HPを回復する',
  111111:
    '<randomEnemies:1>に<atkDamage:2>を与え、そのダメージの<percent:3>分の[buff:shield4]を獲得する。[buff:shield4]がある間、この攻撃は必ず会心になり、さらに<randomEnemies:4>に現在のHPの<percent:5>のダメージを与える（自身の攻撃力の<times:6>を超えない）',
  111211:
    '<frontEnemies>に<atkDamage:1>を与え、自身のダメージ軽減を<percent:2>、攻撃を<percent:3>上昇させる（<rounds:4>持続）。<allies>に[buff:protect]を付与する（<rounds:6>持続）',
  120441: '味方が石化または凍結した時、自身の怒気を{1}回復する',
  130411:
    '<backEnemies>に<atkDamage:1>を与え、<percent:2>の確率で対象を石化させる（<rounds:3>持続）。味方の命中を<percent:4>上昇させる（<rounds:5>持続）',
  130511:
    '<randomEnemies:1>に<atkDamage:2>を与え、<percent:3>の確率で対象の<buffs:4>を解除し、魂の灯籠を設置する（<rounds:5>持続）',
  150311:
    '<randomEnemies:1>に<atkDamage:2>を与え、<percent:3>の確率で対象を眩暈状態にする（<rounds:4>持続）。さらに対象を燃やし、毎ターン<atkDamage:5>を与える（<rounds:6>持続）',
  150431:
    '石化した対象へのダメージが<percent:1>増える。<basicAttackBecomes><backEnemies>に<atkDamage:2>を与え、<percent:3>の確率で対象を石化させる（<rounds:4>持続）',
  210211:
    '<backEnemies>に<percent:1>の攻撃ダメージを与え、自身のダメージ軽減を<percent:2>上昇させる（<rounds:3>持続）',
  210442: '自身のHPが初めて<percent:1>を下回った時、味方の防御を<percent:2>上昇させる（<rounds:3>持続）',
  210511:
    '<randomEnemies:1>に<atkDamage:2>を与え、自身のガードを<percent:3>上昇させる。対象の防御を<percent:4>、ガードを<percent:5>低下させ、毎ターン<percent:6>の燃焼ダメージを与え（<rounds:7>持続）、1層の[buff:deathMark]を付与する',
  210611:
    '<backEnemies>を{1}回攻撃し、1回ごとに<atkDamage:2>を与える。最初の攻撃は<percent:3>の確率で[buff:taunt]を付与する（<rounds:4>持続）。自身のダメージ軽減を<percent:5>上昇させる（<rounds:6>持続）',
  210641:
    '最初の<rounds:1>は、毎ターン終了時に自身のHPを攻撃力の<percent:2>分回復する。{3}ターン目の終了時、自身のすべての制御状態を解除し、会心ダメージを<percent:4>上昇させ、[buff:fury]を獲得する',
  220711:
    '<randomEnemies:1>に稲妻が連鎖する。1体目に<atkDamage:2>（<percent:3>の確率で<rounds:4>眩暈）、2体目に<atkDamage:5>（<percent:6>の確率で<rounds:7>眩暈）、3体目に<atkDamage:8>（<percent:9>の確率で<rounds:10>眩暈）、4体目に<atkDamage:11>を与える',
  220811:
    '<randomEnemies:1>に<atkDamage:2>を与え、<percent:3>の確率で1体目に[buff:polymorph]を付与する{4, plural, =0 {} other {。<percent:4>の確率で2体目にも付与する}}{5, plural, =0 {} other {。<stacks:5>の[buff:inversion]を獲得する}}',
  220841:
    '自身のHPが初めて<percent:1>を下回った時、[buff:inversion]を<stacks:2>消費し、<strongestEnemies:3>とHPを入れ替える（自身の攻撃力の<times:4>を超えない）。制御効果を受けた時、<stacks:5>消費してそれを<randomEnemies:6>に移す。その他のデバフを受けた時、<stacks:7>消費してそれを解除する',
  230321:
    '通常攻撃のダメージが<percent:1>増え、毎ターン<randomAllies:2>のHPを攻撃力の<percent:3>分回復する（<rounds:4>持続）',
  250711:
    '<randomOrFrontEnemies:1>に<atkDamage:2>を与える。自身の攻撃を<percent:3>上昇させる（<rounds:4>持続）',
  610211:
    '<enemies>に<atkDamage:1>を与え、1層の[buff:critMark]を付与する{3, plural, =0 {} other {。<percent:3>の確率で、<percent:4>の攻撃ダメージを与える[buff:critMark]をもう1層付与する}}。自身の制御免疫を<percent:5>上昇させる（<rounds:6>持続）',
  650211:
    '光を集め、次のターンの開始時に<enemies>へ放って<atkDamage:1>を与える。自身の攻撃を<percent:2>上昇させ（<rounds:3>持続）、命中を<percent:4>上昇させ（<rounds:5>持続）、<stacks:6>の[buff:lightArrow]を獲得する（<rounds:7>持続）',
};
