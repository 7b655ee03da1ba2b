// @vitest-environment jsdom
import '../../register';
import '@/inventory/register';
import '@/modes/register';
import '@/player/register';
import { runInAction } from 'mobx';
import { expect, test } from 'vitest';
import { mount, settle } from '@/kit/testing/mount';
import { characterStore } from '@/player/character/character-store';
import { playerStore } from '@/player/player-store';
import { ClaimStatus } from '@/proto-enums';
import { npcKillTimeStore } from '../../npc/npc-kill-times';
import { QuestPb } from '../messages';
import { storyQuestStore } from '../story-quest-store';
import { NextStoryStep } from './next-story-step';

// Covers `isWaiting`: the NPC is gone, but the step still points to the tile on which the player
// stands, so there is nowhere to go.
test('the button is disabled while the player waits for a defeated enemy to return', async () => {
  runInAction(() => (playerStore.level = 40));
  characterStore.setTileId(90_014);
  // The next step of 1_001_012 is in a closed region and is sorted last, so the button belongs to
  // 2_000_001.
  storyQuestStore.addOrUpdate(
    [1_001_012, 2_000_001].map((cfgId) => QuestPb.create({ cfgId, status: ClaimStatus.active })),
  );
  const { find } = await mount(<NextStoryStep />);
  // A function, so that each call reads the label and state from the current page.
  const button = () => [find('button')!.textContent, find<HTMLButtonElement>('button')!.disabled];
  expect(button()).toEqual(['Attack', false]);
  // Only the store changes here. The component isn't mounted again, so this also checks that it
  // observes the kill times.
  await settle(() => npcKillTimeStore.setKillTime(100_013_000, Date.now()));
  expect(button()).toEqual(['Go', true]);
});
