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

/** The connection enters its request client here when it loads, since this floor lies below it. */
export const registerRequestClient = (request: Ask) => {
  client = request;
};

/** Asks the server something. Null means that it failed, which has been reported already. */
export const ask: Ask = (...question) => client(...question);

interface ChangeOptions extends RequestOptions {
  /**
   * To ask again costs nothing, as with what the player writes or sets. So after a lost answer the dialog that asks
   * stays with all that was entered, and nobody waits for what a slow server may still do.
   */
  repeatable?: boolean;
}

/** What stands by while the server makes a change. */
interface Recovery {
  /** It was made, or nothing was sent. */
  end(): void;
  /** It failed, and the server may have heard of it. Settles when the stores are true again. */
  recover(error: NetError, answered: boolean): Promise<void>;
}
let prepareRecovery = (_repeatable?: boolean): Recovery => ({ end() {}, async recover() {} });

/** The start of the stores, which stands on a floor above, enters here how they come up to date. */
export const registerRecovery = (prepare: typeof prepareRecovery) => {
  prepareRecovery = prepare;
};

interface WithResults {
  results?: CmdResultsPb | null;
}

/** Changes that wait for their answer or, when it is lost, until the stores are true again, by what was asked. */
const inDoubt = new Map<string, { error?: NetError; over: Promise<unknown> }>();

/**
 * Changes something on the server. It is over when the stores are true: `take` has given them the answer, or they
 * have loaded anew because the answer was lost. Null means that it failed, which has been reported already, or that the
 * same was under way.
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
    // The server may have done it already, and a second time may cost more than the screen says.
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

/** The same for whoever only wants to know whether it was done. */
export const change = async <T extends object>(...order: Parameters<typeof askToChange<T>>) =>
  !!(await askToChange(...order));

/** The same for how the player sets something: to save it again costs nothing. */
export const save = <T extends object>(request: object, type: RecordClass<T>, take?: (reply: T) => unknown) =>
  change(request, type, take, { repeatable: true });

interface PerformOptions<T> extends ChangeOptions {
  /** Runs before the stores take the results: for a change that they have to find already made. */
  before?: (reply: T) => void;
  /** Runs when the stores have taken the results. */
  after?: (reply: T) => unknown;
  /** False shows each gain by itself, also when another is of the same kind. */
  merge?: boolean;
}

/** A change whose results all stores take; they show as `mode` says. */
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

/** The same for whoever only wants to know whether it was done. */
export const perform = async <T extends WithResults>(...order: Parameters<typeof askToPerform<T>>) =>
  !!(await askToPerform(...order));
