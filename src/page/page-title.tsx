import { type ComponentProps, useContext, useEffect, useLayoutEffect, useRef } from 'react';
import { mergeClassNames } from '@/kit/class-names';
import { isFocusLost, isInView } from '@/kit/use-own-focus';
import { PageViewContext } from './page-view';

export const GAME_NAME = 'Quarnveil';

/** The name of a page, by which a new one is announced. The focus goes there, or back to where it was in the page. */
export function PageTitle({ className, ...props }: ComponentProps<'h1'>) {
  const title = useRef<HTMLHeadingElement>(null);
  const lastFocus = useRef<Element>(null);
  const { pageEl, visible } = useContext(PageViewContext);
  const current = visible && pageEl !== null;

  useEffect(() => {
    if (current) document.title = [...new Set([title.current!.textContent, GAME_NAME])].join(' · ');
  });
  useEffect(() => {
    if (!current || !isFocusLost()) return;
    const { current: last } = lastFocus;
    const target = last instanceof HTMLElement && isInView(last) ? last : title.current!;
    target.focus({ preventScroll: true });
  }, [current]);
  // Before the browser takes the focus from a page that is left.
  useLayoutEffect(() => {
    if (!current) return;
    return () => {
      lastFocus.current = pageEl.contains(document.activeElement) ? document.activeElement : null;
    };
  }, [current, pageEl]);

  return <h1 ref={title} tabIndex={-1} className={mergeClassNames('outline-none', className)} {...props} />;
}
