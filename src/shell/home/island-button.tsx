/*
 * Renders an icon and a label as one full-width button, together with a marker for its state.
 * While `disabled` is set, the button turns grey, leaves the tab order and shows a lock where the
 * two attention markers would be. The native `disabled` attribute isn't set, because the browser
 * would then swallow the clicks that `onClick` must still receive.
 */
import { Lock } from 'lucide-react';
import type { ReactNode } from 'react';
import { AttentionDot, GuidedBadge } from '@/attention/attention-dots';
import { mergeClassNames } from '@/kit/class-names';
import { HyphenatedName } from '@/kit/hyphenated-name';

interface IslandButtonProps {
  icon: ReactNode;
  label: string;
  onClick?: () => void;
  /**
   * Without effect while `disabled` is set, like `guideAttention`: the lock replaces both markers.
   */
  attention?: boolean;
  guideAttention?: boolean;
  /** Looks locked but still calls `onClick`, which shows the reason. */
  disabled?: boolean;
  className?: string;
}

/** A wide button that opens a part of the game. */
export const IslandButton = ({
  icon,
  label,
  onClick,
  attention,
  guideAttention,
  disabled = false,
  className,
}: IslandButtonProps) => (
  <button
    type="button"
    data-testid="island-button"
    tabIndex={disabled ? -1 : 0}
    onClick={onClick}
    className={mergeClassNames(
      'island-button relative flex min-h-13 w-full items-center gap-2 px-2 py-1.5 text-start text-title-sm',
      disabled && 'cursor-not-allowed! text-muted-foreground',
      className,
    )}
  >
    <span className={mergeClassNames('size-9 shrink-0', disabled && 'grayscale')}>{icon}</span>
    <span className="min-w-0 leading-tight wrap-anywhere">
      <HyphenatedName text={label} />
    </span>
    {disabled ? (
      <Lock aria-hidden className="absolute end-1 bottom-1 size-3.5 text-amber-400" />
    ) : (
      <>
        <AttentionDot value={attention} />
        <GuidedBadge value={guideAttention} />
      </>
    )}
  </button>
);
