/** Converts records to CBOR and back. Faster than `toAlias` and `fromAlias`, which create intermediate objects. */

import { CBOR_BREAK, type CborReader, LIST_ERROR, MAP_ERROR } from './cbor-reader';
import { cborMapKey, cborToJson } from './cbor-values';
import { type CborWriter, KEY_BYTES, KEY_START } from './cbor-writer';
import {
  type AnyRecordClass,
  readValue,
  setOwn,
  shapeOf,
  type FieldInfo,
  toAlias,
  type WireMap,
} from './record';

const LIST = 4;
const MAP = 5;

/** Writes a value. Treats unsupported types like `JSON.stringify`: for example, a function in a list becomes null. */
export function writeValue(writer: CborWriter, value: unknown) {
  if (typeof value === 'number' && !Number.isFinite(value)) writer.tryWriteScalar(null);
  else if (writer.tryWriteScalar(value)) return;
  else if (Array.isArray(value)) writer.writeList(value, writeValue);
  else if (typeof value === 'object') writeProperties(writer, value as WireMap);
  else if (typeof value === 'bigint') throw new TypeError('Unsupported JSON value for CBOR: bigint');
  else writer.tryWriteScalar(null);
}

function writeProperties(writer: CborWriter, value: WireMap): void {
  const shape = shapeOf(value);
  if (!shape && typeof value['toJSON'] === 'function') return writeValue(writer, value['toJSON']());
  const start = writer.beginMap();
  let size = 0;
  let next = 0;
  for (const name in value) {
    const item = value[name];
    if (item === undefined || typeof item === 'function' || typeof item === 'symbol') continue;
    if (shape) {
      // Properties are usually in the order of their declaration, so try the next field first.
      let field: FieldInfo | undefined = shape.fields[next];
      if (field?.name !== name) field = shape.byName.get(name);
      if (field) {
        next = field.index + 1;
        writer.writeKey(field.keyCode);
      } else if (shape.byKey.has(name)) {
        // This undeclared property has the same name as the short key of a field, for example "a", so the map could
        // contain "a" twice. Discard the map and write the result of `toAlias` instead, which has only one.
        writer.dropMap(start);
        return writeProperties(writer, toAlias(value));
      } else writer.writeText(name);
    } else if (Object.hasOwn(value, name)) writer.writeText(name);
    else continue;
    size++;
    writeValue(writer, item);
  }
  writer.endMap(start, size);
}

/** Decodes a record. If the class has subtypes, the record's tag selects one. */
export function readRecord(reader: CborReader, baseClass: AnyRecordClass): object {
  const type = peekType(reader, baseClass);
  if (!type) return readSlowly(reader, baseClass);
  const { bytes, at: start } = reader;
  const { fields, byKey, byName } = type.shape;
  const result = new type() as WireMap;
  // `fields[next]` and the fields after it haven't been read yet.
  let next = 0;
  reader.enterNested();
  const count = reader.readCount();
  for (let i = 0; i !== count; i++) {
    const { at } = reader;
    const code = bytes[at] === KEY_START && bytes[at + KEY_BYTES]! < CBOR_BREAK ? bytes[at + 1] : undefined;
    // Keys usually arrive in the order of the declaration, so search from `next`. Some fields can be missing.
    let ahead = next;
    while (ahead < fields.length && fields[ahead]!.keyCode !== code) ahead++;
    let field: FieldInfo | undefined = fields[ahead];
    if (field) {
      next = ahead + 1;
      reader.at += KEY_BYTES;
    } else {
      if (reader.skipBreak(count, MAP_ERROR)) break;
      const key = cborMapKey(reader.readKey());
      field = byKey.get(key);
      // Only the slow path handles duplicate keys and keys that are full field names.
      if (Object.hasOwn(result, field?.name ?? key) || (!field && byName.has(key)))
        return retrySlowly(reader, start, baseClass);
      if (!field) {
        setOwn(result, key, cborToJson(reader.readItem()));
        continue;
      }
      next = Math.max(next, field.index + 1);
    }
    const value = readField(reader, field);
    // Undefined means a value of the wrong type. Only the slow path can ignore it.
    if (value === undefined) return retrySlowly(reader, start, baseClass);
    result[field.name] = value;
  }
  reader.leaveNested();
  return result;
}

/** The slow path of `readRecord`: accepts every valid encoding. */
const readSlowly = (reader: CborReader, baseClass: AnyRecordClass) =>
  baseClass.fromAlias(cborToJson(reader.readItem()) as WireMap);

function retrySlowly(reader: CborReader, start: number, baseClass: AnyRecordClass) {
  reader.leaveNested();
  reader.at = start;
  return readSlowly(reader, baseClass);
}

function readField(reader: CborReader, field: FieldInfo): unknown {
  const { kind } = field;
  const head = reader.bytes[reader.at]!;
  if (head < 24 && kind === 'number') {
    reader.at++;
    return head;
  }
  if ((head === 0xf4 || head === 0xf5) && kind === 'boolean') {
    reader.at++;
    return head === 0xf5;
  }
  const major = head >> 5;
  if (major === MAP && kind === 'record') return readRecord(reader, field.of!());
  if (major === LIST && kind === 'records') return readRecords(reader, field);
  const value = reader.readItem();
  if (kind === 'number' && typeof value === 'number') return value;
  if (kind === 'text' && typeof value === 'string') return value;
  return readValue(field, cborToJson(value));
}

function readRecords(reader: CborReader, field: FieldInfo) {
  const type = field.of!();
  const result: object[] = [];
  reader.enterNested();
  const count = reader.readCount();
  for (let i = 0; i !== count && !reader.skipBreak(count, LIST_ERROR); i++)
    if (reader.bytes[reader.at]! >> 5 === MAP) result.push(readRecord(reader, type));
    else result.push(...(readValue(field, [cborToJson(reader.readItem())]) as object[]));
  reader.leaveNested();
  return result;
}

/** Returns the class of the next record, or undefined if only `readSlowly` can find it. */
function peekType({ at, bytes }: CborReader, baseClass: AnyRecordClass): AnyRecordClass | undefined {
  const head = bytes[at]!;
  if (head >> 5 !== MAP) return undefined;
  const { subtypes } = baseClass.shape;
  if (!subtypes) return baseClass;
  // The tag, which selects the subtype, is usually the first field. In `BattleRolePb`, it is the second, after the id.
  let tagField = at + 1;
  const startsWithId = bytes[tagField + 1] !== subtypes.tagKeyCode;
  const isOneByteId = bytes[tagField + KEY_BYTES]! < 24;
  if (startsWithId && isOneByteId) tagField += KEY_BYTES + 1;
  const found =
    bytes[at + 1] === KEY_START &&
    bytes[tagField] === KEY_START &&
    bytes[tagField + 1] === subtypes.tagKeyCode;
  if (!found || (head & 31) > 23) return undefined;
  const tag = bytes[tagField + KEY_BYTES]!;
  if (tag > 24) return undefined;
  return subtypes.byTag.get(tag < 24 ? tag : bytes[tagField + KEY_BYTES + 1]!) ?? baseClass;
}
