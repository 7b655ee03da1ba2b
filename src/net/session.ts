import { resolve } from '@/core/container';
import { eventBus, ROOT_NAV_OPTIONS } from '@/core/event-bus';
import { logger } from '@/core/logger';
import { isGamePath, ROUTES } from '@/core/routes';
import { authState } from './auth-state';
import { HostManager } from './host-manager';
import { RsocketClient } from './rsocket-client';
import { serverFullState } from './server-full';
import { TokenStore } from './token-store';

/** Turns a fresh token into a running session, and ends one cleanly. */
export class Session {
  private ending?: Promise<void>;

  async login() {
    await this.ending;
    authState.dispose();
    await authState.initialize();
    if (authState.nodeId) resolve(HostManager).setNodeId(authState.nodeId);
  }

  /** One failure is often met at several places, each of which signs out; they share one run. */
  logout(): Promise<void> {
    this.ending ??= this.end().finally(() => {
      this.ending = undefined;
    });
    return this.ending;
  }

  /**
   * The order matters: failures stop being reported, the channel closes, then the stores that it served are
   * emptied.
   */
  private async end() {
    const client = resolve(RsocketClient);
    client.beginLogout();
    try {
      client.disconnect();
      resolve(TokenStore).deleteToken();
      await eventBus.emit('signOut');
      authState.dispose();
      serverFullState.clear();
    } catch (error) {
      logger.error(error);
    } finally {
      client.endLogout();
      navigateToLogin();
    }
  }
}

export const navigateToLogin = () => void eventBus.emit('navigateTo', ROUTES.PAGE_LOGIN, ROOT_NAV_OPTIONS);

export function redirectToLoginIfUnauthed() {
  if (!authState.isAuthed && isGamePath(location.pathname)) navigateToLogin();
}
