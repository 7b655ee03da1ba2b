import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Flow } from './flow';
import { tap } from './page-actions';

const GUILD = 'Night Owls';
const HALL = '/game/tabs/guild';
const DAY = 86_400_000;

interface SavedPlayer {
  id: string;
  profile: { guildId: string };
}

/** A row in the list of members or candidates. */
const member = (page: Page, name: string) => page.getByTestId('guild-member').filter({ hasText: name });

const confirm = (page: Page) => tap(page.getByTestId('dialog-confirm'));

/** Joins the new guild, which is at the end of the list. */
async function joinGuild(flow: Flow, page: Page) {
  const entry = page.getByTestId('guild-entry').filter({ hasText: GUILD });
  const list = page.getByTestId('guild-list');
  await page.getByTestId('guild-entry').first().waitFor();
  await flow.until(async () => {
    await list.evaluate((element) => element.scrollBy(0, 400));
    return entry.isVisible();
  }, `${GUILD} is on the list`);
  const button = entry.getByRole('button', { name: 'Join' });
  await button.scrollIntoViewIfNeeded();
  await tap(button);
  await page.getByTestId('guild-card').getByText(GUILD).waitFor();
}

async function choosePlayerAction(page: Page, name: string, action: string) {
  await member(page, name).getByRole('button').first().click();
  await page.getByTestId(`player-menu-${action}`).click();
  await confirm(page);
}

/** Three players share a guild. Each of them sees the changes that the others make. */
export default async function guild(flow: Flow) {
  const [ann, bob, cem] = [
    await flow.newPlayer('AnnabelleWinters', { level: 40 }),
    await flow.newPlayer('Robert', { level: 40 }),
    await flow.newPlayer('Cemile', { level: 40 }),
  ];
  await ann.goto(HALL);

  // After a refused request, the dialog still contains the name.
  await flow.dev('fault', { path: '/api/guild/create', code: 'GUILD_NAME_EXISTS', times: 1 });
  await ann.getByTestId('guild-create').click();
  await ann.getByRole('textbox').fill(GUILD);
  const create = ann.getByRole('dialog').getByRole('button', { name: 'Create' });
  await create.click();
  await ann.getByText('Guild name already exists').waitFor();
  await create.click();
  await ann.getByTestId('guild-card').getByText(GUILD).waitFor();

  for (const page of [bob, cem]) {
    await page.goto(HALL);
    await joinGuild(flow, page);
  }
  await ann.getByText('Members 3/15').waitFor();
  await flow.screenshot(ann, 'hall');

  await ann.getByRole('button', { name: 'Guild Members' }).click();
  await choosePlayerAction(ann, 'Robert', 'promote');
  await member(ann, 'Robert').getByText('Officer').waitFor();
  await bob.getByTestId('guild-settings').waitFor();

  // A member is removed from the guild while the connection is lost and the dialog about quitting is open. After the
  // reconnect, this dialog must close.
  await cem.getByRole('button', { name: 'Quit' }).click();
  await flow.dev('drop', { player: 'Cemile' });
  await choosePlayerAction(ann, 'Cemile', 'kickOut');
  await member(ann, 'Cemile').waitFor({ state: 'detached' });
  await cem.getByTestId('guild-create').waitFor();
  await bob.getByText('Members 2/15').waitFor();
  await joinGuild(flow, cem);
  await flow.screenshot(ann, 'members');

  // On a small phone, the name is as wide as before: the member's rank moves to the next line.
  const name = member(ann, 'AnnabelleWinters').locator('.truncate');
  const { width } = (await name.boundingBox())!;
  await ann.setViewportSize({ width: 320, height: 568 });
  assert.equal((await name.boundingBox())!.width, width);

  // The last hit on a boss rewards all members, and the next boss appears.
  const { profile } = await flow.dev<SavedPlayer>('player', { player: 'AnnabelleWinters' });
  const boss = { level: 1, health: [0, 0, 1, 0, 0, 0], damages: {} };
  await flow.dev('world', { part: 'guildHalls', id: profile.guildId, fields: { boss } });
  await bob.getByRole('button', { name: 'Guild Boss' }).click();
  await bob.getByRole('button', { name: 'Skip Battle' }).click();
  await tap(bob.getByTestId('guild-boss-challenge'));
  const fallen = bob.getByTestId('guild-boss-1');
  await fallen.getByRole('button', { name: 'Claim' }).click();
  await fallen.getByText('Claimed').waitFor();
  await flow.screenshot(bob, 'boss');
  await bob.goBack();

  // The leader can't quit while the guild has other members.
  await ann.goto(HALL);
  await ann.getByRole('button', { name: 'Quit' }).click();
  await confirm(ann);
  await ann.getByText('Transfer leadership first').waitFor();
  for (const page of [bob, cem]) {
    await page.getByRole('button', { name: 'Run for Leader' }).click();
    await member(page, 'AnnabelleWinters').waitFor();
  }
  // If the leader deletes her account, the members can elect a new leader immediately.
  await ann.evaluate(async () => {
    const { accessToken } = JSON.parse(localStorage.getItem('auth-token')!) as { accessToken: string };
    const headers = { authorization: `Bearer ${accessToken}` };
    const reply = await fetch('/api/user/delete', { method: 'POST', headers, body: '{}' });
    if (!reply.ok) throw new Error(await reply.text());
  });
  await ann.close();

  await bob.getByTestId('guild-run').click();
  await confirm(bob);
  await member(cem, 'Robert').waitFor();
  await flow.screenshot(cem, 'election');
  const election = {
    createdAt: Date.now() - 4 * DAY,
    ids: [(await flow.dev<SavedPlayer>('player', { player: 'Robert' })).id],
  };
  await flow.dev('world', { part: 'guildHalls', id: profile.guildId, fields: { election } });
  await flow.dev('push', { player: 'Cemile', message: 'EvictUpdateMessage', fields: { type: 6 } });
  for (const page of [bob, cem]) await member(page, 'Robert').getByText('Leader').first().waitFor();
}
