import { expect, test, vi } from 'vitest';
import { CmdResultsPb } from '@/alias/cmd-results';
import type { RecordClass } from '@/net/record';
import { eventBus } from './event-bus';
import { change, perform, registerRecovery, registerRequestClient } from './requests';

test.each([
  ['results', { results: CmdResultsPb.create({}) }, ['own change', 'results: toast']],
  ['no results', {}, ['own change']],
  ['no answer', null, []],
])('the own change goes before the stores take %s', async (_, reply, expected) => {
  const log: string[] = [];
  const off = eventBus.on('cmds', (_batch, mode) => log.push(`results: ${mode}`));
  registerRequestClient(async () => reply as never);
  const before = () => log.push('own change');
  expect(await perform({}, {} as RecordClass<{ results?: CmdResultsPb }>, 'toast', { before })).toBe(reply);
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
