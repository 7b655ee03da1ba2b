import { useEffect } from 'react';
import { useSettled } from '@/page/use-settled';
import type { PageSource } from './router/page-source';
import { usePageCode } from './router/use-page-code';

const RETRY_MS = 3000;

interface LaterProps {
  source: PageSource;
  /** It can't wait after all. */
  now?: boolean;
}

/** A part of the application that can wait until the first page has settled. */
export function Later({ source, now = false }: LaterProps) {
  const settled = useSettled();
  const { Page: Part, failed, retry } = usePageCode(source, settled || now);
  useEffect(() => {
    if (!failed) return;
    const timer = setTimeout(() => retry(false), RETRY_MS);
    return () => clearTimeout(timer);
  }, [failed, retry]);
  return Part ? <Part /> : null;
}
