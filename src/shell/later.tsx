/*
 * Renders nothing until the code of `source` has loaded, then the component itself. Loading waits
 * for `useSettled`, unless `immediately` is set.
 */
import { useEffect } from 'react';
import { useSettled } from '@/page/use-settled';
import type { PageSource } from './router/page-source';
import { usePageCode } from './router/use-page-code';

const RETRY_MS = 3000;

interface LaterProps {
  source: PageSource;
  immediately?: boolean;
}

/** Loads a component that isn't needed before the first page has rendered. */
export function Later({ source, immediately = false }: LaterProps) {
  const settled = useSettled();
  const { Component, failed, retry } = usePageCode(source, settled || immediately);
  // Each failure starts one timer for the next attempt. The cleanup cancels it, so no retry
  // follows after unmounting.
  useEffect(() => {
    if (!failed) return;
    const timer = setTimeout(() => retry(false), RETRY_MS);
    return () => clearTimeout(timer);
  }, [failed, retry]);
  return Component ? <Component /> : null;
}
