/*
 * Declares the messages for listing, selecting, deselecting, selling and deleting mounts, with a
 * response for each request. The letter given to a field is its key within that message only: `a`
 * stands for `id` in `MountPb`, but for `cfgId` in `MountSellRequest`. Renaming a property is thus
 * a different change from altering its letter.
 */
import { CmdResultsPb } from '@/alias/cmd-results';
import { number, struct, record, records, request, response, text } from '@/net/record';

export class MountPb extends struct('MountPb', { id: text('a'), cfgId: number('b'), count: number('c') }) {}

export class MountListRequest extends request('MountListRequest', '/api/mount/data', {}) {}
export class MountListResponse extends response('MountListResponse', {
  mounts: records('a', () => MountPb),
}) {}

export class MountSelectRequest extends request('MountSelectRequest', '/api/mount/select', {
  id: text('a'),
}) {}
export class MountSelectResponse extends response('MountSelectResponse', { id: text('a') }) {}

export class MountDeselectRequest extends request('MountDeselectRequest', '/api/mount/deselect', {
  id: text('a'),
}) {}
/**
 * Carries no data, so the caller has to remember which mount it asked about.
 */
export class MountDeselectResponse extends response('MountDeselectResponse', {}) {}

/**
 * Selling names a config id and a count, whereas selecting and deleting refer to one `id`.
 */
export class MountSellRequest extends request('MountSellRequest', '/api/mount/sell', {
  cfgId: number('a'),
  count: number('b'),
}) {}
export class MountSellResponse extends response('MountSellResponse', {
  results: record('a', () => CmdResultsPb),
}) {}

export class MountDeleteRequest extends request('MountDeleteRequest', '/api/mount/delete', {
  id: text('a'),
}) {}
export class MountDeleteResponse extends response('MountDeleteResponse', {
  results: record('a', () => CmdResultsPb),
}) {}
