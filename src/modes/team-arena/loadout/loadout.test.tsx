// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { Artifact } from '@/hero/artifact/artifact';
import { artifactStore } from '@/hero/artifact/artifact-store';
import { ArtifactPb } from '@/hero/artifact/messages';
import { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { DialogContainer } from '@/kit/dialog-container';
import { mount, settle } from '@/kit/testing/mount';
import { RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import {
  TeamArenaCreateRequest,
  TeamArenaMemberPb,
  TeamArenaPb,
  TeamArenaSummaryPb,
  TeamArenaUpdateMemberRequest,
} from '../messages';
import { teamArenaStore } from '../team-arena-store';
import { openTeamArenaCreateDrawer, openTeamArenaEditDrawer } from './loadout-dialog';

// Keeps the real audio module and replaces only `playSound`, so the other exports that the dialogs
// may import still exist.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

/**
 * The heroes share one cfgId, so they differ only in id, level and `locked`.
 */
const hero = (id: string, level: number, locked = false) => {
  const made = new Hero(id, 110_705);
  made.update({ id, cfgId: 110_705, level, locked });
  return made;
};
const artifact = (id: string, cfgId: number, tier: number, level: number) =>
  Artifact.fromPb(ArtifactPb.create({ id, cfgId, tier, level }));

const request = vi.fn<(sent: object) => Promise<object | null>>();
// The tests share these stores, so each test starts from the same data. The fixtures contain
// decoys: 'locked' has the highest level but must not be suggested, and 'a3' has level 90 but only
// tier 1, so 'a2' (tier 2, level 30) has to win. `mockReset` also drops queued answers and
// recorded calls.
beforeEach(() => {
  teamArenaStore.dispose();
  playerStore.id = 'me';
  heroStore.setHeroes([hero('weak', 10), hero('strong', 50), hero('locked', 90, true)]);
  artifactStore.records = [artifact('a1', 1, 2, 10), artifact('a2', 2, 2, 30), artifact('a3', 3, 1, 90)];
  request.mockReset();
  provide(RsocketClient, { request } as unknown as RsocketClient);
});

const joined = (member: Partial<TeamArenaMemberPb>) =>
  TeamArenaPb.create({
    team: TeamArenaSummaryPb.create({
      members: [TeamArenaMemberPb.create({ playerId: 'me', ...member })],
    }),
  });
/**
 * The click starts asynchronous work, so this waits 20 ms of real time for the request and the
 * dialog before the test checks the result.
 */
async function confirm() {
  await settle(() => document.querySelector<HTMLElement>('[data-testid=team-loadout-confirm]')!.click());
  await settle(() => new Promise((done) => setTimeout(done, 20)));
}

// The null answer counts as a failure, so the drawer must stay open and keep its selection. That
// is why the second confirmation sends an equal request.
test('suggests the strongest unlocked hero and the best artifact, and stays open if the request fails', async () => {
  await mount(<DialogContainer />);
  let closed = false;
  await settle(() => void openTeamArenaCreateDrawer().then(() => (closed = true)));
  request.mockResolvedValueOnce(null).mockResolvedValueOnce({ teamArena: joined({}) });
  await confirm();
  expect(closed).toBe(false);
  await confirm();
  const sent = TeamArenaCreateRequest.create({ heroId: 'strong', artifactId: 'a2' });
  expect(request.mock.calls.map(([record]) => record)).toEqual([sent, sent]);
  expect([closed, teamArenaStore.inTeam]).toEqual([true, true]);
});

// 'gone' isn't in `heroStore`, so no hero is selected and '0' is sent. Edit mode doesn't fall back
// to the suggestions: 'a1' stays although 'a2' has a higher level.
test('preselects the previous hero and artifact if the player still has them', async () => {
  teamArenaStore.update(joined({ heroId: 'gone', artifactId: 'a1' }));
  await mount(<DialogContainer />);
  await settle(() => void openTeamArenaEditDrawer());
  request.mockResolvedValueOnce({});
  await confirm();
  const sent = TeamArenaUpdateMemberRequest.create({ heroId: '0', artifactId: 'a1' });
  expect(request.mock.calls.map(([record]) => record)).toEqual([sent]);
});

test('closes the edit drawer immediately if the player has no team', async () => {
  await mount(<DialogContainer />);
  // A start value other than null proves that the promise really resolved.
  let answer: unknown = 'none yet';
  await settle(() => void openTeamArenaEditDrawer().then((given) => (answer = given)));
  expect(answer).toBeNull();
});
