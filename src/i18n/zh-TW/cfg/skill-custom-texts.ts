/*
 * Holds hand-written Traditional Chinese descriptions for skills, keyed by skill id. The sentences
 * mix three notations: angle-bracket slots such as <atkDamage:2>, brace placeholders such as {3},
 * and square-bracket tags such as [buff:taunt]. Many slot names match keys of the phrases table,
 * which holds the wording, while the number after the colon selects the argument. Slots without a
 * number, such as <enemies>, take no argument of their own.
 */
import type * as english from '@/i18n/en-US/cfg/skill-custom-texts';

/**
 * Numbers identify arguments, not reading order, so keep them when moving clauses; 111211 goes
 * from 4 to 6, showing that gaps occur. By the phrases table, <randomEnemies:1> with 3 reads
 * 隨機3名敵方英雄, and with 6 reads 全部敵方英雄. Plural blocks remove whole clauses: in 220811 a 0 for
 * argument 4 drops the second target and a 0 for argument 5 drops the inversion stacks. The
 * leading comma sits inside each block, so no stray punctuation remains. In 610211 argument 3 also
 * decides whether argument 4 is shown.
 */
export const customTexts: typeof english.customTexts = {
  10100:
    '對<randomEnemies:1>，造成<trueDamage:2>，每回合造成{3}點流血傷害，持續<rounds:4>，增加<randomAllies:5>對流血目標<percent:6>傷害加成<rounds:7>',
  110631: '當我方英雄死亡，使自身傷害減免提升<percent:1>',
  110811:
    '對<weakestEnemies:1>，造成<atkDamage:2>，有<percent:3>機率造成額外<percent:4>傷害，恢復自身<percent:5>攻擊等量生命',
  110841:
    '<basicAttackBecomes>，對<weakestEnemies:1>，造成<atkDamage:2>，有<percent:3>機率造成額外<percent:4>傷害',
  111041:
    '每<blocks:1>，解除自身所有控制，對<randomEnemies:2>，造成自身生命上限<percent:3>傷害（最高不超過自身攻擊的<times:4>），恢復自身<percent:5>傷害等量生命值',
  111111:
    '對<randomEnemies:1>，造成<atkDamage:2>，獲得<percent:3>傷害等量的[buff:shield4]，自身施放主動技能時，若存在[buff:shield4]，則本次攻擊必定暴擊，額外對<randomEnemies:4>造成其當前生命值<percent:5>等量傷害（最高不超過<times:6>攻擊力）',
  111211:
    '對<frontEnemies>，造成<atkDamage:1>，提升自身<percent:2>減傷和<percent:3>攻擊<rounds:4>，給<allies>施加[buff:protect]<rounds:6>',
  120411:
    '對<randomEnemies:1>，造成<atkDamage:2>，每回合額外造成<percent:3>中毒傷害，持續<rounds:4>，有<percent:5>機率使目標石化<rounds:6>，<percent:7>機率使目標冰凍<rounds:8>',
  120441: '友軍被石化或冰凍時，獲得{1}點能量',
  130411:
    '對<backEnemies>，造成<atkDamage:1>，有<percent:2>機率使目標石化<rounds:3>，提升我方全體<percent:4>命中<rounds:5>',
  130511:
    '對<randomEnemies:1>，造成<atkDamage:2>，有<percent:3>機率清除目標身上<buffs:4>，放置一個靈魂提燈持續<rounds:5>',
  130531: '每回合結束時，對<randomEnemies:1>，有<percent:2>機率減少{3}點能量',
  140441:
    '當生命低於<percent:1>時，對<randomBackEnemies:2>造成<percent:3>的中毒傷害，持續<rounds:4>。（只觸發一次）',
  150311:
    '對<randomEnemies:1>，造成<atkDamage:2>，有<percent:3>機率使目標暈眩<rounds:4>，並點燃目標，每回合造成<atkDamage:5>，持續<rounds:6>',
  150431:
    '對石化目標傷害提升<percent:1>，<basicAttackBecomes>，對<backEnemies>，造成<atkDamage:2>，有<percent:3>機率使目標石化<rounds:4>',
  150531:
    '場上有英雄死亡時，對<enemies>，造成命中降低<percent:1>持續<rounds:2>，使自身有<percent:3>機率獲得1層[buff:soulStand]',
  210211: '對<backEnemies>，造成<percent:1>攻擊傷害，提升自身<percent:2>傷害減免<rounds:3>',
  210442: '生命首次低於<percent:1>時，提升我方全體<percent:2>防禦<rounds:3>',
  210511:
    '對<randomEnemies:1>，造成<atkDamage:2>，增加自身<percent:3>格擋，減少目標<percent:4>防禦和<percent:5>格擋，每回合額外造成<percent:6>燃燒傷害，持續<rounds:7>，對目標附加1層[buff:deathMark]',
  210611:
    '對<backEnemies>進行{1}次攻擊，每次攻擊造成<atkDamage:2>，第一次攻擊有<percent:3>機率施加[buff:taunt]，持續<rounds:4>；增加自身<percent:5>全傷害減免持續<rounds:6>',
  210641:
    '前<rounds:1>，每回合結束時，恢復自身<percent:2>攻擊力等量生命；第<rounds:3>，解除自身控制效果，增加自身<percent:4>暴擊傷害，獲得[buff:fury]',
  220711:
    '對<randomEnemies:1>釋放連鎖閃電，依次造成傷害：首個目標受到<atkDamage:2>，有<percent:3>機率暈眩<rounds:4>；第二個受到<atkDamage:5>，有<percent:6>機率暈眩<rounds:7>；第三個受到<atkDamage:8>，有<percent:9>機率暈眩<rounds:10>；第四個受到<atkDamage:11>',
  220811:
    '對<randomEnemies:1>，造成<atkDamage:2>，有<percent:3>機率對首個目標施加[buff:polymorph]{4, plural, =0 {} other {，有<percent:4>機率對第二個目標施加[buff:polymorph]}}{5, plural, =0 {} other {，獲得<stacks:5>[buff:inversion]}}',
  220841:
    '生命首次低於<percent:1>時，消耗<stacks:2>[buff:inversion]，與<strongestEnemies:3>交換生命值（最高不超過自身攻擊的<times:4>）；受到控制時，消耗<stacks:5>，將控制轉移給<randomEnemies:6>；受到其他負面效果時，消耗<stacks:7>將其解除',
  230321:
    '普通攻擊傷害提升<percent:1>，並使<randomAllies:2>每回合恢復<percent:3>攻擊等量生命，持續<rounds:4>',
  250741: '<basicAttackBecomes>，對<randomEnemies:1>，造成<atkDamage:2>，並獲得{3}點能量',
  250711: '對<randomOrFrontEnemies:1>，造成<atkDamage:2>，提升自身<percent:3>攻擊<rounds:4>',
  350341: '戰鬥開始時，增加<backAllies>對燃燒目標<percent:1>傷害加成<rounds:2>',
  610211:
    '對<enemies>，造成<atkDamage:1>，附加1層[buff:critMark]{3, plural, =0 {} other {，有<percent:3>機率再附加1層<percent:4>攻擊傷害的[buff:critMark]}}，提升自身<percent:5>免控率<rounds:6>',
  650211:
    '凝聚光芒，於下回合開始時對<enemies>造成<atkDamage:1>，提升自身<percent:2>攻擊<rounds:3>和<percent:4>命中<rounds:5>，獲得<stacks:6>[buff:lightArrow]<rounds:7>',
};
