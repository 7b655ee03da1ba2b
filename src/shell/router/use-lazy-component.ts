import { type ComponentType, useCallback, useEffect, useState } from 'react';
import { loadRequiredCode } from '@/platform/lazy-code';
import type { LazyComponent } from './lazy-component';

interface LoadedComponent {
  Component?: ComponentType;
  failed: boolean;
  /** `isManual`: whether the player has tapped "Retry". */
  retry(isManual: boolean): void;
}

/** Loads the component when `visible` is true. After a failure, retries when `visible` becomes true again. */
export function useLazyComponent(source: LazyComponent, visible: boolean): LoadedComponent {
  const [Component, setComponent] = useState(() => source.Component);
  const [failed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState({ isManual: false });
  useEffect(() => {
    if (Component || !visible) return;
    let current = true;
    loadRequiredCode(() => source.load(), attempt.isManual).then(
      (loaded) => current && setComponent(() => loaded),
      () => current && setFailed(true),
    );
    return () => {
      current = false;
    };
  }, [source, Component, visible, attempt]);
  const retry = useCallback((isManual: boolean) => {
    setFailed(false);
    setAttempt({ isManual });
  }, []);
  return { Component, failed, retry };
}
