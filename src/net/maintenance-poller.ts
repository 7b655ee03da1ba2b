/*
 * Repeats a ping while the server is in maintenance, and stops once a ping gives `ok`. Each status
 * goes through `applyPingStatus` to `setActive`, which starts or stops the timer.
 */
import { runInAction } from 'mobx';
import { makeFieldsObservable } from '@/core/observable-fields';
import { pingHost, type PingStatus } from './ping';

export const MAINTENANCE_POLL_MS = 10_000;

/** During maintenance, pings the server every ten seconds until it is available again. */
export class MaintenancePoller {
  active = false;
  private host?: string;
  private timer?: ReturnType<typeof setInterval>;

  constructor() {
    makeFieldsObservable(this, 'active');
  }

  setActive(active: boolean) {
    if (active === this.active) return;
    runInAction(() => {
      this.active = active;
    });
    if (active) this.start();
    else this.stop();
  }

  applyPingStatus(status: PingStatus) {
    // An unreachable server proves neither state, so polling continues if it was active and
    // doesn't start otherwise.
    if (status !== 'unreachable') this.setActive(status === 'maintenance');
  }

  beginPolling(host: string) {
    this.host = host;
    if (this.active) this.start();
  }

  dispose() {
    this.stop();
    this.host = undefined;
  }

  private start() {
    // `setActive` and `beginPolling` can come in either order: the later one starts the timer. A
    // running timer picks up a new host at its next poll.
    if (this.timer || !this.host) return;
    this.timer = setInterval(() => void this.poll(), MAINTENANCE_POLL_MS);
    void this.poll();
  }

  private async poll() {
    if (this.host) this.applyPingStatus(await pingHost(this.host));
  }

  private stop() {
    clearInterval(this.timer);
    this.timer = undefined;
  }
}

export const maintenancePoller = new MaintenancePoller();
