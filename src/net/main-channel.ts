import { resolve } from '@/core/container';
import { ConnectionStatus, eventBus } from '@/core/event-bus';
import { logger } from '@/core/logger';
import { storesReady } from '@/core/store-tiers';
import { withTimeout } from '@/core/timing';
import { ErrorCode } from '@/proto-enums';
import { cborCodecFactory } from './cbor';
import { ErrorNormalizer } from './error-normalizer';
import { AuthConnectRequest } from './messages';
import { isAuthErrorCode, NetError } from './net-error';
import { type GameSocket, openSocket } from './rsocket';
import { type AuthToken, TokenStore } from './token-store';
import { runningVersions } from './update-manager-api';

const CONNECT_TIMEOUT_MS = 15_000;

const hasOwnDialog = (code: ErrorCode) =>
  code === ErrorCode.APP_VERSION_REQUIRES_UPDATE || code === ErrorCode.SERVER_FULL;

/** Whether the server has closed the channel because the user must sign in again. Reconnecting wouldn't help. */
const requiresSignIn = (code: ErrorCode) =>
  isAuthErrorCode(code) ||
  // Only at the start: later, the player has already been connected to this node, so it may accept them again.
  (code === ErrorCode.NODE_NOT_MATCH && !storesReady());

interface Owner {
  /** Called when the channel has failed or closed. */
  onClose(channel: MainChannel): void;
  /** Called when the server has closed the channel because the user must sign in again. */
  onAuthError(error: NetError): unknown;
}

let count = 0;

/**
 * One attempt to open the main channel, and the resulting connection. `close` also cancels a pending attempt: `opened`
 * then resolves to null, and no more events are emitted.
 */
export class MainChannel {
  readonly id = `connection-${++count}`;
  readonly opened: Promise<GameSocket | null>;
  socket?: GameSocket;
  private token?: AuthToken;
  private closed = false;
  private abort?: () => void;

  constructor(
    private readonly url: string,
    private readonly owner: Owner,
  ) {
    this.opened = this.open();
  }

  /**
   * True if the token has expired since the connection opened. If the server then refuses it, the user stays signed in:
   * the next connection uses a new token.
   */
  get isTokenExpired() {
    return !!this.token?.isExpired;
  }

  close(reason?: Error) {
    if (this.closed) return;
    this.closed = true;
    this.abort?.();
    this.socket?.close(reason);
  }

  private async open(): Promise<GameSocket | null> {
    try {
      const accessToken = await this.accessToken();
      const setup = AuthConnectRequest.create(await runningVersions());
      if (this.closed) return null;
      await eventBus.emit('connection', ConnectionStatus.connecting);
      if (this.closed) return null;
      const socket = await withTimeout(CONNECT_TIMEOUT_MS, () => this.connect(accessToken, setup));
      if (this.closed) {
        socket.close();
        return null;
      }
      if (!socket.connected) throw new Error('The socket closed as soon as it had opened');
      this.socket = socket;
    } catch (failure) {
      if (this.closed) return null;
      this.close();
      this.owner.onClose(this);
      throw await this.announceFailure(failure);
    }
    logger.info(`[CONNECTED] ${this.url}`);
    await eventBus.emit('connection', ConnectionStatus.connected);
    return this.socket;
  }

  private async accessToken() {
    const tokens = resolve(TokenStore);
    const token = await tokens.getToken();
    if (token && !token.isExpired) {
      this.token = token;
      return token.accessToken;
    }
    const isSignedOut = !tokens.current;
    throw new NetError(isSignedOut ? 'BAD_REFRESH_TOKEN' : 'CONNECT_FAILED');
  }

  private async connect(accessToken: string, setup: AuthConnectRequest) {
    const { opened, abort } = openSocket({
      url: this.url,
      accessToken,
      keepAliveMs: 25_000,
      lifetimeMs: 120_000,
      setupRoute: AuthConnectRequest.PATH,
      setupData: cborCodecFactory.createCodec(null).encode(setup),
      onPush: (route, data) => void eventBus.emit('request', route, data, this.id),
      onClose: (error) => this.handleClose(error),
    });
    this.abort = abort;
    return opened;
  }

  private async announceFailure(failure: unknown) {
    const error = ErrorNormalizer.normalize(failure);
    const { code } = error;
    await eventBus.emit(
      'connection',
      hasOwnDialog(code) ? ConnectionStatus.disconnected : ConnectionStatus.error,
    );
    return hasOwnDialog(code) || isAuthErrorCode(code) ? error : new NetError('CONNECT_FAILED');
  }

  private handleClose(failure?: Error) {
    // The connection closed before it was ready: `open` handles that.
    if (!this.socket) return;
    logger.info(`[CLOSED] ${this.url}${failure?.message ? `, error: ${failure.message}` : ''}`);
    this.owner.onClose(this);
    const error = failure && ErrorNormalizer.normalize(failure);
    const message = error && hasOwnDialog(error.code) ? undefined : (failure?.message ?? '');
    void eventBus.emit('connection', ConnectionStatus.disconnected, message);
    if (error && requiresSignIn(error.code) && !this.isTokenExpired) this.owner.onAuthError(error);
  }
}
