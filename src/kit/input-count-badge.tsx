/*
 * Shows how much of a limit is used, such as "12/20", in green until `current` reaches `max` and
 * then in the danger color; screen readers skip it.
 */
import { mergeClassNames } from './class-names';

interface InputCountBadgeProps {
  current: number;
  max: number;
  className?: string;
}

export const InputCountBadge = ({ current, max, className }: InputCountBadgeProps) => (
  <span
    aria-hidden
    data-testid="input-width-count"
    className={mergeClassNames(
      'pointer-events-none rounded-sm bg-background/70 px-1 text-xs tabular-nums',
      current >= max ? 'text-danger' : 'text-green-500',
      className,
    )}
  >
    <bdi dir="ltr">
      {current}/{max}
    </bdi>
  </span>
);
