import { Check, Minus } from 'lucide-react';
import { Checkbox as Primitive } from 'radix-ui';
import type { ComponentProps } from 'react';
import { mergeClassNames } from './class-names';

const MARK = 'hidden size-3.5';

export const Checkbox = ({ className, ...props }: ComponentProps<typeof Primitive.Root>) => (
  <Primitive.Root
    className={mergeClassNames(
      'group peer relative flex size-4 shrink-0 items-center justify-center rounded-sm border border-primary bg-black/30 shadow-[inset_0_1px_2px_rgb(0_0_0/60%)] before:absolute before:-inset-3.5 focus-visible:ring-2 focus-visible:ring-ring disabled:cursor-not-allowed disabled:opacity-50 data-[state=checked]:bg-primary data-[state=checked]:text-primary-foreground',
      className,
    )}
    {...props}
  >
    <Check aria-hidden strokeWidth={3} className={`${MARK} group-data-[state=checked]:block`} />
    <Minus aria-hidden strokeWidth={3} className={`${MARK} group-data-[state=indeterminate]:block`} />
  </Primitive.Root>
);
Checkbox.displayName = Primitive.Root.displayName;
