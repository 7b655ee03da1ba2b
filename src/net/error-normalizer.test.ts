/*
 * Checks which error code and message `ErrorNormalizer.normalize` gives for many kinds of
 * failures, and which shared state it changes on the way. One table covers plain values and
 * ready-made errors, the second HTTP statuses, and the last test the notices to the player. The
 * server-full state, the maintenance poller and the update manager are shared by the whole module
 * graph, so the hooks prepare them before each test and reset them after it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { logger } from '@/core/logger';
import { ErrorCode } from '@/proto-enums';
import { ErrorNormalizer } from './error-normalizer';
import { HttpFailure } from './http-failure';
import { maintenancePoller } from './maintenance-poller';
import { NetError } from './net-error';
import { serverFullState } from './server-full';
import { registerUpdateManager, updateManagerApi } from './update-manager-api';

const notifyRequiresUpdate = vi.fn();

beforeEach(() => {
  vi.spyOn(logger, 'error').mockImplementation(() => {});
  // Spreads the registered functions so that only this one is replaced.
  registerUpdateManager({ ...updateManagerApi(), notifyRequiresUpdate });
});
afterEach(() => {
  serverFullState.clear();
  // The 503 row with a maintenance body switches the poller on, and that must not leak into a
  // later test.
  maintenancePoller.setActive(false);
  notifyRequiresUpdate.mockClear();
});

/**
 * The message of this wrapper says nothing about the reason. Nested calls build a chain of causes.
 */
const closed = (cause?: unknown) => new Error('Closed.', { cause });

test.each([
  [new Error('timeout'), 'REQUEST_TIMEOUT', 'timeout'],
  [closed(), 'ALREADY_CLOSED', 'Closed.'],
  [new Error('Closed. '), 'ALREADY_CLOSED', 'Closed. '],
  [closed(new Error('Invalid bearer token')), 'BAD_ACCESS_TOKEN', 'Invalid bearer token'],
  [closed(closed(new Error('Access Denied'))), 'ACCESS_DENIED', 'Access Denied'],
  [new Error('Closed. Original cause [Error: Access Denied].'), 'ACCESS_DENIED', 'Access Denied'],
  [
    new Error('Closed. Original cause [Error: {"a": 366, "c": ["x"]}].'),
    'PLAYER_NOT_FOUND',
    '{"a": 366, "c": ["x"]}',
  ],
  [new Error('{"a": 1}'), 'ERROR', ''],
  ['some text', 'ERROR_NETWORK', 'some text'],
  ['constructor', 'ERROR_NETWORK', 'constructor'],
  [undefined, 'ERROR_NETWORK', ''],
  [new NetError('SERVER_FULL'), 'SERVER_FULL', ''],
  [new HttpFailure('network', 'offline'), 'ERROR_NETWORK', 'offline'],
  [new HttpFailure('timeout', 'timeout'), 'REQUEST_TIMEOUT', 'timeout'],
] as const)('converts "%s" to the error code %s', (failure, code, message) => {
  expect(ErrorNormalizer.normalize(failure)).toMatchObject({ code: ErrorCode[code], message });
});

// Maintenance needs both the status 503 and the matching body: the same body with status 500
// leaves the poller off.
test.each([
  [400, { a: 18 }, 'BAD_CREDENTIAL', false],
  [500, null, 'ERROR_NETWORK', false],
  [500, { code: 'MAINTENANCE' }, 'ERROR_NETWORK', false],
  [503, null, 'ERROR_NETWORK', false],
  [503, { code: 'MAINTENANCE' }, 'ERROR_NETWORK', true],
] as const)('converts the status %i with the body %o to %s', (status, body, code, maintenance) => {
  const error = ErrorNormalizer.normalize(new HttpFailure('status', 'failed', status, body));
  expect(error).toMatchObject({ code: ErrorCode[code], status, message: 'failed' });
  expect(maintenancePoller.active).toBe(maintenance);
});

// The first failure carries its code as JSON text in a message, the second in an already parsed
// body. Both must trigger their notice.
test('informs the player if the server is full or requires an update', () => {
  expect(ErrorNormalizer.normalize(new Error('{"a": 509, "b": "full"}')).code).toBe(ErrorCode.SERVER_FULL);
  expect(serverFullState).toMatchObject({ blockReconnect: true, dialogOpen: true });
  ErrorNormalizer.normalize(new HttpFailure('status', '', 403, { a: 31 }));
  expect(notifyRequiresUpdate).toHaveBeenCalledOnce();
});
