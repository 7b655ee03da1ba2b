/** Far more than any message needs. Stops endless recursion if a value contains itself. */
export const MAX_DEPTH = 500;

export const NESTING_ERROR = 'CBOR nested too deeply';

/** The key of a field takes two bytes: 0x61, which announces a text of one byte, and then its letter. */
export const KEY_START = 0x61;
export const KEY_BYTES = 2;

const utf8 = new TextEncoder();

export class CborWriter {
  private bytes = new Uint8Array(8192);
  private view = new DataView(this.bytes.buffer);
  private at = 0;
  private depth = 0;

  /** Returns everything that the callback writes. */
  static collect(write: (writer: CborWriter) => void): Uint8Array<ArrayBuffer> {
    const writer = reusableWriter ?? new CborWriter();
    reusableWriter = undefined;
    writer.at = writer.depth = 0;
    write(writer);
    reusableWriter = writer;
    return writer.bytes.slice(0, writer.at);
  }

  /** Writes a number, text, boolean, null or binary data. Returns false for all other values. */
  tryWriteScalar(value: unknown): boolean {
    if (typeof value === 'number') this.writeNumber(value);
    else if (typeof value === 'string') this.writeText(value);
    else if (typeof value === 'boolean') this.writeByte(value ? 0xf5 : 0xf4);
    else if (value === null) this.writeByte(0xf6);
    else if (ArrayBuffer.isView(value)) {
      this.writeHead(2, value.byteLength);
      this.append(new Uint8Array(value.buffer, value.byteOffset, value.byteLength));
    } else return false;
    return true;
  }

  writeList<T>(items: readonly T[], write: (writer: CborWriter, item: T) => void) {
    this.enterNested();
    this.writeHead(4, items.length);
    for (let i = 0; i < items.length; i++) write(this, items[i]!);
    this.leaveNested();
  }

  /** Starts a map of unknown size. Pass the returned position to `endMap`. */
  beginMap(): number {
    this.enterNested();
    this.reserve(1);
    return this.at++;
  }

  endMap(start: number, size: number) {
    if (size < 24) this.bytes[start] = 0xa0 | size;
    else {
      const end = this.at + headSize(size) - 1;
      this.reserve(headSize(size));
      this.bytes.copyWithin(start + headSize(size), start + 1, this.at);
      this.at = start;
      this.writeHead(5, size);
      this.at = end;
    }
    this.leaveNested();
  }

  /** Discards the unfinished CBOR map that starts at `start`. */
  dropMap(start: number) {
    this.at = start;
    this.leaveNested();
  }

  /** Writes a text of one ASCII character, such as the key of a field. */
  writeKey(code: number) {
    this.reserve(KEY_BYTES);
    this.bytes[this.at++] = KEY_START;
    this.bytes[this.at++] = code;
  }

  /**
   * Writes the first bytes of a CBOR value: its type (`major`, for example 4 for a list) and its number or length
   * (`argument`).
   */
  writeHead(major: number, argument: number) {
    this.reserve(9);
    const { bytes, view } = this;
    const type = major << 5;
    if (argument < 24) bytes[this.at++] = type | argument;
    else if (argument < 0x100) {
      bytes[this.at++] = type | 24;
      bytes[this.at++] = argument;
    } else if (argument < 0x10000) {
      bytes[this.at++] = type | 25;
      bytes[this.at++] = argument >> 8;
      bytes[this.at++] = argument;
    } else if (argument < 0x100000000) {
      bytes[this.at] = type | 26;
      view.setUint32(this.at + 1, argument);
      this.at += 5;
    } else {
      bytes[this.at] = type | 27;
      view.setUint32(this.at + 1, argument / 0x100000000);
      view.setUint32(this.at + 5, argument);
      this.at += 9;
    }
  }

  private writeNumber(value: number) {
    if (Number.isSafeInteger(value)) {
      if (value >= 0) this.writeHead(0, value);
      else this.writeHead(1, -1 - value);
      return;
    }
    this.reserve(9);
    if (Math.fround(value) === value || Number.isNaN(value)) {
      this.bytes[this.at] = 0xfa;
      this.view.setFloat32(this.at + 1, value);
      this.at += 5;
    } else {
      this.bytes[this.at] = 0xfb;
      this.view.setFloat64(this.at + 1, value);
      this.at += 9;
    }
  }

  writeText(value: string) {
    const { length } = value;
    this.reserve(length * 3 + 9);
    if (length < 64 && this.tryWriteAscii(value)) return;
    const start = this.at + headSize(length);
    const { written } = utf8.encodeInto(value, this.bytes.subarray(start));
    this.bytes.copyWithin(this.at + headSize(written), start, start + written);
    this.writeHead(3, written);
    this.at += written;
  }

  /** Fast path for short ASCII texts. Returns false for all others. */
  private tryWriteAscii(value: string): boolean {
    const { length } = value;
    const { bytes } = this;
    const start = this.at + headSize(length);
    for (let i = 0; i < length; i++) {
      const code = value.charCodeAt(i);
      if (code > 127) return false;
      bytes[start + i] = code;
    }
    this.writeHead(3, length);
    this.at += length;
    return true;
  }

  append(bytes: Uint8Array) {
    this.reserve(bytes.length);
    this.bytes.set(bytes, this.at);
    this.at += bytes.length;
  }

  writeByte(value: number) {
    this.reserve(1);
    this.bytes[this.at++] = value;
  }

  enterNested() {
    if (++this.depth > MAX_DEPTH) throw new Error(NESTING_ERROR);
  }

  leaveNested() {
    this.depth--;
  }

  private reserve(size: number) {
    if (this.at + size <= this.bytes.length) return;
    const larger = new Uint8Array(Math.max(this.bytes.length * 2, this.at + size));
    larger.set(this.bytes);
    this.bytes = larger;
    this.view = new DataView(larger.buffer);
  }
}

/** Reused for the next message, because its buffer has already grown. */
let reusableWriter: CborWriter | undefined;

const headSize = (argument: number) =>
  argument < 24 ? 1 : argument < 0x100 ? 2 : argument < 0x10000 ? 3 : argument < 0x100000000 ? 5 : 9;
