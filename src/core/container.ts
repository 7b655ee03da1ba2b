/**
 * Services and tables are single instances, made when they are first asked for. Features that need one
 * another therefore never meet while modules load.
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

/** Sets the instance of a class; tests use it to put a stand-in there. */
export function provide<T>(type: Constructor<T>, instance: T) {
  instances.set(type, instance);
  return instance;
}
