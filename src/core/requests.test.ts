import { expect, test } from 'vitest';
import { CmdResultsPb } from '@/alias/cmd-results';
import type { RecordClass } from '@/net/record';
import { eventBus } from './event-bus';
import { perform, registerRequestClient } from './requests';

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
