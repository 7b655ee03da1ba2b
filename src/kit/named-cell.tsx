/*
 * Stacks its children above an optional name, which is either a visible caption or text for screen
 * readers alone. The whole cell reacts to presses if `onClick` is given.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { Quality } from '@/proto-enums';
import { CellCaption } from './cell-caption';
import { mergeClassNames } from './class-names';
import { pressProps } from './press-props';
import { ScreenReaderText } from './screen-reader-text';

interface NamedCellProps extends Omit<ComponentProps<'div'>, 'onClick'> {
  name?: ReactNode;
  /** If false, only screen readers read the name. */
  showName?: boolean;
  /**
   * Reaches only the visible caption, so it has no effect without a shown name.
   */
  quality?: Quality;
  onClick?: () => void;
}

/**
 * The remaining props come after those of `pressProps`, so a prop of the same name from the caller
 * replaces the one set there.
 */
export const NamedCell = ({
  name,
  showName = true,
  quality,
  onClick,
  className,
  children,
  ...props
}: NamedCellProps) => (
  <div
    className={mergeClassNames(
      'relative flex h-full flex-col rounded-md bg-night/75',
      onClick && 'cursor-pointer',
      className,
    )}
    {...pressProps(onClick)}
    {...props}
  >
    {children}
    {name && !showName && <ScreenReaderText>{name}</ScreenReaderText>}
    {name && showName && (
      <div className="flex min-h-8 items-center">
        <CellCaption label={name} quality={quality} className="mt-0" />
      </div>
    )}
  </div>
);
