import type { CmdResultsPb } from '@/alias/cmd-results';
import type { RecordClass } from '@/net/record';
import { type RequestOptions, RsocketClient } from '@/net/rsocket-client';
import { resolve } from '@/core/container';
import { type CmdsDisplayMode, eventBus } from '@/core/event-bus';

/**
 * Asks the server to do something. When this returns, all stores have taken the results of the reply. Null
 * means that it failed, which has been reported already.
 */
export async function perform<T extends { results?: CmdResultsPb | null }>(
  request: object,
  type: RecordClass<T>,
  mode: CmdsDisplayMode,
  options?: RequestOptions,
): Promise<T | null> {
  const reply = await resolve(RsocketClient).request(request, type, options);
  if (reply?.results) await eventBus.emit('cmds', reply.results, mode);
  return reply;
}
