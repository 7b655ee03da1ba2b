import { runInAction } from 'mobx';
import { observed } from '@/core/observed';
import { ErrorCode } from '@/proto-enums';

/** Set by the first refusal for a full server; stands until the user signs out. */
export class ServerFullState {
  blockReconnect = false;
  dialogOpen = false;

  constructor() {
    observed(this, 'blockReconnect', 'dialogOpen');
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
