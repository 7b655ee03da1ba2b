import type { KeyboardEvent, MouseEvent } from 'react';

/** Props that make any element work like a button, also with the keyboard. */
export function pressProps<E extends HTMLElement>(onClick?: (event: MouseEvent<E>) => void) {
  if (!onClick) return {};
  return {
    role: 'button',
    tabIndex: 0,
    onClick,
    onKeyDown(event: KeyboardEvent<E>) {
      if (event.target !== event.currentTarget || (event.key !== 'Enter' && event.key !== ' ')) return;
      event.preventDefault();
      event.currentTarget.click();
    },
  };
}
