/** Pixels to a rem, which follows the scale that the player has chosen. Asking makes the browser work out styles. */
export const remPx = () => Number.parseFloat(getComputedStyle(document.documentElement).fontSize);
