import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { logger } from '@/core/logger';
import { cborCodecFactory } from './cbor';
import type { RecordClass } from './record';
import { RsocketClient } from './rsocket-client';

/** Calls the handler for every push of this class. Returns the function that unsubscribes. */
export function listenPush<T extends object>(
  type: RecordClass<T>,
  handler: (message: T) => unknown,
  tag?: string,
) {
  const codec = cborCodecFactory.createCodec(type);
  const suffix = tag ? `[${tag}]` : '';
  logger.debug(`Listen ${suffix}`, type.PATH);
  return eventBus.on('request', async (route, payload, connectionId) => {
    // Ignore pushes of an earlier connection: the data stores have reloaded since.
    if (route !== type.PATH || !connectionId || connectionId !== resolve(RsocketClient).connectorId) return;
    try {
      const message = codec.decode(payload) as T;
      logger.debug(`${type.CLASS}${suffix}`, message);
      await handler(message);
    } catch (error) {
      logger.error(`Can't handle ${type.CLASS}${suffix}`, error);
    }
  });
}
