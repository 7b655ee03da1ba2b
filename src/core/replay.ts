import { computed, makeObservable, observableRef, runInAction } from 'mobx';
import { type Deferred, deferred, rejectQuietly } from './deferred';

type State = 'idle' | 'loading' | 'resolved' | 'rejected';

/**
 * Shares one load between concurrent callers and caches the result until it expires or is reset. If a reset happens
 * during a load, the caller that started the load still gets the result; the others get an error.
 */
export class Replay<T = void> {
  state: State = 'idle';
  private current?: Deferred<T>;
  private resolvedAt = 0;
  private key = '';
  private duration = 0;
  private expiresAt = 0;

  constructor(...initial: [] | [value: T]) {
    // Not `makeFieldsObservable()`: `isExpired` depends on the time, so it must not be cached as a computed value.
    makeObservable(this, {
      state: observableRef,
      loading: computed,
      resolved: computed,
      rejected: computed,
      completed: computed,
    });
    if (initial.length) {
      this.current = deferred();
      this.current.resolve(initial[0] as T);
      this.state = 'resolved';
      this.resolvedAt = Date.now();
    }
  }

  get loading() {
    return this.state === 'loading';
  }
  get resolved() {
    return this.state === 'resolved';
  }
  get rejected() {
    return this.state === 'rejected';
  }
  get completed() {
    return this.resolved || this.rejected;
  }

  get isExpired() {
    const now = Date.now();
    return (
      (this.duration > 0 && this.resolvedAt > 0 && now > this.resolvedAt + this.duration) ||
      (this.expiresAt > 0 && now > this.expiresAt)
    );
  }

  /** The cached value, or the result of the running load. Null if there is neither or the load fails. */
  get value(): Promise<T | null> {
    return this.current ? this.current.promise.catch(() => null) : Promise.resolve(null);
  }

  setDuration(milliseconds: number) {
    this.duration = milliseconds;
    return this;
  }

  setExpiresAt(time: number) {
    this.expiresAt = time;
    return this;
  }

  resolve(load: () => Promise<T> | T, key = ''): Promise<T> {
    if (this.isExpired) this.expire();
    return this.current && this.key === key ? this.current.promise : this.execute(load, key);
  }

  forceResolve(load: () => Promise<T> | T, key = '') {
    return this.execute(load, key);
  }

  async execute(load: () => Promise<T> | T, key = ''): Promise<T> {
    const run = deferred<T>();
    runInAction(() => {
      this.state = 'loading';
      this.current = run;
      this.key = key;
      this.resolvedAt = 0;
    });
    try {
      const value = await load();
      if (this.current === run) {
        runInAction(() => {
          this.state = 'resolved';
          this.resolvedAt = Date.now();
        });
      }
      run.resolve(value);
      return value;
    } catch (error) {
      rejectQuietly(run, error);
      if (this.current === run) {
        runInAction(() => {
          this.state = 'rejected';
          this.current = undefined;
          this.resolvedAt = 0;
        });
      }
      throw error;
    }
  }

  reset() {
    this.key = '';
    runInAction(() => this.drop('Replay reset'));
  }

  private expire() {
    if (this.expiresAt > 0 && this.expiresAt < Date.now()) this.expiresAt = 0;
    runInAction(() => this.drop('Replay expired'));
  }

  private drop(reason: string) {
    const dropped = this.current;
    this.state = 'idle';
    this.current = undefined;
    this.resolvedAt = 0;
    if (dropped) rejectQuietly(dropped, new Error(reason));
  }
}
