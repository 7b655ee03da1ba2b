import type { ComponentProps } from 'react';
import { mergeClassNames } from './class-names';
import { useUiAnimation } from './use-ui-animation';

/** Shows the player what to tap next. The parent needs a CSS `position` such as `relative`. */
export function BouncingMarker({ className, ...props }: ComponentProps<'span'>) {
  const animated = useUiAnimation();
  return (
    <span
      aria-hidden
      data-testid="bouncing-triangle-marker"
      className={mergeClassNames(
        'pointer-events-none absolute -top-3 left-1/2 z-30 -ms-[7px] border-x-7 border-t-9 border-x-transparent border-t-green-500 drop-shadow-[0_2px_2px_#000] rtl:ms-0 rtl:-me-[7px]',
        animated && 'motion-safe:animate-bounce',
        className,
      )}
      {...props}
    />
  );
}
