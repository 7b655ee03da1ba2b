import type { Page } from 'playwright-core';
import { CmdType } from '../src/proto-enums';
import type { Flow } from './flow';
import { tap } from './page-actions';

const player = 'Quester';

/** The counters of the daily quests. For example, '13' counts spent diamonds, and '32/93' counts basic summons. */
const COUNTERS = ['6', '9', '13', '16', '19', '20', '21', '23', '32/93', '32/95', '36', '40/0', '40/1'];

const shown = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true });
/** Claims the first reward. Uses the keyboard, because reward toasts cover the top of the list. */
const claimFirst = (page: Page) =>
  page.getByRole('button', { name: 'Claim', exact: true }).filter({ visible: true }).first().press('Enter');

/** After twelve claimed quests, the last milestone can be claimed. */
async function dailyQuests(flow: Flow, page: Page) {
  await page.goto('/game/tabs/quest/daily');
  await page.getByRole('heading', { name: 'Daily Quest', exact: true }).waitFor();
  await page.getByRole('button', { name: '0/12' }).waitFor();
  const commands = COUNTERS.map((counter) => ({
    type: 'condValue',
    condType: parseInt(counter),
    valueId: `${counter}:dailyQuest`,
    value: 500,
  }));
  await flow.dev('give', { player, commands });
  for (let count = 1; count <= 12; count++) {
    await claimFirst(page);
    await page.getByRole('button', { name: `${count}/12` }).waitFor();
  }
  await page.getByRole('button', { name: '12/12' }).press('Enter');
  await page.getByRole('button', { name: 'Claimed 12/12' }).waitFor();
  await flow.screenshot(page, 'daily');
}

/** After a refused request, the reward of a check-in can still be claimed. */
async function checkIn(flow: Flow, page: Page) {
  await page.goto('/game/tabs/event?tab=general');
  await shown(page, 'event-1001').click();
  await page.getByRole('heading', { name: 'Daily Check-In', exact: true }).waitFor();
  const firstDay = shown(page, 'check-in-day-1').getByRole('button');
  await flow.dev('fault', { path: '/api/event/claim', code: 'EVENT_NOT_FOUND', times: 1 });
  await firstDay.click();
  await page.locator('[data-sonner-toast]').first().waitFor();
  await page.getByText('0/30').waitFor();
  await firstDay.click();
  await page.getByText('1/30').waitFor();
  await page.reload();
  await page.getByText('1/30').waitFor();
  await flow.screenshot(page, 'check-in');
}

/** Each level has a basic reward, and an extra one for players who have bought the fund. */
async function levelingFund(flow: Flow, page: Page) {
  await page.goto('/game/tabs/event/leveling-fund?cfgId=1014');
  await page.getByTestId('track-extra-15').click();
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  const bought = { type: 'condValue', condType: 38, valueId: '38/200401:', value: 1 };
  await flow.dev('give', { player, commands: [bought] });
  const { diamond } = await loadProfile(flow);
  await page.getByTestId('track-basic-15').click();
  await page.getByTestId('track-basic-15').locator('.icon-checked').waitFor();
  await page.getByTestId('track-extra-15').click();
  // After both rewards were claimed, the level disappears from the list.
  await page.getByTestId('track-extra-15').waitFor({ state: 'detached' });
  const gained = (await loadProfile(flow)).diamond - diamond;
  if (gained !== 500) throw new Error(`The fund has given ${gained} diamonds`);
}

const loadProfile = async (flow: Flow) =>
  (await flow.dev<{ profile: { diamond: number; bountyPoint: number } }>('player', { player })).profile;

/** Claims the free pack of the first day and checks the first quest. */
async function firstWeek(flow: Flow, page: Page) {
  await page.goto('/game/tabs/event/seven-day-quest?cfgId=1005');
  await claimFirst(page);
  await page.getByRole('button', { name: 'Claimed', exact: true }).waitFor();
  await page.getByText('Clear Campaign stage 10', { exact: false }).first().waitFor();
  await flow.screenshot(page, 'first-week');
}

/** A player sends heroes on a bounty quest, and pays diamonds to complete it immediately. */
async function bountyBoard(flow: Flow, page: Page) {
  const quest = { id: '1', cfgId: 104, factions: [0], heroes: [], startAt: 0 };
  await flow.dev('part', { player, part: 'bounty', fields: { quests: [quest] } });
  await flow.dev('set', { player, bountyPoint: 2000, diamond: 10 });
  await page.goto('/game/tabs/bounty');
  await tap(page.getByRole('button', { name: 'Start' }));
  await page.getByTestId('bounty-auto-select').click();
  await flow.screenshot(page, 'bounty');
  await tap(page.getByTestId('bounty-start'));
  await tap(page.getByRole('button', { name: 'Speed Up' }));
  await tap(page.getByTestId('dialog-confirm'));
  await flow.until(async () => {
    const { diamond, bountyPoint } = await loadProfile(flow);
    return !diamond && !bountyPoint;
  }, 'diamonds and points are spent');
}

/** The prize appears even if the connection is lost while the wheel spins. */
async function wheel(flow: Flow, page: Page) {
  const prizes = Array.from({ length: 8 }, () => ({ type: CmdType.changePlayer, gold: 777 }));
  await flow.dev('part', { player, part: 'wheels', fields: { 1: { cfgId: 2, prizes, counts: {} } } });
  await flow.dev('give', { player, commands: [{ type: 'addItem', cfgId: 10_008, count: 1 }] });
  await page.goto('/game/tabs/wheel');
  await page.getByTestId('wheel-skip-anim').click();
  await page.getByTestId('wheel-spin-1').click();
  await page.waitForFunction(() =>
    document.getAnimations().some(({ effect }) => effect?.getTiming().duration === 5000),
  );
  await flow.dev('drop', { player });
  await page.getByTestId('rewards-dialog').getByText('777').waitFor();
}

/** On a small phone, the buttons of the wheel aren't cut off, and no amount is wider than the icon of its prize. */
async function smallWheel(flow: Flow) {
  const page = await flow.newPlayer(
    'Small',
    { level: 42 },
    { viewport: { width: 320, height: 640 }, locale: 'ru' },
  );
  const prizes = Array.from({ length: 8 }, () => ({ type: CmdType.changePlayer, gold: 10_000 }));
  await flow.dev('part', {
    player: 'Small',
    part: 'wheels',
    fields: { 1: { cfgId: 2, prizes, counts: {} } },
  });
  await page.goto('/game/tabs/wheel');
  const { x, width } = (await page.getByTestId('wheel-spin-15').boundingBox())!;
  if (x + width > 320) throw new Error('A button of the wheel is cut off');
  const [count, prize] = await page.evaluate(() => {
    const text = document.querySelector<HTMLElement>('.wheel-place bdi')!;
    return [text.offsetWidth, document.querySelector<HTMLElement>('.wheel-place > *')!.offsetWidth];
  });
  if (count! > prize!) throw new Error(`A count of ${count} px covers a prize of ${prize} px`);
}

/** A list that couldn't be loaded must not look like an empty one. */
async function friends(flow: Flow, page: Page) {
  await flow.dev('fault', { path: '/api/referral/data', code: 'ERROR', times: 1, player });
  await page.goto('/game/tabs/event/referral-rewards');
  await page.getByTestId('content-retry').click();
  await page.getByText('No invited friends yet').waitFor();
}

export default async function quests(flow: Flow) {
  const page = await flow.newPlayer(player, { level: 42 });
  await dailyQuests(flow, page);
  await checkIn(flow, page);
  await levelingFund(flow, page);
  await firstWeek(flow, page);
  await bountyBoard(flow, page);
  await friends(flow, page);
  await wheel(flow, page);
  await smallWheel(flow);
}
