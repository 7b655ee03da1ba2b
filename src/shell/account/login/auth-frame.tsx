import type { ComponentProps } from 'react';
import { mergeClassNames } from '@/kit/class-names';

/** The layout of the sign-in page and the page for new players. */
export const AuthBackgroundFrame = ({ className, ...props }: ComponentProps<'div'>) => (
  <div
    className={mergeClassNames(
      'absolute inset-0 flex flex-col items-center px-6 pt-[calc(var(--safe-top)+3.5rem)] pb-[calc(var(--safe-bottom)+1.5rem)] [@media(max-height:500px)]:overflow-y-auto',
      className,
    )}
    {...props}
  />
);

/** Contains the inputs and buttons of the page. Place it at the bottom, within reach of the thumb. */
export const AuthPanel = ({ className, ...props }: ComponentProps<'div'>) => (
  <div
    data-testid="auth-panel"
    className={mergeClassNames('flex w-full max-w-80 shrink-0 flex-col gap-3', className)}
    {...props}
  />
);
