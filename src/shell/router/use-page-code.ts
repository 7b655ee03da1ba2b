import { type ComponentType, useCallback, useEffect, useState } from 'react';
import type { PageSource } from './page-source';

interface PageCode {
  Page?: ComponentType;
  failed: boolean;
  retry(): void;
}

/** The code of a page: at hand at once when it was fetched before; after a failure each visit asks again. */
export function usePageCode(source: PageSource, visible: boolean): PageCode {
  const [Page, setPage] = useState(() => source.Page);
  const [failed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    if (Page || !visible) return;
    let current = true;
    source.load().then(
      (page) => current && setPage(() => page),
      () => current && setFailed(true),
    );
    return () => {
      current = false;
    };
  }, [source, Page, visible, attempt]);
  const retry = useCallback(() => {
    setFailed(false);
    setAttempt((last) => last + 1);
  }, []);
  return { Page, failed, retry };
}
