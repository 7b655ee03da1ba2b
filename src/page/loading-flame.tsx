/*
 * Shows a copy of the boot splash's first child while content is missing, and reports when that
 * content takes its place. The copy is looked up once, when the module loads, so this must happen
 * before `removeBootSplash` runs.
 */
import { type ComponentProps, useEffect, useLayoutEffect, useRef } from 'react';
import { onContentShown } from '@/kit/accidental-taps';
import { isReachable } from '@/kit/use-dialog-focus';

const FLAME_DELAY_MS = 200;

const bootSplash = () => globalThis.document?.getElementById('boot-splash');

/** The loading animation that `index.html` shows until the scripts have loaded. */
const flame = bootSplash()?.firstElementChild;

export const removeBootSplash = () => bootSplash()?.remove();

export function LoadingFlame(props: ComponentProps<'div'>) {
  const ref = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const timer = setTimeout(() => {
      if (flame) ref.current?.append(flame.cloneNode(true));
    }, FLAME_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  useLayoutEffect(() => {
    const element = ref.current!;
    // Runs when the content replaces the flame.
    return () => {
      // React runs layout cleanups before it removes the element, so its place in the page can
      // still be checked.
      const isPageVisible = isReachable(element);
      if (isPageVisible) onContentShown();
    };
  }, []);
  return <div ref={ref} className="boot-flame" aria-hidden {...props} />;
}
