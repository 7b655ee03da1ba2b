// @vitest-environment jsdom
import { expect, it } from 'vitest';
import { resolve } from '@/core/container';
import { mount } from '@/kit/testing/mount';
import { Difficulty, LineupPos } from '@/proto-enums';
import { expeditionStore } from '../expedition-store';
import { ExpeditionTargetPb } from '../messages';
import { ExpeditionStageConfig } from '../tables/expedition-stages';
import { ExpeditionStageEntry } from './stage-entry';

// Stage 1000 means that nothing is cleared on easy yet, so 1001 is the current stage and is
// rendered with its formation. The target id 1 isn't that of a player, so there is no player
// entry.
it('shows an opponent whose hero only a newer client knows', async () => {
  const mobs = [
    ExpeditionTargetPb.create({ targetId: '1', stage: 1001, cfgId: 199_905, pos: LineupPos.pos0, health: 1 }),
  ];
  expeditionStore.update({ expedition: { difficulty: Difficulty.easy, stage: 1000 }, mobs });
  const { find } = await mount(<ExpeditionStageEntry stage={resolve(ExpeditionStageConfig).cfg(1001)} />);
  // Just the current stage has this button.
  expect(find('[data-testid=expedition-challenge]')).toBeDefined();
});
