/*
 * Plays a team match from two browser pages, while `flow.dev` prepares and changes the data on the
 * server. Annegret creates the team, Bertram joins it on his second attempt, and both adjust their
 * setup before Annegret attacks. The steps build on each other: the team's id must be known before
 * its join time can be moved, and the challenge is expected only after that time is set to 0.
 * Changes made on one page are then awaited on the other.
 */
import type { Page } from 'playwright-core';
import type { Flow } from './flow';
import { skipBattle, stableBox, tap } from './page-actions';

const ARENA = '/game/tabs/team-arena';
/** Ids of the artifacts of the players Annegret and Bertram. */
const ARTIFACTS = ['100000000000000801', '100000000000000802'];

interface Team {
  id: string;
  members: { playerId: string }[];
}

const member = (page: Page, name: string) =>
  page.getByTestId('team-arena-team-section').getByTestId('team-member').filter({ hasText: name });
const score = (page: Page, value: string) =>
  page.getByTestId('season-panel').getByText(value, { exact: true });

/**
 * Waiting for the button to disappear proves that the dialog has closed. When a request is meant
 * to be refused, the button stays, so that step taps it directly instead.
 */
async function confirmLoadout(page: Page) {
  const button = page.getByTestId('team-loadout-confirm');
  await tap(button);
  await button.waitFor({ state: 'detached' });
}

/** Two friends fight in a team with a bot. */
export default async function teamArena(flow: Flow) {
  const names = ['Annegret', 'Bertram'];
  const [ann, bob] = [
    await flow.newPlayer(names[0]!, { level: 40 }, { reducedMotion: 'reduce' }),
    await flow.newPlayer(names[1]!, { level: 40 }, { reducedMotion: 'reduce' }),
  ];
  for (const [index, player] of names.entries()) {
    // The index keeps the artifacts apart: Annegret gets `cfgId` 1 and tier 1, Bertram gets 2 and
    // 2.
    const artifact = { id: ARTIFACTS[index], cfgId: index + 1, level: 10, tier: index + 1 };
    await flow.dev('part', { player, part: 'artifacts', fields: { artifacts: [artifact], claimed: [] } });
  }

  await ann.goto(ARENA);
  await tap(ann.getByTestId('team-create'));
  // The button must also be visible on a phone in landscape orientation.
  const portrait = ann.viewportSize()!;
  await ann.setViewportSize({ width: 600, height: 375 });
  await stableBox(ann.getByTestId('team-loadout-confirm'));
  await ann.setViewportSize(portrait);
  await confirmLoadout(ann);
  await member(ann, 'Annegret').waitFor();
  const { id: playerId } = await flow.dev<{ id: string }>('player', { player: 'Annegret' });
  const teams = await flow.dev<Record<string, Team>>('world', { part: 'arenaTeams', fields: {} });
  // The page doesn't supply the team's id here, so the team is found by looking for Annegret's
  // player id among the members.
  const { id } = Object.values(teams).find(({ members }) =>
    members.some((member) => member.playerId === playerId),
  )!;
  const setJoinedAt = (joinedAt: number) =>
    flow.dev('world', { part: 'arenaTeams', id, fields: { joinedAt } });
  // One hour ahead, in milliseconds. It is set back to 0 once both players have finished their
  // changes.
  await setJoinedAt(Date.now() + 3_600_000);

  // After a refused request, the dialog stays open for another attempt.
  await bob.goto(ARENA);
  const invitation = bob.getByTestId('team-recruit').filter({ hasText: 'Annegret' });
  await tap(invitation.getByRole('button', { name: 'Join' }));
  // The fault applies once and only to Bertram, so his first confirmation fails and the next one
  // reaches the real handler.
  await flow.dev('fault', {
    path: '/api/team-arena/join',
    code: 'TEAM_ARENA_CANNOT_JOIN',
    times: 1,
    player: 'Bertram',
  });
  await tap(bob.getByTestId('team-loadout-confirm'));
  await bob.getByText('Team arena join requirements not met').first().waitFor();
  await confirmLoadout(bob);
  await member(ann, 'Bertram').waitFor();

  // Each member sees the changes of the other one, even after a lost connection.
  await flow.dev('drop', { player: 'Bertram' });
  await tap(ann.getByTestId('team-edit-loadout'));
  const loadout = ann.getByTestId('team-loadout');
  await tap(loadout.getByText('Sara', { exact: true }));
  await confirmLoadout(ann);
  await tap(bob.getByRole('button', { name: 'Defense Formation' }));
  const formation = bob.getByTestId('team-formation');
  // Bertram's connection was dropped before Annegret chose Sara, so this text shows that he still
  // received her change. It only has to be in the document, not visible.
  await formation.getByText('Sara, Annegret').waitFor({ state: 'attached' });
  await tap(formation.getByTestId('team-artifact').first());
  await tap(bob.getByTestId('team-defense-save'));
  await formation.waitFor({ state: 'detached' });

  await setJoinedAt(0);
  for (const page of [ann, bob]) await page.getByTestId('team-challenge').waitFor();
  await flow.screenshot(bob, 'ready');
  await tap(ann.getByTestId('team-challenge'));
  await flow.screenshot(ann, 'attack');
  await tap(ann.getByTestId('team-attack'));
  const result = ann.getByTestId('rewards-dialog');
  await skipBattle(ann);
  await result.waitFor();
  await flow.screenshot(ann, 'result');
  // Takes the number in front of the signed change: "1012 (+12)" yields "1012". Bertram's page
  // must show it without being reloaded, while Annegret opens the arena again.
  const [, after] = /(\d+)\s*\([+-]\d+\)/.exec((await result.textContent())!)!;
  await score(bob, after!).waitFor();
  await ann.goto(ARENA);
  await score(ann, after!).waitFor();
  await ann.getByTestId('arena-free-times').getByText('1/2').waitFor();
}
