import { resolve } from '@/core/container';
import { ConnectionManager } from '@/net/connection-manager';
import { HttpClient } from '@/net/http-client';
import { RsocketClient } from '@/net/rsocket-client';
import { runningVersions } from '@/net/update-manager-api';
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
  /** Reports an error of the client to the server. Does nothing without a connection. */
  error(error: unknown) {
    if (!resolve(ConnectionManager).connected) return;
    const { message, name, stack } = error instanceof Error ? error : new Error(String(error));
    void resolve(RsocketClient).send(
      AppErrorRequest.create({ error: AppErrorPb.create({ message, name, stack }) }),
    );
  },

  version: async () =>
    resolve(HttpClient).request(
      AppVersionRequest.create({ platform: platformName, ...(await runningVersions()) }),
      AppVersionResponse,
    ),

  /**
   * Returns the releases before `olderThan`, or the newest ones if `olderThan` is missing. Null if the request fails.
   */
  releaseHistory: (type: ReleaseType, olderThan?: Pick<ReleaseHistoryPb, 'id' | 'createdAt'>) =>
    resolve(HttpClient).request(
      ReleaseHistoryListRequest.create({
        type,
        id: olderThan?.id ?? '',
        createdAt: olderThan?.createdAt ?? 0,
      }),
      ReleaseHistoryListResponse,
    ),
};
