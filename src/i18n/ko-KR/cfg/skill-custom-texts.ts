/*
 * Holds complete Korean sentences for single skills, keyed by number, as an alternative to the
 * sentences that skill-clauses.ts puts together from parts. Each text mixes fixed Korean with tags
 * and numbered placeholders that are filled in later. Many tag names, such as randomEnemies,
 * atkDamage and stacks, are entries of phrases.ts, so renaming a phrase there affects these texts
 * too. Nothing here passes through the helpers of skill-clauses.ts, so verb endings, particles and
 * periods have to be typed in full.
 */
import type * as english from '@/i18n/en-US/cfg/skill-custom-texts';

/**
 * The number in a tag selects a value and is independent of word order: 230321 mentions <rounds:4>
 * before <randomAllies:2>. Keep the numbers when moving words around. Optional sentences sit in
 * plural blocks: in 220811, a fourth value of 0 yields nothing, while 30 adds the sentence about a
 * second target. The space before such a sentence belongs inside the braces, or the text would
 * keep a stray space when the sentence is absent. Particles follow the filled-in word: "를" after
 * <atkDamage:2>, which ends in "피해", but "을" after <stacks:5>, which ends in "중첩".
 */
export const customTexts: typeof english.customTexts = {
  10100:
    '<randomEnemies:1>에게 <trueDamage:2>를 입히고, 매 라운드 {3}의 출혈 피해를 <rounds:4> 동안 입힙니다. <randomAllies:5>의 출혈 대상에 대한 피해 보너스를 <percent:6>만큼 <rounds:7> 동안 증가시킵니다.',
  110811:
    '<weakestEnemies:1>에게 <atkDamage:2>를 입히고, <percent:3>의 확률로 추가 <percent:4>의 피해를 입힙니다. 자신의 생명력을 공격력의 <percent:5>만큼 회복합니다.',
  110841:
    '<basicAttackBecomes> <weakestEnemies:1>에게 <atkDamage:2>를 입히고, <percent:3>의 확률로 추가 <percent:4>의 피해를 입힙니다.',
  111041:
    '<blocks:1> 시 자신의 모든 제어 효과를 해제하고, <randomEnemies:2>에게 자신의 최대 생명력 <percent:3>만큼 피해를 입히며(자신 공격력의 <times:4> 초과 불가), 입힌 피해량의 <percent:5>만큼 생명력을 회복합니다.',
  111111:
    '<randomEnemies:1>에게 <atkDamage:2>를 입히고, 입힌 피해의 <percent:3>만큼 [buff:shield4]을 얻습니다. [buff:shield4]이 있는 동안 이 공격은 반드시 치명타로 적중하고, <randomEnemies:4>에게 현재 생명력의 <percent:5>만큼 추가 피해를 입힙니다(자신 공격력의 <times:6> 초과 불가).',
  111211:
    '<frontEnemies>에게 <atkDamage:1>를 입히고, 자신의 피해 감면을 <percent:2>, 공격력을 <percent:3>만큼 <rounds:4> 동안 증가시키며, <allies>에게 [buff:protect]를 <rounds:6> 동안 부여합니다.',
  120441: '아군이 석화되거나 빙결되면 자신의 분노를 {1} 회복합니다.',
  130411:
    '<backEnemies>에게 <atkDamage:1>를 입히고, <percent:2>의 확률로 대상을 <rounds:3> 동안 석화시킵니다. 아군의 명중률을 <percent:4>만큼 <rounds:5> 동안 증가시킵니다.',
  130511:
    '<randomEnemies:1>에게 <atkDamage:2>를 입히고, <percent:3>의 확률로 대상의 <buffs:4>를 제거하며, 영혼 등불을 <rounds:5> 동안 설치합니다.',
  150311:
    '<randomEnemies:1>에게 <atkDamage:2>를 입히고, <percent:3>의 확률로 대상을 <rounds:4> 동안 기절시킵니다. 대상에게 불을 붙여 매 라운드 <atkDamage:5>를 <rounds:6> 동안 입힙니다.',
  150431:
    '석화 상태의 대상에게 입히는 피해가 <percent:1>만큼 증가합니다. <basicAttackBecomes> <backEnemies>에게 <atkDamage:2>를 입히고, <percent:3>의 확률로 대상을 <rounds:4> 동안 석화시킵니다.',
  210211:
    '<backEnemies>에게 <percent:1> 공격 피해를 입히고, 자신의 피해 감면을 <percent:2>만큼 <rounds:3> 동안 증가시킵니다.',
  210442:
    '자신의 생명력이 처음으로 <percent:1> 미만이 되면 아군의 방어력을 <percent:2>만큼 <rounds:3> 동안 증가시킵니다.',
  210511:
    '<randomEnemies:1>에게 <atkDamage:2>를 입히고, 자신의 막기를 <percent:3>만큼 증가시킵니다. 대상의 방어력을 <percent:4>, 막기를 <percent:5>만큼 감소시키고, 매 라운드 <percent:6>의 화상 피해를 <rounds:7> 동안 입히며, [buff:deathMark] 1중첩을 부여합니다.',
  210611:
    '<backEnemies>을 {1}회 공격하여 공격마다 <atkDamage:2>를 입힙니다. 첫 번째 공격은 <percent:3>의 확률로 <rounds:4> 동안 [buff:taunt]합니다. 자신의 피해 감면을 <percent:5>만큼 <rounds:6> 동안 증가시킵니다.',
  210641:
    '처음 <rounds:1> 동안 매 라운드 종료 시 자신의 생명력을 공격력의 <percent:2>만큼 회복합니다. {3}라운드 종료 시 자신의 모든 제어 효과를 해제하고, 치명타 피해를 <percent:4>만큼 증가시키며, [buff:fury] 효과를 얻습니다.',
  220711:
    '<randomEnemies:1>에게 번개가 차례로 튑니다. 첫 번째 대상에게 <atkDamage:2>(<percent:3>의 확률로 <rounds:4> 기절), 두 번째 대상에게 <atkDamage:5>(<percent:6>의 확률로 <rounds:7> 기절), 세 번째 대상에게 <atkDamage:8>(<percent:9>의 확률로 <rounds:10> 기절), 네 번째 대상에게 <atkDamage:11>를 입힙니다.',
  220811:
    '<randomEnemies:1>에게 <atkDamage:2>를 입히고, <percent:3>의 확률로 첫 번째 대상에게 [buff:polymorph] 효과를 부여합니다.{4, plural, =0 {} other { <percent:4>의 확률로 두 번째 대상에게도 부여합니다.}}{5, plural, =0 {} other { [buff:inversion] <stacks:5>을 얻습니다.}}',
  220841:
    '자신의 생명력이 처음으로 <percent:1> 미만이 되면 [buff:inversion] <stacks:2>을 소모해 <strongestEnemies:3>과 생명력을 맞바꿉니다(자신 공격력의 <times:4> 초과 불가). 제어 효과를 받으면 <stacks:5>을 소모해 <randomEnemies:6>에게 넘기고, 다른 디버프 효과를 받으면 <stacks:7>을 소모해 제거합니다.',
  230321:
    '일반 공격의 피해가 <percent:1>만큼 증가하고, <rounds:4> 동안 매 라운드 <randomAllies:2>의 생명력을 공격력의 <percent:3>만큼 회복합니다.',
  250711:
    '<randomOrFrontEnemies:1>에게 <atkDamage:2>를 입히고, 자신의 공격력을 <percent:3>만큼 <rounds:4> 동안 증가시킵니다.',
  610211:
    '<enemies>에게 <atkDamage:1>를 입히고, [buff:critMark] 1중첩을 부여합니다.{3, plural, =0 {} other { <percent:3>의 확률로 <percent:4> 공격 피해를 입히는 [buff:critMark]을 1중첩 더 부여합니다.}} 자신의 제어 면역을 <percent:5>만큼 <rounds:6> 동안 증가시킵니다.',
  650211:
    '빛을 모아 다음 라운드 시작 시 <enemies>에게 쏘아 <atkDamage:1>를 입힙니다. 자신의 공격력을 <percent:2>만큼 <rounds:3> 동안, 명중률을 <percent:4>만큼 <rounds:5> 동안 증가시키고, [buff:lightArrow] <stacks:6>을 <rounds:7> 동안 얻습니다.',
};
