import { reaction, runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { ConnectionStatus, eventBus, LAST_ORDER } from '@/core/event-bus';
import { observed } from '@/core/observed';
import { onAppActiveChange } from '@/platform/app-state';
import { authState } from './auth-state';
import { HostManager } from './host-manager';
import { maintenancePoller } from './maintenance-poller';
import { isAuthErrorCode } from './net-error';
import { pingHost, type PingStatus } from './ping';
import { betweenAttempts, isReconnectBlocked } from './reconnect-block';
import { RsocketClient } from './rsocket-client';
import { Session } from './session';

const LONG_BACKGROUND_MS = 30_000;
/** A connection that stood this long was sound, so the next loss starts the schedule anew. Others count as attempts. */
const SOUND_AFTER_MS = 3000;
const TICK_MS = 1000;
/** No busy page misses its ticks for so long. */
const SLEPT_AFTER_MS = 15_000;
const RETRY_INTERVALS = [0, 3000, 5000];

const { idle, connecting, connected, disconnected } = ConnectionStatus;

/** The state of the main channel for the screens; brings the channel back after it drops. */
export class ConnectionManager {
  status: ConnectionStatus = idle;
  message?: string;
  retryCount = 0;
  nextRetryAt = 0;
  currentTime = Date.now();
  private isActive = true;
  private lastConnectedAt = 0;
  /** The last two connections were closed as soon as they had opened. One alone is a hiccup. */
  private refused = false;
  private inactiveSince = 0;
  private retryTimer?: ReturnType<typeof setTimeout>;
  private readonly disposers: (() => void)[];

  constructor(private readonly retryIntervals: readonly number[] = RETRY_INTERVALS) {
    observed(this, 'status', 'message', 'retryCount', 'nextRetryAt', 'currentTime');
    const ticker = setInterval(() => this.tick(), TICK_MS);
    const online = () => this.recover(0);
    globalThis.window?.addEventListener('online', online);
    this.disposers = [
      () => clearInterval(ticker),
      () => globalThis.window?.removeEventListener('online', online),
      eventBus.on(
        'connection',
        (status, message) => this.handleConnectionChange(status, message),
        LAST_ORDER,
      ),
      // First of all: a page that is still open would load anew what the others forget.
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

  /** Open, and not only until the server refuses this one too. */
  get sound() {
    return this.connected && (!this.refused || this.currentTime - this.lastConnectedAt >= SOUND_AFTER_MS);
  }

  /** Whole seconds until the next try. */
  get retryCountdown() {
    if (!this.nextRetryAt || this.connected) return 0;
    const left = Math.min(this.maxRetryInterval, this.nextRetryAt - this.currentTime);
    return Math.max(0, Math.ceil(left / 1000));
  }

  isStatus(...statuses: ConnectionStatus[]) {
    return statuses.includes(this.status);
  }

  async reconnect(): Promise<void> {
    if (!this.mayConnect) return;
    this.setStatus(connecting);
    if ((await this.syncMaintenanceFromPing()) === 'maintenance') return this.handleDrop(disconnected);
    betweenAttempts.wait = false;
    const socket = await resolve(RsocketClient).connect(async ({ code }) => {
      if (isAuthErrorCode(code)) await resolve(Session).logout();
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

  /** After the device has slept or changed its network. `away`: milliseconds in the background. */
  private recover(away: number) {
    // The first connection of a session is made elsewhere, when the game has loaded.
    if (this.isStatus(idle)) return;
    if (!this.connected) void this.triggerImmediateReconnect();
    else if (away >= LONG_BACKGROUND_MS) this.reconnectAfterLongBackground();
    else resolve(RsocketClient).check();
  }

  private tick() {
    const now = Date.now();
    // A computer may sleep with the page in front, or somebody has set its clock.
    const slept = this.isActive && now - this.currentTime > SLEPT_AFTER_MS;
    runInAction(() => (this.currentTime = now));
    if (slept) this.recover(0);
  }

  /** The system may have cut the socket without a word, so it is not trusted any more. */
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
      const stood = this.connected && Date.now() - this.lastConnectedAt >= SOUND_AFTER_MS;
      if (this.connected) this.refused = !stood && this.retryCount > 0;
      if (stood) runInAction(() => (this.retryCount = 0));
      // The first new attempt follows at once, unless the app is in the background.
      betweenAttempts.wait = !stood && (this.retryCount > 0 || !this.isActive);
      this.handleDrop(status);
    }
  }

  private handleDrop(status: ConnectionStatus) {
    this.setStatus(status);
    this.scheduleReconnect();
  }

  private scheduleReconnect() {
    if (this.retryTimer !== undefined || !this.mayConnect) return;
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

  private get mayConnect() {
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

  /** Only players have a channel; for everybody else the state stays idle. */
  private setStatus(status: ConnectionStatus) {
    runInAction(() => {
      this.status = authState.isPlayer ? status : idle;
    });
  }

  private resetToInitialState() {
    this.cancelRetry();
    betweenAttempts.wait = false;
    runInAction(() => {
      this.status = idle;
      this.message = undefined;
      this.retryCount = 0;
      this.lastConnectedAt = 0;
      this.refused = false;
    });
  }
}
