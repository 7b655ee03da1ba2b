/*
 * Turns CBOR bytes into JavaScript values, starting at the position `at` and moving it past
 * whatever has been read. `readItem` splits the first byte of an item into a type and a small
 * number, then hands over to the method for that type; lists, maps and tags call it again for
 * their contents. The public methods for keys, counts and breaks let a caller walk through a map
 * or list itself. An error leaves position and depth as they were at that moment, so a reader that
 * has thrown can't simply continue.
 */
import { CborTagged } from './cbor-values';
import { MAX_DEPTH, NESTING_ERROR } from './cbor-writer';

/** The byte that ends lists, maps and strings of unknown length. */
export const CBOR_BREAK = 255;

const LENGTH_ERROR = 'Length not supported or not well formed';
const BYTES_ERROR = 'Byte string is not supported or well formed';
const TEXT_ERROR = 'Text string is not supported or well formed';
export const LIST_ERROR = 'array is not supported or well formed';
export const MAP_ERROR = 'Map is not supported or well formed';

/**
 * With `ignoreBOM`, a leading byte order mark stays in the text instead of being dropped. Invalid
 * UTF-8 doesn't throw but yields replacement characters.
 */
const utf8 = new TextDecoder('utf-8', { ignoreBOM: true });

/** Reused for decoding short texts: `charCodes[n]` is the array for texts with n characters. */
const charCodes = Array.from({ length: 32 }, (_, length) => Array.from({ length }, () => 0));

/** Decodes CBOR items one by one. Maps become `Map` objects. */
export class CborReader {
  private depth = 0;
  /**
   * Needs the offset and length because `bytes` can be a section of a larger buffer.
   */
  private readonly view: DataView;

  constructor(
    readonly bytes: Uint8Array,
    public at: number,
  ) {
    this.view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  }

  readItem(): unknown {
    const start = this.at;
    if (start >= this.bytes.length) throw new Error('CBOR stream ended before tag value');
    // The upper three bits are the type, the lower five the length or value. For example, 0x82
    // gives type 4 and 2: a list of two items.
    const head = this.bytes[start]!;
    const info = head & 31;
    const major = head >> 5;
    // Lists and maps branch off before `at` moves, because `readCount` consumes the first byte
    // itself.
    if (major === 4) return this.readList();
    if (major === 5) return this.readMap();
    this.at++;
    switch (major) {
      case 0:
        return this.readArgument(info);
      case 1:
        // Negative numbers are stored as their distance from -1: the bytes 0x38 0x63 hold 99 and
        // give -100.
        return -1 - this.readArgument(info);
      case 2:
        return this.readByteString(info, BYTES_ERROR);
      case 3:
        // The chunks of a streamed text are joined before decoding, so a character split between
        // two chunks survives.
        return info === 31
          ? utf8.decode(this.readByteString(info, TEXT_ERROR))
          : this.readText(this.readArgument(info));
      case 6:
        return this.readTagged(info);
      default:
        return this.readSimple(info, start);
    }
  }

  private readList() {
    this.enterNested();
    const count = this.readCount();
    const result: unknown[] = [];
    // With a count of -1, `i` never reaches it and only the break ends the loop. With a known
    // count, the comparison must come first: after the last item the data may end, and `skipBreak`
    // would throw.
    for (let i = 0; i !== count && !this.skipBreak(count, LIST_ERROR); i++) result.push(this.readItem());
    this.leaveNested();
    return result;
  }

  private readMap() {
    this.enterNested();
    const count = this.readCount();
    const result = new Map<string | number, unknown>();
    for (let i = 0; i !== count && !this.skipBreak(count, MAP_ERROR); i++) {
      const key = this.readKey();
      // Duplicates are refused, but the number 7 and the text '7' are different keys here.
      if (result.has(key)) throw new Error(MAP_ERROR);
      result.set(key, this.readItem());
    }
    this.leaveNested();
    return result;
  }

  /** Reads the key of a map entry. Throws if no value follows. */
  readKey(): string | number {
    const key = this.readItem();
    const next = this.bytes[this.at];
    if ((typeof key !== 'string' && typeof key !== 'number') || next === undefined || next === CBOR_BREAK)
      throw new Error(MAP_ERROR);
    return key;
  }

  /** Reads the start of a list or map. Returns the number of entries, or -1 if `CBOR_BREAK` ends them. */
  readCount(): number {
    // Expects `at` to be on the first byte of a list or map and doesn't check the type.
    const info = this.bytes[this.at++]! & 31;
    return info === 31 ? -1 : this.readArgument(info);
  }

  /** If a list or map of unknown length (`count` is -1) ends here, skips its `CBOR_BREAK` and returns true. */
  skipBreak(count: number, error: string): boolean {
    // Also catches a known count that promises more entries than the data holds.
    if (this.at >= this.bytes.length) throw new Error(error);
    if (count !== -1 || this.bytes[this.at] !== CBOR_BREAK) return false;
    this.at++;
    return true;
  }

  /** Limits the nesting of lists, maps and tags. */
  enterNested() {
    // Nested items are read by recursion, so without this limit hostile or circular data could
    // exhaust the stack. Each call needs a matching `leaveNested`.
    if (++this.depth > MAX_DEPTH) throw new Error(NESTING_ERROR);
  }

  leaveNested() {
    this.depth--;
  }

  private readTagged(info: number) {
    const tag = this.readArgument(info);
    this.enterNested();
    const value = this.readItem();
    this.leaveNested();
    return new CborTagged(tag, value);
  }

  private readArgument(info: number): number {
    if (info < 24) return info;
    const { at, bytes, view } = this;
    // 24, 25, 26 and 27 stand for 1, 2, 4 and 8 bytes that follow.
    const size = 1 << (info - 24);
    if (info > 27 || at + size > bytes.length) throw new Error(LENGTH_ERROR);
    this.at = at + size;
    // The 8-byte case multiplies because shifts work on 32 bits. For 5,000,000,000 the halves are
    // 1 and 705,032,704.
    const value =
      size === 1
        ? bytes[at]!
        : size === 2
          ? (bytes[at]! << 8) | bytes[at + 1]!
          : size === 4
            ? view.getUint32(at)
            : view.getUint32(at) * 0x100000000 + view.getUint32(at + 4);
    // Values below 24 fit into the first byte, so 0x18 0x05 is refused as a needlessly long 5.
    if (value < 24) throw new Error(LENGTH_ERROR);
    if (value > Number.MAX_SAFE_INTEGER) throw new Error('CBOR integer out of safe range');
    return value;
  }

  private readText(length: number): string {
    const start = this.skip(length);
    // Undefined for 32 or more characters, which go straight to the decoder.
    const codes = charCodes[length];
    if (codes) {
      let i = 0;
      for (; i < length; i++) {
        const code = this.bytes[start + i]!;
        // A byte above 127 belongs to a multi-byte character, so the whole text is decoded as
        // UTF-8 instead.
        if (code > 127) break;
        codes[i] = code;
      }
      if (i === length) return String.fromCharCode(...codes);
    }
    return utf8.decode(this.bytes.slice(start, this.at));
  }

  private readByteString(info: number, error: string): Uint8Array<ArrayBuffer> {
    if (info !== 31) {
      const start = this.skip(this.readArgument(info));
      return this.bytes.slice(start, this.at);
    }
    this.enterNested();
    const chunks: Uint8Array[] = [];
    // Chunks can be streams themselves, which is why this method counts as nesting.
    while (!this.skipBreak(-1, error)) chunks.push(this.readByteString(this.bytes[this.at++]! & 31, error));
    this.leaveNested();
    const joined = new Uint8Array(chunks.reduce((size, chunk) => size + chunk.length, 0));
    let at = 0;
    for (const chunk of chunks) {
      joined.set(chunk, at);
      at += chunk.length;
    }
    return joined;
  }

  private readSimple(info: number, start: number) {
    switch (info) {
      case 20:
        return false;
      case 21:
        return true;
      case 22:
        return null;
      case 23:
        return undefined;
      case 25:
        return decodeFloat16(this.view.getUint16(this.skip(2, 'CBOR stream ended before end of Float 16')));
      case 26:
        return this.view.getFloat32(this.skip(4, 'CBOR stream ended before end of Float 32'));
      case 27:
        return this.view.getFloat64(this.skip(8, 'CBOR stream ended before end of Float 64'));
      default:
        // A break byte outside a stream also ends up here.
        throw new Error(`Unsupported or not well formed at ${start}`);
    }
  }

  /** Skips `size` bytes and returns the position at which they start. */
  private skip(size: number, error?: string): number {
    const { at } = this;
    if (size > this.bytes.length - at) {
      if (error) throw new Error(error);
      throw new RangeError(`Invalid typed array length: ${size}`);
    }
    this.at = at + size;
    return at;
  }
}

/** Some encoders write infinity and NaN as 16-bit floats. Other numbers in this format aren't supported. */
function decodeFloat16(bits: number) {
  if (bits === 0x7c00) return Infinity;
  if (bits === 0xfc00) return -Infinity;
  if (bits === 0x7e00) return NaN;
  throw new Error('Float16 data is unsupported');
}
