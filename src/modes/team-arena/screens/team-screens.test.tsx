// @vitest-environment jsdom
import '@/inventory/register';
import { beforeEach, expect, it, vi } from 'vitest';
import { provide } from '@/core/container';
import { deferred } from '@/core/deferred';
import { ServerClock } from '@/core/server-clock';
import { HOUR_MS } from '@/core/time-units';
import { DialogContainer } from '@/kit/dialog-container';
import { mount, settle } from '@/kit/testing/mount';
import { RsocketClient } from '@/net/rsocket-client';
import { TeamState, Visibility } from '@/proto-enums';
import { openTeamArenaAttackPrep, openTeamArenaDefenseFormation } from '../formation/formation-dialogs';
import { TeamArenaPb, TeamArenaSummaryPb, TeamArenaUpdateConditionsRequest } from '../messages';
import { teamArenaStore } from '../team-arena-store';
import { openTeamArenaRecruitSettings } from './recruit-settings';
import { TeamArenaHeader } from './team-panel';

vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

const request = vi.fn<(sent: object) => Promise<object | null>>();
beforeEach(() => {
  // `mockReset` also drops the recorded calls, which matters because the tests below read
  // `mock.calls[0]` as their own first request.
  request.mockReset().mockResolvedValue({});
  provide(RsocketClient, { request } as unknown as RsocketClient);
});

/**
 * Puts the store into season 1, with team 9 if fields are given. `enter({})` is thus a team with
 * default values, while `enter()` takes the team away.
 */
const enter = (team?: Partial<TeamArenaSummaryPb>) =>
  teamArenaStore.update(
    TeamArenaPb.create({ seasonId: 1, team: team && TeamArenaSummaryPb.create({ id: '9', ...team }) }),
  );
const { battleReady, recruiting } = TeamState;

it.each([
  ['without a team', undefined, ['team-create']],
  ['in a new team', { status: recruiting, memberCount: 2, createdAt: 0 }, []],
  [
    'in a team that has waited for eight hours',
    { status: recruiting, memberCount: 2, createdAt: -8 * HOUR_MS },
    ['team-start'],
  ],
  ['in a full team that has not started', { status: recruiting, memberCount: 3, createdAt: 0 }, []],
  [
    'in a team that has started',
    { status: battleReady, memberCount: 2, createdAt: 0 },
    ['team-challenge', 'arena-refresh', 'arena-replays-button'],
  ],
])('shows the available buttons to a player %s', async (_, team, actions) => {
  // The offset becomes a time only when the test runs, measured by the same clock that the store
  // compares with.
  enter(team && { ...team, createdAt: ServerClock.now + team.createdAt });
  const { find } = await mount(<TeamArenaHeader />);
  const all = ['team-create', 'team-start', 'team-challenge', 'arena-refresh', 'arena-replays-button'];
  // `filter` keeps the order of `all`, so the expected ids must be listed in that order. Ids that
  // are not expected have to be absent.
  expect(all.filter((id) => find(`[data-testid=${id}]`))).toEqual(actions);
});

function type(field: HTMLInputElement, text: string) {
  // React overrides the value setter on the input element to track changes, so after a plain
  // assignment it would ignore the event. The setter of the prototype bypasses that tracking.
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(field, text);
  field.dispatchEvent(new Event('input', { bubbles: true }));
}

// The team starts with 500, which stays if the text isn't a plain whole number, as with "12a" and
// "-3". Empty text means 0, and a number that is too large is capped.
it.each([
  ['12', 12],
  ['', 0],
  ['12a', 500],
  ['-3', 500],
  ['99999999999999999999', Number.MAX_SAFE_INTEGER],
])('converts the minimum combat power "%s" to %i', async (typed, minCombatPower) => {
  enter({ minCombatPower: 500, recruitAccess: Visibility.guildOnly });
  const { find } = await mount(<DialogContainer />);
  await settle(() => openTeamArenaRecruitSettings());
  await settle(() => type(find<HTMLInputElement>('#min-combat-power')!, typed));
  await settle(() => find('[data-testid=team-settings-save]')!.click());
  expect(request.mock.calls[0]![0]).toEqual(
    TeamArenaUpdateConditionsRequest.create({ minCombatPower, recruitAccess: Visibility.guildOnly }),
  );
});

it("saving the minimum combat power keeps another member's change of the access", async () => {
  enter({ recruitAccess: Visibility.everyone });
  const { find } = await mount(<DialogContainer />);
  await settle(() => openTeamArenaRecruitSettings());
  // Another member's change arrives while the dialog is open. The request carries both conditions,
  // so sending the access from the time of opening would undo this change.
  await settle(() => enter({ recruitAccess: Visibility.friendsOnly }));
  await settle(() => type(find<HTMLInputElement>('#min-combat-power')!, '12'));
  await settle(() => find('[data-testid=team-settings-save]')!.click());
  expect(request.mock.calls[0]![0]).toMatchObject({
    minCombatPower: 12,
    recruitAccess: Visibility.friendsOnly,
  });
});

it.each([
  ['formation', openTeamArenaDefenseFormation, 'team-defense-save'],
  ['settings', openTeamArenaRecruitSettings, 'team-settings-save'],
])('the %s cannot be changed while being saved', async (_, open, save) => {
  enter({});
  const { find } = await mount(<DialogContainer />);
  await settle(() => void open());
  // Keeps the request pending until the test resolves it, so that the locked state in between can
  // be checked.
  const response = deferred<null>();
  request.mockReturnValueOnce(response.promise);
  await settle(() => find(`[data-testid=${save}]`)!.click());
  const isLocked = () => !!find('[role=dialog] [inert]');
  expect(isLocked()).toBe(true);
  // The service treats null as a failed request, and the lock has to end in that case too.
  await settle(() => response.resolve(null));
  expect(isLocked()).toBe(false);
});

it.each([
  ['attack', openTeamArenaAttackPrep],
  ['defense', openTeamArenaDefenseFormation],
  ['settings', openTeamArenaRecruitSettings],
])(
  'closes the %s dialog at the end of the season and does not reopen it in the next one',
  async (_, open) => {
    enter({});
    const { find } = await mount(<DialogContainer />);
    await settle(() => void open());
    expect(!!find('[role=dialog]')).toBe(true);
    // The update without a team is settled on its own, so that the dialog sees this state. If both
    // updates came in one step, the dialog could miss that the team was gone.
    await settle(() => enter());
    await settle(() => enter({}));
    // Only an open dialog counts, not one that is still in the document while it closes.
    expect(!!find('[role=dialog][data-state=open]')).toBe(false);
  },
);
