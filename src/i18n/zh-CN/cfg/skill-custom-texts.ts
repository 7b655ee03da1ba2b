/*
 * Hand-written Chinese descriptions for skills, keyed by skill id. Each text mixes three
 * notations: angle-bracket tags name a phrase and usually the argument that fills it, braces
 * insert or test an argument directly, and square-bracket tags refer to buffs. Shared wording such
 * as hero groups and damage lives in the phrases, so a change there reaches every skill text that
 * uses the tag.
 */
import type * as english from '@/i18n/en-US/cfg/skill-custom-texts';

/**
 * With argument 1 equal to 3, <randomEnemies:1> reads 随机3名敌方英雄, and with 6 or -1 it reads 全部敌方英雄.
 * In 250711, <randomOrFrontEnemies:1> also accepts 0, which means the whole front row. Argument
 * numbers select skill values, so keep them when rewording: 111211 goes from 4 to 6. Plural blocks
 * hide optional clauses: in 220811, argument 4 equal to 0 drops the second-target clause, and in
 * 610211, argument 3 equal to 0 drops the extra mark together with argument 4. JavaScript
 * enumerates integer keys in ascending order, so writing 250741 before 250711 has no effect.
 */
export const customTexts: typeof english.customTexts = {
  10100:
    '对<randomEnemies:1>，造成<trueDamage:2>，每回合造成{3}点流血伤害，持续<rounds:4>，增加<randomAllies:5>对流血目标<percent:6>伤害加成<rounds:7>',
  110631: '当己方英雄死亡，使自身伤害减免提升<percent:1>',
  110811:
    '对<weakestEnemies:1>，造成<atkDamage:2>，有<percent:3>概率造成额外<percent:4>伤害，恢复自身<percent:5>攻击等量生命',
  110841:
    '<basicAttackBecomes>，对<weakestEnemies:1>，造成<atkDamage:2>，有<percent:3>概率造成额外<percent:4>伤害',
  111041:
    '每<blocks:1>，解除自身所有控制，对<randomEnemies:2>，造成自身生命上限<percent:3>伤害（最高不超过自身攻击的<times:4>），恢复自身<percent:5>伤害等量生命值',
  111111:
    '对<randomEnemies:1>，造成<atkDamage:2>，获得<percent:3>伤害等量的[buff:shield4]，自身施放能量技能时，若存在[buff:shield4]，则本次攻击必定暴击，额外对<randomEnemies:4>造成其当前生命值<percent:5>等量伤害（最高不超过<times:6>攻击力）',
  111211:
    '对<frontEnemies>，造成<atkDamage:1>，提升自身<percent:2>减伤和<percent:3>攻击<rounds:4>，给<allies>施加[buff:protect]<rounds:6>',
  120411:
    '对<randomEnemies:1>，造成<atkDamage:2>，每回合额外造成<percent:3>中毒伤害，持续<rounds:4>，有<percent:5>概率使目标石化<rounds:6>，<percent:7>概率使目标冰冻<rounds:8>',
  120441: '友军被石化或冰冻时，获得{1}点能量',
  130411:
    '对<backEnemies>，造成<atkDamage:1>，有<percent:2>概率使目标石化<rounds:3>，提升己方全体<percent:4>命中<rounds:5>',
  130511:
    '对<randomEnemies:1>，造成<atkDamage:2>，有<percent:3>概率清除目标身上<buffs:4>，放置一个灵魂提灯持续<rounds:5>',
  130531: '每回合结束时，对<randomEnemies:1>，有<percent:2>概率减少{3}点能量',
  140441:
    '当生命低于<percent:1>时，对<randomBackEnemies:2>造成<percent:3>的中毒伤害，持续<rounds:4>。（只触发一次）',
  150311:
    '对<randomEnemies:1>，造成<atkDamage:2>，有<percent:3>概率使目标眩晕<rounds:4>，并点燃目标，每回合造成<atkDamage:5>，持续<rounds:6>',
  150431:
    '对石化目标伤害提升<percent:1>，<basicAttackBecomes>，对<backEnemies>，造成<atkDamage:2>，有<percent:3>概率使目标石化<rounds:4>',
  150531:
    '场上有英雄死亡时，对<enemies>，造成命中降低<percent:1>持续<rounds:2>，使自身有<percent:3>概率获得1层[buff:soulStand]',
  210211: '对<backEnemies>，造成<percent:1>攻击伤害，提升自身<percent:2>伤害减免<rounds:3>',
  210442: '生命首次低于<percent:1>时，提升己方全体<percent:2>防御<rounds:3>',
  210511:
    '对<randomEnemies:1>，造成<atkDamage:2>，增加自身<percent:3>格挡，减少目标<percent:4>防御和<percent:5>格挡，每回合额外造成<percent:6>燃烧伤害，持续<rounds:7>，对目标附加1层[buff:deathMark]',
  210611:
    '对<backEnemies>进行{1}次攻击，每次攻击造成<atkDamage:2>，第一次攻击有<percent:3>概率施加[buff:taunt]，持续<rounds:4>；增加自身<percent:5>全伤害减免持续<rounds:6>',
  210641:
    '前<rounds:1>，每回合结束时，恢复自身<percent:2>攻击力等量生命；第<rounds:3>，解除自身控制效果，增加自身<percent:4>暴击伤害，获得[buff:fury]',
  220711:
    '对<randomEnemies:1>释放连锁闪电，依次造成伤害：首个目标受到<atkDamage:2>，有<percent:3>概率眩晕<rounds:4>；第二个受到<atkDamage:5>，有<percent:6>概率眩晕<rounds:7>；第三个受到<atkDamage:8>，有<percent:9>概率眩晕<rounds:10>；第四个受到<atkDamage:11>',
  220811:
    '对<randomEnemies:1>，造成<atkDamage:2>，有<percent:3>概率对首个目标施加[buff:polymorph]{4, plural, =0 {} other {，有<percent:4>概率对第二个目标施加[buff:polymorph]}}{5, plural, =0 {} other {，获得<stacks:5>[buff:inversion]}}',
  220841:
    '生命首次低于<percent:1>时，消耗<stacks:2>[buff:inversion]，与<strongestEnemies:3>交换生命值（最高不超过自身攻击的<times:4>）；受到控制时，消耗<stacks:5>，将控制转移给<randomEnemies:6>；受到其他负面效果时，消耗<stacks:7>将其解除',
  230321:
    '普通攻击伤害提升<percent:1>，并使<randomAllies:2>每回合恢复<percent:3>攻击等量生命，持续<rounds:4>',
  250741: '<basicAttackBecomes>，对<randomEnemies:1>，造成<atkDamage:2>，并获得{3}点能量',
  250711: '对<randomOrFrontEnemies:1>，造成<atkDamage:2>，提升自身<percent:3>攻击<rounds:4>',
  350341: '战斗开始时，增加<backAllies>对燃烧目标<percent:1>伤害加成<rounds:2>',
  610211:
    '对<enemies>，造成<atkDamage:1>，附加1层[buff:critMark]{3, plural, =0 {} other {，有<percent:3>概率再附加1层<percent:4>攻击伤害的[buff:critMark]}}，提升自身<percent:5>免控率<rounds:6>',
  650211:
    '凝聚光芒，于下回合开始时对<enemies>造成<atkDamage:1>，提升自身<percent:2>攻击<rounds:3>和<percent:4>命中<rounds:5>，获得<stacks:6>[buff:lightArrow]<rounds:7>',
};
