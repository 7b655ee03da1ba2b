import { Tabs as Primitive } from 'radix-ui';
import type { ComponentProps } from 'react';
import { mergeClassNames } from './class-names';

export const Tabs = Primitive.Root;

const FOCUS = 'focus-visible:ring-2 focus-visible:ring-ring';

export const TabsList = ({ className, ...props }: ComponentProps<typeof Primitive.List>) => (
  <Primitive.List
    className={mergeClassNames(
      'inline-flex h-10 items-center rounded-md bg-muted/50 p-1 shadow-[inset_0_1px_4px_rgb(0_0_0/50%)]',
      FOCUS,
      className,
    )}
    {...props}
  />
);

export const TabsTrigger = ({ className, ...props }: ComponentProps<typeof Primitive.Trigger>) => (
  <Primitive.Trigger
    className={mergeClassNames(
      'inline-flex h-full items-center justify-center rounded-sm px-3 text-sm font-medium whitespace-nowrap disabled:opacity-50 data-[state=active]:bg-background data-[state=active]:text-foreground data-[state=active]:shadow-sm',
      FOCUS,
      className,
    )}
    {...props}
  />
);

export const TabsContent = ({ className, ...props }: ComponentProps<typeof Primitive.Content>) => (
  <Primitive.Content className={mergeClassNames('mt-2', FOCUS, className)} {...props} />
);
