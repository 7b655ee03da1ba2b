import { type ComponentProps, useEffect, useLayoutEffect, useRef } from 'react';
import { onContentShown } from '@/kit/accidental-taps';
import { isReachable } from '@/kit/use-dialog-focus';

/** The flame, a loading animation, appears after this time. */
const DELAY_MS = 200;

const bootSplash = () => globalThis.document?.getElementById('boot-splash');

/** The flame that `index.html` shows while the scripts load. */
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
    const element = ref.current!;
    // Runs when the content replaces the flame.
    return () => {
      const isPageVisible = isReachable(element);
      if (isPageVisible) onContentShown();
    };
  }, []);
  return <div ref={ref} className="boot-flame" aria-hidden {...props} />;
}
