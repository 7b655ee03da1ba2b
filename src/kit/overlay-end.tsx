import type { ComponentProps } from 'react';

/** The screen's top end corner above a dialog: what the player holds of the things at stake. */
export const OverlayEnd = (props: ComponentProps<'div'>) => (
  <div
    className="pointer-events-auto fixed end-0 top-[max(0.75rem,var(--safe-top))] z-45 md:end-[max(0.75rem,var(--safe-end))]"
    {...props}
  />
);
