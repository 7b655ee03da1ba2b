export interface Deferred<T> {
  promise: Promise<T>;
  resolve(value: T): void;
  reject(reason: unknown): void;
}

export function deferred<T>(): Deferred<T> {
  let resolve!: Deferred<T>['resolve'];
  let reject!: Deferred<T>['reject'];
  const promise = new Promise<T>((yes, no) => {
    resolve = yes;
    reject = no;
  });
  return { promise, resolve, reject };
}

/** Rejects without an "unhandled rejection" error if nothing awaits the promise. */
export function rejectQuietly(target: Deferred<unknown>, reason: unknown) {
  target.promise.catch(() => {});
  target.reject(reason);
}
