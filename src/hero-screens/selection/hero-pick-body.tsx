import type { ReactNode } from 'react';

interface HeroPickBodyProps {
  /** Ignores taps, for example while the selection is being saved: changes would be lost. */
  locked: boolean;
  heroes: ReactNode;
  /** The controls, in up to four rows. */
  children: ReactNode;
}

/**
 * The body of a drawer for selecting heroes. On low screens, such as phones in landscape, the heroes are next to the
 * controls. With less than 18rem, the controls would wrap, and the button of the drawer would cover the last row. The
 * limit of 65 % keeps the heroes visible if the browser uses a large font.
 */
export const HeroPickBody = ({ locked, heroes, children }: HeroPickBodyProps) => (
  <div
    inert={locked}
    className="flex min-h-0 flex-1 flex-col gap-2 px-4 low:grid low:grid-cols-[minmax(0,1fr)_minmax(min(18rem,65%),1fr)] low:gap-x-4"
  >
    <div className="min-h-0 flex-1 low:row-span-4 low:h-0 low:min-h-full" data-testid="lineup-heroes">
      {heroes}
    </div>
    {children}
  </div>
);
