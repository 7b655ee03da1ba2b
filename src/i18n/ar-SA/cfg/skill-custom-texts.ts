/*
 * Provides complete Arabic sentences for individual skills, keyed by numeric id. Tags in angle
 * brackets insert an entry of the phrase book, and the number after the colon selects the skill
 * value that goes into it. Square brackets refer to other things by name, such as a buff. Numbers
 * in braces insert a value directly or choose a variant by it. The numbers identify values and not
 * positions, so a sentence may name value 2 before value 1 where Arabic word order asks for it,
 * but a tag has to keep its number when it is moved.
 */
import type * as english from '@/i18n/en-US/cfg/skill-custom-texts';

/**
 * The "لـ" before a target is written in the sentence, so the tag uses the plain form without .to;
 * using both would double the prefix. If value 1 is 2, "لـ<randomEnemies:1>" reads "لـبطلين
 * عشوائيين من الأعداء". Some parts disappear at zero: in 220811, value 4 = 0 drops the chance for
 * the second target and value 5 = 0 drops the inversion stacks, and in 610211, value 3 = 0 also
 * removes the text that contains value 4. These variants bring their own comma or space, so
 * nothing is left over when they are empty.
 */
export const customTexts: typeof english.customTexts = {
  10100:
    'تسبب <trueDamage:2> لـ<randomEnemies:1>، وتسبب {3} ضرر نزيف في كل جولة لمدة <rounds:4>، وتزيد من <randomAllies:5> مكافأة الضرر ضد الأهداف النازفة بنسبة <percent:6> لمدة <rounds:7>',
  110811:
    'تسبب <atkDamage:2> لـ<weakestEnemies:1>، مع احتمال <percent:3> لزيادة الضرر بنسبة <percent:4>، وتشفي الذات بمقدار <percent:5> من الهجوم',
  110841:
    '<basicAttackBecomes>: تسبب <atkDamage:2> لـ<weakestEnemies:1>، مع احتمال <percent:3> لزيادة الضرر بنسبة <percent:4>',
  111041:
    'كلما تم <blocks:1>، يتم إزالة جميع تأثيرات التحكم عن الذات، وتسبب ضررًا لـ<randomEnemies:2> بنسبة <percent:3> من حد الصحة الأقصى للذات (لا يتجاوز <times:4> من الهجوم)، وتستعيد صحة تعادل <percent:5> من الضرر',
  111111:
    'تسبب <atkDamage:2> لـ<randomEnemies:1>، وتحول <percent:3> من الضرر إلى [buff:shield4]، وأثناء سريان [buff:shield4] تكون الهجمة ضربة حرجة دائمًا وتنتزع أيضًا <percent:5> من الصحة الحالية لدى <randomEnemies:4> (لا يتجاوز <times:6> من الهجوم)',
  120441: 'عند تحجر أحد الحلفاء أو تجمده، تمنح الذات {1} من الطاقة',
  130411:
    'تسبب <atkDamage:1> لـ<backEnemies>، مع احتمال <percent:2> لتحجير الهدف لمدة <rounds:3>، وتزيد دقة جميع الحلفاء بنسبة <percent:4> لمدة <rounds:5>',
  150311:
    'تسبب <atkDamage:2> لـ<randomEnemies:1>، مع احتمال <percent:3> لصعق الهدف لمدة <rounds:4>، وتحرق الهدف مسببة <atkDamage:5> في كل جولة لمدة <rounds:6>',
  150431:
    'تزيد الضرر بنسبة <percent:1> ضد الأهداف المتحجرة، و<basicAttackBecomes>: تسبب <atkDamage:2> لـ<backEnemies>، مع احتمال <percent:3> لتحجير الهدف لمدة <rounds:4>',
  150511:
    'تسبب <atkDamage:2> لـ<randomEnemies:1>، وتقلل هجوم الهدف بنسبة <percent:3> لمدة <rounds:4>، وتطبق [buff:soulHarm] لمدة <rounds:5>',
  210211:
    'تسبب ضرر هجوم بنسبة <percent:1> لـ<backEnemies>، وتزيد تخفيض الضرر للذات بنسبة <percent:2> لمدة <rounds:3>',
  210442:
    'عند انخفاض صحة الذات لأول مرة عن <percent:1>، تزيد دفاع جميع الحلفاء بنسبة <percent:2> لمدة <rounds:3>',
  210511:
    'تسبب <atkDamage:2> لـ<randomEnemies:1>، وتزيد معدل صد الذات بنسبة <percent:3>، وتقلل دفاع الهدف بنسبة <percent:4> ومعدل صده بنسبة <percent:5>، وتسبب ضرر حرق بنسبة <percent:6> في كل جولة لمدة <rounds:7>، وتطبق طبقة واحدة من [buff:deathMark]',
  210611:
    'تهاجم <backEnemies> {1, plural, =1 {مرة واحدة} =2 {مرتين} few {# مرات} other {# مرة}}، وتسبب كل هجمة <atkDamage:2>، مع احتمال <percent:3> في الهجمة الأولى لتطبيق [buff:taunt] لمدة <rounds:4>، وتزيد تخفيض الضرر للذات بنسبة <percent:5> لمدة <rounds:6>',
  210641:
    'خلال أول <rounds:1>، تشفي الذات بمقدار <percent:2> من الهجوم في نهاية كل جولة، وبعد <rounds:3> تزيل جميع تأثيرات التحكم عن الذات، وتزيد ضرر الضربة الحرجة للذات بنسبة <percent:4>، وتمنح الذات [buff:fury]',
  220711:
    'يقفز البرق بين <randomEnemies:1>: يتلقى الأول <atkDamage:2> (احتمال <percent:3> لصعقه لمدة <rounds:4>)، والثاني <atkDamage:5> (احتمال <percent:6>، <rounds:7>)، والثالث <atkDamage:8> (احتمال <percent:9>، <rounds:10>)، والرابع <atkDamage:11>',
  220811:
    'تسبب <atkDamage:2> لـ<randomEnemies:1>، مع احتمال <percent:3> لتطبيق [buff:polymorph] على الهدف الأول{4, plural, =0 {} other { واحتمال <percent:4> لتطبيقه على الثاني}}{5, plural, =0 {} =1 {، وتمنح الذات طبقة واحدة من [buff:inversion]} =2 {، وتمنح الذات طبقتين من [buff:inversion]} few {، وتمنح الذات # طبقات من [buff:inversion]} other {، وتمنح الذات # طبقة من [buff:inversion]}}',
  220841:
    'تستهلك [buff:inversion]: <stacks:2> عند انخفاض صحة الذات لأول مرة عن <percent:1>، لتبديل الصحة مع <strongestEnemies:3> (لا يتجاوز <times:4> من الهجوم)، و<stacks:5> عند التعرض لتأثير تحكم، لنقله إلى <randomEnemies:6>، و<stacks:7> للتخلص من تأثير سلبي آخر',
  230321:
    '<basicAttackBecomes>: تزيد الضرر بنسبة <percent:1>، ويتم شفاء <randomAllies:2> بمقدار <percent:3> من الهجوم في كل جولة لمدة <rounds:4>',
  250711: 'تسبب <atkDamage:2> لـ<randomOrFrontEnemies:1>، وتزيد هجوم الذات بنسبة <percent:3> لمدة <rounds:4>',
  610211:
    'تسبب <atkDamage:1> لـ<enemies>، وتطبق طبقة واحدة من [buff:critMark]{3, plural, =0 {} other {، مع احتمال <percent:3> لتطبيق طبقة أخرى تسبب ضرر هجوم بنسبة <percent:4>}}، وتزيد مقاومة التحكم للذات بنسبة <percent:5> لمدة <rounds:6>',
  650211:
    'تجمع الضوء، وفي بداية الجولة التالية تسبب <atkDamage:1> لـ<enemies>، وتزيد هجوم الذات بنسبة <percent:2> لمدة <rounds:3> ودقتها بنسبة <percent:4> لمدة <rounds:5>، وتمنح الذات <stacks:6> من [buff:lightArrow] لمدة <rounds:7>',
  650231: 'عند الهجوم العادي، تمنح الذات <stacks:1> من [buff:lightArrow] لمدة <rounds:2>',
};
