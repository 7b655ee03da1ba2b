/*
 * Checks what buffs and other effects do in a small battle of one attacker against two defenders
 * with the same health. The fighters are built anew before each test, and effects run directly on
 * the fight instead of in full rounds, so a test fires the triggers of a round itself. Losses are
 * listed in the order caster, victim, other.
 */
import { beforeAll, beforeEach, expect, it } from 'vitest';
import { resolve } from '@/core/container';
import { attackFlat, healthFlat, speedFlat, withSource } from '@/hero/attributes/attr-delta';
import { AttributeSet } from '@/hero/attributes/attribute-set';
import { HeroConfigService } from '@/hero/tables/hero-config';
import {
  AttrSource,
  Attribute,
  BattleParty,
  BattleRoleType,
  BuffType,
  EffectType,
  TriggerTiming,
} from '@/proto-enums';
import type { SkillEffect } from '@/skills/effect-nodes';
import * as e from '@/skills/effects';
import { SkillService } from '@/skills/skill-service';
import { createWorldWithPlayer } from '../testing';
import type { Random } from '../world/random';
import { world } from '../world/world';
import { passOnCurses, removeBuffs } from './buffs';
import { runEffects } from './effects';
import { Fight } from './fight';
import { Fighter } from './fighter';
import { applyHit } from './health';

beforeAll(() => createWorldWithPlayer());

const HEALTH = 100_000;
const BASIC = 20_001;
/**
 * The id also serves as the slot, so it must stay within the six slots of a lineup.
 */
const fighter = (id: number, party: BattleParty, speed: number) =>
  new Fighter(id, party, {
    type: BattleRoleType.mob,
    cfg: resolve(HeroConfigService).cfg(110_705),
    level: 1,
    pos: id,
    attrs: new AttributeSet(
      withSource(AttrSource.base, [healthFlat(HEALTH), attackFlat(100), speedFlat(speed)]),
    ),
    skillIds: [],
  });

let caster: Fighter;
let victim: Fighter;
let other: Fighter;
let fight: Fight;
beforeEach(() => {
  caster = fighter(1, BattleParty.ATK, 100);
  victim = fighter(2, BattleParty.DEF, 60);
  other = fighter(3, BattleParty.DEF, 60);
  fight = new Fight([caster, victim, other], [], world().random);
});

/**
 * The fighter that is hit is both target and subject, so effects can refer to it either way.
 */
const contextOf = (actor: Fighter, target: Fighter) => ({ actor, target, subject: target, index: 0 });
const cast = (buff: SkillEffect) => runEffects(fight, contextOf(caster, victim), [buff]);
/**
 * The damage is given and not calculated from attributes, so the tests can expect exact losses.
 */
const dealDamage = (actor: Fighter, target: Fighter, value: number) =>
  applyHit(fight, contextOf(actor, target), 0, { value, crit: false, blocked: false }, true);
const losses = () => [caster, victim, other].map(({ health }) => HEALTH - health);

// 20 % of the victim's 100 attack is 20, so the values become 120 and 80. The speeds 100 and 60
// change places.
it.each([
  ['stolen', e.stealAttack(2, 0.2), Attribute.attack, [120, 80]],
  ['swapped', e.swapSpeed(2), Attribute.speed, [60, 100]],
])('an attribute is %s until the buff ends', (_, buff, attr, moved) => {
  const read = () => [caster.attr(attr), victim.attr(attr)];
  const before = read();
  cast(buff);
  expect(read()).toEqual(moved);
  // Only the victim's buffs are removed, yet the caster's attribute must return to its old value,
  // too.
  removeBuffs(fight, victim, victim.buffs);
  expect(read()).toEqual(before);
});

it('a weakened fighter takes 50 % more damage', () => {
  // Fixed random values make both attacks equal except for the debuff, so the factor can be
  // compared exactly. The overrides sit on a new object, which leaves the world's generator
  // unchanged.
  const random = Object.assign(Object.create(world().random) as Random, {
    chance: () => false,
    fraction: () => 0.5,
  });
  fight = new Fight([caster, victim], [], random);
  cast(e.attackDamage(1));
  const normalDamage = HEALTH - victim.health;
  cast(e.weak(2));
  // The first attack has already cost health, so the second loss is measured from here.
  const { health } = victim;
  cast(e.attackDamage(1));
  expect(health - victim.health).toBe(normalDamage * 1.5);
});

it('at the end of a round, a cobweb repeats a part of the damage once', () => {
  cast(e.cobweb(3, 15, 0.4));
  dealDamage(caster, victim, 1000);
  fight.fireTriggers(TriggerTiming.postRound, contextOf(victim, victim));
  // The first trigger adds 40 % of 1000, which makes 1400 in total. This second one must add
  // nothing.
  fight.fireTriggers(TriggerTiming.postRound, contextOf(victim, victim));
  expect(losses()).toEqual([0, 1400, 0]);
});

it('damage to the caster of a curse also hurts the cursed fighter; if this fighter dies, an ally gets the curse', () => {
  cast(e.shadowCurse(e.REST_OF_BATTLE, 0.5));
  dealDamage(other, caster, 1000);
  // The caster loses the full 1000, and the cursed victim loses half of it.
  expect(losses()).toEqual([1000, 500, 0]);
  // The victim has already lost 500, so a hit as high as its full health is sure to kill it.
  dealDamage(caster, victim, HEALTH);
  passOnCurses(fight);
  expect([victim, other].map(({ buffs }) => buffs.map(({ cfg }) => cfg.type))).toEqual([
    [],
    [BuffType.shadowCurse],
  ]);
  dealDamage(other, caster, 1000);
  // The other defender now holds the curse, so its own hit of 1000 on the caster costs it 500.
  expect(losses()[2]).toBe(500);
});

it('`shield4` adds to an earlier shield up to the maximum health, but `shield2` does not', () => {
  // Casts a shield on the caster as if a hit of `dealt` had just landed, and returns what remains
  // of each of its buffs. Shields from earlier calls stay, so the order of the calls matters.
  const shieldAfter = (dealt: number, shield: SkillEffect) => {
    const hit = { value: dealt, crit: false, blocked: false };
    runEffects(fight, { ...contextOf(caster, caster), hit }, [shield]);
    return caster.buffs.map(({ remaining }) => remaining);
  };
  expect(shieldAfter(1000, e.shield4(e.REST_OF_BATTLE, 0.5))).toEqual([500]);
  expect(shieldAfter(2000, e.shield4(e.REST_OF_BATTLE, 0.5))).toEqual([1500]);
  // The steps are 50 % of 1000 = 500, then 500 + 1000 = 1500. Here, 450,000 more would follow, but
  // the maximum health caps the shield at 100,000.
  expect(shieldAfter(9 * HEALTH, e.shield4(e.REST_OF_BATTLE, 0.5))).toEqual([HEALTH]);
  removeBuffs(fight, caster, caster.buffs);
  const [first] = shieldAfter(0, e.shield2(e.REST_OF_BATTLE, 2));
  // A single unchanged value shows that the second shield was neither added to the first nor
  // placed beside it.
  expect(shieldAfter(0, e.shield2(e.REST_OF_BATTLE, 1))).toEqual([first]);
});

it('the layer limit of a skill ignores the layers of other skills', () => {
  const layer = (id: number, most?: number) => {
    const buff = e.addAtk(e.REST_OF_BATTLE, 0.1, most);
    buff.cfg.id = id;
    return buff;
  };
  // Of the three layers with id 2, two fit within their limit. If the layer with id 1 counted as
  // well, only two buffs would be left in total.
  for (const buff of [layer(1), layer(2, 2), layer(2, 2), layer(2, 2)]) cast(buff);
  expect(victim.buffs.map(({ cfg }) => cfg.id)).toEqual([1, 2, 2]);
});

it('each arrow of light is used once', () => {
  for (const _ of [1, 2]) runEffects(fight, contextOf(caster, caster), [e.lightArrow(3, 1)]);
  const results = fight.collect(() => dealDamage(caster, victim, 10));
  // The first damage is the hit itself. The other two come from the two arrows, whose buffs are
  // then cleared.
  expect(results.map(({ type }) => EffectType[type!])).toEqual([
    'damage',
    'energy',
    'damage',
    'damage',
    'clearBuff',
    'clearBuff',
  ]);
});

it('holy wrath damages once per skill, even if the skill hits several fighters', () => {
  cast(e.balanceMark(3, 0.1, 1e6));
  const skill = resolve(SkillService).cfg(110_713);
  // The marked victim is the attacker here, and the returned value is its own total loss so far,
  // not the loss of the caster that it hits.
  const attack = () => {
    for (const _ of [1, 2, 3])
      applyHit(
        fight,
        { ...contextOf(victim, caster), skill },
        0,
        { value: 1, crit: false, blocked: false },
        true,
      );
    return victim.maxHealth - victim.health;
  };
  const first = attack();
  expect(first).toBeGreaterThan(0);
  // If each of the three hits cost the attacker 10 % of its health, the loss would be 30,000 and
  // exceed this bound of 20,000.
  expect(first).toBeLessThan(0.2 * HEALTH);
  // A new turn makes the next three hits count as another use of the skill, so the wrath strikes
  // again.
  victim.turn++;
  expect(attack()).toBeGreaterThan(first);
});

it('all death marks explode together', () => {
  // Health isn't restored between calls, so each call measures the loss from its own start. The
  // marks must be gone at the end, or they would add to the next call.
  const dealtBy = (layers: number) => {
    const before = victim.health;
    for (let layer = 0; layer < layers; layer++) cast(e.deathMark(e.REST_OF_BATTLE, layers, 1));
    fight.fireTriggers(TriggerTiming.preRound, contextOf(victim, victim));
    expect(victim.buffs).toEqual([]);
    return before - victim.health;
  };
  // The damage isn't exactly 12 times as high, because hits vary and can be blocked or critical.
  expect(dealtBy(12)).toBeGreaterThan(3 * dealtBy(1));
});

it('health is swapped up to a limit, and only with a fighter that has more health', () => {
  const swap = () => runEffects(fight, contextOf(caster, caster), [e.swapHpEffect(e.highestHpEnemies(1), 2)]);
  // The caster still has 100,000, more than either enemy, so the first swap must change nothing.
  victim.health = other.health = 50_000;
  swap();
  expect(losses()).toEqual([0, 50_000, 50_000]);
  caster.health = 10_000;
  swap();
  const gained = caster.health - 10_000;
  expect(gained).toBeGreaterThan(200);
  // A complete swap of 10,000 and 50,000 would gain 40,000, so a smaller gain shows that the limit
  // applied.
  expect(gained).toBeLessThan(40_000);
  // The enemies lose exactly what the caster gains.
  expect(victim.health + other.health).toBe(100_000 - gained);
});

it('when a fighter with a revenge mark dies, its allies take damage, not its enemies', () => {
  cast(e.revengeMark(3, 0.1, 15));
  dealDamage(caster, victim, HEALTH);
  // The victim's own loss is skipped, because the fatal hit causes it anyway. The caster must stay
  // unhurt although it struck that hit.
  const [own, , friend] = losses();
  expect([own, friend! > 0, victim.buffs]).toEqual([0, true, []]);
});

const held = ({ buffs }: Fighter) => buffs.map(({ cfg }) => cfg.type);

it('two judgments become one seal', () => {
  for (const _ of [1, 2]) cast(e.judgePower(e.REST_OF_BATTLE));
  expect(held(victim)).toEqual([BuffType.judgeSeal]);
});

it('a trigger for frozen allies ignores frozen enemies', () => {
  // Both fighters get the same passive, but only `other` is an ally of the victim that will be
  // frozen, so only its energy may rise by 5.
  for (const one of [caster, other]) {
    one.passives = [
      e.onPostAddBuff(
        e.ifCond(e.condAlly(e.selectHolder()), e.actEffect(e.selectSubject(), e.energyEffect(5))),
      ),
    ];
  }
  const before = caster.energy;
  cast(e.frozen(2));
  expect([caster.energy, other.energy]).toEqual([before, before + 5]);
});

it('a fighter can pass on its own control buffs, but not those of its allies', () => {
  // If the holder itself is about to get the buff and has an inversion, one inversion is used up
  // and the buff moves to a random enemy.
  const passOn = () =>
    e.onPreAddBuff(
      e.ifCond(
        e.condAllOf(e.condIsHolder(), e.condBuffCount(BuffType.inversion, '>=', 1)),
        e.clearBuffTypes([BuffType.inversion], 1),
        e.moveBuffEffect(e.randomEnemies(1)),
      ),
    );
  const turn = (one: Fighter) => {
    one.passives = [passOn()];
    runEffects(fight, contextOf(one, one), [e.inversion(e.REST_OF_BATTLE)]);
  };
  turn(other);
  cast(e.stun(2));
  // The stun was aimed at the victim, an ally of the holder, so it stays there and the inversion
  // isn't used.
  expect([caster, victim, other].map(held)).toEqual([[], [BuffType.stun], [BuffType.inversion]]);
  // This stun is aimed at the holder. Its only enemy is the caster, so the random choice is
  // certain to move the stun there.
  runEffects(fight, contextOf(caster, other), [e.stun(2)]);
  expect([caster, victim, other].map(held)).toEqual([[BuffType.stun], [BuffType.stun], []]);
});

it('a reaction to a basic attack is not a basic attack, and taunts do not redirect it', () => {
  caster.passives = [e.onOwnBasicHit(e.self(e.addAtk(2, 0.1)))];
  runEffects(fight, contextOf(other, caster), [e.taunt(2)]);
  runEffects(fight, contextOf(caster, caster), [e.natureShelter(2, 1, 1)]);
  const skill = resolve(SkillService).cfg(BASIC);
  runEffects(fight, { ...contextOf(victim, victim), skill }, [e.strike(e.randomEnemies(1), 1)]);
  // The victim struck first, so the caster's reaction must hurt it and not `other`, although
  // `other` has taunted the caster.
  const [, attackerLoss, taunterLoss] = losses();
  expect([attackerLoss! > 0, taunterLoss]).toEqual([true, 0]);
  // An attack buff in this list would mean that the reaction had triggered the caster's passive
  // for basic hits.
  expect(held(caster)).toEqual([BuffType.taunt, BuffType.natureShelter]);
});

it('copied damage hits the given defender', () => {
  const hit = { value: 500, crit: false, blocked: false };
  // The roles are reversed: the victim deals the copied damage and the caster takes it, so the 500
  // count towards the victim's statistics.
  const copy = e.dmgCopyEffect(1, e.selectTarget(), e.selectActor());
  runEffects(fight, { ...contextOf(caster, victim), hit }, [copy]);
  expect([losses(), victim.statDmg]).toEqual([[500, 0, 0], 500]);
});
