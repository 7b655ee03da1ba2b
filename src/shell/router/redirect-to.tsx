import { useEffect } from 'react';
import type { NavigateOptions } from '@/core/event-bus';
import { navigateTo } from '@/core/navigation';

/** Navigates in the next frame, after the render that led here has finished. */
export function RedirectTo({ route, query }: { route: string; query?: NavigateOptions }) {
  useEffect(() => {
    const frame = requestAnimationFrame(() => void navigateTo(route, query));
    return () => cancelAnimationFrame(frame);
  }, [route, query]);
  return null;
}
