import type { ComponentProps } from 'react';
import { mergeClassNames } from './class-names';

/** A block in the middle whose lines still begin at one edge. */
export const CenteredText = ({ className, children, ...props }: ComponentProps<'div'>) => (
  <div className={mergeClassNames('flex justify-center', className)} {...props}>
    <div className="min-w-0 text-start">{children}</div>
  </div>
);
