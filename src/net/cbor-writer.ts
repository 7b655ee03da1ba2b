/** No message nests nearly as deep; a value that holds itself does. */
export const MAX_DEPTH = 500;

export const NESTING_ERROR = 'CBOR nested too deeply';

const utf8 = new TextEncoder();

/** Writes the parts of CBOR items one after the other into a buffer that doubles when it is full. */
export class CborWriter {
  private bytes = new Uint8Array(8192);
  private view = new DataView(this.bytes.buffer);
  private at = 0;
  private depth = 0;

  /** What `write` writes, in a buffer of exactly its size. */
  static collect(write: (writer: CborWriter) => void): Uint8Array<ArrayBuffer> {
    const writer = spare ?? new CborWriter();
    spare = undefined;
    writer.at = writer.depth = 0;
    write(writer);
    spare = writer;
    return writer.bytes.slice(0, writer.at);
  }

  /** Writes a value that holds no others; false when it does. */
  scalar(value: unknown): boolean {
    if (typeof value === 'number') this.number(value);
    else if (typeof value === 'string') this.text(value);
    else if (typeof value === 'boolean') this.byte(value ? 0xf5 : 0xf4);
    else if (value === null) this.byte(0xf6);
    else if (ArrayBuffer.isView(value)) {
      this.head(2, value.byteLength);
      this.append(new Uint8Array(value.buffer, value.byteOffset, value.byteLength));
    } else return false;
    return true;
  }

  list<T>(items: readonly T[], write: (writer: CborWriter, item: T) => void) {
    this.open();
    this.head(4, items.length);
    // By index, so that gaps are written too.
    for (let i = 0; i < items.length; i++) write(this, items[i]!);
    this.close();
  }

  /** Begins a map whose size is not known yet; `endMap` wants the place that this gives. */
  beginMap(): number {
    this.open();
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
      this.head(5, size);
      this.at = end;
    }
    this.close();
  }

  /** Forgets the map begun at `start`. */
  dropMap(start: number) {
    this.at = start;
    this.close();
  }

  /** A text of one letter, as the keys of records are. */
  letter(code: number) {
    this.reserve(2);
    this.bytes[this.at++] = 0x61;
    this.bytes[this.at++] = code;
  }

  /** The head of an item, its argument in the shortest form. */
  head(major: number, argument: number) {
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

  private number(value: number) {
    if (Number.isSafeInteger(value)) {
      if (value >= 0) this.head(0, value);
      else this.head(1, -1 - value);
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

  text(value: string) {
    const { length } = value;
    this.reserve(length * 3 + 9);
    if (length < 64 && this.ascii(value)) return;
    const start = this.at + headSize(length);
    const { written } = utf8.encodeInto(value, this.bytes.subarray(start));
    this.bytes.copyWithin(this.at + headSize(written), start, start + written);
    this.head(3, written);
    this.at += written;
  }

  /** Writes a short text of plain letters, which most texts are; false when the text is another kind. */
  private ascii(value: string): boolean {
    const { length } = value;
    const { bytes } = this;
    const start = this.at + headSize(length);
    for (let i = 0; i < length; i++) {
      const code = value.charCodeAt(i);
      if (code > 127) return false;
      bytes[start + i] = code;
    }
    this.head(3, length);
    this.at += length;
    return true;
  }

  append(bytes: Uint8Array) {
    this.reserve(bytes.length);
    this.bytes.set(bytes, this.at);
    this.at += bytes.length;
  }

  byte(value: number) {
    this.reserve(1);
    this.bytes[this.at++] = value;
  }

  /** Goes one level down, for an item that holds others. */
  open() {
    if (++this.depth > MAX_DEPTH) throw new Error(NESTING_ERROR);
  }

  close() {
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

/** Kept between messages, so that its buffer need not grow anew. */
let spare: CborWriter | undefined;

const headSize = (argument: number) =>
  argument < 24 ? 1 : argument < 0x100 ? 2 : argument < 0x10000 ? 3 : argument < 0x100000000 ? 5 : 9;
