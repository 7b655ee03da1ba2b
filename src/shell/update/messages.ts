/*
 * Declares the messages for error reports, version checks and the release history. Each property
 * is bound to a one-letter key that is unique within its class. Values can be missing, which is
 * why `release-history-store.ts` fills in defaults when it maps a release.
 */
import { boolean, number, struct, record, records, request, response, text } from '@/net/record';
import type { ReleaseType } from '@/proto-enums';

export class AppErrorPb extends struct('AppErrorPb', {
  message: text('a'),
  name: text('b'),
  stack: text('c'),
}) {}

export class AppErrorRequest extends request('AppErrorRequest', '/api/app/error', {
  error: record('a', () => AppErrorPb),
}) {}

export class AppVersionRequest extends request('AppVersionRequest', '/api/app/version', {
  platform: text('a'),
  appVersion: text('b'),
  assetVersion: text('c'),
}) {}
/**
 * `VersionPb` is declared further down, so it is passed as a function. A direct reference would
 * throw while the module loads.
 */
export class AppVersionResponse extends response('AppVersionResponse', {
  app: record('a', () => VersionPb),
  asset: record('b', () => VersionPb),
}) {}

export class VersionPb extends struct('VersionPb', {
  latest: text('a'),
  /** URL of the incremental bundle. */
  url: text('b'),
  forced: boolean('c'),
  size: number('d'),
  note: text('e'),
  fullUrl: text('f'),
  fullSize: number('g'),
}) {}

/**
 * `id` and `createdAt` together form the cursor that `CursorList` supplies for a page.
 */
export class ReleaseHistoryListRequest extends request('ReleaseHistoryListRequest', '/api/app/releases', {
  type: number<ReleaseType>('a'),
  id: text('b'),
  createdAt: number('c'),
}) {}
export class ReleaseHistoryListResponse extends response('ReleaseHistoryListResponse', {
  releases: records('a', () => ReleaseHistoryPb),
  more: boolean('b'),
}) {}

export class ReleaseHistoryPb extends struct('ReleaseHistoryPb', {
  id: text('a'),
  version: text('b'),
  forced: boolean('c'),
  note: text('d'),
  createdAt: number('e'),
  communityPostId: text('f'),
}) {}
