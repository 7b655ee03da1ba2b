import type { CmdResultsPb } from '@/alias/cmd-results';
import type { NetError } from '@/net/net-error';
import type { RecordClass } from '@/net/record';
import type { RequestOptions } from '@/net/rsocket-client';
import { type CmdsDisplayMode, eventBus } from './event-bus';
import { beginChange } from './response-order';

type SendRequest = <T extends object>(
  request: object,
  type: RecordClass<T>,
  options?: RequestOptions,
) => Promise<T | null>;

let client: SendRequest = () => Promise.reject(new Error('The request client has not loaded'));

/** Core can't import the `net` layer, so `net` registers its function here. */
export const registerRequestClient = (request: SendRequest) => {
  client = request;
};

/**
 * Sends a request. Returns null if it fails; the error has already been reported. If the server has no data, such as no
 * mails, its response can be empty: this returns a record without fields.
 */
export const sendRequest: SendRequest = (request, type, options) =>
  client(request, type, { allowEmpty: true, ...options });

interface ChangeOptions extends RequestOptions {
  /**
   * Whether the request can safely be sent twice, like saving a text or a setting. If true, a dialog with the
   * player's input stays open after a lost response, so that the player can retry.
   */
  repeatable?: boolean;
}

/** Reloads the stores after a response was lost, because the request might have changed data on the server. */
interface Recovery {
  /** Call it if the request succeeded or was never sent. */
  end(): void;
  /** Call it if the request failed but might have reached the server. Resolves when the stores are up to date again. */
  recover(error: NetError, hasResponse: boolean): Promise<void>;
}
let prepareRecovery = (_repeatable?: boolean): Recovery => ({ end() {}, async recover() {} });

/** Core can't import the `shell` layer, so `shell/connection/lost-response.ts` registers its function here. */
export const registerRecovery = (prepare: typeof prepareRecovery) => {
  prepareRecovery = prepare;
};

interface WithResults {
  results?: CmdResultsPb | null;
}

/** Pending changes by request. If the response is lost, a change stays pending until the stores are up to date. */
const pending = new Map<string, { error?: NetError; settled: Promise<unknown> }>();

/**
 * Sends a request that changes something on the server, and calls `apply` with the response. Returns null if the
 * request fails; the error has already been reported. If the response is lost, the stores reload before this function
 * returns null. While a request is pending, the same request isn't sent again: the second call returns null.
 */
export async function changeWithResponse<T extends object>(
  request: object,
  type: RecordClass<T>,
  apply?: (response: T) => unknown,
  { repeatable, onFailure, ...options }: ChangeOptions = {},
): Promise<T | null> {
  const key = type.CLASS + JSON.stringify(request);
  const earlier = pending.get(key);
  if (earlier) {
    // The server may already have executed the earlier request. Don't send it again, or the player might pay twice.
    if (earlier.error) await eventBus.emit('error', earlier.error.code);
    await earlier.settled;
    return null;
  }
  const tracked = beginChange();
  const recovery = prepareRecovery(repeatable);
  let recovered: Promise<void> | undefined;
  try {
    const sent = sendRequest(request, type, {
      ...options,
      allowEmpty: false,
      isChange: true,
      onFailure(error, hasResponse) {
        onFailure?.(error, hasResponse);
        recovered = recovery.recover(error, hasResponse).finally(() => pending.delete(key));
        pending.set(key, { error, settled: recovered });
      },
    }).finally(() => {
      if (recovered) return;
      pending.delete(key);
      recovery.end();
    });
    if (!repeatable && !recovered) pending.set(key, { settled: sent });
    const response = await sent;
    if (response) {
      tracked.confirm(response, ...((response as WithResults).results?.results ?? []));
      await apply?.(response);
    } else {
      tracked.cancel();
      await recovered;
    }
    return response;
  } finally {
    tracked.end();
  }
}

/** Like `changeWithResponse`, but returns whether the request succeeded. */
export const change = async <T extends object>(...args: Parameters<typeof changeWithResponse<T>>) =>
  !!(await changeWithResponse(...args));

/** Like `change` with `repeatable: true`. Use it for texts and settings, which can safely be saved twice. */
export const save = <T extends object>(
  request: object,
  type: RecordClass<T>,
  apply?: (response: T) => unknown,
) => change(request, type, apply, { repeatable: true });

interface PerformOptions<T> extends ChangeOptions {
  /** Runs before the stores apply the results and before the rewards are shown. */
  before?: (response: T) => void;
  /** Runs after the stores have applied the results. */
  after?: (response: T) => unknown;
  /** Whether rewards of the same kind are added up: 5 gold and 5 gold are shown as 10 gold. Default: true. */
  merge?: boolean;
}

/**
 * Like `changeWithResponse`, but also updates all stores with the response's `results`, such as new items. `mode`
 * defines how the player sees them.
 */
export const performWithResponse = <T extends WithResults>(
  request: object,
  type: RecordClass<T>,
  mode: CmdsDisplayMode,
  { before, after, merge, ...options }: PerformOptions<T> = {},
) =>
  changeWithResponse(
    request,
    type,
    async (response) => {
      before?.(response);
      if (response.results) await eventBus.emit('cmds', response.results, mode, merge);
      await after?.(response);
    },
    options,
  );

/** Like `performWithResponse`, but returns whether the request succeeded. */
export const perform = async <T extends WithResults>(...args: Parameters<typeof performWithResponse<T>>) =>
  !!(await performWithResponse(...args));
