/** Fields show the focus by their border alone. */
export const focusResetClass = 'focus:outline-none focus:ring-0 focus:border-ring';
export const focusVisibleResetClass =
  'focus-visible:outline-none focus-visible:ring-0 focus-visible:border-ring';
