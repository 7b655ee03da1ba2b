import { type EffectCallback, useLayoutEffect } from 'react';

/** Runs once when the component mounts. The returned function runs when it unmounts. */
export function useMountEffect(start: EffectCallback) {
  // eslint-disable-next-line react/exhaustive-deps -- `start` must only run once
  useLayoutEffect(start, []);
}
