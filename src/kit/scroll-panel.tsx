import { ScrollArea as Primitive } from 'radix-ui';
import type { ComponentProps } from 'react';
import { mergeClassNames } from './class-names';
import { SCROLL_CONTAINER } from './use-scroll-container';

export const ScrollPanel = ({ className, children, ...props }: ComponentProps<typeof Primitive.Root>) => (
  <Primitive.Root className={mergeClassNames('relative overflow-hidden', className)} {...props}>
    <Primitive.Viewport {...SCROLL_CONTAINER} className="size-full rounded-[inherit]">
      {children}
    </Primitive.Viewport>
    <Primitive.Scrollbar orientation="vertical" className="flex w-2 touch-none p-px select-none">
      <Primitive.Thumb className="flex-1 rounded-full bg-panel-border/70" />
    </Primitive.Scrollbar>
  </Primitive.Root>
);
