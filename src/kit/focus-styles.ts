/** Inputs show the focus only by the color of their border. */
export const focusResetClass = 'focus:outline-none focus:ring-0 focus:border-ring';
export const focusVisibleResetClass =
  'focus-visible:outline-none focus-visible:ring-0 focus-visible:border-ring';
