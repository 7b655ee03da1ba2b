/**
 * Services and tables are singletons. They are created on first use, not while their modules load, so that features can
 * depend on each other.
 */
type Constructor<T> = new () => T;

const instances = new Map<unknown, unknown>();

export function resolve<T>(type: Constructor<T>): T {
  let instance = instances.get(type) as T | undefined;
  if (instance === undefined) {
    instance = new type();
    instances.set(type, instance);
  }
  return instance;
}

/** Replaces the instance of a class, for example with a mock in tests. */
export function provide<T>(type: Constructor<T>, instance: T) {
  instances.set(type, instance);
  return instance;
}
