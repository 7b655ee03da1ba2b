/**
 * Services and tables are single instances, made when somebody first asks for them. Features that need
 * one another therefore never meet while modules load.
 */
type Constructor<T> = new () => T;
type Token<T> = Constructor<T> | string;

const instances = new Map<unknown, unknown>();

export function resolve<T>(type: Constructor<T>): T {
  let instance = instances.get(type) as T | undefined;
  if (instance === undefined) {
    instance = new type();
    instances.set(type, instance);
  }
  return instance;
}

/** What was provided under a name, if anything was. */
export const lookUp = <T>(token: string) => instances.get(token) as T | undefined;

/** Sets the instance of a class or a name; tests use it to put a stand-in there. */
export function provide<T>(token: Token<T>, instance: T) {
  instances.set(token, instance);
  return instance;
}
