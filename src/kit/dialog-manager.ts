import { runInAction } from 'mobx';
import { type ReactNode, createContext, useContext } from 'react';
import { type Deferred, deferred } from '@/core/deferred';
import { observed } from '@/core/observed';

/** Closes a dialog; the value settles the promise that opening it returned. */
export interface Dismiss {
  (value?: unknown): void;
  dialogId: number;
  /** What takes time must not go on for a player who has closed the dialog meanwhile. */
  isOpen(): boolean;
}

export interface DialogProps {
  dialogId: number;
  dismiss: Dismiss;
}

export type DialogRender = (props: DialogProps) => ReactNode;

/** A dismissed dialog stays this long, so that it can be seen closing. */
export const DIALOG_EXIT_MS = 500;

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
    observed(this, 'dismissed');
  }
}

/** The open dialogs and drawers, the topmost last. */
export class DialogManager {
  dialogs: readonly DialogPendingEntry[] = [];
  private counter = 0;

  constructor() {
    observed(this, 'dialogs');
  }

  nextUid() {
    return ++this.counter;
  }

  nextKey() {
    return `dialog-${this.nextUid()}`;
  }

  /** Takes the place of what is open under the same key; the promise of that one never settles. */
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

  /** The dialog that the player acts in. */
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

/** The dialog around a component; null outside any. */
export const DialogEntryContext = createContext<DialogEntry | null>(null);

/** What has been dismissed stays in view for a moment. Another press must not act once more meanwhile. */
export const useClosing = () => !!useContext(DialogEntryContext)?.dismissed;

export function useDismiss() {
  const entry = useContext(DialogEntryContext);
  if (!entry) throw new Error('useDismiss must be used within a DialogContainer');
  return entry;
}
