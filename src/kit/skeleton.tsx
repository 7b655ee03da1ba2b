/*
 * Draws a muted placeholder block that pulses while UI animation is on, and hands other props to
 * its `div`.
 */
import type { ComponentProps } from 'react';
import { mergeClassNames } from './class-names';
import { useUiAnimation } from './use-ui-animation';

export function Skeleton({ className, ...props }: ComponentProps<'div'>) {
  const animated = useUiAnimation();
  return (
    <div
      className={mergeClassNames('rounded-md bg-muted', animated && 'animate-pulse', className)}
      {...props}
    />
  );
}
