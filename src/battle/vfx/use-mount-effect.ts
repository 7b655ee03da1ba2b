import { type EffectCallback, useLayoutEffect } from 'react';

export function useMountEffect(start: EffectCallback) {
  // eslint-disable-next-line react/exhaustive-deps -- `start` must only run once
  useLayoutEffect(start, []);
}
