import { useEffect, useState } from 'react';
import type { PageSource } from './router/page-source';
import { usePageCode } from './router/use-page-code';
import { quietMoment } from '@/core/timing';

const LATEST_MS = 1500;
const RETRY_MS = 3000;

/** False until the page has had its first quiet moment. */
export function useSettled() {
  const [settled, setSettled] = useState(false);
  useEffect(() => {
    let current = true;
    void quietMoment(LATEST_MS).then(() => current && setSettled(true));
    return () => {
      current = false;
    };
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
