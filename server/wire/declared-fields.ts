import { shapeOf } from '@/net/record';

/**
 * Copies a message without the undeclared fields of its records. Handlers often create records from saved data, which
 * can contain private fields.
 */
export function keepDeclaredFields<T>(value: T): T;
export function keepDeclaredFields(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(keepDeclaredFields);
  const shape = typeof value === 'object' && value !== null ? shapeOf(value) : undefined;
  if (!shape) return value;
  const entries = Object.entries(value as object);
  // If the type has subtypes, the value of its tag field, e.g. `type`, decides which subtype declares the fields.
  const tag = entries.find(([name]) => shape.byName.get(name)?.key === shape.subtypes?.tagKey)?.[1];
  const { byName } = shape.subtypes?.byTag.get(tag)?.shape ?? shape;
  const declared = entries.filter(([name]) => byName.has(name));
  return Object.assign(
    Object.create(Object.getPrototypeOf(value)),
    Object.fromEntries(declared.map(([name, item]) => [name, keepDeclaredFields(item)])),
  );
}
