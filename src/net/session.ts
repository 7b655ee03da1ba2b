import { resolve } from '@/core/container';
import { eventBus, ROOT_NAV_OPTIONS } from '@/core/event-bus';
import { logger } from '@/core/logger';
import { isGamePath, ROUTES } from '@/core/routes';
import { authState } from './auth-state';
import { HostManager } from './host-manager';
import { RsocketClient } from './rsocket-client';
import { serverFullState } from './server-full';
import { type SignOutOptions, TokenStore } from './token-store';

export class Session {
  private ending?: Promise<void>;

  async login() {
    await this.ending;
    authState.dispose();
    await authState.initialize();
    if (authState.nodeId) resolve(HostManager).setNodeId(authState.nodeId);
  }

  /** Several requests can fail at the same time and call this. These calls share one sign-out. */
  logout(options?: SignOutOptions): Promise<void> {
    this.ending ??= this.end(options).finally(() => {
      this.ending = undefined;
    });
    return this.ending;
  }

  private async end(options?: SignOutOptions) {
    const client = resolve(RsocketClient);
    // Ignore errors from now on: closing the connection makes running requests fail.
    client.beginLogout();
    try {
      // Disconnect before the `signOut` event clears the stores. Otherwise, a late response could fill them again.
      client.disconnect();
      resolve(TokenStore).deleteToken(options);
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
