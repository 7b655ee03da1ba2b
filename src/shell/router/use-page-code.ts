import { type ComponentType, useEffect, useState } from 'react';
import type { PageSource } from './page-source';

type PageCode = { Page: ComponentType } | { error: unknown } | null;

/** The code of a page: at hand at once when it was fetched before; after a failure a next visit asks again. */
export function usePageCode(source: PageSource, visible: boolean): PageCode {
  const [code, setCode] = useState<PageCode>(() => (source.Page ? { Page: source.Page } : null));
  const done = code !== null && 'Page' in code;
  useEffect(() => {
    if (done || !visible) return;
    let current = true;
    source.load().then(
      (Page) => current && setCode({ Page }),
      (error: unknown) => current && setCode({ error }),
    );
    return () => {
      current = false;
    };
  }, [source, done, visible]);
  return code;
}
