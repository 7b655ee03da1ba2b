import { useEffect, useState } from 'react';
import { whenIdle } from '@/core/timing';

const LATEST_MS = 1500;

/** Returns true as soon as the browser has been idle, or after 1.5 seconds. */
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
