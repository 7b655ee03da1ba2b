import { expect, test, vi } from 'vitest';
import { CmdResultsPb } from '@/alias/cmd-results';
import type { RecordClass } from '@/net/record';
import { eventBus } from './event-bus';
import { change, perform, registerRecovery, registerRequestClient } from './requests';

test.each([
  ['results', { results: CmdResultsPb.create({}) }, ['before', 'results: toast', 'after']],
  ['no results', {}, ['before', 'after']],
  ['no answer', null, []],
])('own changes are made before and after the stores take %s', async (_, reply, expected) => {
  const log: string[] = [];
  const off = eventBus.on('cmds', (_batch, mode) => log.push(`results: ${mode}`));
  registerRequestClient(async () => reply as never);
  const type = {} as RecordClass<{ results?: CmdResultsPb }>;
  const own = { before: () => log.push('before'), after: () => log.push('after') };
  expect(await perform({}, type, 'toast', own)).toBe(!!reply);
  expect(log).toEqual(expected);
  off();
});

test('nobody stands by for a change any longer that could not even be sent', async () => {
  const end = vi.fn();
  registerRecovery(() => ({ end, async recover() {} }));
  registerRequestClient(() => Promise.reject(new Error('No connection')));
  await expect(change({}, {} as RecordClass)).rejects.toThrow('No connection');
  expect(end).toHaveBeenCalledOnce();
});
