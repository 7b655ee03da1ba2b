/*
 * Draws a progress bar with a chest for each step, where a click claims the reward or shows what
 * is inside. The track derives each chest's status from the current value and the claimed ids, and
 * keeps no record of claims itself: a chest opens only when the parent passes its id in `claimed`.
 * The fill comes from `trackFraction`, which assumes the same even spacing as the chests.
 */
import { AttentionDot } from '@/attention/attention-dots';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import { ProgressBar } from '@/kit/progress-bar';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { useAsyncAction } from '@/kit/use-async-action';
import { useUiAnimation } from '@/kit/use-ui-animation';
import { ClaimStatus } from '@/proto-enums';
import { ClaimStatusRules } from '../claim-status';
import type { Cmd } from '../commands/cmd';
import { GainPopover } from './gain-displays';
import { type RewardStep, trackFraction } from './step-track';

interface StepRewardNodeProps {
  status: ClaimStatus;
  /**
   * Shown before the slash. The track caps it at `maxValue`, so a value of 50 reads 20/20 at the
   * first step.
   */
  value: number;
  maxValue: number;
  cmds: readonly Cmd[];
  claim: () => unknown;
  /** Whether to show a red dot. Default: if the reward can be claimed. */
  attention?: boolean;
  /**
   * Turns the chest grey and stops claims. A click then shows the contents, even if the reward
   * could be claimed.
   */
  disabled?: boolean;
  className?: string;
}

/** A chest with a reward. A click claims the reward, or shows it if it can't be claimed. */
export function StepRewardNode({
  status,
  value,
  maxValue,
  cmds,
  claim,
  attention,
  disabled = false,
  className,
}: StepRewardNodeProps) {
  const { t } = useTranslation();
  const animated = useUiAnimation();
  const claimable = status === ClaimStatus.claimable;
  // `claimable` controls the pulse and the green text, while `claims` controls the click and the
  // default red dot. A disabled chest can therefore still pulse, but has no dot.
  const claims = claimable && !disabled;
  // The hook ignores clicks while a claim is running. The async wrapper gives it a promise even if
  // `claim` returns a plain value.
  const [, claimOnce] = useAsyncAction(async () => claim());
  // Length of the label including the slash: "20/20" has 5 characters and keeps the larger font,
  // "100/120" has 7 and gets the smaller one.
  const digits = `${value}/${maxValue}`.length;
  const chest = (
    <button
      type="button"
      onClick={claims ? () => void claimOnce() : undefined}
      className={mergeClassNames(
        'relative flex w-11 shrink-0 flex-col items-center',
        disabled && 'grayscale',
        className,
      )}
    >
      <span className={mergeClassNames('w-9', claimable && animated && 'chest-pulse')}>
        <Icon icon={status === ClaimStatus.claimed ? 'icon-box-opened' : 'icon-box-closed'} />
      </span>
      <AttentionDot value={attention ?? claims} />
      <ScreenReaderText>{ClaimStatusRules.text(t, status)}</ScreenReaderText>
      <span
        className={mergeClassNames(
          'leading-4 font-medium whitespace-nowrap text-outline',
          digits < 7 ? 'text-xs' : 'text-2xs',
          claimable ? 'text-green-400' : 'text-white',
        )}
      >
        {t.tpl.fraction(value, maxValue)}
      </span>
    </button>
  );
  // Only a chest that can't be claimed gets the popover. Otherwise one click would claim the
  // reward and open its contents too.
  return claims ? chest : <GainPopover cmds={cmds}>{chest}</GainPopover>;
}

/**
 * Chests sit at equal distances, the last one at the end: with six steps, the second is at 2/6 of
 * the width. A negative margin of half the chest's width centers it on that point.
 */
interface StepRewardTrackProps {
  /** Sorted by ascending value. */
  steps: readonly RewardStep[];
  value: number;
  /** Ids of the claimed steps. */
  claimed: readonly number[];
  /**
   * Called for a claimable chest. If it returns a promise, that chest ignores clicks until the
   * promise settles.
   */
  onClick: (step: RewardStep) => unknown;
  disabled?: boolean;
  className?: string;
}

/** A progress bar with chests at the values that earn a reward. */
export const StepRewardTrack = ({
  steps,
  value,
  claimed,
  onClick,
  disabled,
  className,
}: StepRewardTrackProps) => (
  <div className={mergeClassNames('relative h-15 w-full pe-5', className)}>
    <ProgressBar value={trackFraction(steps, value)} className="absolute inset-x-0 top-4 me-5 w-auto" />
    <div className="relative h-full">
      {steps.map((step, index) => (
        <div
          key={step.id}
          className="absolute top-0 -ms-5.5"
          style={{ insetInlineStart: `${((index + 1) / steps.length) * 100}%` }}
        >
          <StepRewardNode
            status={ClaimStatusRules.status(value >= step.value, claimed.includes(step.id))}
            value={Math.min(value, step.value)}
            maxValue={step.value}
            cmds={step.cmds}
            claim={() => onClick(step)}
            disabled={disabled}
          />
        </div>
      ))}
    </div>
  </div>
);
