/*
 * Answers the client's public requests for the current versions and the release history, and
 * prints the errors that it reports. The version reply reads `serverState.updateForced` on each
 * request, so a change to that flag takes effect with the next one.
 */
import { DAY_MS } from '@/core/time-units';
import { BUILTIN_APP_VERSION, BUILTIN_ASSET_VERSION } from '@/net/update-manager-api';
import { ReleaseType } from '@/proto-enums';
import {
  AppErrorRequest,
  AppVersionRequest,
  AppVersionResponse,
  ReleaseHistoryListRequest,
  ReleaseHistoryListResponse,
} from '@/shell/update/messages';
import { publicRoute } from '../../wire/routes';
import { serverState } from '../../wire/server-state';

/**
 * Only the digits at the end are raised, so a version ending in `.24` would end in `.25`. A forced
 * update thus names a version that differs from the built-in one.
 */
const NEXT_ASSET_VERSION = BUILTIN_ASSET_VERSION.replace(/\d+$/, (patch) => String(Number(patch) + 1));

publicRoute(AppVersionRequest, () =>
  AppVersionResponse.create({
    app: { latest: BUILTIN_APP_VERSION, forced: false },
    asset: {
      latest: serverState.updateForced ? NEXT_ASSET_VERSION : BUILTIN_ASSET_VERSION,
      forced: serverState.updateForced,
      note: 'New heroes have arrived in Quarnveil.\nFixed several minor bugs.',
    },
  }),
);

publicRoute(ReleaseHistoryListRequest, ({ type, id }) => {
  const [latest, before] =
    type === ReleaseType.APP ? [BUILTIN_APP_VERSION, '1.1.2'] : [BUILTIN_ASSET_VERSION, '1.1.24'];
  // The index starts at 0, so the entries are dated one and two weeks ago, newest first.
  const releases = [
    { id: '2', version: latest, forced: false, note: 'Fixed several minor bugs.' },
    { id: '1', version: before, forced: false, note: 'New heroes have arrived in Quarnveil.' },
  ].map((release, index) => ({ ...release, createdAt: Date.now() - (index + 1) * 7 * DAY_MS }));
  // Both entries go out in the first reply, so a request with an `id` gets an empty list.
  return ReleaseHistoryListResponse.create({ releases: id ? [] : releases, more: false });
});

publicRoute(AppErrorRequest, ({ error }) =>
  console.error(`The client reports: ${error?.name}: ${error?.message}\n${error?.stack}`),
);
