import type { ComponentProps, ReactNode } from 'react';
import { mergeClassNames } from './class-names';
import { PANEL_CLASS } from './panel-styles';

export const CalloutTitle = ({ children }: { children: ReactNode }) => (
  <div className="font-semibold text-parchment">{children}</div>
);

interface CalloutProps extends Omit<ComponentProps<'div'>, 'title'> {
  title?: ReactNode;
  aside?: ReactNode;
}

export const Callout = ({ title, aside, children, className, ...props }: CalloutProps) => (
  <div
    className={mergeClassNames('panel-frame flex items-start gap-3 px-4 py-3', PANEL_CLASS, className)}
    {...props}
  >
    <div className="flex min-w-0 flex-1 flex-col gap-1">
      {title && <CalloutTitle>{title}</CalloutTitle>}
      <div className="text-sm text-foreground/80">{children}</div>
    </div>
    {aside}
  </div>
);
