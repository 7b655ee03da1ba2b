/**
 * Records: the data that client and server exchange.
 *
 * Each record has one declaration, which defines its TypeScript type and its encoding. For example:
 *
 *   export class HeroLevelUpRequest extends request('HeroLevelUpRequest', '/api/hero/level', {
 *     id: number('a'),
 *     level: number('b'),
 *   }) {}
 *
 * Each field has a type and a one-letter key (alias), which replaces its name in messages. After `z`, the keys continue
 * with `A`.
 */

type Kind =
  | 'number'
  | 'text'
  | 'boolean'
  | 'bytes'
  | 'numbers'
  | 'texts'
  | 'numberMap'
  | 'textMap'
  | 'record'
  | 'records';

/** A declared field. `T` is its type in TypeScript, `key` the letter that replaces its name in messages. */
interface Field<T> {
  readonly key: string;
  readonly kind: Kind;
  /** Class of the nested record. A function, because records can refer to each other. */
  readonly of?: () => AnyRecordClass;
  readonly type?: T;
}

type Fields = Record<string, Field<unknown>>;
type FieldValues<F extends Fields> = { [K in keyof F]?: NonNullable<F[K]['type']> | null };

export interface RecordMeta {
  class: string;
  context: string;
  method: string;
  path: string;
}

interface RecordStatics {
  readonly CLASS: string;
  readonly CONTEXT: string;
  readonly METHOD: string;
  readonly PATH: string;
  /** Includes the fields of the base type. */
  readonly fields: Fields;
  readonly shape: Shape;
  create<C extends new () => object>(this: C, initial?: InstanceType<C>): InstanceType<C>;
  fromAlias<C extends new () => object>(this: C, wire: WireMap): InstanceType<C>;
}

export type RecordClass<T extends object = object> = (new () => T) & RecordStatics;
export type AnyRecordClass = RecordClass<object>;
export type WireMap = Record<string, unknown>;

export interface FieldInfo extends Field<unknown> {
  readonly name: string;
  readonly index: number;
  /** The character code of `key`, which is a single letter. */
  readonly keyCode: number;
}

/** A record declaration, prepared for fast encoding and decoding. */
interface Shape {
  readonly meta: RecordMeta;
  readonly fields: readonly FieldInfo[];
  readonly byName: ReadonlyMap<string, FieldInfo>;
  readonly byKey: ReadonlyMap<string, FieldInfo>;
  /** Only set in base types. */
  readonly subtypes?: Subtypes;
  /** Only set in subtypes. */
  readonly base?: Shape;
}

interface Subtypes {
  readonly tagKey: string;
  readonly tagKeyCode: number;
  readonly byTag: Map<number, AnyRecordClass>;
}

/** The property that contains a record's `Shape`. Keys in messages are strings, so they can't overwrite it. */
const SHAPE = Symbol('shape');

export const number = <T extends number = number>(key: string): Field<T> => ({ key, kind: 'number' });
export const text = <T extends string = string>(key: string): Field<T> => ({ key, kind: 'text' });
export const boolean = (key: string): Field<boolean> => ({ key, kind: 'boolean' });
export const numbers = <T extends number = number>(key: string): Field<T[]> => ({ key, kind: 'numbers' });
export const texts = (key: string): Field<string[]> => ({ key, kind: 'texts' });
export const bytes = (key: string): Field<Uint8Array> => ({ key, kind: 'bytes' });
/** A map of numbers. Its keys are always strings, even if they arrive as numbers. */
export const numberMap = (key: string): Field<Record<string, number>> => ({ key, kind: 'numberMap' });
export const textMap = (key: string): Field<Record<string, string>> => ({ key, kind: 'textMap' });
export const record = <T extends object>(key: string, of: () => RecordClass<T>): Field<T> => ({
  key,
  kind: 'record',
  of,
});
export const records = <T extends object>(key: string, of: () => RecordClass<T>): Field<T[]> => ({
  key,
  kind: 'records',
  of,
});

/** A record without a path: a response, or a part of other records. */
export const struct = <F extends Fields>(name: string, fields: F) =>
  define<FieldValues<F>>({ class: name, context: '', method: '', path: '' }, fields);

export const response = struct;

/** A record that is sent with a path: a request to the server, or a push from the server. */
const message = <F extends Fields>(name: string, path: string, fields: F, method: 'POST' | 'GET' = 'POST') =>
  define<FieldValues<F>>({ class: name, context: '', method, path }, fields);

export const request = message;
export const push = message;

/** A record with subtypes. `tag` is the field whose value selects the subtype. */
export function baseType<F extends Fields>(name: string, tag: keyof F & string, fields: F) {
  return define<FieldValues<F>>({ class: name, context: '', method: '', path: '' }, fields, {
    tagKey: fields[tag]!.key,
    tagKeyCode: fields[tag]!.key.charCodeAt(0),
    byTag: new Map(),
  });
}

/**
 * Declares a subtype, which inherits the fields of the base type. Its module must be loaded before records of this
 * subtype arrive (see `preloadMessageModules`).
 */
export function subtype<B extends object, F extends Fields>(
  base: RecordClass<B>,
  name: string,
  tags: number | readonly number[],
  fields: F,
) {
  const declared = define<Omit<B, keyof F> & FieldValues<F>>(
    { class: name, context: '', method: '', path: '' },
    fields,
    undefined,
    base as AnyRecordClass,
  );
  for (const tag of [tags].flat()) base.shape.subtypes!.byTag.set(tag, declared as unknown as AnyRecordClass);
  return declared;
}

function define<T extends object>(
  meta: RecordMeta,
  fields: Fields,
  subtypes?: Subtypes,
  base?: AnyRecordClass,
): RecordClass<T> {
  const all = base ? { ...base.fields, ...fields } : fields;
  // Not `{ ...field }`: objects are much faster to read if all have the same properties in the same order.
  const fieldInfos = Object.entries(all).map(([name, { key, kind, of }], index) => ({
    name,
    index,
    key,
    keyCode: key.charCodeAt(0),
    kind,
    of,
  }));
  const shape: Shape = {
    meta,
    fields: fieldInfos,
    byName: new Map(fieldInfos.map((field) => [field.name, field])),
    byKey: new Map(fieldInfos.map((field) => [field.key, field])),
    subtypes,
    base: base?.shape,
  };
  class Declared {
    static readonly CLASS = meta.class;
    static readonly CONTEXT = meta.context;
    static readonly METHOD = meta.method;
    static readonly PATH = meta.path;
    static readonly fields = all;
    static readonly shape = shape;

    /**
     * With `class X extends subtype(…)`, a decoded record is an instance of the class that `subtype(…)` returns, not
     * of `X`. This method makes `record instanceof X` true.
     */
    static [Symbol.hasInstance](value: unknown) {
      let type = typeof value === 'object' && value !== null ? shapeOf(value) : undefined;
      while (type && type !== shape) type = type.base;
      return type === shape;
    }

    /** Sets the properties in the order of their declaration, which is then also their order in messages. */
    static create(this: new () => WireMap, initial: WireMap = {}) {
      const result = new this();
      for (const { name } of fieldInfos) if (Object.hasOwn(initial, name)) result[name] = initial[name];
      for (const name of Object.keys(initial))
        if (!shape.byName.has(name)) setOwn(result, name, initial[name]);
      for (const field of fieldInfos) {
        const value = result[field.name];
        if (!field.of || value == null) continue;
        const type = field.of();
        const convert = (item: unknown) => (item instanceof type ? item : type.create(item as object));
        result[field.name] = field.kind === 'records' ? (value as unknown[]).map(convert) : convert(value);
      }
      return result;
    }

    static fromAlias(this: new () => WireMap, wire: WireMap) {
      return readRecord(this as unknown as AnyRecordClass, wire);
    }
  }
  Object.defineProperty(Declared.prototype, SHAPE, { value: shape });
  // Test failures and debuggers show this name.
  if (import.meta.env.DEV) Object.defineProperty(Declared, 'name', { value: meta.class });
  return Declared as unknown as RecordClass<T>;
}

/** Undefined if the value isn't a record. */
export const shapeOf = (value: object) => (value as { [SHAPE]?: Shape })[SHAPE];

export const recordMeta = (value: object): RecordMeta => shapeOf(value)!.meta;

function readRecord(type: AnyRecordClass, wire: WireMap): object {
  const { subtypes } = type.shape;
  const actual = subtypes?.byTag.get(wire[subtypes.tagKey] as number) ?? type;
  const result = new actual() as WireMap;
  for (const key of Object.keys(wire)) putField(result, actual.shape, key, wire[key]);
  return result;
}

/** Stores a received value under the name of its field, or under its key if the class has no such field. */
function putField(result: WireMap, { byKey, byName }: Shape, key: string, value: unknown) {
  const field = byKey.get(key) ?? byName.get(key);
  const read = field ? readValue(field, value) : value;
  if (read !== undefined) setOwn(result, field?.name ?? key, read);
}

/** Returns undefined if the value has the wrong type: the field then counts as missing. */
export const readValue = (field: FieldInfo, value: unknown): unknown =>
  value === null ? null : READERS[field.kind](value, field);

type Reader = (value: unknown, field: FieldInfo) => unknown;

const isMap = (value: unknown): value is WireMap =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !ArrayBuffer.isView(value);

const readNumber: Reader = (value) => (typeof value === 'number' ? value : undefined);
/** Some servers send ids as numbers. */
const readText: Reader = (value) =>
  typeof value === 'string' ? value : Number.isInteger(value) ? String(value) : undefined;
const readNested: Reader = (value, { of }) => (isMap(value) ? readRecord(of!(), value) : undefined);

/** Omits elements of the wrong type. */
const readList =
  (read: Reader): Reader =>
  (value, field) =>
    Array.isArray(value)
      ? value.map((item) => read(item, field)).filter((item) => item !== undefined)
      : undefined;
const readMap =
  (read: Reader): Reader =>
  (value, field) =>
    isMap(value)
      ? Object.fromEntries(
          Object.entries(value)
            .map(([key, item]) => [key, read(item, field)] as const)
            .filter(([, item]) => item !== undefined),
        )
      : undefined;

const READERS: Readonly<Record<Kind, Reader>> = {
  number: readNumber,
  text: readText,
  boolean: (value) => (typeof value === 'boolean' ? value : undefined),
  bytes: (value) => (ArrayBuffer.isView(value) ? value : undefined),
  numbers: readList(readNumber),
  texts: readList(readText),
  numberMap: readMap(readNumber),
  textMap: readMap(readText),
  record: readNested,
  records: readList(readNested),
};

/** Creates an ordinary property even for the key `__proto__`, which can arrive in messages. */
export function setOwn(target: WireMap, key: string, value: unknown) {
  if (key === '__proto__')
    Object.defineProperty(target, key, { value, enumerable: true, configurable: true, writable: true });
  else target[key] = value;
}

/** Converts a record to the format of messages, with one-letter keys instead of field names. */
export function toAlias(value: object): WireMap {
  const shape = shapeOf(value);
  const wire: WireMap = {};
  for (const [name, item] of Object.entries(value)) {
    if (item === undefined || typeof item === 'function') continue;
    setOwn(wire, shape?.byName.get(name)?.key ?? name, aliasOf(item));
  }
  return wire;
}

const aliasOf = (item: unknown): unknown => {
  if (Array.isArray(item)) return item.map(aliasOf);
  if (typeof item === 'number') return Number.isFinite(item) ? item : null;
  const isPlain = typeof item !== 'object' || item === null || ArrayBuffer.isView(item) || 'toJSON' in item;
  return isPlain ? item : toAlias(item);
};

/** Converts received data to a record. Without a class, returns the data unchanged. */
export const decodeWith = <T extends object>(value: unknown, type?: RecordClass<T> | null): T =>
  (type ? type.fromAlias((value ?? {}) as WireMap) : value) as T;
