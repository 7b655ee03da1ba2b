import { ConnectionManager } from '@/net/connection-manager';
import { RsocketClient } from '@/net/rsocket-client';
import { resolve } from './container';
import { AppErrorPb, AppErrorRequest } from './messages';

export const AppApi = {
  /** Tells the server of a failure of the client, when there is a connection to tell it over. */
  error(error: unknown) {
    if (!resolve(ConnectionManager).connected) return;
    const { message, name, stack } = error instanceof Error ? error : new Error(String(error));
    void resolve(RsocketClient).send(
      AppErrorRequest.create({ error: AppErrorPb.create({ message, name, stack }) }),
    );
  },
};
