/*
 * Checks the codec that reads and writes records directly against the longer route through
 * `toAlias` or `fromAlias` and the general CBOR functions. Both must agree for the record classes
 * that the glob below finds, first with orderly sample records, then with random and damaged
 * bytes. The remaining tests pin down single rules with fixed bytes. The counters `turn` and
 * `seed` are shared by the whole file, so adding or reordering calls changes the data that later
 * ones get.
 */
import { describe, expect, it } from 'vitest';
import { BattleRoleHeroPb, BattleRolePb } from '@/alias/battle';
import { CmdAddItemResultPb, CmdResultPb, CmdResultsPb } from '@/alias/cmd-results';
import { SeededRandom } from '@/core/seeded-random';
import { cborCodecFactory, decodeCborPayload, encodeCborPayload } from './cbor';
import { AuthConnectRequest } from './messages';
import { type AnyRecordClass, type RecordClass, shapeOf, toAlias, type WireMap } from './record';

const write = (record: object) => cborCodecFactory.createCodec(null).encode(record);
const read = <T extends object>(type: RecordClass<T>, data: Uint8Array) =>
  cborCodecFactory.createCodec(type).decode(data);
const hex = (data: Uint8Array) => Buffer.from(data).toString('hex').toUpperCase();

/**
 * Loads the modules at once, so new message files that match the patterns are tested without being
 * listed here.
 */
const modules = import.meta.glob<Record<string, unknown>>(
  ['../**/*messages.ts', '../alias/*.ts', '!**/*.test.ts'],
  {
    eager: true,
  },
);
/**
 * The set removes classes that several modules export.
 */
const classes = [...new Set(Object.values(modules).flatMap(Object.values))].filter(
  (it): it is AnyRecordClass => typeof it === 'function' && 'CLASS' in it,
);

/**
 * Chosen to reach different encodings and the cases that JSON drops or changes, such as
 * `undefined`, functions, NaN and dates. `flat` removes one level only, so the inner lists remain
 * as values.
 */
const SAMPLES = [
  [0, -0, 7, 24, 300, 70_000, 5e9, -1, -70_000, 0.5, 1.1, NaN, -Infinity],
  ['', 'Ada', '7301442190000977', '勇者', 'long '.repeat(20), '\u{1F409}', '\uD800'],
  [true, false, null, undefined, () => 1, Symbol('none'), new Date(0)],
  [[], [1, 300, 'a', undefined, NaN], { 10001: 3, 99: 0.5 }, { list: [{ deep: true, gone: undefined }] }],
  Object.fromEntries(Array.from({ length: 300 }, (_, i) => [`${i}`, i])),
].flat();
let turn = 0;
const next = <T>(list: readonly T[]) => list[turn++ % list.length]!;

/** Creates a record with sample values. If the class has subtypes, each call uses the next one. */
function sample(type: AnyRecordClass, depth = 0): object {
  const { subtypes } = type.shape;
  // 99 stands for a tag without a subtype. The record is then created from the base class.
  const tag = subtypes && next([...subtypes.byTag.keys(), 99]);
  const actual = subtypes?.byTag.get(tag!) ?? type;
  const values: WireMap = {};
  // Plain fields get any sample, whatever their declared type. Nested records stop at depth 3,
  // since a class can contain itself.
  for (const { name, key, kind, of } of actual.shape.fields) {
    if (key === subtypes?.tagKey) values[name] = tag;
    else if (!of) values[name] = next(SAMPLES);
    else if (kind === 'record') values[name] = depth < 3 ? sample(of(), depth + 1) : null;
    else values[name] = depth < 3 ? [sample(of(), depth + 1), sample(of(), depth + 1)] : [];
  }
  return actual.create(values);
}

let seed = 0;
const randomBelow = (end: number) => SeededRandom.nextIntInRange(seed++, 0, end);
const pick = <T>(list: readonly T[]) => SeededRandom.randomOne(seed++, list);

/** Encodes a text of up to 23 characters as CBOR, randomly as a whole or as a stream. */
const oddText = (text: string) => {
  // Only works for ASCII, where characters and bytes are equal in number. The text 'a' becomes 61
  // 61, or 7F 61 61 FF as a stream.
  const bytes = [0x60 + text.length, ...Buffer.from(text)];
  const isStream = randomBelow(5) === 0;
  return isStream ? [0x7f, ...bytes, 0xff] : bytes;
};

/** Encodes random data for a class. Some keys are unknown or repeated, and some values have the wrong type. */
function oddRecord(type: AnyRecordClass, depth = 0): number[] {
  const { subtypes } = type.shape;
  // The tag is written as a single byte, which only works for numbers below 24.
  const tag = subtypes && pick([...subtypes.byTag.keys()].filter((it) => it < 24));
  const { fields } = (subtypes?.byTag.get(tag!) ?? type).shape;
  const pairs = Array.from({ length: randomBelow(6) }, () => {
    const field = fields.length && randomBelow(10) ? pick(fields) : undefined;
    // The number 7 and the text '7' are different CBOR keys but the same property name in an
    // object, so both routes must treat such a pair alike.
    if (!field) return [...pick([[7], oddText('7')]), 1];
    // Sometimes uses the property name instead of the key, which must not be mistaken for the
    // field.
    const key = oddText(randomBelow(4) ? field.key : field.name.slice(0, 23));
    // In CBOR these are 1, 99, true, null, undefined, an empty list and the text 'a'.
    const value = pick([[1], [0x18, 99], [0xf5], [0xf6], [0xf7], [0x80], oddText('a')]);
    if (!field.of || depth > 2 || !randomBelow(5)) return [...key, ...value];
    const nested = oddRecord(field.of(), depth + 1);
    return [...key, ...(field.kind === 'record' ? nested : [0x82, ...nested, ...nested])];
  });
  // Puts the tag among the first entries but not always at the start, so fields can come before
  // the subtype is known.
  if (subtypes) pairs.splice(randomBelow(3), 0, [0x61, subtypes.tagKeyCode, tag!]);
  // Either a map with its count in the first byte, or a stream that ends with 0xff.
  return randomBelow(9) ? [0xa0 + pairs.length, ...pairs.flat()] : [0xbf, ...pairs.flat(), 0xff];
}

describe('CBOR of records', () => {
  it('encodes and decodes records in the same way as `toAlias` and `fromAlias`', () => {
    // Without this, a glob that matches nothing would let the loop pass without testing anything.
    expect(classes.length).toBeGreaterThan(1000);
    for (const type of classes) {
      const record = sample(type);
      // The round trip through JSON leaves plain data: NaN becomes null, and properties that are
      // `undefined` or functions disappear. The direct encoder has to produce the same bytes.
      const wire = JSON.parse(JSON.stringify(toAlias(record))) as WireMap;
      const data = encodeCborPayload(wire);
      expect(hex(write(record)), type.CLASS).toBe(hex(data));
      const reversed = Object.fromEntries(Object.entries(wire).toReversed());
      // The reversed form moves the tag behind other fields, and the last one starts with an
      // unknown key.
      for (const form of [wire, reversed, { stranger: [wire], ...wire }]) {
        const sent = encodeCborPayload(form);
        const expected = type.fromAlias(decodeCborPayload(sent) as WireMap);
        expect(read(type, sent), type.CLASS).toStrictEqual(expected);
      }
    }
  });

  it('for unusual and invalid data, decoding has the same result as `fromAlias`', () => {
    // Turns any error into the same value, so both routes must refuse the same data but may give
    // different reasons.
    const outcome = (reading: () => unknown) => {
      try {
        return reading();
      } catch {
        return 'refused';
      }
    };
    for (let i = 0; i < 20_000; i++) {
      const type = pick(classes);
      const data = Uint8Array.from(oddRecord(type));
      // Overwrites one byte now and then, which can damage lengths, types or the nesting.
      if (randomBelow(10) === 0) data[randomBelow(data.length)] = randomBelow(256);
      const expected = outcome(() => type.fromAlias(decodeCborPayload(data) as WireMap));
      expect(
        outcome(() => read(type, data)),
        `${type.CLASS} ${hex(data)}`,
      ).toStrictEqual(expected);
    }
  });

  it('encodes the fields in the order of their declaration', () => {
    const setup = AuthConnectRequest.create({ assetVersion: '1.1.25', appVersion: '1.1.3' });
    // A2 opens a map of two. Key `a` comes first with the five characters of 1.1.3, then `b` with
    // the six of 1.1.25, although `create` got them the other way round.
    expect(hex(write(setup))).toBe('A2616165312E312E33616266312E312E3235');
  });

  it('keeps unknown subtypes and keys', () => {
    const wire = {
      a: 3,
      b: [
        { a: 6, b: { a: '10005' } },
        { a: 99, b: 'later', longer: [1] },
      ],
      z: { x: 1 },
      7: 8,
    };
    const batch = read(CmdResultsPb, encodeCborPayload(wire));
    const [item, unknown] = batch.results!;
    expect([item instanceof CmdAddItemResultPb, unknown instanceof CmdAddItemResultPb]).toEqual([
      true,
      false,
    ]);
    expect(unknown).toBeInstanceOf(CmdResultPb);
    // Writing the batch again must bring back the unknown tag 99 and the extra keys `longer`, `z`
    // and 7.
    expect(decodeCborPayload(write(batch))).toEqual(wire);
  });

  it('selects the subtype by the field `b`, in any position', () => {
    for (const wire of [
      { a: 3, b: 1 },
      // `b: 2` is encoded as the bytes 61 62 02. Inside a number, they must not select a subtype.
      { a: 0x61620205, b: 1 },
      { s: 'x', b: 1, a: 3 },
    ])
      expect(read(BattleRolePb, encodeCborPayload(wire))).toBeInstanceOf(BattleRoleHeroPb);
    expect(read(BattleRolePb, encodeCborPayload({ a: 3, b: 0 }))).not.toBeInstanceOf(BattleRoleHeroPb);
  });

  it('sends the key `a` only once, even if the record has an additional property named `a`', () => {
    // The field `appVersion` has the key `a`.
    const stray = AuthConnectRequest.create({ appVersion: '1', a: '2' } as object);
    // The additional property wins over the declared field.
    expect(decodeCborPayload(write(stray))).toEqual({ a: '2' });
  });

  // The rows cover a key repeated directly, after another key and as an unknown key, then maps
  // that end after a key or with an entry missing, and finally a second item after the record.
  it.each([
    ['A2616101616102', 'Map is not supported or well formed'],
    ['A3616101616202616103', 'Map is not supported or well formed'],
    ['A2617A01617A02', 'Map is not supported or well formed'],
    ['A16161', 'Map is not supported or well formed'],
    ['A26161', 'Map is not supported or well formed'],
    ['A26161F6', 'Map is not supported or well formed'],
    ['A0A0', 'Data was decoded, but the whole stream was not processed 1 != 2'],
  ])('rejects %s with the error "%s"', (data, message) => {
    // Compares the whole message. A plain string passed to `toThrow` would also match a part of
    // it.
    expect(() => read(AuthConnectRequest, Buffer.from(data, 'hex'))).toThrow(
      expect.objectContaining({ message }),
    );
  });

  it('rejects records that are nested too deeply', () => {
    // Each repetition opens a map whose key `c` holds a list of one item, the next map. That makes
    // 20,000 levels.
    const deep = Buffer.from(`${'A26161181E616381'.repeat(10_000)}A0`, 'hex');
    expect(() => read(CmdResultPb, deep)).toThrow('CBOR nested too deeply');
    const circle = CmdResultsPb.create({});
    // The record contains itself, so without the limit encoding would never finish normally.
    circle.results = [circle as CmdResultPb];
    expect(() => write(circle)).toThrow('CBOR nested too deeply');
    expect(shapeOf(circle)).toBeDefined();
  });
});
