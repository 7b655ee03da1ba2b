import type { ReactNode } from 'react';

/** Screen readers read this together with the visible text, which an `aria-label` would replace. */
export const ScreenReaderText = ({ children }: { children: ReactNode }) => (
  <span className="sr-only"> {children} </span>
);
