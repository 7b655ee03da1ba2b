import { Switch as Primitive } from 'radix-ui';
import type { ComponentProps } from 'react';
import { mergeClassNames } from './class-names';

export const Switch = ({ className, ...props }: ComponentProps<typeof Primitive.Root>) => (
  <Primitive.Root
    className={mergeClassNames(
      'relative inline-flex h-6 w-11 shrink-0 items-center rounded-full border-2 border-transparent bg-input shadow-[inset_0_2px_4px_rgb(0_0_0/45%)] transition-colors before:absolute before:-inset-2.5 focus-visible:ring-2 focus-visible:ring-ring disabled:cursor-not-allowed disabled:opacity-50 data-[state=checked]:bg-primary',
      className,
    )}
    {...props}
  >
    <Primitive.Thumb className="pointer-events-none block size-5 rounded-full bg-linear-to-b from-[#fff6df] to-[#c9a468] shadow-[0_1px_3px_rgb(0_0_0/60%),inset_0_1px_0_#fff] transition-transform data-[state=checked]:translate-x-5 rtl:data-[state=checked]:-translate-x-5" />
  </Primitive.Root>
);
Switch.displayName = Primitive.Root.displayName;
