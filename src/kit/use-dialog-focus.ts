import { useRef } from 'react';

interface FocusHandlers {
  onOpenAutoFocus?(event: Event): void;
  onCloseAutoFocus?(event: Event): void;
}

export const isReachable = (element: Element) => element.isConnected && !element.closest('[inert], [hidden]');

/** Fallback if the element that should get the focus no longer exists. */
function focusPageTitle() {
  [...document.querySelectorAll('h1')].find(isReachable)?.focus({ preventScroll: true });
}

/** Whether no visible element has the focus. */
export function isFocusLost() {
  const { activeElement, body } = document;
  return !activeElement || activeElement === body || !isReachable(activeElement);
}

let lastFocused: EventTarget | null = null;
globalThis.document?.addEventListener('focusin', ({ target }) => (lastFocused = target));

/** The focused element, or the button that lost the focus when it was disabled. */
const focusedOrBusy = () =>
  lastFocused instanceof HTMLButtonElement && lastFocused.disabled ? lastFocused : document.activeElement;

/** Whether the focused element was removed or hidden. A busy button loses the focus, too, but gets it back. */
export const isFocusedElementGone = () =>
  isFocusLost() && lastFocused instanceof Element && !isReachable(lastFocused);

/** Focuses `element` again if it lost the focus by being disabled and no other element has the focus now. */
export function restoreFocus(element: HTMLElement) {
  if (element === lastFocused && isFocusLost()) element.focus({ preventScroll: true });
}

/** Focuses a dialog instead of its first input, which would open the keyboard of a phone. */
export function focusContent(event: Event) {
  if (event.defaultPrevented) return;
  event.preventDefault();
  (event.currentTarget as HTMLElement).focus({ preventScroll: true });
}

/** Event handlers that move the focus into a dialog when it opens, and back when it closes. */
export function useDialogFocus({ onOpenAutoFocus, onCloseAutoFocus }: FocusHandlers = {}) {
  const before = useRef<Element>(null);
  return {
    onOpenAutoFocus(event: Event) {
      before.current = focusedOrBusy();
      onOpenAutoFocus?.(event);
      focusContent(event);
    },
    onCloseAutoFocus(event: Event) {
      onCloseAutoFocus?.(event);
      if (event.defaultPrevented) return;
      event.preventDefault();
      if (!isFocusLost()) return;
      if (before.current instanceof HTMLElement && isReachable(before.current)) {
        before.current.focus({ preventScroll: true });
      }
      if (isFocusLost()) focusPageTitle();
    },
  };
}
