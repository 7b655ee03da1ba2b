import type { ReactNode } from 'react';
import type { CmdResultsPb } from '@/alias/cmd-results';
import type { ErrorCode, NoticeChannel } from '@/proto-enums';
import { logger } from './logger';

/** How rewards are shown. `auto`: a few as a toast, many in a dialog. */
export type CmdsDisplayMode = 'none' | 'toast' | 'auto' | 'dialog';
export type NotifierLevel = 'info' | 'error' | 'success';

export enum ConnectionStatus {
  idle,
  connecting,
  connected,
  disconnected,
  error,
}

export interface NavigateOptions {
  action?: 'push' | 'replace';
  /** The page animation. "root" also has the effect of `unmount`. */
  direction?: 'forward' | 'back' | 'root' | 'none';
  /** Clears the history, so that the player can't go back. */
  unmount?: boolean;
  /** All other options become query parameters. */
  [queryKey: string]: unknown;
}

export interface AppEvents {
  /** Results from the server: stores apply them, then the player sees the rewards. */
  cmds: [
    batch: CmdResultsPb,
    mode: CmdsDisplayMode,
    /** Whether to add up rewards of the same kind: 5 gold and 5 gold appear as 10 gold. Default: true. */
    merge?: boolean,
  ];
  error: [code: ErrorCode, httpStatus?: number, message?: string];
  notifier: [level: NotifierLevel, message: ReactNode | ErrorCode];
  navigateTo: [target: string, options?: NavigateOptions];
  navigateBack: [];
  /** The player might open this page soon: load its code. */
  preloadPage: [path: string];
  /** Sent before a page opens. Each listener returns a promise that resolves when the code of the page has loaded. */
  waitForPage: [path: string];
  connection: [status: ConnectionStatus, message?: string];
  /** A push from the server. */
  request: [route: string, payload: Uint8Array, connectionId: string];
  evict: [channel: NoticeChannel];
  /** The session ends: stores clear the player's data. `authState` still holds the player's ids. */
  signOut: [];
}

type Listener<K extends keyof AppEvents> = (...args: AppEvents[K]) => unknown;
interface Entry {
  listener: (...args: never[]) => unknown;
  order: number;
}

/** The order of a listener that runs after all others. */
export const LAST_ORDER = Number.MAX_SAFE_INTEGER;

/** Opens a page as the only one in the history. */
export const ROOT_NAV_OPTIONS = { action: 'replace', direction: 'root', unmount: true } as const;

/**
 * Listeners run one after another, sorted by `order`, and each one is awaited. If one fails, the error is logged and
 * the next one runs.
 */
export class EventBus {
  private readonly entries: { [K in keyof AppEvents]?: readonly Entry[] } = {};

  on<K extends keyof AppEvents>(name: K, listener: Listener<K>, order = 0) {
    const others = this.entries[name] ?? [];
    this.entries[name] = [...others, { listener, order }].sort((a, b) => a.order - b.order);
    return () => {
      this.entries[name] = this.entries[name]?.filter((entry) => entry.listener !== listener);
    };
  }

  async emit<K extends keyof AppEvents>(name: K, ...args: AppEvents[K]): Promise<void> {
    for (const { listener } of this.entries[name] ?? []) {
      try {
        await (listener as Listener<K>)(...args);
      } catch (error) {
        logger.error(`A listener of "${name}" failed`, error);
      }
    }
  }
}

export const createEventBus = () => new EventBus();
export const eventBus = createEventBus();

/** Calls `act` after every successful connection, including reconnections. */
export const onConnected = (act: () => void) =>
  eventBus.on('connection', (status) => {
    if (status === ConnectionStatus.connected) act();
  });
