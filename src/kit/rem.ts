/** Pixels per rem, which depend on the UI scale. Each call makes the browser recalculate its styles. */
export const remPx = () => Number.parseFloat(getComputedStyle(document.documentElement).fontSize);
