import type { ReactNode } from 'react';
import type { CmdResultsPb } from '@/alias/cmd-results';
import type { ErrorCode, NoticeChannel } from '@/proto-enums';
import { logger } from './logger';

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
  /** "root" makes the page the first one, behind which there is none; "none" moves nothing. */
  direction?: 'forward' | 'back' | 'root' | 'none';
  /** Forgets the pages behind the new one. */
  unmount?: boolean;
  /** Any other option becomes a query parameter of the target. */
  [queryKey: string]: unknown;
}

/** Every event of the application with its arguments. */
export interface AppEvents {
  /** Results of a reply or push; `merge` false keeps one row per result in what is shown. */
  cmds: [batch: CmdResultsPb, mode: CmdsDisplayMode, merge?: boolean];
  error: [code: ErrorCode, httpStatus?: number, message?: string];
  notifier: [level: NotifierLevel, message: ReactNode | ErrorCode];
  navigateTo: [target: string, options?: NavigateOptions];
  navigateBack: [];
  /** The player may be about to open this page. */
  pageExpected: [path: string];
  /** This page opens next. */
  pageNeeded: [path: string];
  connection: [status: ConnectionStatus, message?: string];
  request: [route: string, payload: Uint8Array, connectionId: string];
  evict: [channel: NoticeChannel];
  /** The session ends. Stores let go of the player's data; `authState` still tells who the player was. */
  signOut: [];
}

type Listener<K extends keyof AppEvents> = (...args: AppEvents[K]) => unknown;
interface Entry {
  listener: (...args: never[]) => unknown;
  order: number;
}

/** Runs after every other listener of an event. */
export const LAST_ORDER = Number.MAX_SAFE_INTEGER;

/** Resets the page stack. */
export const ROOT_NAV_OPTIONS = { action: 'replace', direction: 'root', unmount: true } as const;

/**
 * Listeners run one after another by their order number, each awaited before the next. One that fails is logged and
 * takes nothing from the others.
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

/** Runs whenever a connection has come up. */
export const onConnected = (act: () => void) =>
  eventBus.on('connection', (status) => {
    if (status === ConnectionStatus.connected) act();
  });
