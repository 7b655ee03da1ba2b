import { namesById } from '@/i18n-shared/text-tables';

/**
 * Skill descriptions that are written by hand, because the generated ones would be unclear. Each key is the id of the
 * skill's lowest level. Other languages must translate these descriptions and can add more.
 */
export const customTexts = namesById({
  10100:
    'Deals <trueDamage:2> to <randomEnemies:1>, and deals {3} Bleed DMG each round for <rounds:4>; increases the DMG dealt by <randomAllies:5> to Bleeding targets by <percent:6> for <rounds:7>',
  110811:
    'Deals <atkDamage:2> to <weakestEnemies:1> (<percent:3> chance of <percent:4> extra DMG); heals itself for <percent:5> ATK',
  110841:
    '<basicAttackBecomes>: deals <atkDamage:2> to <weakestEnemies:1> (<percent:3> chance of <percent:4> extra DMG)',
  111111:
    'Deals <atkDamage:2> to <randomEnemies:1>, and turns <percent:3> of it into a [buff:shield4]; while a [buff:shield4] stands, the attack always CRITs and also takes <percent:5> of the current HP of <randomEnemies:4> (up to <times:6> ATK)',
  120441: 'When an ally is Petrified or Frozen, gains {1} Energy',
  130411:
    'Deals <atkDamage:1> to <backEnemies>; has a <percent:2> chance to Petrify the target for <rounds:3>; increases the Precision of all allies by <percent:4> for <rounds:5>',
  150311:
    'Deals <atkDamage:2> to <randomEnemies:1>; has a <percent:3> chance to Stun the target for <rounds:4>; sets the target on fire for <atkDamage:5> each round for <rounds:6>',
  150431:
    'Deals <percent:1> more DMG to Petrified targets; <basicAttackBecomes>: deals <atkDamage:2> to <backEnemies>; has a <percent:3> chance to Petrify the target for <rounds:4>',
  210211:
    'Deals <percent:1> ATK DMG to <backEnemies>; increases own DMG Reduction by <percent:2> for <rounds:3>',
  210442:
    'When own HP first falls below <percent:1>, increases the DEF of all allies by <percent:2> for <rounds:3>',
  210511:
    "Deals <atkDamage:2> to <randomEnemies:1>, and increases own Block Rate by <percent:3>; reduces the target's DEF by <percent:4> and Block Rate by <percent:5>, deals <percent:6> Burn DMG each round for <rounds:7>, and applies 1 layer of [buff:deathMark]",
  210611:
    'Attacks <backEnemies> {1} times, dealing <atkDamage:2> with each attack; the first attack has a <percent:3> chance to apply [buff:taunt] for <rounds:4>; increases own DMG Reduction by <percent:5> for <rounds:6>',
  210641:
    'In the first <rounds:1>, heals itself for <percent:2> ATK at the end of each round; after <rounds:3>, removes all control effects from itself, increases own CRIT DMG by <percent:4>, and gains [buff:fury]',
  220711:
    'Lightning leaps through <randomEnemies:1>: the first takes <atkDamage:2> (<percent:3> chance to be Stunned for <rounds:4>), the second <atkDamage:5> (<percent:6> chance, <rounds:7>), the third <atkDamage:8> (<percent:9> chance, <rounds:10>), and the fourth <atkDamage:11>',
  220811:
    'Deals <atkDamage:2> to <randomEnemies:1>; has a <percent:3> chance to apply [buff:polymorph] to the first target{4, plural, =0 {} other { and a <percent:4> chance to apply it to the second}}{5, plural, =0 {} one {; gains # layer of [buff:inversion]} other {; gains # layers of [buff:inversion]}}',
  220841:
    'Spends [buff:inversion]: <stacks:2> when own HP first falls below <percent:1>, to swap HP with <strongestEnemies:3> (up to <times:4> ATK); <stacks:5> when hit by a control effect, to pass it on to <randomEnemies:6>; <stacks:7> to cast off another debuff',
  230321:
    '<basicAttackBecomes>: deals <percent:1> more DMG, and heals <randomAllies:2> for <percent:3> ATK each round for <rounds:4>',
  250711: 'Deals <atkDamage:2> to <randomOrFrontEnemies:1>; increases own ATK by <percent:3> for <rounds:4>',
  610211:
    'Deals <atkDamage:1> to <enemies>, and applies 1 layer of [buff:critMark]{3, plural, =0 {} other {; has a <percent:3> chance to apply another layer that deals <percent:4> ATK DMG}}; increases own Control Immunity by <percent:5> for <rounds:6>',
  650211:
    'Gathers light, and at the start of the next round looses it for <atkDamage:1> at <enemies>; increases own ATK by <percent:2> for <rounds:3> and Precision by <percent:4> for <rounds:5>, and gains <stacks:6> of [buff:lightArrow] for <rounds:7>',
});
