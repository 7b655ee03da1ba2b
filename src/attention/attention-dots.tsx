import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type Ref, useRef } from 'react';
import { observed } from '@/core/observed';
import { markButtonOverlay } from '@/kit/button-overlays';
import { Icon } from '@/kit/icon';
import { useUiAnimation } from '@/kit/use-ui-animation';
import { authState } from '@/net/auth-state';
import { isGuideLeading } from './guide-signs';
import { useLeadIntoView } from './use-lead-into-view';

class DotsSwitch {
  /**
   * What the onboarding guide has decided. Before that, players see no dots, and users without a player see
   * them.
   */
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

interface RedDotProps {
  className?: string;
  motionClass?: string;
}

const RedDot = ({ className = '', motionClass = '' }: RedDotProps) => (
  <span className={`red-dot ${className}`} aria-hidden>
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

/** Lies on the positioned element in which it stands. */
const GuideLight = ({ className = '', ref }: { className?: string; ref?: Ref<HTMLSpanElement> }) => {
  const animated = useUiAnimation();
  return (
    <span
      ref={ref}
      aria-hidden
      className={`guide-light ${className} ${animated ? 'guide-light-pulse' : ''}`}
    />
  );
};

function GuideMark() {
  const animated = useUiAnimation();
  const place = useRef<HTMLSpanElement>(null);
  useLeadIntoView(place);
  return (
    <>
      <GuideLight ref={place} />
      <RedDot className="guided-badge" motionClass={animated ? 'guided-badge-pulse' : ''} />
    </>
  );
}

/** The way to the next step of the onboarding guide: a dot, and light on the control that carries it. */
export const GuidedBadge = ({ value }: { value?: boolean }) => (value ? <GuideMark /> : null);
markButtonOverlay(GuidedBadge);

/** Lights what helps with the next step; the step itself carries the badge. */
export const GuidedHelp = observer(function GuidedHelp({ value }: { value: boolean }) {
  return value && isGuideLeading() ? <GuideLight /> : null;
});
markButtonOverlay(GuidedHelp);

/** Lights the way back from a page on which the guide marks nothing. */
export const GuidedWayBack = observer(function GuidedWayBack() {
  return isGuideLeading() ? <GuideLight className="guide-way-back" /> : null;
});
markButtonOverlay(GuidedWayBack);
