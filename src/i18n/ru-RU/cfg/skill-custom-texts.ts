/*
 * Holds Russian skill descriptions written out whole, keyed by number, for wording that needs more
 * than joined clauses. Tags name phrases and pass them an argument by position: with 3 as the
 * first argument, `<randomEnemies:1>` reads "3 случайным вражеским героям", and with 6 "всем
 * вражеским героям". The number is the argument's position, not its place in the sentence, so
 * 110811 uses 2 before 1 and 111211 goes from 4 to 6. Renumbering a text to look tidy would show
 * the wrong values.
 */
import type * as english from '@/i18n/en-US/cfg/skill-custom-texts';

/**
 * The suffix on a target tag must fit the verb: "наносит" takes the plain dative, "исцеляет" needs
 * `.acc` and "отнимает у" needs `.gen`. Optional parts are plurals with an empty `=0` branch: in
 * 220811, a fourth argument of 0 drops the second target. Their semicolon or "и" sits inside the
 * other branches, so nothing is left dangling. In 210611, 1 gives "1 раз", 3 gives "3 раза" and 5
 * gives "5 раз". "ед." is the same after any number, so energy needs no plural. Buff tags carry
 * their quotation marks here, as `finish` would add them.
 */
export const customTexts: typeof english.customTexts = {
  10100:
    'Наносит <randomEnemies:1> <trueDamage:2> и {3} ед. урона от кровотечения каждый раунд <during:4>; увеличивает урон <randomAllies.gen:5> по кровоточащим целям на <percent:6> на <rounds:7>',
  10400:
    'Наносит <randomEnemies:1> <trueDamage:2>; с <percent:3> шансом накладывает безмолвие на цель на <rounds:4>; восстанавливает <randomAllies:5> {6} ед. энергии',
  110111: 'Наносит <randomEnemies:1> <atkDamage:2>; с <percent:3> шансом оглушает цель на <rounds:4>',
  110811:
    'Наносит <atkDamage:2> <weakestEnemies:1>; с <percent:3> шансом наносит <percent:4> дополнительного урона; исцеляет себя на <percent:5> атаки',
  110841:
    '<basicAttackBecomes>: наносит <atkDamage:2> <weakestEnemies:1>; с <percent:3> шансом наносит <percent:4> дополнительного урона',
  111041:
    'Каждые <blocks:1> снимает с себя все эффекты контроля, контратакует и наносит <randomEnemies:2> урон в размере <percent:3> собственных макс. ОЗ (не более <times:4> от атаки), исцеляя себя на <percent:5> нанесённого урона',
  111111:
    'Наносит <randomEnemies:1> <atkDamage:2> и превращает <percent:3> этого урона в «[buff:shield4]»; пока действует «[buff:shield4]», атака всегда критическая и дополнительно отнимает у <randomEnemies.gen:4> <percent:5> текущих ОЗ (не более <times:6> от атаки)',
  111211:
    'Наносит <frontEnemies> <atkDamage:1>; увеличивает собственное снижение урона на <percent:2> и атаку на <percent:3> на <rounds:4> и накладывает эффект «[buff:protect]» на <allies.acc> на <rounds:6>',
  120441: 'Когда союзника обращают в камень или замораживают, получает {1} ед. энергии',
  130411:
    'Наносит <backEnemies> <atkDamage:1>; с <percent:2> шансом обращает цель в камень на <rounds:3>; увеличивает точность всех союзников на <percent:4> на <rounds:5>',
  130511:
    'Наносит <randomEnemies:1> <atkDamage:2>; с <percent:3> шансом снимает с цели <buffs:4> и размещает фонарь душ на <rounds:5>',
  150311:
    'Наносит <randomEnemies:1> <atkDamage:2>; с <percent:3> шансом оглушает цель на <rounds:4>; поджигает цель, нанося <atkDamage:5> каждый раунд <during:6>',
  150431:
    'Наносит окаменевшим целям на <percent:1> больше урона; <basicAttackBecomes>: наносит <backEnemies> <atkDamage:2>; с <percent:3> шансом обращает цель в камень на <rounds:4>',
  210211:
    'Наносит <backEnemies> <percent:1> урона атаки; увеличивает собственное снижение урона на <percent:2> на <rounds:3>',
  210442:
    'Когда собственные ОЗ впервые опускаются ниже <percent:1>, увеличивает защиту всех союзников на <percent:2> на <rounds:3>',
  210511:
    'Наносит <randomEnemies:1> <atkDamage:2> и увеличивает собственный блок на <percent:3>; снижает защиту цели на <percent:4> и блок на <percent:5>, наносит <percent:6> урона от горения каждый раунд <during:7> и накладывает 1 заряд «[buff:deathMark]»',
  210611:
    'Атакует <backEnemies.acc> {1, plural, one {# раз} few {# раза} many {# раз} other {# раза}}, каждый раз нанося <atkDamage:2>; первая атака с <percent:3> шансом накладывает эффект «[buff:taunt]» на <rounds:4>; увеличивает собственное снижение урона на <percent:5> на <rounds:6>',
  210641:
    'В первые <rounds:1> в конце каждого раунда исцеляет себя на <percent:2> атаки; через <rounds:3> снимает с себя все эффекты контроля, увеличивает собственный крит. урон на <percent:4> и получает эффект «[buff:fury]»',
  220711:
    'Молния поражает <randomEnemies.acc:1>: первый получает <atkDamage:2> (с <percent:3> шансом оглушён на <rounds:4>), второй — <atkDamage:5> (<percent:6>, <rounds:7>), третий — <atkDamage:8> (<percent:9>, <rounds:10>), четвёртый — <atkDamage:11>',
  220811:
    'Наносит <randomEnemies:1> <atkDamage:2>; с <percent:3> шансом накладывает эффект «[buff:polymorph]» на первую цель{4, plural, =0 {} other { и с <percent:4> шансом — на вторую}}{5, plural, =0 {} one {; получает # заряд «[buff:inversion]»} few {; получает # заряда «[buff:inversion]»} other {; получает # зарядов «[buff:inversion]»}}',
  220841:
    'Расходует «[buff:inversion]»: <stacks:2>, когда собственные ОЗ впервые опускаются ниже <percent:1>, чтобы обменять собственные ОЗ на ОЗ <strongestEnemies.gen:3> (не более <times:4> от атаки); <stacks:5> при получении эффекта контроля, чтобы перебросить его на <randomEnemies.acc:6>; <stacks:7>, чтобы сбросить другой дебафф',
  230321:
    '<basicAttackBecomes>: наносит на <percent:1> больше урона и исцеляет <randomAllies.acc:2> на <percent:3> атаки каждый раунд <during:4>',
  250711:
    'Обстреливает <randomOrFrontEnemies.acc:1>, нанося <atkDamage:2>; увеличивает собственную атаку на <percent:3> на <rounds:4>',
  610211:
    'Наносит <enemies> <atkDamage:1> и накладывает 1 заряд «[buff:critMark]»{3, plural, =0 {} other {; с <percent:3> шансом накладывает ещё один, который наносит <percent:4> урона атаки}}; увеличивает собственный иммунитет к контролю на <percent:5> на <rounds:6>',
  650211:
    'Собирает свет и в начале следующего раунда наносит им <enemies> <atkDamage:1>; увеличивает собственную атаку на <percent:2> на <rounds:3> и точность на <percent:4> на <rounds:5> и получает <stacks:6> «[buff:lightArrow]» на <rounds:7>',
};
