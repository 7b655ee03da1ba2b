/*
 * Shows a centered placeholder with an optional boxed text, description and action, announced to
 * screen readers as a status.
 */
import type { ComponentProps, ReactNode } from 'react';
import { mergeClassNames } from './class-names';
import { PANEL_LABEL_CLASS } from './panel-styles';

interface EmptyStateProps extends ComponentProps<'div'> {
  message?: ReactNode;
  /** Shown instead of `message`. */
  body?: ReactNode;
  description?: ReactNode;
  action?: ReactNode;
  /** Uses the full height of the parent. */
  fill?: boolean;
}

/**
 * `body` replaces `message` unless it is null or undefined. An empty string as `body` therefore
 * hides the box, even if there is a `message`. `action` is rendered as it is, below the texts.
 */
export const EmptyState = ({
  message,
  body,
  description,
  action,
  fill = false,
  className,
  ...props
}: EmptyStateProps) => (
  <div
    role="status"
    data-testid="empty-state"
    className={mergeClassNames(
      'flex w-full flex-col items-center justify-center gap-3 p-4',
      fill && 'h-full',
      className,
    )}
    {...props}
  >
    {(body ?? message) && (
      <div className={mergeClassNames(PANEL_LABEL_CLASS, 'px-4 py-2 text-center text-sm font-medium')}>
        {body ?? message}
      </div>
    )}
    {description && <p className="text-center text-sm text-muted-foreground">{description}</p>}
    {action}
  </div>
);
