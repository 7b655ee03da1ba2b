import { useRef } from 'react';

interface FocusHandlers {
  onOpenAutoFocus?(event: Event): void;
  onCloseAutoFocus?(event: Event): void;
}

export const isInView = (element: Element) => element.isConnected && !element.closest('[inert], [hidden]');

/** Where the keyboard goes on when what had the focus is gone. */
function focusPageTitle() {
  [...document.querySelectorAll('h1')].find(isInView)?.focus({ preventScroll: true });
}

/** Whether nothing that can be seen has the focus. */
export function isFocusLost() {
  const { activeElement, body } = document;
  return !activeElement || activeElement === body || !isInView(activeElement);
}

let lastFocused: EventTarget | null = null;
globalThis.document?.addEventListener('focusin', ({ target }) => (lastFocused = target));

/** A button that is busy can't hold the focus, yet the keyboard goes on from there. */
const focusedOrBusy = () =>
  lastFocused instanceof HTMLButtonElement && lastFocused.disabled ? lastFocused : document.activeElement;

/** Gives the focus back to an element that could not hold it for a while, unless it has gone elsewhere since. */
export function restoreFocus(element: HTMLElement) {
  if (element === lastFocused && isFocusLost()) element.focus({ preventScroll: true });
}

/** Instead of the first field, which would bring up the keyboard of a phone. */
export function takeFocus(event: Event) {
  if (event.defaultPrevented) return;
  event.preventDefault();
  (event.currentTarget as HTMLElement).focus({ preventScroll: true });
}

/** What opens takes the focus, and gives it back at the end. */
export function useOwnFocus({ onOpenAutoFocus, onCloseAutoFocus }: FocusHandlers = {}) {
  const before = useRef<Element>(null);
  return {
    onOpenAutoFocus(event: Event) {
      before.current = focusedOrBusy();
      onOpenAutoFocus?.(event);
      takeFocus(event);
    },
    onCloseAutoFocus(event: Event) {
      onCloseAutoFocus?.(event);
      if (event.defaultPrevented) return;
      event.preventDefault();
      if (!isFocusLost()) return;
      if (before.current instanceof HTMLElement && isInView(before.current)) {
        before.current.focus({ preventScroll: true });
      }
      if (isFocusLost()) focusPageTitle();
    },
  };
}
