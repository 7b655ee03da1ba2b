/*
 * Converts attribute records from the server into the changes that the client calculates with, and
 * looks up the display texts of attributes and sources. Screens and features reach both through
 * one object, together with the combat power.
 */
import type { AttrDeltaPb } from '@/alias/attributes';
import { logger } from '@/core/logger';
import type { Translator } from '@/i18n-shared';
import { type AttrSource, type Attribute, ValueDeltaType } from '@/proto-enums';
import type { AttrDelta } from './attr-delta';
import { isAttribute } from './attribute-table';
import { calcCombatPower } from './combat-power';

const toAttrDeltas = (records?: readonly AttrDeltaPb[] | null): AttrDelta[] =>
  (records ?? []).flatMap(({ attr, delta }) => {
    // An empty array makes `flatMap` drop the record. Incomplete records go silently, unknown
    // attributes with a warning, and a missing value counts as 0.
    if (attr == null || delta?.type == null) return [];
    if (isAttribute(attr)) return { attr, type: delta.type, value: delta.value ?? 0 };
    logger.warn('Ignored an unknown attribute', attr);
    return [];
  });

export const AttributeRules = {
  calcCombatPower,

  // Empty if there is no attribute or no text for it, so the result can be displayed directly.
  getName: (t: Translator, attr?: Attribute | null) =>
    attr == null ? '' : (t.enum.attribute[attr]?.name ?? ''),
  desc: (t: Translator, attr?: Attribute | null) =>
    attr == null ? '' : (t.enum.attribute[attr]?.desc ?? ''),
  sourceName: (t: Translator, source?: AttrSource | null) =>
    source == null ? '' : (t.enum.attrSource[source] ?? ''),

  toAttrDeltas,
  /** Ignores invalid records: identified gear only has attributes of the type `bonus`. */
  toIdentifiedGearAttrDeltas: (records?: readonly AttrDeltaPb[] | null) =>
    toAttrDeltas(records).filter(({ type }) => type === ValueDeltaType.bonus),
};
