/*
 * Checks the path from ids to effects, attribute bonuses and English texts against the real skill
 * data. The bare import of the register module is needed for its side effect: without it,
 * attrsFrom would have no callback for skills. The expected numbers follow the balance of the
 * heroes, so a change of values there has to be repeated in these cases.
 */
import { beforeAll, expect, it } from 'vitest';
import { attrsFrom } from '@/hero/attributes/attr-sources';
import { currentTranslation, setTranslation, toPlainText } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { AttrSource, Attribute, BuffType, EffectType, ValueDeltaType } from '@/proto-enums';
import './register';
import { SkillService } from './skill-service';
import { SkillText } from './skill-text';

beforeAll(() => void setTranslation(I18N_EN_US));

it('finds effects and buffs by the ids in battle records', () => {
  const skills = new SkillService();
  // The id splits into skill 110111 and number 2. Number 4 is the effect that applies the stun,
  // and number 5 is the stun itself.
  expect(skills.findEffect(11_011_102)?.type).toBe(EffectType.damage);
  // This compares identity, not content: the id of a buff leads to the very object of the effect
  // that applies it.
  expect(skills.findEffect(11_011_105)).toBe(skills.findEffect(11_011_104));
  expect(skills.findBuff(11_011_105)).toMatchObject({ type: BuffType.stun, turn: 2 });
  expect(() => skills.findBuff(11_011_102)).toThrow('Effect 11011102 is not a buff');
  // The first id belongs to a known skill without a number 99, the second to an unknown skill
  // 999999. They take different exits of findEffect.
  expect([skills.findEffect(11_011_199), skills.findEffect(99_999_901)]).toEqual([undefined, undefined]);
});

it('returns only the permanent attribute bonuses of skills', () => {
  const attack = { attr: Attribute.attack, type: ValueDeltaType.bonus, value: 0.3, source: AttrSource.skill };
  // Skill 110841 is slot 4 of hero 1108, which replaces the basic attack, so it adds no permanent
  // bonus.
  expect(attrsFrom('skills', [110_023, 110_841, 150_431])).toEqual([attack]);
});

it.each([
  [20_001, 'Basic Attack', 'Deals 100% ATK DMG to 1 enemy hero'],
  [20_012, 'Basic Attack', 'Deals 100% ATK DMG to random 2 enemy heroes'],
  [
    10_130,
    'Sunder Strike',
    'Deals 223,500 True DMG to random 4 enemy heroes, and deals 74500 Bleed DMG each round for 3 rounds; increases the DMG dealt by random 4 ally heroes to Bleeding targets by 93% for 2 rounds',
  ],
  [110_022, 'Golem Fury', 'Passive Effect: Attack increased by 20%'],
  [210_043, 'Golem Haste', 'Passive Effect: Speed increases by 30 points'],
  [
    110_111,
    'Mud Slam',
    'Active Skill: Deals 125% ATK DMG to random 1 enemy hero; has a 30% chance to Stun the target for 2 rounds',
  ],
  [
    111_211,
    'Blade Storm',
    'Active Skill: Deals 150% ATK DMG to all front-row enemy heroes; increases own DMG Reduction by 10% and ATK by 20% for 3 rounds, and applies Blade Aegis to all ally heroes for 3 rounds',
  ],
])('returns the name and description of skill %i', (id, name, text) => {
  // Read inside the test, because beforeAll sets the translation only after the module has loaded.
  const { t } = currentTranslation;
  expect([SkillText.getName(t, id), toPlainText(SkillText.getDesc(t, id))]).toEqual([name, text]);
});

it('describes the buffs of a skill with their values', () => {
  const { t } = currentTranslation;
  const notes = (id: number) => SkillText.getBuffs(t, id).map(toPlainText);
  // The 5% is the level 1 value of byLevel(0.05, 0.15) in the active skill of hero 1112.
  expect(notes(111_211)).toEqual(['Blade Aegis Increases DMG Reduction by 5%. Cannot stack.']);
  expect(notes(120_411)).toHaveLength(2);
  expect(notes(210_511)[0]).toContain('2 layers of Death Mark burst, dealing 150% ATK DMG');
});
