// @vitest-environment jsdom
import '../../register';
import '@/inventory/register';
import '@/player/register';
import { runInAction } from 'mobx';
import { expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { DialogContainer } from '@/kit/dialog-container';
import { mount, settle } from '@/kit/testing/mount';
import { RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import { ClaimStatus } from '@/proto-enums';
import { QuestPb } from '../messages';
import { storyQuestStore } from '../story-quest-store';
import { openStoryQuestDialog } from './story-quest-panel';

vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

/**
 * Builds the server's record of a quest that asks for ten defeats. `defeated` is the counter that
 * the goal text shows.
 */
const pirateQuest = (status: ClaimStatus, defeated: number) =>
  QuestPb.create({ cfgId: 1_001_005, status, values: [{ valueId: '55/100012:', value: defeated }] });

test('the goals stay fulfilled while the dialog closes after a claim, although the counters start again', async () => {
  provide(RsocketClient, { request: async () => null } as unknown as RsocketClient);
  runInAction(() => (playerStore.level = 40));
  storyQuestStore.addOrUpdate([pirateQuest(ClaimStatus.active, 10)]);
  const { find } = await mount(<DialogContainer />);
  await settle(() => openStoryQuestDialog(1_001_005));
  // Reads the text anew on each call, because it is compared before and after the claim.
  const dialog = () => find('[role=dialog]')!.textContent;
  expect(dialog()).toContain('(10/10)');
  // The dialog opened while the quest was claimable and keeps that status, so its goals still
  // count as achieved and the text stays at 10/10, although the stored counter is now 0.
  await settle(() => storyQuestStore.addOrUpdate([pirateQuest(ClaimStatus.claimed, 0)]));
  expect(dialog()).toContain('(10/10)');
});
