import { runInAction } from 'mobx';
import { type ReactNode, createContext, useContext } from 'react';
import { type Deferred, deferred } from '@/core/deferred';
import { makeFieldsObservable } from '@/core/observable-fields';

/** Closes a dialog. The value resolves the promise of `openDialogForResult`. */
export interface Dismiss {
  (value?: unknown): void;
  dialogId: number;
  /** Check this after an `await`: the player might have closed the dialog. */
  isOpen(): boolean;
}

interface DialogProps {
  dialogId: number;
  dismiss: Dismiss;
}

export type DialogRender = (props: DialogProps) => ReactNode;

/** A dismissed dialog is removed after this time, when its animation has ended. */
export const DIALOG_EXIT_MS = 500;

/** An open dialog or drawer. Its promise is pending until the dialog closes. */
export class DialogPendingEntry {
  dismissed = false;
  readonly deferred: Deferred<unknown> = deferred();
  readonly dismiss: Dismiss;

  constructor(
    readonly uid: number,
    readonly groupKey: string,
    readonly render: DialogRender,
    dismiss: (value?: unknown) => void,
  ) {
    this.dismiss = Object.assign(dismiss, { dialogId: uid, isOpen: () => !this.dismissed });
    makeFieldsObservable(this, 'dismissed');
  }
}

/** The open dialogs and drawers, the topmost one last. */
export class DialogManager {
  dialogs: readonly DialogPendingEntry[] = [];
  private counter = 0;

  constructor() {
    makeFieldsObservable(this, 'dialogs');
  }

  nextUid() {
    return ++this.counter;
  }

  nextKey() {
    return `dialog-${this.nextUid()}`;
  }

  /**
   * Opens a dialog and removes any other dialog with the same `groupKey`. The promise of the removed dialog never
   * settles.
   */
  open(render: DialogRender, groupKey: string) {
    const uid = this.nextUid();
    const entry = new DialogPendingEntry(uid, groupKey, render, (value) => {
      runInAction(() => {
        entry.dismissed = true;
      });
      this.resolve(uid, value);
      setTimeout(() => this.remove(uid), DIALOG_EXIT_MS);
    });
    runInAction(() => {
      this.dialogs = [...this.dialogs.filter((other) => other.groupKey !== groupKey), entry];
    });
    return entry.deferred;
  }

  isTop(uid: number) {
    return this.dialogs.at(-1)?.uid === uid;
  }

  /** The topmost dialog that isn't closing. */
  get top() {
    return this.dialogs.findLast(({ dismissed }) => !dismissed);
  }

  dismissAll() {
    for (const entry of this.dialogs) if (!entry.dismissed) entry.dismiss();
  }

  resolve(uid: number, value: unknown) {
    this.dialogs.find((entry) => entry.uid === uid)?.deferred.resolve(value);
  }

  remove(uid: number) {
    if (!this.dialogs.some((entry) => entry.uid === uid)) return;
    runInAction(() => {
      this.dialogs = this.dialogs.filter((entry) => entry.uid !== uid);
    });
  }
}

export const dialogManager = new DialogManager();

interface DialogEntry {
  dialogId: number;
  dismiss: Dismiss;
  dismissed: boolean;
}

export const DialogEntryContext = createContext<DialogEntry | null>(null);

/** Whether the dialog around a component is closing. Its buttons must not react then. */
export const useIsClosing = () => !!useContext(DialogEntryContext)?.dismissed;

/** Returns the dialog that contains the calling component. Its method `dismiss` closes it. */
export function useDismiss() {
  const entry = useContext(DialogEntryContext);
  if (!entry) throw new Error('useDismiss must be used within a DialogContainer');
  return entry;
}
