import type { CmdResultsPb } from '@/alias/cmd-results';
import type { NetError } from '@/net/net-error';
import type { RecordClass } from '@/net/record';
import type { RequestOptions } from '@/net/rsocket-client';
import { type CmdsDisplayMode, eventBus } from './event-bus';
import { beginChange } from './load-order';

type Ask = <T extends object>(
  request: object,
  type: RecordClass<T>,
  options?: RequestOptions,
) => Promise<T | null>;

let client: Ask = () => Promise.reject(new Error('The request client has not loaded'));

/** Called by the `net` layer, which core can't import. */
export const registerRequestClient = (request: Ask) => {
  client = request;
};

/** Sends a request. Returns null if it fails; the error has already been reported. */
export const ask: Ask = (...question) => client(...question);

interface ChangeOptions extends RequestOptions {
  /**
   * Whether the request can safely be sent twice, like saving a text or a setting. If the response is lost, the dialog
   * then stays open with its input, and the player can retry sooner.
   */
  repeatable?: boolean;
}

/** Brings the stores up to date if the response to a change is lost. */
interface Recovery {
  /** The request succeeded or was never sent. */
  end(): void;
  /** The request failed, but may have reached the server. Resolves when the stores are up to date again. */
  recover(error: NetError, answered: boolean): Promise<void>;
}
let prepareRecovery = (_repeatable?: boolean): Recovery => ({ end() {}, async recover() {} });

/** Called by the `shell` layer, which core can't import. */
export const registerRecovery = (prepare: typeof prepareRecovery) => {
  prepareRecovery = prepare;
};

interface WithResults {
  results?: CmdResultsPb | null;
}

/** Pending changes by request. If the response is lost, a change stays pending until the stores are up to date. */
const inDoubt = new Map<string, { error?: NetError; over: Promise<unknown> }>();

/**
 * Sends a request that changes something on the server. Resolves when the stores are up to date: after `take` has
 * applied the response or, if the response is lost, after the stores have reloaded. Returns null if the request fails
 * (the error has already been reported) or if the same request is still pending.
 */
export async function askToChange<T extends object>(
  request: object,
  type: RecordClass<T>,
  take?: (reply: T) => unknown,
  { repeatable, onFailure, ...options }: ChangeOptions = {},
): Promise<T | null> {
  const question = type.CLASS + JSON.stringify(request);
  const doubt = inDoubt.get(question);
  if (doubt) {
    // The server may already have executed it, and a second time may cost more than the screen shows.
    if (doubt.error) await eventBus.emit('error', doubt.error.code);
    await doubt.over;
    return null;
  }
  const own = beginChange();
  const recovery = prepareRecovery(repeatable);
  let recovered: Promise<void> | undefined;
  try {
    const asked = ask(request, type, {
      ...options,
      onFailure(error, answered) {
        onFailure?.(error, answered);
        recovered = recovery.recover(error, answered).finally(() => inDoubt.delete(question));
        inDoubt.set(question, { error, over: recovered });
      },
    }).finally(() => {
      if (recovered) return;
      inDoubt.delete(question);
      recovery.end();
    });
    if (!repeatable && !recovered) inDoubt.set(question, { over: asked });
    const reply = await asked;
    if (reply) {
      own.done(reply, ...((reply as WithResults).results?.results ?? []));
      await take?.(reply);
    } else {
      own.forget();
      await recovered;
    }
    return reply;
  } finally {
    own.end();
  }
}

/** Like `askToChange`, but returns whether the request succeeded. */
export const change = async <T extends object>(...order: Parameters<typeof askToChange<T>>) =>
  !!(await askToChange(...order));

/** Like `change`, for texts and settings, which can safely be saved twice. */
export const save = <T extends object>(request: object, type: RecordClass<T>, take?: (reply: T) => unknown) =>
  change(request, type, take, { repeatable: true });

interface PerformOptions<T> extends ChangeOptions {
  /** Runs before the stores apply the results, for changes that they depend on. */
  before?: (reply: T) => void;
  /** Runs after the stores have applied the results. */
  after?: (reply: T) => unknown;
  /** False shows each reward in its own row instead of adding up equal ones. */
  merge?: boolean;
}

/** Like `askToChange`, for responses with results: all stores apply them, and `mode` defines how they are shown. */
export const askToPerform = <T extends WithResults>(
  request: object,
  type: RecordClass<T>,
  mode: CmdsDisplayMode,
  { before, after, merge, ...options }: PerformOptions<T> = {},
) =>
  askToChange(
    request,
    type,
    async (reply) => {
      before?.(reply);
      if (reply.results) await eventBus.emit('cmds', reply.results, mode, merge);
      await after?.(reply);
    },
    options,
  );

/** Like `askToPerform`, but returns whether the request succeeded. */
export const perform = async <T extends WithResults>(...order: Parameters<typeof askToPerform<T>>) =>
  !!(await askToPerform(...order));
