import type { ComponentProps, ReactNode } from 'react';
import { mergeClassNames } from './class-names';

export const CalloutTitle = ({ children }: { children: ReactNode }) => (
  <div className="flex items-center gap-2 font-bold tracking-wider text-white italic text-outline">
    <span className="h-4 w-1 rounded-full bg-amber-400 shadow-[0_0_8px_var(--color-amber-400)]" />
    {children}
  </div>
);

interface CalloutProps extends Omit<ComponentProps<'div'>, 'title'> {
  title?: ReactNode;
  aside?: ReactNode;
}

/** A boxed hint. */
export const Callout = ({ title, aside, children, className, ...props }: CalloutProps) => (
  <div
    className={mergeClassNames(
      'flex items-start gap-3 rounded-lg border border-amber-500/30 bg-amber-500/5 p-3',
      className,
    )}
    {...props}
  >
    <div className="flex min-w-0 flex-1 flex-col gap-2">
      {title && <CalloutTitle>{title}</CalloutTitle>}
      <div className="text-sm text-muted-foreground italic">{children}</div>
    </div>
    {aside}
  </div>
);
