/**
 * The ring shows where the keyboard is. Browsers draw it also where a script moves the focus after a touch; the styles
 * go by this attribute instead.
 */
export function ringAfterKeys() {
  const { documentElement: root } = document;
  addEventListener('keydown', () => root.toggleAttribute('data-keys', true), true);
  addEventListener('pointerdown', () => root.toggleAttribute('data-keys', false), true);
}
