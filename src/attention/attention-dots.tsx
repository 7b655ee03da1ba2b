import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type Ref, useRef } from 'react';
import { makeFieldsObservable } from '@/core/observable-fields';
import { markButtonOverlay } from '@/kit/button-overlays';
import { Icon } from '@/kit/icon';
import { useUiAnimation } from '@/kit/use-ui-animation';
import { authState } from '@/net/auth-state';
import { isGuideActive } from './guide-status';
import { useScrollIntoView } from './use-scroll-into-view';

class DotsSwitch {
  /** Null until the onboarding guide has loaded. Until then, players see no ordinary red dots. */
  allowedByGuide: boolean | null = null;

  constructor() {
    makeFieldsObservable(this, 'allowedByGuide');
  }

  /** Whether to show the ordinary ("native") red dots. The red dots of the onboarding guide don't depend on this. */
  get showNativeAttention() {
    return this.allowedByGuide ?? !authState.isPlayer;
  }
}

export const dotsSwitch = new DotsSwitch();

/** Shows or hides the ordinary ("native") red dots. The onboarding guide hides them while it is active. */
export const setShowNativeAttention = (show: boolean) =>
  runInAction(() => (dotsSwitch.allowedByGuide = show));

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

/** A red dot on a control that leads to something the player can claim or do. */
export const AttentionDot = observer(function AttentionDot({ value }: { value?: boolean }) {
  return value && dotsSwitch.showNativeAttention ? <RedDot /> : null;
});
markButtonOverlay(AttentionDot);

/** A glow around the parent element. The parent needs a CSS `position`. */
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
  useScrollIntoView(place);
  return (
    <>
      <GuideLight ref={place} />
      <RedDot className="guided-badge" motionClass={animated ? 'guided-badge-pulse' : ''} />
    </>
  );
}

/** Marks the control for the next step of the onboarding guide with a red dot and a glow. */
export const GuidedBadge = ({ value }: { value?: boolean }) => (value ? <GuideMark /> : null);
markButtonOverlay(GuidedBadge);

/**
 * A glow without a red dot, shown only while the onboarding guide is active. For example, it marks the button to tap next
 * in the lineup editor.
 */
export const GuidedGlow = observer(function GuidedGlow({ value }: { value: boolean }) {
  return value && isGuideActive() ? <GuideLight /> : null;
});
markButtonOverlay(GuidedGlow);

/** A glow on the back button. The style sheet hides it if the next step of the onboarding guide is on the same page. */
export const GuidedWayBack = observer(function GuidedWayBack() {
  return isGuideActive() ? <GuideLight className="guide-way-back" /> : null;
});
markButtonOverlay(GuidedWayBack);
