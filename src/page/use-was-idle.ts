import { useEffect, useState } from 'react';
import { whenIdle } from '@/core/timing';

const LATEST_MS = 1500;

/** False until the page has had its first quiet moment. */
export function useWasIdle() {
  const [wasIdle, setSettled] = useState(false);
  useEffect(() => {
    let current = true;
    void whenIdle(LATEST_MS).then(() => current && setSettled(true));
    return () => {
      current = false;
    };
  }, []);
  return wasIdle;
}
