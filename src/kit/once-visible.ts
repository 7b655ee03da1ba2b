import { when } from 'mobx';
import { dialogManager } from './dialog-manager';

/** Time to wait before checking for dialogs: after an action, a dialog with rewards can still open. */
const DIALOG_DELAY_MS = 100;

const areDialogsClosed = () => dialogManager.dialogs.every(({ dismissed }) => dismissed);

/** Calls `show` once, when the element is visible and no dialog covers it. Returns a function that cancels this. */
export function onceVisible(element: Element, show: () => void) {
  const observer = new IntersectionObserver((entries) => {
    if (!entries.at(-1)!.isIntersecting) return;
    observer.disconnect();
    show();
  });
  let stop = () => {};
  const watch = () => observer.observe(element);
  // Elements outside of pages, such as those in a dialog, are visible even while dialogs are open.
  if (!element.closest('.page')) watch();
  else {
    const timer = setTimeout(() => (stop = when(areDialogsClosed, watch)), DIALOG_DELAY_MS);
    stop = () => clearTimeout(timer);
  }
  return () => {
    stop();
    observer.disconnect();
  };
}
