/**
 * Data on the WebSocket connection to the server is encoded as CBOR. `cborCodecFactory` creates codecs for records, the
 * other functions convert plain data.
 */

import { CborReader } from './cbor-reader';
import { readRecord, writeValue } from './cbor-records';
import { CborTagged, cborToJson, jsonToCbor } from './cbor-values';
import { CborWriter } from './cbor-writer';
import type { AnyRecordClass, RecordClass } from './record';

const MIME_TYPE = 'application/cbor';

type Bytes = ArrayBufferLike | ArrayBufferView;

/** Encodes records of any class. Decodes records of the class `type`, or plain data if `type` is missing. */
export class CborMessageCodec<T extends object> {
  readonly mimeType = MIME_TYPE;

  constructor(private readonly type?: RecordClass<T> | null) {}

  encode(record: object) {
    return CborWriter.collect((writer) => writeValue(writer, record));
  }

  decode(data: Bytes): T {
    const { type } = this;
    if (!type) return decodeCborPayload(data) as T;
    return readWhole(data, 0, (reader) => readRecord(reader, type as AnyRecordClass)) as T;
  }
}

export const cborCodecFactory = {
  type: 'cbor',
  dataMimeType: MIME_TYPE,
  createCodec: <T extends object>(type?: RecordClass<T> | null) => new CborMessageCodec<T>(type),
};

export const encodeCborPayload = (value: unknown) => cborEncode(jsonToCbor(value));

export const decodeCborPayload = (data: Bytes) => cborToJson(cborDecode(data));

export const cborEncode = (value: unknown) => CborWriter.collect((writer) => writeItem(writer, value));

function writeItem(writer: CborWriter, value: unknown) {
  if (writer.tryWriteScalar(value)) return;
  if (value === undefined) writer.writeByte(0xf7);
  else if (Array.isArray(value)) writer.writeList(value, writeItem);
  else if (value instanceof Map) {
    const start = writer.beginMap();
    for (const [key, item] of value as Map<unknown, unknown>) {
      writeItem(writer, key);
      writeItem(writer, item);
    }
    writer.endMap(start, value.size);
  } else if (value instanceof CborTagged) {
    writer.enterNested();
    writer.append(cborEncodeHead(6, value.tag));
    writeItem(writer, value.value);
    writer.leaveNested();
  } else throw new Error('Not implemented');
}

/**
 * Encodes the first bytes of a CBOR value: its type (`major`) and its number or length (`argument`). For the number -5,
 * `argument` is 5.
 */
export function cborEncodeHead(major: number, argument: number) {
  if (!Number.isInteger(argument) || argument < 0)
    throw new Error('CBOR Data Item argument must be a non-negative integer');
  if (major === 1 && argument === 0) throw new Error('CBOR Data Item argument cannot be zero when negative');
  const value = major === 1 ? argument - 1 : argument;
  if (value > Number.MAX_SAFE_INTEGER) throw new Error('CBOR number out of range');
  return CborWriter.collect((writer) => writer.writeHead(major, value));
}

export const cborDecode = (data: Bytes) => cborDecodeAt(data, 0);

/** Decodes the item at the offset. It must be the last one in the data. */
export const cborDecodeAt = (data: Bytes, offset: number) =>
  readWhole(data, offset, (reader) => reader.readItem());

function readWhole<T>(data: Bytes, offset: number, read: (reader: CborReader) => T): T {
  const bytes = bytesOf(data);
  const { length } = bytes;
  if (!(offset >= 0 && offset < length)) throw new Error('No data');
  const reader = new CborReader(bytes, offset);
  const value = read(reader);
  if (reader.at !== length)
    throw new Error(`Data was decoded, but the whole stream was not processed ${reader.at} != ${length}`);
  return value;
}

function bytesOf(data: Bytes) {
  if (ArrayBuffer.isView(data)) return new Uint8Array(data.buffer, data.byteOffset, data.byteLength);
  // `instanceof` doesn't recognize buffers of other windows, and some browsers have no `SharedArrayBuffer`.
  if (/^\[object (Shared)?ArrayBuffer\]$/.test(Object.prototype.toString.call(data)))
    return new Uint8Array(data);
  throw new Error('Unsupported data type');
}
