/**
 * Sets `data-uses-keyboard` while the player uses the keyboard. Focus rings depend on it, because `:focus-visible` also
 * matches if a script moves the focus after a tap.
 */
export function showFocusRingForKeyboard() {
  const { documentElement: root } = document;
  addEventListener('keydown', () => root.toggleAttribute('data-uses-keyboard', true), true);
  addEventListener('pointerdown', () => root.toggleAttribute('data-uses-keyboard', false), true);
  // After the last control of a dialog, Radix focuses the first one, but doesn't scroll to it.
  addEventListener('keydown', ({ key, defaultPrevented }) => {
    if (key === 'Tab' && defaultPrevented) document.activeElement?.scrollIntoView({ block: 'nearest' });
  });
}
