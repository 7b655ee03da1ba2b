/*
 * Draws a dividing line, optionally with a label in the middle. `Separator` hands the plain case
 * to `PlainSeparator`, which is based on Radix, and otherwise builds the line from one or two
 * spans in a flex container. The color reaches the gradients through the CSS variable `--line`.
 */
import { Separator as Primitive } from 'radix-ui';
import type { CSSProperties, ComponentProps, ReactNode } from 'react';
import { mergeClassNames } from './class-names';

const LINE_COLOR = '#ffffff80';

export const PlainSeparator = ({
  orientation = 'horizontal',
  decorative = true,
  className,
  ...props
}: ComponentProps<typeof Primitive.Root>) => (
  <Primitive.Root
    orientation={orientation}
    decorative={decorative}
    className={mergeClassNames(
      'shrink-0 bg-border',
      orientation === 'horizontal' ? 'h-px w-full' : 'h-full w-px',
      className,
    )}
    {...props}
  />
);

interface SeparatorProps {
  /** A label in the middle of the line. */
  children?: ReactNode;
  /** `gradient` fades out at the ends of the line. */
  variant?: 'gradient' | 'default';
  /**
   * Used only by the `gradient` variant; the other one takes the border color of the theme.
   */
  color?: string;
  orientation?: 'horizontal' | 'vertical';
  /**
   * If true, screen readers get no separator role and no orientation.
   */
  decorative?: boolean;
  className?: string;
}

/** Gradients of a line without a label, and of the two lines beside a label. */
const FADES = {
  both: 'transparent 10%, var(--line), transparent 90%',
  leading: 'transparent, var(--line) 50%',
  trailing: 'var(--line) 50%, transparent',
};

export function Separator({
  children,
  variant = 'gradient',
  color = LINE_COLOR,
  orientation = 'horizontal',
  decorative = true,
  className,
}: SeparatorProps) {
  // The number 0 still counts as a label, which a plain truth test would drop.
  const hasLabel = children != null && children !== false && children !== '';
  const vertical = orientation === 'vertical';
  if (variant === 'default' && !hasLabel)
    return <PlainSeparator orientation={orientation} decorative={decorative} className={className} />;

  // Creates one piece of the line. It has no content, so `flex-1` gives its length and the style
  // its thickness, which React reads as px.
  const line = (fade: keyof typeof FADES) => {
    const thickness = variant === 'gradient' ? 2 : 1;
    // An empty result selects the border color below.
    const image =
      variant === 'gradient' ? `linear-gradient(to ${vertical ? 'bottom' : 'right'}, ${FADES[fade]})` : '';
    const style: CSSProperties = {
      [vertical ? 'width' : 'height']: thickness,
      background: image || 'var(--border)',
    };
    // `to right` ignores the text direction, but the flex row is reversed in right-to-left text.
    // Mirroring the piece keeps its solid end beside the label and its transparent end outside.
    return <span className={vertical ? 'flex-1' : 'flex-1 rtl:-scale-x-100'} style={style} />;
  };
  return (
    <div
      role={decorative ? 'none' : 'separator'}
      aria-orientation={decorative ? undefined : orientation}
      style={{ '--line': color } as CSSProperties}
      className={mergeClassNames(
        'flex shrink-0 items-center',
        vertical ? 'h-full flex-col' : 'w-full',
        className,
      )}
    >
      {hasLabel ? (
        <>
          {line('leading')}
          <span
            className={mergeClassNames(
              'text-sm text-muted-foreground text-outline',
              vertical ? 'my-4' : 'mx-4',
            )}
          >
            {children}
          </span>
          {line('trailing')}
        </>
      ) : (
        line('both')
      )}
    </div>
  );
}
