import { useMemo, useState } from 'react';
import { type Location, useLocation } from 'react-router-dom';
import { pathMatches } from '@/core/routes';
import { usePageVisible } from './page-view';

export class QueryParams {
  readonly raw: URLSearchParams;

  constructor(search: string) {
    this.raw = new URLSearchParams(search);
  }

  getString(key: string, fallback = '') {
    return this.raw.get(key) ?? fallback;
  }

  getNumber(key: string, fallback = 0) {
    const text = this.raw.get(key);
    const value = Number(text);
    return text && !Number.isNaN(value) ? value : fallback;
  }

  getBoolean(key: string) {
    return ['true', '1'].includes(this.getString(key));
  }
}

/**
 * Returns the location (path and query) of this page, even while another page is visible. `ownPath` is the route of the
 * page. Omit it if the page has several routes.
 */
export function usePageLocation(ownPath?: string) {
  const location = useLocation();
  const visible = usePageVisible();
  const active = visible && (ownPath === undefined || pathMatches(location.pathname, ownPath));
  const [lastLocation, setLastLocation] = useState<Location>(location);
  if (active && lastLocation !== location) setLastLocation(location);
  const current = active ? location : lastLocation;
  const queries = useMemo(() => new QueryParams(current.search), [current.search]);
  const { pathname, search, hash, key } = current;
  return { pathname, search, hash, key, active, queries };
}
