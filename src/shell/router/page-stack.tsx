import { memo, useCallback, useContext, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { useLocation } from 'react-router-dom';
import { useConfig } from '@/core/local-config';
import { onContentShown } from '@/kit/accidental-taps';
import { useHasOpenOverlay } from '@/kit/back-button';
import { recentPaths } from '@/page/page-history';
import { PageHistoryContext } from '@/page/page-history-context';
import { animatePages, usesIosTransition } from '@/page/page-transition';
import { PageViewContext } from '@/page/page-view';
import { ErrorBoundary } from '../error-boundary';
import { ErrorPage } from '../error-page';
import { type RouteDefinition, coversPath } from './route-definition';
import { RouteGuard } from './route-guard';
import { useSwipeBack } from './use-swipe-back';

/** Older pages are removed from the DOM and rendered again when the player goes back to them. */
const MAX_KEPT_PAGES = 12;

interface PageViewProps {
  definition: RouteDefinition;
  /** Whether this is the current page. The previous page is also `shown` during the animation. */
  isCurrent: boolean;
  shown: boolean;
}

/** If a page throws an error, the other pages keep working. */
const PageView = memo(function PageView({ definition, isCurrent, shown }: PageViewProps) {
  const [pageEl, setPageEl] = useState<HTMLElement | null>(null);
  const view = useMemo(() => ({ pageEl, visible: isCurrent }), [pageEl, isCurrent]);
  return (
    <div
      ref={setPageEl}
      className="page"
      data-testid="route-page"
      data-path={definition.path}
      hidden={!shown}
      inert={!isCurrent}
    >
      <PageViewContext value={view}>
        <ErrorBoundary fallback={ErrorPage} active={isCurrent}>
          <RouteGuard {...definition} />
        </ErrorBoundary>
      </PageViewContext>
    </div>
  );
});

/**
 * Shows the page of the current URL. Earlier pages stay mounted behind it, so they keep their state when the player
 * goes back. A new navigation cancels the running animation.
 */
export function PageStack({ routes }: { routes: readonly RouteDefinition[] }) {
  const location = useLocation();
  const { pathname } = location;
  const pages = useContext(PageHistoryContext);
  const setting = useConfig().config.animation.page;
  const overlayOpen = useHasOpenOverlay();
  const container = useRef<HTMLDivElement>(null);
  const findPage = useCallback(
    (path: string | undefined) =>
      [...(container.current?.children ?? [])].find(
        (page): page is HTMLElement => page instanceof HTMLElement && page.dataset.path === path,
      ),
    [],
  );

  const findRoute = (path: string) => routes.find((route) => coversPath(route, path));
  const target = findRoute(pathname);
  const [{ current, leaving }, setShown] = useState<
    Record<'current' | 'leaving', RouteDefinition | undefined>
  >({
    current: target,
    leaving: undefined,
  });
  if (target && target !== current) setShown({ current: target, leaving: current });

  const earlierRoutes = [...new Set(recentPaths(pages).map(findRoute))].filter((route) => route !== current);
  const mounted = new Set([current, leaving, ...earlierRoutes.slice(0, MAX_KEPT_PAGES)]);

  const endSwipe = useSwipeBack(container, {
    enabled: usesIosTransition(setting) && !overlayOpen && target === current,
    findPage,
    current: current?.path,
    previous: earlierRoutes[0]?.path,
  });

  useLayoutEffect(onContentShown, [current]);
  useLayoutEffect(() => {
    if (!leaving) return;
    const hideLeaving = () =>
      setShown((last) => (last.leaving === leaving ? { ...last, leaving: undefined } : last));
    const [entering, left] = [findPage(current?.path), findPage(leaving.path)];
    const animations = endSwipe() ? [] : animatePages(pages.move, setting, entering, left);
    if (!animations.length) return hideLeaving();
    const upper = pages.move === 'back' ? left : entering;
    if (upper) upper.style.zIndex = '1';
    Promise.all(animations.map((animation) => animation.finished)).then(hideLeaving, () => {});
    return () => {
      if (upper) upper.style.zIndex = '';
      for (const animation of animations) animation.cancel();
    };
    // Runs only when the page changes, not when `pages.move` or `setting` changes.
    // eslint-disable-next-line react/exhaustive-deps
  }, [current, leaving]);
  // A swipe can also lead to another tab of the same page. End its animation then, too.
  useLayoutEffect(() => void endSwipe(), [location, endSwipe]);

  return (
    <div ref={container} className="page-stack">
      {routes
        .filter((route) => mounted.has(route))
        .map((route) => (
          <PageView
            key={route.path}
            definition={route}
            isCurrent={route === target}
            shown={route === current || route === leaving}
          />
        ))}
    </div>
  );
}
