import { type EffectCallback, useLayoutEffect } from 'react';

/** For what an effect does from its first picture on; given up when its picture goes away. */
export function useOnce(start: EffectCallback) {
  // eslint-disable-next-line react/exhaustive-deps -- an effect's instance never changes while it is drawn
  useLayoutEffect(start, []);
}
