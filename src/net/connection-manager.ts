import { reaction, runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { ConnectionStatus, eventBus, LAST_ORDER } from '@/core/event-bus';
import { makeFieldsObservable } from '@/core/observable-fields';
import { onAppActiveChange } from '@/platform/app-state';
import { authState } from './auth-state';
import { HostManager } from './host-manager';
import { maintenancePoller } from './maintenance-poller';
import { isAuthErrorCode } from './net-error';
import { pingHost, type PingStatus } from './ping';
import { connectionPause, isReconnectBlocked } from './reconnect-block';
import { RsocketClient } from './rsocket-client';
import { Session } from './session';

const LONG_BACKGROUND_MS = 30_000;
/** After this time, a connection counts as stable: if it drops, the retries begin with the first interval again. */
const STABLE_AFTER_MS = 3000;
const TICK_MS = 1000;
/** A longer gap between two ticks means that the device was asleep. */
const SLEEP_AFTER_MS = 15_000;
const RETRY_INTERVALS = [0, 3000, 5000];

const { idle, connecting, connected, disconnected } = ConnectionStatus;

/** Reconnects the main channel when it drops, and provides its status to the screens. */
export class ConnectionManager {
  status: ConnectionStatus = idle;
  message?: string;
  retryCount = 0;
  nextRetryAt = 0;
  currentTime = Date.now();
  private isActive = true;
  private lastConnectedAt = 0;
  /**
   * True if a retry succeeded, but the connection dropped again immediately: the server might be refusing connections.
   */
  private hasRetryDropped = false;
  private inactiveSince = 0;
  private retryTimer?: ReturnType<typeof setTimeout>;
  private readonly disposers: (() => void)[];

  constructor(private readonly retryIntervals: readonly number[] = RETRY_INTERVALS) {
    makeFieldsObservable(this, 'status', 'message', 'retryCount', 'nextRetryAt', 'currentTime');
    const ticker = setInterval(() => this.tick(), TICK_MS);
    const handleOnline = () => this.recover(0);
    globalThis.window?.addEventListener('online', handleOnline);
    this.disposers = [
      () => clearInterval(ticker),
      () => globalThis.window?.removeEventListener('online', handleOnline),
      eventBus.on(
        'connection',
        (status, message) => this.handleConnectionChange(status, message),
        LAST_ORDER,
      ),
      // Must run before the data stores are cleared. Otherwise, open pages would load their data again.
      eventBus.on('signOut', () => this.resetToInitialState(), -1),
      onAppActiveChange((active) => this.handleActiveChange(active)),
      reaction(
        () => authState.isPlayer,
        (isPlayer) => {
          if (!isPlayer) this.resetToInitialState();
        },
      ),
    ];
  }

  get connected() {
    return this.status === connected;
  }

  /** True while connected. But if the previous connection dropped immediately, only after `STABLE_AFTER_MS`. */
  get isStable() {
    return (
      this.connected && (!this.hasRetryDropped || this.currentTime - this.lastConnectedAt >= STABLE_AFTER_MS)
    );
  }

  /** Whole seconds until the next attempt. */
  get retryCountdown() {
    if (!this.nextRetryAt || this.connected) return 0;
    const left = Math.min(this.maxRetryInterval, this.nextRetryAt - this.currentTime);
    return Math.max(0, Math.ceil(left / 1000));
  }

  isStatus(...statuses: ConnectionStatus[]) {
    return statuses.includes(this.status);
  }

  async reconnect(): Promise<void> {
    if (!this.canConnect) return;
    this.setStatus(connecting);
    if ((await this.syncMaintenanceFromPing()) === 'maintenance') return this.handleDrop(disconnected);
    connectionPause.isActive = false;
    const socket = await resolve(RsocketClient).connect(async ({ code }) => {
      if (isAuthErrorCode(code)) await resolve(Session).logout({ keepNewer: true });
    });
    if (socket?.connected) this.setStatus(connected);
    else this.handleDrop(disconnected);
  }

  async triggerImmediateReconnect(): Promise<void> {
    if (this.isStatus(connecting)) return;
    this.cancelRetry();
    await this.reconnect();
  }

  dispose() {
    this.resetToInitialState();
    for (const dispose of this.disposers) dispose();
  }

  handleActiveChange(active: boolean) {
    if (active === this.isActive) return;
    this.isActive = active;
    if (!active) {
      this.inactiveSince = Date.now();
      return;
    }
    this.recover(Date.now() - this.inactiveSince);
  }

  /** Checks or restores the connection after sleep or a network change. `away`: milliseconds in the background. */
  private recover(away: number) {
    // There is no connection yet: the first request of a session opens it.
    if (this.isStatus(idle)) return;
    if (!this.connected) void this.triggerImmediateReconnect();
    else if (away >= LONG_BACKGROUND_MS) this.reconnectAfterLongBackground();
    else resolve(RsocketClient).check();
  }

  private tick() {
    const now = Date.now();
    // Browsers don't always report that the device goes to sleep. But after sleep, `tick` runs much too late.
    const hasSlept = this.isActive && now - this.currentTime > SLEEP_AFTER_MS;
    runInAction(() => (this.currentTime = now));
    if (hasSlept) this.recover(0);
  }

  /** The operating system might have closed the socket without notifying the page, so open a new one. */
  private reconnectAfterLongBackground() {
    if (!authState.isPlayer || isReconnectBlocked()) return;
    resolve(RsocketClient).disconnect();
    this.setStatus(disconnected);
    void this.triggerImmediateReconnect();
  }

  private handleConnectionChange(status: ConnectionStatus, message?: string) {
    runInAction(() => {
      this.message = message;
    });
    if (status === connected) {
      this.lastConnectedAt = Date.now();
      this.cancelRetry();
      this.setStatus(connected);
    } else if (status !== connecting) {
      const wasStable = this.connected && Date.now() - this.lastConnectedAt >= STABLE_AFTER_MS;
      if (this.connected) this.hasRetryDropped = !wasStable && this.retryCount > 0;
      if (wasStable) runInAction(() => (this.retryCount = 0));
      // After a failed retry, or in the background, requests must wait for the next retry instead of opening a
      // connection themselves.
      connectionPause.isActive = !wasStable && (this.retryCount > 0 || !this.isActive);
      this.handleDrop(status);
    }
  }

  private handleDrop(status: ConnectionStatus) {
    this.setStatus(status);
    this.scheduleReconnect();
  }

  private scheduleReconnect() {
    if (this.retryTimer !== undefined || !this.canConnect) return;
    const delay = this.retryIntervals[this.retryCount] ?? this.maxRetryInterval;
    runInAction(() => {
      this.currentTime = Date.now();
      this.nextRetryAt = this.currentTime + delay;
    });
    this.retryTimer = setTimeout(() => {
      this.cancelRetry();
      runInAction(() => this.retryCount++);
      void this.reconnect();
    }, delay);
  }

  private get canConnect() {
    return (
      !this.isStatus(connected, connecting) && authState.isPlayer && this.isActive && !isReconnectBlocked()
    );
  }

  private get maxRetryInterval() {
    return this.retryIntervals.at(-1) ?? 0;
  }

  private async syncMaintenanceFromPing(): Promise<PingStatus> {
    const host = await resolve(HostManager).getFastestUrl();
    maintenancePoller.beginPolling(host);
    const status = await pingHost(host);
    maintenancePoller.applyPingStatus(status);
    return status;
  }

  private cancelRetry() {
    clearTimeout(this.retryTimer);
    this.retryTimer = undefined;
    runInAction(() => {
      this.nextRetryAt = 0;
    });
  }

  /** The status stays `idle` while no player is signed in. */
  private setStatus(status: ConnectionStatus) {
    runInAction(() => {
      this.status = authState.isPlayer ? status : idle;
    });
  }

  private resetToInitialState() {
    this.cancelRetry();
    connectionPause.isActive = false;
    runInAction(() => {
      this.status = idle;
      this.message = undefined;
      this.retryCount = 0;
      this.lastConnectedAt = 0;
      this.hasRetryDropped = false;
    });
  }
}
