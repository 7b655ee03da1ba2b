import type { ReactNode } from 'react';

/**
 * Text that only screen readers read, together with the visible text around it. An `aria-label` would replace the
 * visible text.
 */
export const ScreenReaderText = ({ children }: { children: ReactNode }) => (
  <span className="sr-only"> {children} </span>
);
