/*
 * Tests how records are converted to messages and back, with a small family of shapes and a record
 * that has one field of each kind. Where two ways lead to a record, the same input goes through
 * both and must give equal results.
 */
import { describe, expect, it } from 'vitest';
import { cborCodecFactory, encodeCborPayload } from './cbor';
import {
  bytes,
  baseType,
  boolean,
  numberMap,
  number,
  numbers,
  struct,
  record,
  type RecordClass,
  recordMeta,
  records,
  request,
  subtype,
  text,
  textMap,
  texts,
  toAlias,
} from './record';

class ShapePb extends baseType('ShapePb', 'type', { type: number('a'), note: text('b') }) {}
class CirclePb extends subtype(ShapePb, 'CirclePb', 1, { radius: number('c') }) {}
/**
 * Registered under two tags, so a received shape of type 2 or 3 becomes a `GroupPb`.
 */
class GroupPb extends subtype(ShapePb, 'GroupPb', [2, 3], {
  children: records('c', (): RecordClass<ShapePb> => ShapePb),
  closed: boolean('e'),
}) {}
/**
 * `FramePb` is declared further down. That works because the function around it is called only
 * when a record is created or read.
 */
class DrawRequest extends request('DrawRequest', '/api/draw', {
  shapes: records('b', () => ShapePb),
  frame: record('a', () => FramePb),
}) {}
class FramePb extends struct('FramePb', { width: number('d') }) {}

class EveryKindPb extends struct('EveryKindPb', {
  number: number('a'),
  text: text('b'),
  flag: boolean('c'),
  bytes: bytes('d'),
  numbers: numbers('e'),
  texts: texts('f'),
  map: numberMap('g'),
  textMap: textMap('h'),
  record: record('i', () => FramePb),
  records: records('j', () => FramePb),
}) {}

describe('records', () => {
  it('are sent with one-letter keys and received as the same classes', () => {
    // `create` turns nested plain objects into records, but doesn't look at the tag: the child `{
    // type: 1 }` becomes a `ShapePb`, and only after `fromAlias` a `CirclePb`.
    const draw = DrawRequest.create({
      frame: { width: 4 },
      shapes: [
        CirclePb.create({ type: 1, radius: 2 }),
        GroupPb.create({ type: 3, closed: true, children: [{ type: 1 }] }),
      ],
    });
    // `c` is the radius in the first shape and the children in the second. Subtypes can reuse a
    // letter because the tag in `a` selects the class first.
    const wire = {
      a: { d: 4 },
      b: [
        { a: 1, c: 2 },
        { a: 3, c: [{ a: 1 }], e: true },
      ],
    };
    expect(toAlias(draw)).toEqual(wire);

    const read = DrawRequest.fromAlias(wire);
    const [circle, group] = read.shapes!;
    expect(circle).toEqual(expect.objectContaining({ type: 1, radius: 2 }));
    expect([circle instanceof CirclePb, circle instanceof ShapePb, circle instanceof GroupPb]).toEqual([
      true,
      true,
      false,
    ]);
    expect((group as GroupPb).children![0]).toEqual(expect.objectContaining({ type: 1 }));
    expect(toAlias(read)).toEqual(wire);
  });

  it('keep unknown subtypes and keys, even __proto__', () => {
    // `JSON.parse` creates an own property `__proto__`; in an object literal, this key would set
    // the prototype.
    const wire = JSON.parse('{"a": 99, "z": 7, "__proto__": {"hacked": 1}, "constructor": {}}') as object;
    // `create` expects field names, hence the added `type`. The `a` stays as an unknown property,
    // and `toAlias` writes both to `a` with the same 99.
    for (const read of [ShapePb.fromAlias({ ...wire }), ShapePb.create({ ...wire, type: 99 })]) {
      expect(read).toBeInstanceOf(ShapePb);
      expect(recordMeta(read).class).toBe('ShapePb');
      expect(read.type).toBe(99);
      expect('hacked' in read).toBe(false);
      expect(toAlias(read)).toEqual(wire);
    }
  });

  const map1 = { x: 1 };
  // Each value is offered to all ten fields, and the second column lists those that take it. The
  // integer 1 also becomes the text '1', but 0.5 doesn't. Lists and maps drop only the unsuitable
  // items, so a map without any numbers becomes `{}` rather than missing.
  it.each([
    [1, { number: 1, text: '1' }],
    [0.5, { number: 0.5 }],
    ['1', { text: '1' }],
    [true, { flag: true }],
    [Uint8Array.of(1), { bytes: Uint8Array.of(1) }],
    [[1, 'a', null, [2], map1], { numbers: [1], texts: ['1', 'a'], records: [{ x: 1 }] }],
    [map1, { map: { x: 1 }, textMap: { x: '1' }, record: { x: 1 } }],
    [
      { x: map1, y: 'b' },
      { map: {}, textMap: { y: 'b' }, record: { x: map1, y: 'b' } },
    ],
  ])('accept %j only in fields of a suitable type', (value, taken) => {
    const wire = Object.fromEntries([...'abcdefghij'].map((key) => [key, value]));
    for (const read of [
      EveryKindPb.fromAlias(wire),
      cborCodecFactory.createCodec(EveryKindPb).decode(encodeCborPayload(wire)),
    ])
      expect({ ...read }).toEqual(taken);
  });

  // Unlike a null inside a list, which is dropped, a null field is kept: `readValue` returns it
  // before it chooses a reader.
  it('keep null values', () => {
    const wire = Object.fromEntries([...'abcdefghij'].map((key) => [key, null]));
    expect(new Set(Object.values(EveryKindPb.fromAlias(wire)))).toEqual(new Set([null]));
  });
});
