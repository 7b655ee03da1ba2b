import { type ComponentProps, useContext, useEffect, useLayoutEffect, useRef } from 'react';
import { mergeClassNames } from '@/kit/class-names';
import { isFocusLost, isReachable } from '@/kit/use-dialog-focus';
import { PageViewContext } from './page-view';

export const GAME_NAME = 'Quarnveil';

/**
 * The title of a page and of the document. When a page opens, its title gets the focus, so screen readers announce the
 * page. When the player returns to a page, the last focused element gets the focus.
 */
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
    const target = last instanceof HTMLElement && isReachable(last) ? last : title.current!;
    target.focus({ preventScroll: true });
  }, [current]);
  // `useEffect` would be too late: the browser has then already removed the focus from the hidden page.
  useLayoutEffect(() => {
    if (!current) return;
    return () => {
      lastFocus.current = pageEl.contains(document.activeElement) ? document.activeElement : null;
    };
  }, [current, pageEl]);

  return <h1 ref={title} tabIndex={-1} className={mergeClassNames('outline-none', className)} {...props} />;
}
