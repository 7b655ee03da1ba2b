import { useEffect } from 'react';
import { useLocation } from 'react-router-dom';
import type { NavigateOptions } from '@/core/event-bus';
import { navigateTo } from '@/core/navigation';

/** Navigates in the next frame, unless the user has already opened another page. */
export function RedirectTo({ route, query }: { route: string; query?: NavigateOptions }) {
  const { pathname } = useLocation();
  useEffect(() => {
    const frame = requestAnimationFrame(() => {
      if (location.pathname === pathname) void navigateTo(route, query);
    });
    return () => cancelAnimationFrame(frame);
  }, [route, query, pathname]);
  return null;
}
