/**
 * Message records: the structured values that client and server exchange.
 *
 * One declaration makes a class. Name, route and each field with its kind and wire letter stand in it;
 * types, `create`, reading and writing follow:
 *
 *   export class HeroLevelUpRequest extends request('HeroLevelUpRequest', '/api/hero/level', {
 *     id: number('a'),
 *     level: number('b'),
 *   }) {}
 */

export type Kind =
  | 'number'
  | 'text'
  | 'flag'
  | 'bytes'
  | 'numbers'
  | 'texts'
  | 'map'
  | 'textMap'
  | 'record'
  | 'records';

/** One declared field: `T` is the type that code sees, `key` the letter that travels. */
export interface Field<T> {
  readonly key: string;
  readonly kind: Kind;
  /** The class of a nested record, looked up late because records refer to one another. */
  readonly of?: () => AnyRecordClass;
  readonly type?: T;
}

export type Fields = Record<string, Field<unknown>>;
export type FieldValues<F extends Fields> = { [K in keyof F]?: NonNullable<F[K]['type']> | null };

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
  /** The class's own fields; those of its family base stand in the base. */
  readonly fields: Fields;
  readonly shape: Shape;
  create<C extends new () => object>(this: C, initial?: InstanceType<C>): InstanceType<C>;
  fromAlias<C extends new () => object>(this: C, wire: WireMap): InstanceType<C>;
}

export type RecordClass<T extends object = object> = (new () => T) & RecordStatics;
export type AnyRecordClass = RecordClass<object>;
export type WireMap = Record<string, unknown>;

/** A declared field with its name and its place in the declaration. */
export interface Slot extends Field<unknown> {
  readonly name: string;
  readonly index: number;
  /** The letter as a byte. */
  readonly code: number;
}

/** What reading and writing need of a class, worked out once. */
export interface Shape {
  readonly meta: RecordMeta;
  readonly slots: readonly Slot[];
  readonly byName: ReadonlyMap<string, Slot>;
  readonly byKey: ReadonlyMap<string, Slot>;
  /** Only in the base of a family: the letter of the tag and the subtype of each tag. */
  readonly family?: Family;
  /** The shape of the family's base, for a subtype. */
  readonly base?: Shape;
}

interface Family {
  readonly tagKey: string;
  readonly tagCode: number;
  readonly subtypes: Map<number, AnyRecordClass>;
}

/** Leads from a record to its shape; no key from the wire can stand in its place. */
const SHAPE = Symbol('shape');

export const number = <T extends number = number>(key: string): Field<T> => ({ key, kind: 'number' });
export const text = <T extends string = string>(key: string): Field<T> => ({ key, kind: 'text' });
export const flag = (key: string): Field<boolean> => ({ key, kind: 'flag' });
export const numbers = <T extends number = number>(key: string): Field<T[]> => ({ key, kind: 'numbers' });
export const texts = (key: string): Field<string[]> => ({ key, kind: 'texts' });
export const bytes = (key: string): Field<Uint8Array> => ({ key, kind: 'bytes' });
/** A map of numbers. The keys of maps are texts, whatever they were on the wire. */
export const map = (key: string): Field<Record<string, number>> => ({ key, kind: 'map' });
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

/** A nested value or a reply: no route. */
export const pb = <F extends Fields>(name: string, fields: F) =>
  define<FieldValues<F>>({ class: name, context: '', method: '', path: '' }, fields);

export const response = pb;

/** What the client sends, or the server pushes, on a route of its own. */
export const request = <F extends Fields>(
  name: string,
  path: string,
  fields: F,
  method: 'POST' | 'GET' = 'POST',
) => define<FieldValues<F>>({ class: name, context: '', method, path }, fields);

export const push = request;

/** The base of a family: `tag` names the field whose number tells the subtype. */
export function family<F extends Fields>(name: string, tag: keyof F & string, fields: F) {
  return define<FieldValues<F>>({ class: name, context: '', method: '', path: '' }, fields, {
    tagKey: fields[tag]!.key,
    tagCode: fields[tag]!.key.charCodeAt(0),
    subtypes: new Map(),
  });
}

/**
 * A member of a family: the base's fields and its own. Declaring it enters it under its tags, so its
 * module must be loaded before such a record is read (see `preloadMessageModules`).
 */
export function subtype<B extends object, F extends Fields>(
  base: RecordClass<B>,
  name: string,
  tags: number | readonly number[],
  fields: F,
) {
  const made = define<Omit<B, keyof F> & FieldValues<F>>(
    { class: name, context: '', method: '', path: '' },
    fields,
    undefined,
    base as AnyRecordClass,
  );
  for (const tag of [tags].flat()) base.shape.family!.subtypes.set(tag, made as unknown as AnyRecordClass);
  return made;
}

function define<T extends object>(
  meta: RecordMeta,
  fields: Fields,
  members?: Family,
  base?: AnyRecordClass,
): RecordClass<T> {
  const all = base ? { ...base.fields, ...fields } : fields;
  // Built property by property: slots of one form are read much faster than copies of the fields.
  const slots = Object.entries(all).map(([name, { key, kind, of }], index) => ({
    name,
    index,
    key,
    code: key.charCodeAt(0),
    kind,
    of,
  }));
  const shape: Shape = {
    meta,
    slots,
    byName: new Map(slots.map((slot) => [slot.name, slot])),
    byKey: new Map(slots.map((slot) => [slot.key, slot])),
    family: members,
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
     * A read record is made by the declared class, not by the one that extends it for its name, so
     * `instanceof` goes by the declaration: a subtype's record belongs to its base as well.
     */
    static [Symbol.hasInstance](value: unknown) {
      let own = typeof value === 'object' && value !== null ? shapeOf(value) : undefined;
      while (own && own !== shape) own = own.base;
      return own === shape;
    }

    /** Declared fields stand in the order of their declaration, which is also that of the wire. */
    static create(this: new () => WireMap, initial: WireMap = {}) {
      const made = new this();
      for (const { name } of slots) if (Object.hasOwn(initial, name)) made[name] = initial[name];
      for (const name of Object.keys(initial)) if (!shape.byName.has(name)) setOwn(made, name, initial[name]);
      for (const slot of slots) {
        const value = made[slot.name];
        if (!slot.of || value == null) continue;
        const type = slot.of();
        const convert = (item: unknown) => (item instanceof type ? item : type.create(item as object));
        made[slot.name] = slot.kind === 'records' ? (value as unknown[]).map(convert) : convert(value);
      }
      return made;
    }

    static fromAlias(this: new () => WireMap, wire: WireMap) {
      return readRecord(this as unknown as AnyRecordClass, wire);
    }
  }
  Object.defineProperty(Declared.prototype, SHAPE, { value: shape });
  return Declared as unknown as RecordClass<T>;
}

/** None for a value that is no record. */
export const shapeOf = (value: object) => (value as { [SHAPE]?: Shape })[SHAPE];

export const recordMeta = (value: object): RecordMeta => shapeOf(value)!.meta;

function readRecord(type: AnyRecordClass, wire: WireMap): object {
  const { family } = type.shape;
  const actual = family?.subtypes.get(wire[family.tagKey] as number) ?? type;
  const made = new actual() as WireMap;
  for (const key of Object.keys(wire)) putField(made, actual.shape, key, wire[key]);
  return made;
}

/** Enters a value of the wire under its field, or under its own key when the class has none. */
function putField(made: WireMap, { byKey, byName }: Shape, key: string, value: unknown) {
  const slot = byKey.get(key) ?? byName.get(key);
  const read = slot ? readValue(slot, value) : value;
  if (read !== undefined) setOwn(made, slot?.name ?? key, read);
}

/** What a field takes of a value of the wire. Undefined: it is of another kind and counts as absent. */
export const readValue = (slot: Slot, value: unknown): unknown =>
  value === null ? null : READERS[slot.kind](value, slot);

type Reader = (value: unknown, slot: Slot) => unknown;

const isMap = (value: unknown): value is WireMap =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !ArrayBuffer.isView(value);

const readNumber: Reader = (value) => (typeof value === 'number' ? value : undefined);
/** Some peers send ids as numbers. */
const readText: Reader = (value) =>
  typeof value === 'string' ? value : Number.isInteger(value) ? String(value) : undefined;
const readNested: Reader = (value, { of }) => (isMap(value) ? readRecord(of!(), value) : undefined);

/** Elements of another kind are left out. */
const readList =
  (read: Reader): Reader =>
  (value, slot) =>
    Array.isArray(value)
      ? value.map((item) => read(item, slot)).filter((item) => item !== undefined)
      : undefined;
const readMap =
  (read: Reader): Reader =>
  (value, slot) =>
    isMap(value)
      ? Object.fromEntries(
          Object.entries(value)
            .map(([key, item]) => [key, read(item, slot)] as const)
            .filter(([, item]) => item !== undefined),
        )
      : undefined;

const READERS: Readonly<Record<Kind, Reader>> = {
  number: readNumber,
  text: readText,
  flag: (value) => (typeof value === 'boolean' ? value : undefined),
  bytes: (value) => (ArrayBuffer.isView(value) ? value : undefined),
  numbers: readList(readNumber),
  texts: readList(readText),
  map: readMap(readNumber),
  textMap: readMap(readText),
  record: readNested,
  records: readList(readNested),
};

/** A key from outside, such as `__proto__`, becomes an ordinary property. */
export function setOwn(target: WireMap, key: string, value: unknown) {
  if (key === '__proto__')
    Object.defineProperty(target, key, { value, enumerable: true, configurable: true, writable: true });
  else target[key] = value;
}

/** The wire form: every declared field under its letter. */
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
  const asItIs = typeof item !== 'object' || item === null || ArrayBuffer.isView(item) || 'toJSON' in item;
  return asItIs ? item : toAlias(item);
};

/** Reads plain data into a class, or passes it on when no class is given. */
export const decodeWith = <T extends object>(value: unknown, type?: RecordClass<T> | null): T =>
  (type ? type.fromAlias((value ?? {}) as WireMap) : value) as T;
