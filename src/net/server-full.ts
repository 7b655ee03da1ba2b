import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { ErrorCode } from '@/proto-enums';

/** Prevents reconnecting after the server has refused the connection because it is full. Reset at sign-out. */
export class ServerFullState {
  blockReconnect = false;
  dialogOpen = false;

  constructor() {
    makeFieldsObservable(this, 'blockReconnect', 'dialogOpen');
  }

  notifyServerFull() {
    this.set(true);
  }

  clear() {
    this.set(false);
  }

  private set(full: boolean) {
    runInAction(() => {
      this.blockReconnect = full;
      this.dialogOpen = full;
    });
  }
}

export const isServerFull = (code: ErrorCode) => code === ErrorCode.SERVER_FULL;

export const serverFullState = new ServerFullState();
