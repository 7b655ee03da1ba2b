/**
 * Pixels per rem. The value depends on the UI scale in the settings. Each call makes the browser recalculate its
 * styles.
 */
export const remPx = () => Number.parseFloat(getComputedStyle(document.documentElement).fontSize);
