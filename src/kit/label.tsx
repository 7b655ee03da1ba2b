/*
 * Renders the Radix label with the shared text style, and dims it while a disabled `peer` element
 * precedes it among its siblings.
 */
import { Label as Primitive } from 'radix-ui';
import type { ComponentProps } from 'react';
import { mergeClassNames } from './class-names';

export const Label = ({ className, ...props }: ComponentProps<typeof Primitive.Root>) => (
  <Primitive.Root
    className={mergeClassNames(
      'text-sm font-medium peer-disabled:cursor-not-allowed peer-disabled:opacity-70',
      className,
    )}
    {...props}
  />
);
Label.displayName = Primitive.Root.displayName;
