import type { ReactNode } from 'react';

/** Text for those who hear the page. It joins what is written beside it, unlike a label, which takes its place. */
export const Spoken = ({ children }: { children: ReactNode }) => (
  <span className="sr-only"> {children} </span>
);
