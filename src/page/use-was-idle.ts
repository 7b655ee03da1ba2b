import { useEffect, useState } from 'react';
import { whenIdle } from '@/core/timing';

const MAX_WAIT_MS = 1500;

/** Returns true as soon as the browser has been idle, or after 1.5 seconds. */
export function useWasIdle() {
  const [wasIdle, setWasIdle] = useState(false);
  useEffect(() => {
    let current = true;
    void whenIdle(MAX_WAIT_MS).then(() => current && setWasIdle(true));
    return () => {
      current = false;
    };
  }, []);
  return wasIdle;
}
