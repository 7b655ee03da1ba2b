import type { ComponentProps } from 'react';
import { mergeClassNames } from './class-names';

/** Centers a text as a block, but aligns its lines at the start. */
export const CenteredText = ({ className, children, ...props }: ComponentProps<'div'>) => (
  <div className={mergeClassNames('flex justify-center', className)} {...props}>
    <div className="min-w-0 text-start">{children}</div>
  </div>
);
