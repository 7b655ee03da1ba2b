/** Detects old devices, on which animations are off by default. */
function detectLegacyDevice(userAgent: string, css?: Pick<typeof CSS, 'supports'>) {
  // Captures the major version: `OS 13_7` gives 13, which is below 14 and counts as old.
  const ios = /iPhone|iPad|iPod/.test(userAgent) && /OS (\d+)[_.]/.exec(userAgent);
  if (ios) return Number(ios[1]) < 14;
  const android = /Android (\d+)/.exec(userAgent);
  if (android) return Number(android[1]) < 9;
  return !(css?.supports('display', 'grid') && css.supports('animation-duration', '0s'));
}

/**
 * Reads the setting anew with each call, whereas `isLegacyDevice` is computed once, when the
 * module loads.
 */
export const prefersLessMotion = () => !!globalThis.matchMedia?.('(prefers-reduced-motion: reduce)')?.matches;

export const isLegacyDevice =
  typeof navigator !== 'undefined' &&
  detectLegacyDevice(navigator.userAgent, typeof CSS === 'undefined' ? undefined : CSS);
