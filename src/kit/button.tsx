import { type VariantProps, cva } from 'class-variance-authority';
import { Slot } from 'radix-ui';
import type { ComponentProps, ReactNode } from 'react';
import { arrangeButtonChildren, splitButtonOverlays } from './button-overlays';
import { mergeClassNames } from './class-names';
import { useUiAnimation } from './use-ui-animation';

const looks = cva('btn', {
  variants: {
    variant: {
      default: 'btn-metal',
      bounce: 'btn-metal',
      destructive: 'btn-metal btn-destructive',
      warning: 'btn-metal btn-warning',
      outline: 'btn-metal btn-outline',
      secondary: 'btn-metal btn-secondary',
      ghost: 'hover:bg-accent hover:text-accent-foreground',
      link: 'text-primary underline decoration-dotted underline-offset-4',
    },
    size: {
      default: 'h-10 px-4',
      icon: 'size-10',
      lg: 'h-12 px-8 text-base',
      sm: 'h-9 px-3',
      xs: 'h-8 px-2.5',
    },
    bounce: { true: '', false: '' },
  },
  defaultVariants: { variant: 'default', size: 'default' },
});

type Looks = VariantProps<typeof looks>;

/** Returns CSS classes that make another element look like a button. */
export const buttonVariants = (options?: Parameters<typeof looks>[0]) => mergeClassNames(looks(options));

export interface ButtonProps extends ComponentProps<'button'> {
  variant?: NonNullable<Looks['variant']>;
  size?: NonNullable<Looks['size']>;
  /** Moves the button up and down. Default: true for the variant `bounce`. */
  bounce?: boolean;
  /** Replaces the `<button>` with its child element, for example a link. */
  asChild?: boolean;
  /** Whether to wrap the children in an element that centers them in a row. Default: true. */
  wrapContent?: boolean;
}

function layOut(children: ReactNode) {
  const { content, overlays } = splitButtonOverlays(children);
  return (
    <>
      <span className="btn-content">{content}</span>
      {overlays}
    </>
  );
}

export function Button({
  variant = 'default',
  size = 'default',
  bounce = variant === 'bounce',
  asChild = false,
  wrapContent = true,
  className,
  children,
  ...props
}: ButtonProps) {
  const animated = useUiAnimation();
  const Element = asChild ? Slot.Root : 'button';
  return (
    <Element
      type={asChild ? undefined : 'button'}
      aria-disabled={asChild && props.disabled ? true : undefined}
      data-variant={variant}
      className={mergeClassNames(looks({ variant, size }), bounce && animated && 'btn-bounce', className)}
      {...props}
    >
      {wrapContent ? arrangeButtonChildren(children, asChild, layOut) : children}
    </Element>
  );
}
Button.displayName = 'Button';
