import type { CmdResultsPb } from '@/alias/cmd-results';
import type { RecordClass } from '@/net/record';
import type { RequestOptions } from '@/net/rsocket-client';
import { type CmdsDisplayMode, eventBus } from './event-bus';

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

interface PerformOptions<T> extends RequestOptions {
  /** Runs before the stores take the results: for a change that they have to find already made. */
  before?: (reply: T) => void;
  /** False shows each gain by itself, also when another is of the same kind. */
  merge?: boolean;
}

/**
 * Asks the server to do something. When this returns, all stores have taken the results of the reply, which
 * show as `mode` says. Null means that it failed, which has been reported already.
 */
export async function perform<T extends { results?: CmdResultsPb | null }>(
  request: object,
  type: RecordClass<T>,
  mode: CmdsDisplayMode,
  { before, merge, ...options }: PerformOptions<T> = {},
): Promise<T | null> {
  const reply = await ask(request, type, options);
  if (!reply) return null;
  before?.(reply);
  if (reply.results) await eventBus.emit('cmds', reply.results, mode, merge);
  return reply;
}
