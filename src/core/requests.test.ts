/*
 * Checks the path of a change from sending to applying its response, and what happens to identical
 * requests in the meantime. Each test registers its own fake client, and some a fake recovery.
 * Both stay registered in module state until another one replaces them.
 */
import { expect, test, vi } from 'vitest';
import { CmdResultsPb } from '@/alias/cmd-results';
import { NetError } from '@/net/net-error';
import type { RecordClass } from '@/net/record';
import { ErrorCode } from '@/proto-enums';
import { deferred } from './deferred';
import { eventBus } from './event-bus';
import { change, perform, registerRecovery, registerRequestClient } from './requests';

// The log records the order of the steps. The stores are updated through the `cmds` event, which
// isn't emitted for a response without `results`.
test.each([
  [
    'calls `before`, updates the stores and calls `after`',
    { results: CmdResultsPb.create({}) },
    ['before', 'results: toast', 'after'],
  ],
  ['calls `before` and `after` even if the response has no results', {}, ['before', 'after']],
  ['calls neither `before` nor `after` without a response', null, []],
])('%s', async (_, response, expected) => {
  const log: string[] = [];
  const off = eventBus.on('cmds', (_batch, mode) => log.push(`results: ${mode}`));
  registerRequestClient(async () => response as never);
  const type = {} as RecordClass<{ results?: CmdResultsPb }>;
  const own = { before: () => log.push('before'), after: () => log.push('after') };
  expect(await perform({}, type, 'toast', own)).toBe(!!response);
  expect(log).toEqual(expected);
  off();
});

test('does not reload the stores after a request that could not be sent', async () => {
  const end = vi.fn();
  registerRecovery(() => ({ end, async recover() {} }));
  // The client rejects without calling `onFailure`, which is how a request that was never sent
  // differs from a lost response. Therefore `end` runs, and not `recover`.
  registerRequestClient(() => Promise.reject(new Error('No connection')));
  await expect(change({}, {} as RecordClass)).rejects.toThrow('No connection');
  expect(end).toHaveBeenCalledOnce();
});

test.each([
  ['does not repeat a pending request', false, 1],
  ['repeats a pending request if it is repeatable', true, 2],
])('%s', async (_, repeatable, times) => {
  const response = deferred<never>();
  const sent = vi.fn(() => response.promise);
  registerRequestClient(sent);
  const buy = () => change({}, { CLASS: 'Reply' } as RecordClass, undefined, { repeatable });
  // Both calls run up to their first wait before the response exists. The second finds the first
  // one pending and gives false, unless the request is repeatable, in which case it isn't
  // registered as pending.
  const purchases = [buy(), buy()];
  response.resolve({} as never);
  expect(await Promise.all(purchases)).toEqual([true, repeatable]);
  expect(sent).toHaveBeenCalledTimes(times);
  // The finished request is no longer pending, so the same one can be sent again.
  expect(await buy()).toBe(true);
});

test('reports the error instead of repeating a request whose response was lost', async () => {
  const reload = deferred<void>();
  registerRecovery(() => ({ end() {}, recover: () => reload.promise }));
  const sent = vi.fn();
  registerRequestClient(async (request, _type, options) => {
    sent(request);
    // Fails while the request is still being sent, so the error is already stored when the second
    // `buy(1)` looks for a pending request.
    options!.onFailure!(new NetError('REQUEST_TIMEOUT'), false);
    return null;
  });
  const reported = vi.fn();
  const off = eventBus.on('error', reported);
  const buy = (id: number) => change({ id }, { CLASS: 'Reply' } as RecordClass);
  const purchases = [buy(1), buy(1), buy(2)];
  // The pending key includes the request's content: the second `buy(1)` is held back and reports
  // the error, but `buy(2)` is sent.
  expect(sent.mock.calls).toEqual([[{ id: 1 }], [{ id: 2 }]]);
  expect(reported.mock.calls).toEqual([[ErrorCode.REQUEST_TIMEOUT]]);
  off();
  // All three purchases wait for this reload. Afterwards the request is no longer pending, and the
  // next `buy(1)` is the third one sent.
  reload.resolve();
  expect(await Promise.all(purchases)).toEqual([false, false, false]);
  await buy(1);
  expect(sent).toHaveBeenCalledTimes(3);
});
