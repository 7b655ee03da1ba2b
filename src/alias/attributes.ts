/*
 * Declares the records for attribute values and their changes. Each field has a short key that
 * must be unique within its record.
 */
import { number, struct, record } from '@/net/record';
import type { Attribute, ValueDeltaType } from '@/proto-enums';

/**
 * The type parameter only narrows the TypeScript type. At runtime the field is a plain number.
 */
export class ValueDeltaPb extends struct('ValueDeltaPb', {
  type: number<ValueDeltaType>('a'),
  value: number('b'),
}) {}

export class AttrDeltaPb extends struct('AttrDeltaPb', {
  attr: number<Attribute>('a'),
  delta: record('b', () => ValueDeltaPb),
}) {}

/**
 * The keys don't follow the position in the list: `v` and `w` are skipped, and after `z` come
 * capital letters. Check the keys in use before adding a field.
 */
export class AttributesPb extends struct('AttributesPb', {
  attack: number('a'),
  defense: number('b'),
  health: number('c'),
  speed: number('d'),
  expertise: number('e'),
  block: number('f'),
  ctrl: number('g'),
  ctrlImmunity: number('h'),
  crit: number('i'),
  critResist: number('j'),
  damage: number('k'),
  dmgRed: number('l'),
  dmgCrit: number('m'),
  defBreak: number('n'),
  heal: number('o'),
  dmgAssassin: number('p'),
  dmgMage: number('q'),
  dmgPriest: number('r'),
  dmgRanger: number('s'),
  dmgWarrior: number('t'),
  initEnergy: number('u'),
  moveSpeed: number('x'),
  strength: number('y'),
  agility: number('z'),
  intellect: number('A'),
  stamina: number('B'),
}) {}
