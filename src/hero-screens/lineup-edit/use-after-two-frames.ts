import { useEffect, useState } from 'react';

/** Delays heavy content, so that the opening animation of its drawer starts at once. */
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
