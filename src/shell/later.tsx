import { useEffect, useState } from 'react';
import type { PageSource } from './router/page-source';
import { usePageCode } from './router/use-page-code';

const LATEST_MS = 1500;
const RETRY_MS = 3000;

/** False until the page has had its first quiet moment. */
export function useSettled() {
  const [settled, setSettled] = useState(false);
  useEffect(() => {
    const settle = () => setSettled(true);
    if (!('requestIdleCallback' in globalThis)) {
      const timer = setTimeout(settle, LATEST_MS);
      return () => clearTimeout(timer);
    }
    const request = requestIdleCallback(settle, { timeout: LATEST_MS });
    return () => cancelIdleCallback(request);
  }, []);
  return settled;
}

/** A part of the application that nobody misses in the first moment. */
export function Later({ source }: { source: PageSource }) {
  const { Page: Part, failed, retry } = usePageCode(source, useSettled());
  useEffect(() => {
    if (!failed) return;
    const timer = setTimeout(retry, RETRY_MS);
    return () => clearTimeout(timer);
  }, [failed, retry]);
  return Part ? <Part /> : null;
}
