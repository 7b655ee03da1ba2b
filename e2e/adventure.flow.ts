import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Flow } from './flow';
import { closeRewards, tap } from './page-actions';

const player = 'Dreamer';

interface SavedPlayer {
  profile: { gold: number; tileId: number };
  parts: { storyQuests: Record<number, { cfgId: number; status: number }> };
}

const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

/** Presses the button of the next story step, which must belong to this quest. */
async function pressNextStep(page: Page, quest: string, action: string) {
  const nextStep = page.getByTestId('signpost').filter({ hasText: quest });
  await tap(nextStep.getByRole('button', { name: action, exact: true }));
}

/** Reads the whole dialog and presses the answer at its end. */
async function finishDialog(page: Page, answer: string) {
  const story = page.getByTestId('story-quest');
  await story.waitFor();
  while (!(await button(page, answer).count())) await tap(button(page, 'Next'));
  await tap(button(page, answer));
  await story.waitFor({ state: 'detached' });
}

async function accept(page: Page, quest: string) {
  await pressNextStep(page, quest, 'Talk');
  await finishDialog(page, 'Accept');
}
async function handIn(page: Page, quest: string) {
  await pressNextStep(page, quest, 'Talk');
  await finishDialog(page, 'Claim');
}

/** Follows the story steps out of the village. The walk stops at NPCs that offer quests, so it needs a second tap. */
async function leaveVillage(page: Page, quest: string) {
  await pressNextStep(page, quest, 'Go');
  await page.getByText('Auto-move has stopped').first().waitFor();
  await pressNextStep(page, quest, 'Go');
}

/** Follows the next story step, which leads to an enemy, and wins the battle. */
async function fight(page: Page, quest: string) {
  await pressNextStep(page, quest, 'Attack');
  await tap(button(page, 'Attack').last());
  // A short battle can end before the skip button is pressed.
  const skip = page.getByTestId('battle-skip');
  await skip.click({ timeout: 5000 }).catch(() => skip.waitFor({ state: 'detached' }));
  await closeRewards(page);
  await page.locator('.battle-close button').click();
}

async function returnToElder(page: Page) {
  await button(page, 'Dawn Box').click();
  await button(page, 'Go').last().click();
  await page.getByTestId('dawn-box').waitFor({ state: 'detached' });
}

/** On a small phone, the button that stops a walk doesn't cover the name of the region. */
async function smallPhone(flow: Flow) {
  const options = { viewport: { width: 320, height: 640 }, locale: 'de' };
  const page = await flow.newPlayer('SmallDreamer', { level: 40, tileId: 90_029 }, options);
  await page.goto('/game/tabs/adventure');
  await tap(page.getByTestId('signpost').getByRole('button'));
  await button(page, 'Anhalten').waitFor();
  await flow.screenshot(page, 'small-phone');
  const place = page.getByRole('heading', { name: /^Morgen/ });
  assert(await place.evaluate((name) => name.scrollWidth <= name.clientWidth), 'the name is covered');
}

/** The story of Dawn Isle, from the first dream to the last quest that can be played. */
export default async function adventure(flow: Flow) {
  await smallPhone(flow);
  const page = await flow.newPlayer(player, { level: 39 });
  const loadPlayer = () => flow.dev<SavedPlayer>('player', { player });
  const { heroes } = await flow.dev<{ heroes: Record<string, object> }>('owned', { player });
  const strong = Object.entries(heroes).map(([id, hero]) => [id, { ...hero, level: 200 }]);
  await flow.dev('part', { player, part: 'heroes', fields: Object.fromEntries(strong) });

  await page.goto('/game/tabs/adventure');
  await page.getByText('39/40').waitFor();
  await flow.dev('set', { player, level: 40 });
  await page.reload();

  await handIn(page, 'Waking Nightmare');
  await accept(page, 'Speak with Elder');
  await flow.screenshot(page, 'village');
  await pressNextStep(page, 'Speak with Elder', 'Go');
  await handIn(page, 'Speak with Elder');

  await accept(page, 'Campaign Trial');
  await pressNextStep(page, 'Campaign Trial', 'Go');
  await page.waitForURL('**/campaign');
  await flow.dev('part', { player, part: 'campaign', fields: { clearedId: 10 } });
  await page.goto('/game/tabs/adventure');
  await handIn(page, 'Campaign Trial');
  await accept(page, 'Record Dawn Box');
  await pressNextStep(page, 'Record Dawn Box', 'Go');
  await button(page, 'Record Location').first().click();
  await page.getByText('Recorded 1/6').waitFor();
  await page.keyboard.press('Escape');
  await handIn(page, 'Record Dawn Box');

  // The player only fights the last enemy of each kind. The others already count as defeated.
  for (const [cfgId, quest, npc, target] of [
    [1_001_005, 'Pirate Threat', 100_012, 10],
    [1_001_006, 'Tidal Flat Crisis', 100_009, 5],
    [1_001_007, 'Cave Crab Calamity', 100_010, 5],
  ] as const) {
    await accept(page, quest);
    const { parts } = await loadPlayer();
    const values = [{ valueId: `55/${npc}:`, value: target - 1 }];
    const fields = { 1: { ...parts.storyQuests[1], values } };
    await flow.dev('part', { player, part: 'storyQuests', fields });
    await leaveVillage(page, quest);
    await fight(page, quest);
    await page.getByTestId('quest-chip').getByText(`${target}/${target}`).waitFor();
    await flow.screenshot(page, `fought-${cfgId}`);
    await returnToElder(page);
    await handIn(page, quest);
  }

  await accept(page, 'Investigate the Cave');
  await leaveVillage(page, 'Investigate the Cave');
  await handIn(page, 'Investigate the Cave');
  await accept(page, 'Urgent Report');
  await returnToElder(page);
  await handIn(page, 'Urgent Report');
  await accept(page, 'Slay Glazed Giant Crab');
  await page.reload();
  await leaveVillage(page, 'Slay Glazed Giant Crab');
  await fight(page, 'Slay Glazed Giant Crab');
  await flow.screenshot(page, 'giant-crab');
  await returnToElder(page);
  await handIn(page, 'Slay Glazed Giant Crab');

  await accept(page, 'Departure Rite');
  await leaveVillage(page, 'Departure Rite');
  const { gold } = (await loadPlayer()).profile;
  await handIn(page, 'Departure Rite');
  await flow.until(async () => (await loadPlayer()).profile.gold === gold + 11_000, 'the reward was paid');
  await accept(page, 'Journey to Aveon');
  await flow.screenshot(page, 'pier');

  // The sea isn't unlocked yet: "Go" only shows a message.
  await page.getByTestId('quest-chip').filter({ hasText: 'Journey to Aveon' }).click();
  await page.getByTestId('quest-row').getByRole('button', { name: 'Go', exact: true }).click();
  await page.getByText("This area isn't open yet.").waitFor();
  const { profile, parts } = await loadPlayer();
  assert.deepEqual([profile.tileId, parts.storyQuests[1]!.cfgId], [90_029, 1_001_012]);
}
