import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { markButtonOverlay } from '@/kit/button-overlays';
import { Icon } from '@/kit/icon';
import { useUiAnimation } from '@/kit/use-ui-animation';
import { authState } from '@/net/auth-state';
import { observed } from '@/core/observed';

class DotsSwitch {
  /** What the guide has said; until then a player sees no dots, and whoever is none sees them. */
  decided: boolean | null = null;

  constructor() {
    observed(this, 'decided');
  }

  get showNativeAttention() {
    return this.decided ?? !authState.isPlayer;
  }
}

export const dotsSwitch = new DotsSwitch();

/** The onboarding guide turns the ordinary dots off while it leads the player. */
export const setShowNativeAttention = (show: boolean) => runInAction(() => (dotsSwitch.decided = show));

const RedDot = ({ motionClass = '' }: { motionClass?: string }) => (
  <span className="red-dot" aria-hidden>
    <span className={`block ${motionClass}`}>
      <Icon icon="icon-red-dot" />
    </span>
  </span>
);

/** Something to claim or to do behind this control. */
export const AttentionDot = observer(function AttentionDot({ value }: { value?: boolean }) {
  return value && dotsSwitch.showNativeAttention ? <RedDot /> : null;
});
markButtonOverlay(AttentionDot);

/** The way to the next step of the onboarding guide. */
export function GuidedBadge({ value }: { value?: boolean }) {
  const animated = useUiAnimation();
  return value ? <RedDot motionClass={animated ? 'guided-badge-pulse' : ''} /> : null;
}
markButtonOverlay(GuidedBadge);
