import { useEffect, useState } from 'react';

/** Heavy content waits for the second frame, so that the movement of its drawer begins at once. */
export function useAfterTwoFrames() {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => setReady(true));
    });
    return () => cancelAnimationFrame(frame);
  }, []);
  return ready;
}
