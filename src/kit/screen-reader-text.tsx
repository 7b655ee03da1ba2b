import type { ReactNode } from 'react';

/** Text for those who hear the page. It joins what is written beside it, unlike a label, which takes its place. */
export const ScreenReaderText = ({ children }: { children: ReactNode }) => (
  <span className="sr-only"> {children} </span>
);
