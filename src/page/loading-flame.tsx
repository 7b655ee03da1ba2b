import { type ComponentProps, useEffect, useLayoutEffect, useRef } from 'react';
import { contentCame } from '@/kit/stray-taps';
import { isInView } from '@/kit/use-own-focus';

/** A page that is ready sooner shows no flame. */
const DELAY_MS = 200;

const bootSplash = () => globalThis.document?.getElementById('boot-splash');

/** The flame that the page itself shows while the scripts load; it burns on here. */
const flame = bootSplash()?.firstElementChild;

export const removeBootSplash = () => bootSplash()?.remove();

export function LoadingFlame(props: ComponentProps<'div'>) {
  const ref = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const timer = setTimeout(() => {
      if (flame) ref.current?.append(flame.cloneNode(true));
    }, DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  useLayoutEffect(() => {
    const flame = ref.current!;
    // A page that was left loads to its end unseen, and nobody waits for it.
    return () => void (isInView(flame) && contentCame());
  }, []);
  return <div ref={ref} className="boot-flame" aria-hidden {...props} />;
}
