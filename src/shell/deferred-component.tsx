/*
 * Loads a component after the browser was idle, or at once on request, and renders nothing until
 * it is there.
 */
import { useEffect } from 'react';
import { useWasIdle } from '@/page/use-was-idle';
import type { LazyComponent } from './router/lazy-component';
import { useLazyComponent } from './router/use-lazy-component';

const RETRY_MS = 3000;

interface DeferredComponentProps {
  source: LazyComponent;
  immediately?: boolean;
}

/** Shows a component that loads after the first page has rendered, or `immediately`. */
export function DeferredComponent({ source, immediately = false }: DeferredComponentProps) {
  const browserWasIdle = useWasIdle();
  const { Component, failed, retry } = useLazyComponent(source, browserWasIdle || immediately);
  // A failed load is tried again after three seconds. Unmounting cancels the waiting attempt, and
  // so does a change of `failed` or `retry`.
  useEffect(() => {
    if (!failed) return;
    const timer = setTimeout(() => retry(false), RETRY_MS);
    return () => clearTimeout(timer);
  }, [failed, retry]);
  return Component ? <Component /> : null;
}
