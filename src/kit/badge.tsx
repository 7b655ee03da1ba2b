import { type VariantProps, cva } from 'class-variance-authority';
import type { ComponentProps } from 'react';
import { mergeClassNames } from './class-names';

const looks = cva(
  'inline-flex items-center gap-1 rounded-md border px-2 py-0.5 text-xs font-semibold whitespace-nowrap',
  {
    variants: {
      variant: {
        default: 'border-transparent bg-primary text-primary-foreground text-shadow-none',
        destructive: 'border-transparent bg-destructive text-destructive-foreground',
        outline: 'text-foreground',
        secondary: 'border-transparent bg-secondary text-secondary-foreground',
      },
    },
    defaultVariants: { variant: 'default' },
  },
);

export const Badge = ({
  variant,
  className,
  ...props
}: ComponentProps<'span'> & VariantProps<typeof looks>) => (
  <span className={mergeClassNames(looks({ variant }), className)} {...props} />
);
