import { type ComponentType, useCallback, useEffect, useState } from 'react';
import { needCode } from '@/platform/late-code';
import type { PageSource } from './page-source';

interface PageCode {
  Page?: ComponentType;
  failed: boolean;
  /** By hand: the player has asked for it. */
  retry(byHand: boolean): void;
}

/** The code of a page: at hand at once when it was fetched before; after a failure each visit asks again. */
export function usePageCode(source: PageSource, visible: boolean): PageCode {
  const [Page, setPage] = useState(() => source.Page);
  const [failed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState({ byHand: false });
  useEffect(() => {
    if (Page || !visible) return;
    let current = true;
    needCode(() => source.load(), attempt.byHand).then(
      (page) => current && setPage(() => page),
      () => current && setFailed(true),
    );
    return () => {
      current = false;
    };
  }, [source, Page, visible, attempt]);
  const retry = useCallback((byHand: boolean) => {
    setFailed(false);
    setAttempt({ byHand });
  }, []);
  return { Page, failed, retry };
}
