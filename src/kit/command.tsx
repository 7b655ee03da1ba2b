import { Command as Primitive } from 'cmdk';
import { Search } from 'lucide-react';
import type { ComponentProps } from 'react';
import { mergeClassNames } from './class-names';

/** A searchable list of options. */
export const Command = ({ className, ...props }: ComponentProps<typeof Primitive>) => (
  <Primitive className={mergeClassNames('flex w-full flex-col overflow-hidden', className)} {...props} />
);

export const CommandInput = ({ className, ...props }: ComponentProps<typeof Primitive.Input>) => (
  <div className="flex items-center gap-2 border-b border-border/60 px-3">
    <Search aria-hidden className="size-4 shrink-0 opacity-50" />
    <Primitive.Input
      className={mergeClassNames(
        'h-10 w-full bg-transparent text-sm outline-none placeholder:text-muted-foreground',
        className,
      )}
      {...props}
    />
  </div>
);

export const CommandList = ({ className, ...props }: ComponentProps<typeof Primitive.List>) => (
  <Primitive.List
    className={mergeClassNames('max-h-72 overflow-x-hidden overflow-y-auto overscroll-y-contain', className)}
    {...props}
  />
);

export const CommandEmpty = (props: ComponentProps<typeof Primitive.Empty>) => (
  <Primitive.Empty className="py-6 text-center text-sm" {...props} />
);

export const CommandGroup = ({ className, ...props }: ComponentProps<typeof Primitive.Group>) => (
  <Primitive.Group className={mergeClassNames('p-1', className)} {...props} />
);

export const CommandItem = ({ className, ...props }: ComponentProps<typeof Primitive.Item>) => (
  <Primitive.Item
    className={mergeClassNames(
      'flex min-h-10 cursor-pointer items-center gap-2 rounded-sm px-2 text-sm select-none data-[disabled=true]:pointer-events-none data-[disabled=true]:opacity-50 data-[selected=true]:bg-accent data-[selected=true]:text-accent-foreground',
      className,
    )}
    {...props}
  />
);

/** A line between options. Hidden from screen readers, because a list box can contain only options and groups. */
export const CommandSeparator = ({ className }: { className?: string }) => (
  <div aria-hidden className={mergeClassNames('h-px bg-border/60', className)} />
);
