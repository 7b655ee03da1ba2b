import { type ComponentProps, useLayoutEffect, useRef } from 'react';

const bootSplash = () => globalThis.document?.getElementById('boot-splash');

/** The flame that the page itself shows while the scripts load; it burns on here. */
const flame = bootSplash()?.firstElementChild;

export const removeBootSplash = () => bootSplash()?.remove();

export function LoadingFlame(props: ComponentProps<'div'>) {
  const ref = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const copy = flame?.cloneNode(true);
    if (copy) ref.current?.append(copy);
    removeBootSplash();
    return () => (copy as Element | undefined)?.remove();
  }, []);
  return <div ref={ref} className="boot-flame" aria-hidden {...props} />;
}
