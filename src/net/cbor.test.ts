/*
 * Checks the CBOR functions for plain data against exact bytes, written as hex text. One table of
 * values is encoded and decoded again; two more feed the decoder unusual encodings and broken
 * input with the expected error message. The remaining tests cover parts of buffers, values that
 * JSON can't express, the key `__proto__` and failures while encoding. Codecs appear only without
 * a class, so records aren't covered here.
 */
import { describe, expect, it } from 'vitest';
import {
  cborCodecFactory,
  cborDecode,
  cborDecodeAt,
  cborEncode,
  cborEncodeHead,
  decodeCborPayload,
  encodeCborPayload,
} from './cbor';
import { CborTagged } from './cbor-values';

const bytes = (hex: string) => Uint8Array.from(hex.match(/\w\w/g) ?? [], (pair) => parseInt(pair, 16));
const hex = (data: Uint8Array) => Buffer.from(data).toString('hex').toUpperCase();

/** Plain data and its expected encoding. */
const WRITTEN: [unknown, string][] = [
  [null, 'F6'],
  [false, 'F4'],
  [true, 'F5'],
  [0, '00'],
  [-0, '00'],
  [23, '17'],
  [24, '1818'],
  [255, '18FF'],
  [256, '190100'],
  [65_535, '19FFFF'],
  [65_536, '1A00010000'],
  [4_294_967_295, '1AFFFFFFFF'],
  [4_294_967_296, '1B0000000100000000'],
  [Number.MAX_SAFE_INTEGER, '1B001FFFFFFFFFFFFF'],
  [-1, '20'],
  [-24, '37'],
  [-500, '3901F3'],
  [-4_294_967_297, '3B0000000100000000'],
  [0.5, 'FA3F000000'],
  [1.1, 'FB3FF199999999999A'],
  [2 ** 53, 'FA5A000000'],
  [Infinity, 'FA7F800000'],
  ['', '60'],
  ['abc', '63616263'],
  ['x'.repeat(24), `7818${'78'.repeat(24)}`],
  ['\uFEFFé', '65EFBBBFC3A9'],
  // 12 characters, but 36 bytes, so the length (0x24) needs its own byte.
  ['英'.repeat(12), `7824${'E88BB1'.repeat(12)}`],
  ['é'.repeat(40_000), `7A00013880${'C3A9'.repeat(40_000)}`],
  [Uint8Array.of(1, 2), '420102'],
  [[], '80'],
  [[1, [2]], '82018102'],
  [{}, 'A0'],
  [{ b: 1, a: { c: null } }, 'A26162016161A16163F6'],
  [Object.fromEntries(Array.from({ length: 24 }, (_, i) => [`k${i + 10}`, i])), undefined!],
];

describe('CBOR', () => {
  it.each(WRITTEN)('encodes %j in the shortest form and decodes it again', (value, expected) => {
    const written = encodeCborPayload(value);
    // The last row has no expected bytes and is only decoded again. Its 24 entries don't fit the
    // single byte that `beginMap` leaves for the size, so `endMap` has to move the content by one
    // byte to make room for the head B8 18.
    if (expected) expect(hex(written)).toBe(expected);
    // `toEqual` tells -0 from 0, and the sign is lost because -0 is written as the integer 0.
    expect(decodeCborPayload(written)).toEqual(Object.is(value, -0) ? 0 : value);
  });

  it.each([
    ['190100', 256],
    ['1900FF', 255],
    ['F97C00', Infinity],
    ['F97E00', NaN],
    ['F7', null],
    ['C101', 1],
    ['7F61616162FF', 'ab'],
    // One character, split between two chunks.
    ['7F61C361A9FF', 'é'],
    ['5F41014102FF', Uint8Array.of(1, 2)],
    ['9F01820203FF', [1, [2, 3]]],
    ['BF616101FF', { a: 1 }],
    ['A2056161206162', { 5: 'a', '-1': 'b' }],
    ['63FF6162', '\uFFFDab'],
  ])('decodes %s, which the encoder never creates', (data, value) => {
    expect(decodeCborPayload(bytes(data))).toEqual(value);
  });

  it.each([
    ['', 'No data'],
    ['1805', 'Length not supported or not well formed'],
    ['C11A00000001', 'Length not supported or not well formed'],
    ['1900', 'Length not supported or not well formed'],
    ['1C', 'Length not supported or not well formed'],
    ['1B0020000000000000', 'CBOR integer out of safe range'],
    ['F93C00', 'Float16 data is unsupported'],
    ['F97C', 'CBOR stream ended before end of Float 16'],
    ['FA000000', 'CBOR stream ended before end of Float 32'],
    ['FB00000000000000', 'CBOR stream ended before end of Float 64'],
    ['62', 'Invalid typed array length: 2'],
    ['5A7FFFFFFF', 'Invalid typed array length: 2147483647'],
    ['5F4101', 'Byte string is not supported or well formed'],
    ['7F6161', 'Text string is not supported or well formed'],
    ['8201', 'array is not supported or well formed'],
    ['9F01', 'array is not supported or well formed'],
    ['9AFFFFFFFF', 'array is not supported or well formed'],
    ['A2616101616102', 'Map is not supported or well formed'],
    ['A16161', 'Map is not supported or well formed'],
    ['BF6161FF', 'Map is not supported or well formed'],
    ['A1F401', 'Map is not supported or well formed'],
    ['A1FA3F00000001', 'CBOR map key must be a text string or safe integer'],
    ['8101FF', 'Data was decoded, but the whole stream was not processed 2 != 3'],
    ['0102', 'Data was decoded, but the whole stream was not processed 1 != 2'],
    ['8201FF', 'Unsupported or not well formed at 2'],
    ['F818', 'Unsupported or not well formed at 0'],
    ['C1', 'CBOR stream ended before tag value'],
    ['81'.repeat(100_000), 'CBOR nested too deeply'],
    ['5F'.repeat(100_000), 'CBOR nested too deeply'],
  ])('rejects $0 with the error $1', (data, message) => {
    // With a plain string, `toThrow` would accept any message that contains it, so this matcher
    // compares the whole message. The rows with 100,000 openings must reach the depth limit
    // instead of overflowing the call stack.
    expect(() => decodeCborPayload(bytes(data))).toThrow(expect.objectContaining({ message }));
    expect(() => cborCodecFactory.createCodec(null).decode(bytes(data))).toThrow(
      expect.objectContaining({ message }),
    );
  });

  it('reads only the given part of a buffer', () => {
    // The text "ab" is 62 61 62 and starts at the second byte. The view of two bytes below holds
    // only 62 61, so reading it must fail, although the missing byte follows in the buffer.
    const { buffer } = bytes('00626162');
    expect(cborDecode(buffer.slice(1))).toBe('ab');
    expect(cborDecode(new DataView(buffer, 1, 3))).toBe('ab');
    expect(() => cborDecode(new Uint8Array(buffer, 1, 2))).toThrow(RangeError);
    expect(() => cborDecode('ab' as never)).toThrow('Unsupported data type');
    expect(() => cborDecodeAt(buffer, -1)).toThrow('No data');
  });

  it('keeps undefined values, tags and numeric map keys', () => {
    const value = new Map<unknown, unknown>([
      [1, undefined],
      ['1', new CborTagged(300, [null])],
    ]);
    // A2 starts a map of two entries: 01 F7 is the key 1 with undefined, then 61 31 is the key "1"
    // with the tag 300 (D9 01 2C) around a list of one null (81 F6).
    expect(hex(cborEncode(value))).toBe('A201F76131D9012C81F6');
    expect(cborDecode(cborEncode(value))).toEqual(value);
  });

  it('creates an ordinary property for the key __proto__', () => {
    const read = decodeCborPayload(encodeCborPayload(JSON.parse('{"__proto__": {"admin": true}}'))) as object;
    expect(Object.keys(read)).toEqual(['__proto__']);
    // `in` also searches the prototype chain, so it would find `admin` if the value had become the
    // prototype.
    expect('admin' in read).toBe(false);
  });

  it("throws an error if a value can't be encoded", () => {
    // Each list adds one level, so the 501st exceeds `MAX_DEPTH`. After an error, `collect`
    // doesn't put its writer back into `reusableWriter`, so the next message gets a new one
    // without leftover bytes or depth.
    const circle: unknown[] = [];
    circle.push(circle);
    for (const [write, message] of [
      [() => encodeCborPayload({ a: undefined }), 'Unsupported JSON value for CBOR: undefined'],
      [() => encodeCborPayload([1n]), 'Unsupported JSON value for CBOR: bigint'],
      [() => cborEncode({}), 'Not implemented'],
      [() => cborEncode(circle), 'CBOR nested too deeply'],
      [() => cborEncode(new CborTagged(-1, 0)), 'CBOR Data Item argument must be a non-negative integer'],
      [() => cborEncodeHead(1, 0), 'CBOR Data Item argument cannot be zero when negative'],
      [() => cborEncodeHead(0, 2 ** 53), 'CBOR number out of range'],
    ] as const)
      expect(write).toThrow(message);
    // The failed attempts must not affect the next message.
    expect(hex(cborEncode([1]))).toBe('8101');
  });
});
