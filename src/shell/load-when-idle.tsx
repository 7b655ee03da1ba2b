import { useEffect } from 'react';
import { useWasIdle } from '@/page/use-was-idle';
import type { LazyComponent } from './router/lazy-component';
import { useLazyComponent } from './router/use-lazy-component';

const RETRY_MS = 3000;

interface LoadWhenIdleProps {
  source: LazyComponent;
  /** Loads the component even if the browser is busy. */
  immediately?: boolean;
}

/** Loads a component as soon as the browser is idle, then shows it. Retries until it has loaded. */
export function LoadWhenIdle({ source, immediately = false }: LoadWhenIdleProps) {
  const browserWasIdle = useWasIdle();
  const { Component, failed, retry } = useLazyComponent(source, browserWasIdle || immediately);
  useEffect(() => {
    if (!failed) return;
    const timer = setTimeout(() => retry(false), RETRY_MS);
    return () => clearTimeout(timer);
  }, [failed, retry]);
  return Component ? <Component /> : null;
}
