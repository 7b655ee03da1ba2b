// @vitest-environment jsdom
import { afterEach, beforeEach, describe, expect, it, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { ServerClock } from '@/core/server-clock';
import { HOUR_MS } from '@/core/time-units';
import { Artifact } from '@/hero/artifact/artifact';
import { artifactStore } from '@/hero/artifact/artifact-store';
import { ArtifactPb } from '@/hero/artifact/messages';
import { isHeroLockedForUse } from '@/hero/hero-lock';
import { type RequestOptions, RsocketClient } from '@/net/rsocket-client';
import { playerStore } from '@/player/player-store';
import { TeamState, Visibility } from '@/proto-enums';
import { TeamArenaAttackSlots } from './attack-slots';
import {
  TeamArenaMemberPb,
  TeamArenaPb,
  TeamArenaRecruitListRequest,
  TeamArenaRecruitPb,
  TeamArenaSummaryPb,
  TeamArenaTeamDetailRequest,
} from './messages';
import { defaultTeamArtifactId, resolveTeamArtifactId, sortTeamArtifacts } from './team';
import { TeamArenaService } from './team-arena-service';
import { teamArenaStore } from './team-arena-store';

const members = (...list: Partial<TeamArenaMemberPb>[]) =>
  list.map((member) => TeamArenaMemberPb.create(member));
const team = (fields: Partial<TeamArenaSummaryPb>) => TeamArenaSummaryPb.create({ id: '9', ...fields });
/**
 * Uses the same `update` as responses and pushes, so its side effects, such as clearing the teams
 * to join, happen here too.
 */
const enterTeam = (fields: Partial<TeamArenaSummaryPb>) =>
  teamArenaStore.update(TeamArenaPb.create({ seasonId: 1, team: team(fields) }));

const request = vi.fn<(sent: object, type: unknown, options?: RequestOptions) => Promise<object | null>>();
beforeEach(() => {
  playerStore.level = 18;
  request.mockReset();
  provide(RsocketClient, {
    request,
    defaultErrorHandler: async () => {},
  } as unknown as RsocketClient);
});
afterEach(() => {
  // The stores are shared by all tests of the module, so a team or an artifact left over would
  // change the next test.
  teamArenaStore.dispose();
  artifactStore.records = [];
});

describe('formations', () => {
  const two = { members: members({ playerId: 'a' }, { playerId: 'b' }) };
  // Shows a member as "a", their hero as "a's hero" and an empty slot as null.
  const places = (slots: TeamArenaAttackSlots) =>
    slots.units.map((unit) => unit && unit.playerId + (unit.character ? '' : "'s hero"));

  it('places each member next to their hero and sends only occupied slots', () => {
    const slots = TeamArenaAttackSlots.defaultFromTeam(two);
    expect(places(slots)).toEqual(['a', "a's hero", 'b', "b's hero", null, null]);
    // Moves a's hero from slot 1 to the empty slot 5. The expected records show that `pos` is the
    // slot index, and that the empty slots 1 and 4 are left out.
    slots.swap(1, 5);
    expect(slots.toPb()).toMatchObject([
      { playerId: 'a', character: true, pos: 0 },
      { playerId: 'b', character: true, pos: 2 },
      { playerId: 'b', character: false, pos: 3 },
      { playerId: 'a', character: false, pos: 5 },
    ]);
  });

  it('keeps a saved formation when members join or leave', () => {
    const saved = TeamArenaAttackSlots.defaultFromTeam(two);
    // Leaves slot 0 empty and puts a into slot 5, with a's hero still in slot 1.
    saved.swap(0, 5);
    const now = { members: members({ playerId: 'a' }, { playerId: 'c' }) };
    // As b has left, slots 0, 2, 3 and 4 are free. The new member c and their hero take the first
    // two of them, 0 and 2, while a and a's hero stay in 5 and 1.
    const slots = TeamArenaAttackSlots.fromPb(saved.toPb()).complete(now);
    expect(places(slots)).toEqual(['c', "a's hero", "c's hero", null, null, 'a']);
  });
});

test("sorts the player's own artifacts by strength and puts those of others last", () => {
  const own = (id: string, tier: number, level: number) =>
    Artifact.fromPb(ArtifactPb.create({ id, cfgId: 1, tier, level }));
  // The player owns the artifacts 2 and 3, but not 1. Artifact 3 comes first because its higher
  // tier outweighs the level, 1 against 30.
  artifactStore.records = [own('2', 1, 30), own('3', 2, 1)];
  const pool = {
    members: members(
      { playerId: 'a', artifactId: '1' },
      { playerId: 'b', artifactId: '2' },
      { playerId: 'c', artifactId: '3' },
      { playerId: 'd', artifactId: '0' },
    ),
  };
  // Member d has the id "0", which means no artifact, and is left out.
  expect(sortTeamArtifacts(pool).map(({ artifactId }) => artifactId)).toEqual(['3', '2', '1']);
  // An id that no member has, such as "7", falls back to the first artifact of the sorted list, as
  // do "0" and undefined. "1" is kept although it is sorted last.
  expect(['0', '7', '1', undefined].map((id) => resolveTeamArtifactId(pool, id))).toEqual([
    '3',
    '3',
    '1',
    '3',
  ]);
  // Without any artifact in the team, the default is "0" and not undefined.
  expect(defaultTeamArtifactId({ members: members({ artifactId: '0' }) })).toBe('0');
});

test('locks the hero that the player has in the team', () => {
  playerStore.id = 'me';
  enterTeam({ members: members({ playerId: 'me', heroId: '5' }, { playerId: 'you', heroId: '6' }) });
  // The hero itself isn't locked, so a true result can only come from the team. Hero 6 belongs to
  // a teammate and stays usable.
  const locked = (id: string) => isHeroLockedForUse({ id, locked: false });
  expect(['5', '6', '0'].map(locked)).toEqual([true, false, false]);
});

// The first two rows are one millisecond apart: the wait is over at exactly eight hours. The last
// two columns differ in the second row, where both the start button and the end time exist.
it.each([
  [
    "can't start before eight hours have passed",
    { memberCount: 2, createdAt: -8 * HOUR_MS + 1 },
    false,
    true,
  ],
  ['can start after eight hours', { memberCount: 2, createdAt: -8 * HOUR_MS }, true, true],
  ['shows no countdown if it is full', { memberCount: 3, createdAt: -9 * HOUR_MS }, false, false],
  [
    'shows no countdown if it has already started',
    { status: TeamState.battleReady, memberCount: 1, createdAt: 0 },
    false,
    false,
  ],
])('a team %s', (_, fields, canStart, hasEnd) => {
  enterTeam({ ...fields, createdAt: ServerClock.now + fields.createdAt });
  expect([teamArenaStore.canStartRecruitBattle, teamArenaStore.recruitBattleEndAt !== null]).toEqual([
    canStart,
    hasEnd,
  ]);
});

describe('teams to join', () => {
  const teams = ['1', '2'].map((id) => TeamArenaRecruitPb.create({ id, recruitAccess: Visibility.everyone }));
  const requestCount = () =>
    request.mock.calls.filter(([sent]) => sent instanceof TeamArenaRecruitListRequest).length;
  // Swallows the error, so that the test can go on after a failed load.
  const load = () => teamArenaStore.loadRecruitList().catch(() => {});

  it('the list loads once, and again after a failure, after leaving a team and in a new season', async () => {
    // Null makes the first load fail. That failure must not be cached, or the next load would send
    // nothing.
    request.mockResolvedValueOnce(null).mockResolvedValue({ teams });
    await load();
    expect(teamArenaStore.recruitTeams).toEqual([]);
    // These two calls and the one after them share a single request. Together with the failed one,
    // that makes 2.
    await Promise.all([load(), load()]);
    await load();
    expect([requestCount(), teamArenaStore.recruitTeams.length]).toEqual([2, 2]);
    enterTeam({});
    expect(teamArenaStore.recruitTeams).toEqual([]);
    // An update without a team means that the player has left it. The score then falls back to 0.
    teamArenaStore.update(TeamArenaPb.create({ seasonId: 1 }));
    expect([teamArenaStore.inTeam, teamArenaStore.score]).toEqual([false, 0]);
    await load();
    expect(requestCount()).toBe(3);
    // There is no team before or after this update, so only the change from season 1 to 2 can
    // clear the list.
    teamArenaStore.update(TeamArenaPb.create({ seasonId: 2 }));
    expect(teamArenaStore.recruitTeams).toEqual([]);
    await load();
    expect(requestCount()).toBe(4);
  });

  it('the list updates if the server refuses because a team has raised its requirements', async () => {
    request.mockResolvedValueOnce({ teams });
    await load();
    const raised = TeamArenaRecruitPb.create({ id: '1', minCombatPower: 9000 });
    // From here on, joining gets null, which counts as a refusal, and only the list request gets
    // data.
    request.mockImplementation(async (sent) =>
      sent instanceof TeamArenaRecruitListRequest ? { teams: [raised] } : null,
    );
    // The list was loaded before, so `join` requests it again and waits for it before returning
    // false. The new list can therefore be checked right away.
    expect(await TeamArenaService.join('1')).toBe(false);
    expect(teamArenaStore.recruitTeams).toEqual([raised]);
  });
});

test('loads the details of a team only once for concurrent calls', async () => {
  request.mockResolvedValue({ team: team({}) });
  // The second call starts while the first is pending and gets the same promise. The entry is
  // removed once the request has settled, so a later call would send a new one.
  const seen = await Promise.all([TeamArenaService.teamDetail('9'), TeamArenaService.teamDetail('9')]);
  expect(seen.map((found) => found?.id)).toEqual(['9', '9']);
  expect(request.mock.calls.map(([sent]) => sent)).toEqual([
    TeamArenaTeamDetailRequest.create({ teamId: '9' }),
  ]);
});
