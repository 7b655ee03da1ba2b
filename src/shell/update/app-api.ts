import { resolve } from '@/core/container';
import { ConnectionManager } from '@/net/connection-manager';
import { HttpClient } from '@/net/http-client';
import { RsocketClient } from '@/net/rsocket-client';
import { platformName } from '@/platform/native';
import type { ReleaseType } from '@/proto-enums';
import {
  AppErrorPb,
  AppErrorRequest,
  AppVersionRequest,
  AppVersionResponse,
  type ReleaseHistoryPb,
  ReleaseHistoryListRequest,
  ReleaseHistoryListResponse,
} from './messages';

export const AppApi = {
  /** Tells the server of a failure of the client, when there is a connection to tell it over. */
  error(error: unknown) {
    if (!resolve(ConnectionManager).connected) return;
    const { message, name, stack } = error instanceof Error ? error : new Error(String(error));
    void resolve(RsocketClient).send(
      AppErrorRequest.create({ error: AppErrorPb.create({ message, name, stack }) }),
    );
  },

  version: ({ app, asset }: Record<'app' | 'asset', string>) =>
    resolve(HttpClient).request(
      AppVersionRequest.create({ platform: platformName, appVersion: app, assetVersion: asset }),
      AppVersionResponse,
    ),

  /** Releases older than the given one, the newest without one; null when the server could not be asked. */
  releaseHistory: (type: ReleaseType, after?: Pick<ReleaseHistoryPb, 'id' | 'createdAt'>) =>
    resolve(HttpClient).request(
      ReleaseHistoryListRequest.create({ type, id: after?.id ?? '', createdAt: after?.createdAt ?? 0 }),
      ReleaseHistoryListResponse,
    ),
};
