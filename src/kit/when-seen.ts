import { when } from 'mobx';
import { dialogManager } from './dialog-manager';

/** What makes a figure stronger often opens a dialog with the rewards next. */
const DIALOG_OPENS_WITHIN_MS = 100;

const nothingOpen = () => dialogManager.dialogs.every(({ dismissed }) => dismissed);

/**
 * Calls once the player can see the element: not while its page is closed, and not under a dialog. Gives the
 * function that calls it off.
 */
export function whenSeen(element: Element, show: () => void) {
  const watching = new IntersectionObserver((entries) => {
    if (!entries.at(-1)!.isIntersecting) return;
    watching.disconnect();
    show();
  });
  let stop = () => {};
  const watch = () => watching.observe(element);
  // Dialogs cover pages, but not one another nor the notices above them.
  if (!element.closest('.page')) watch();
  else {
    const timer = setTimeout(() => (stop = when(nothingOpen, watch)), DIALOG_OPENS_WITHIN_MS);
    stop = () => clearTimeout(timer);
  }
  return () => {
    stop();
    watching.disconnect();
  };
}
