/**
 * `:focus-visible` also matches if a script moves the focus after a tap, so the styles also check `data-uses-keyboard`.
 */
export function showFocusRingForKeyboard() {
  const { documentElement: root } = document;
  addEventListener('keydown', () => root.toggleAttribute('data-uses-keyboard', true), true);
  addEventListener('pointerdown', () => root.toggleAttribute('data-uses-keyboard', false), true);
}
