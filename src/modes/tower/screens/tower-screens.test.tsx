// @vitest-environment jsdom
import { beforeEach, expect, it, test, vi } from 'vitest';
import { provide } from '@/core/container';
import { logger } from '@/core/logger';
import { DialogContainer } from '@/kit/dialog-container';
import { mount, settle } from '@/kit/testing/mount';
import { RsocketClient } from '@/net/rsocket-client';
import { TowerReplayListRequest } from '../messages';
import { TowerReplayList } from '../tower-replay-list';
import { towerStore } from '../tower-store';
import { TowerFloorEntry } from './floor-entry';
import { TowerFooter } from './tower-footer';

// Replaces just `playSound`, and keeps the other exports of the audio module.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

/**
 * The stronger winner comes first here, so the tests can tell whether the list sorts. Other
 * requests get null, which stands for a failed request.
 */
const request = vi.fn(async (sent: object): Promise<object | null> =>
  sent instanceof TowerReplayListRequest
    ? {
        replays: [
          { id: '1', playerId: '7', combatPower: 900 },
          { id: '2', playerId: '8', combatPower: 300 },
        ],
      }
    : null,
);
// `mockClear` forgets earlier calls but keeps the implementation, so the call count below starts
// at 0.
beforeEach(() => {
  request.mockClear();
  provide(RsocketClient, { request } as unknown as RsocketClient);
});

const find = (id: string) => document.querySelector<HTMLButtonElement>(`[data-testid=${id}]`);

// The last row covers a stock above the regeneration limit and a treasure already claimed: after
// floor 5, the goal is floor 10.
it.each([
  [{ stage: 0, times: 10 }, true, '10/10 Buy Attempts', 'In Progress 0/5'],
  [{ stage: 1, times: 0 }, false, '0/10 Buy Attempts', 'In Progress 1/5'],
  [{ stage: 9, times: 12, claimed: 5 }, false, '12/10 Buy Attempts', 'In Progress 9/10'],
])('with %o, floor 1 has a fight button: %s', async (record, shown, attempts, treasure) => {
  towerStore.update(record);
  await mount(
    <>
      <TowerFloorEntry id={1} />
      <TowerFooter />
    </>,
  );
  // False means that the button exists and is enabled. Undefined means that there is no button,
  // because `find` returned null.
  expect(find('tower-challenge')?.disabled).toBe(shown ? false : undefined);
  expect(find('tower-floor-1')!.textContent!.includes('Cleared')).toBe(!shown);
  expect([find('tower-attempts')!, find('tower-treasure')!].map((it) => it.textContent.trim())).toEqual([
    attempts,
    treasure,
  ]);
});

test('disables the fight button without attempts', async () => {
  // Stage 4 makes floor 5 the next one, so its row has the fight button.
  towerStore.update({ stage: 4, times: 0 });
  await mount(<TowerFloorEntry id={5} />);
  expect(find('tower-challenge')!.disabled).toBe(true);
});

test('loads the replays of a floor once, retries after a failure, and shows the weakest winners first', async () => {
  const list = new TowerReplayList();
  // The two simultaneous calls have to share one request, and the call after them has to use the
  // finished result.
  await Promise.all([list.load(5), list.load(5)]);
  await list.load(5);
  expect(request).toHaveBeenCalledTimes(1);
  expect(list.replays.map(({ combatPower }) => combatPower)).toEqual([300, 900]);

  towerStore.update({ stage: 4, times: 1 });
  await mount(
    <>
      <TowerFloorEntry id={5} />
      <DialogContainer />
    </>,
  );
  vi.spyOn(logger, 'warn').mockImplementationOnce(() => {});
  // Makes just the next request fail. The dialog has its own list, so the result loaded above
  // can't hide the failure.
  request.mockResolvedValueOnce(null);
  await settle(() => document.querySelector<HTMLElement>('[aria-label=Replays]')!.click());
  // A failed load must not look like a floor without replays.
  expect(find('tower-replays')!.textContent).not.toContain('No replays');
  // The retry reaches the default implementation again, which also shows that the failure wasn't
  // cached.
  await settle(() => find('content-retry')!.click());
  const powers = [...document.querySelectorAll('[data-testid=tower-replay] [data-testid=combat-power]')];
  expect(powers.map(({ textContent }) => textContent)).toEqual([' Combat Power 300', ' Combat Power 900']);
});
