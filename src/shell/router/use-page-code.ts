import { type ComponentType, useCallback, useEffect, useState } from 'react';
import { needCode } from '@/platform/late-code';
import type { PageSource } from './page-source';

interface LoadedComponent {
  Component?: ComponentType;
  failed: boolean;
  /** `byHand`: whether the player has tapped "Retry". */
  retry(byHand: boolean): void;
}

/** Loads the code of a page when it is visible. After a failure, retries whenever the player returns to the page. */
export function usePageCode(source: PageSource, visible: boolean): LoadedComponent {
  const [Component, setComponent] = useState(() => source.Component);
  const [failed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState({ byHand: false });
  useEffect(() => {
    if (Component || !visible) return;
    let current = true;
    needCode(() => source.load(), attempt.byHand).then(
      (loaded) => current && setComponent(() => loaded),
      () => current && setFailed(true),
    );
    return () => {
      current = false;
    };
  }, [source, Component, visible, attempt]);
  const retry = useCallback((byHand: boolean) => {
    setFailed(false);
    setAttempt({ byHand });
  }, []);
  return { Component, failed, retry };
}
