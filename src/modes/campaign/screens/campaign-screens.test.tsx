// @vitest-environment jsdom
import '@/player/register';
import { runInAction } from 'mobx';
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { resolve } from '@/core/container';
import { DialogContainer } from '@/kit/dialog-container';
import { dialogManager } from '@/kit/dialog-manager';
import { mount, settle } from '@/kit/testing/mount';
import { playerStore } from '@/player/player-store';
import { CampaignRules } from '../campaign-rules';
import { campaignStore } from '../campaign-store';
import { CampaignAreaIndex } from '../tables/campaign-areas';
import { openCampaignAreaDrawer } from './area-drawer';
import { CampaignChallengeBar } from './challenge-bar';
import { openCampaignProgressDrawer } from './progress-drawer';

// Only playSound is replaced. The rest of the audio module stays real, so imports of its other
// exports keep working.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

beforeAll(() => {
  // jsdom may lack scrollTo on elements. The assignment fills it in only where it is missing, so
  // that scrolling code doesn't throw.
  Element.prototype.scrollTo ??= () => {};
  runInAction(() => (playerStore.level = 300));
});
// The dialog manager is shared by the cases. Drawers left open by one case would be found by the
// document-wide selectors of the next one.
beforeEach(() => dialogManager.dialogs.forEach(({ dismiss }) => dismiss(null)));

const all = (selector: string) => [...document.querySelectorAll<HTMLElement>(selector)];

// The columns are the cleared stages, the active tab, the states of its eight cards and the number
// of challenge buttons. 80 cleared stages fill the eight Easy areas of 10 stages, so Normal opens
// with its first area as the current one. At 640 there is no current area, so the drawer falls
// back to Easy.
it.each([
  [0, 'Easy', 'current,locked,locked,locked,locked,locked,locked,locked', 1],
  [10, 'Easy', 'passed,current,locked,locked,locked,locked,locked,locked', 1],
  [80, 'Normal', 'current,locked,locked,locked,locked,locked,locked,locked', 1],
  [640, 'Easy', 'passed,passed,passed,passed,passed,passed,passed,passed', 0],
])(
  'with stage %i cleared, the progress drawer shows the %s areas',
  async (clearedId, difficulty, states, challenges) => {
    campaignStore.update({ clearedId });
    await mount(
      <>
        <CampaignChallengeBar />
        <DialogContainer />
      </>,
    );
    expect(all('[data-testid=campaign-challenge]')).toHaveLength(challenges);
    await settle(openCampaignProgressDrawer);
    expect(all('[role=tab][data-state=active]').map(({ textContent }) => textContent)).toEqual([difficulty]);
    expect(
      all('[data-testid^=campaign-area-card]')
        .map(({ dataset }) => dataset.state)
        .join(),
    ).toBe(states);

    const { areas } = resolve(CampaignAreaIndex);
    // Dividing by 10 gives the index of the current area: 80 gives 8. 640 would give 64, one past
    // the end, so it is limited to 63, the last area.
    await settle(() => openCampaignAreaDrawer(areas[Math.min(clearedId / 10, 63)]!));
    const drawer = '[data-testid=campaign-area-drawer]';
    expect(all(`${drawer} [data-testid=campaign-challenge]`)).toHaveLength(challenges);
    const cleared = all(`${drawer} [data-testid=campaign-entry-status-cleared]`);
    // The last area serves as the expectation in all cases. At 640 it is the opened area itself.
    // In the other cases the opened area is the current one with no stage cleared yet, just like
    // the last area.
    expect(cleared).toHaveLength(CampaignRules.getClearedCount(areas.at(-1)!, clearedId));
  },
);
