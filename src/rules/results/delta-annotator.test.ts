/*
 * Checks that results which carry new balances also get the difference from the balance before
 * them. One test passes the starting balances directly, the other lets `annotateCmdDeltas` read
 * them from registered functions.
 */
import { expect, test } from 'vitest';
import {
  CmdChangeGuildResultPb,
  CmdChangePlayerResultPb,
  CmdChangeSolitaryResultPb,
} from '@/alias/cmd-results';
import { CmdType } from '@/proto-enums';
import { annotateCmdDeltas, annotateResourceDeltas, registerBalances } from './delta-annotator';

const player = (values: object) => CmdChangePlayerResultPb.create({ type: CmdType.changePlayer, ...values });
const guild = (exp: number) => CmdChangeGuildResultPb.create({ type: CmdType.changeGuild, exp });
const solitary = (energy: number) =>
  CmdChangeSolitaryResultPb.create({ type: CmdType.changeSolitary, energy });

// Each result is compared with the one before it: 1000 to 900 gives -100, then 900 to 1400 gives
// 500. In the last case `guildExp` is unknown at first, because `exp` is a different balance. The
// first result therefore gets no delta, but its 10 is the start for the second.
test.each([
  ['a gain', { gold: 1000 }, [player({ gold: 1250 })], [{ goldDelta: 250 }]],
  [
    'two changes in a row',
    { gold: 1000 },
    [player({ gold: 900 }), player({ gold: 1400 })],
    [{ goldDelta: -100 }, { goldDelta: 500 }],
  ],
  ['an unchanged value', { solitaryEnergy: 5 }, [solitary(5)], [{ energyDelta: 0 }]],
  ['no known balance before the first result', { exp: 7 }, [guild(10), guild(30)], [{}, { expDelta: 20 }]],
])('adds the change of the balance to each result: %s', (_, starting, results, expected) => {
  annotateResourceDeltas(results, starting);
  const deltas = results.map((result) =>
    Object.fromEntries(Object.entries(result).filter(([name]) => name.endsWith('Delta'))),
  );
  expect(deltas).toEqual(expected);
});

test('adds `goldDelta` and `diamondDelta` even if gold and diamonds are in different stores', () => {
  // Neither reader knows both balances, so the deltas depend on merging them.
  registerBalances(() => ({ gold: 10 }));
  registerBalances(() => ({ diamond: 3 }));
  const result = player({ gold: 15, diamond: 1 });
  annotateCmdDeltas([result]);
  expect(result).toMatchObject({ goldDelta: 5, diamondDelta: -2 });
});
