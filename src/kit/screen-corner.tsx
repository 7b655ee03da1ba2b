import type { ComponentProps } from 'react';

/** Content in the top right corner of the screen (in Arabic: top left), for example the player's gold. */
export const ScreenCorner = (props: ComponentProps<'div'>) => (
  <div
    className="pointer-events-auto fixed end-0 top-[max(0.75rem,var(--safe-top))] z-45 md:end-[max(0.75rem,var(--safe-end))]"
    {...props}
  />
);
