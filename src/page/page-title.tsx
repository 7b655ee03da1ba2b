import { type ComponentProps, useContext, useEffect, useLayoutEffect, useRef } from 'react';
import { mergeClassNames } from '@/kit/class-names';
import { isFocusLost, isFocusedElementGone, isReachable } from '@/kit/use-dialog-focus';
import { PageViewContext } from './page-view';

export const GAME_NAME = 'Quarnveil';

/**
 * The title of a page and of the document. When a page opens, its title gets the focus, so screen readers announce the
 * page. The same happens if the page replaces its content and title, for example to show one of several leaderboards.
 * When the player returns to a page, the last focused element gets the focus.
 */
export function PageTitle({ className, ...props }: ComponentProps<'h1'>) {
  const title = useRef<HTMLHeadingElement>(null);
  const lastFocus = useRef<Element>(null);
  const lastText = useRef<string>(null);
  const { pageEl, visible } = useContext(PageViewContext);
  const current = visible && pageEl !== null;

  useEffect(() => {
    if (!current || !isFocusLost()) return;
    const { current: last } = lastFocus;
    const target = last instanceof HTMLElement && isReachable(last) ? last : title.current!;
    target.focus({ preventScroll: true });
  }, [current]);
  // This effect must run after the one above, which restores the focus when the player returns to a page. Otherwise, a
  // changed title would take the focus first.
  useEffect(() => {
    if (!current) return;
    const { textContent } = title.current!;
    document.title = [...new Set([textContent, GAME_NAME])].join(' · ');
    const hasChanged = lastText.current !== null && lastText.current !== textContent;
    lastText.current = textContent;
    if (hasChanged && isFocusedElementGone()) title.current!.focus({ preventScroll: true });
  });
  // `useEffect` would be too late: the browser has then already removed the focus from the hidden page.
  useLayoutEffect(() => {
    if (!current) return;
    return () => {
      lastFocus.current = pageEl.contains(document.activeElement) ? document.activeElement : null;
    };
  }, [current, pageEl]);

  return <h1 ref={title} tabIndex={-1} className={mergeClassNames('outline-none', className)} {...props} />;
}
