import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { logger } from '@/core/logger';
import { registerRequestClient } from '@/core/requests';
import { storesReady } from '@/core/store-tiers';
import { ErrorCode } from '@/proto-enums';
import { cborCodecFactory } from './cbor';
import { ErrorNormalizer } from './error-normalizer';
import { HostManager } from './host-manager';
import { toLogArguments } from './log-arguments';
import { MainChannel } from './main-channel';
import { NetError, type NetErrorHandler, SIGN_OUT_CODES } from './net-error';
import { connectionPause, isReconnectBlocked } from './reconnect-block';
import { type RecordClass, recordMeta } from './record';
import type { GameSocket } from './rsocket';
import { Session } from './session';

const CHANGE_TIMEOUT_MS = 10_000;
/** Longer, because the server can be slow, and repeated loads would slow it down even more. */
const LOAD_TIMEOUT_MS = 30_000;
/**
 * For loads during the start. The start fails if a store takes longer than 15 seconds, so optional loads must fail
 * earlier: the game then starts without their data.
 */
const START_LOAD_TIMEOUT_MS = 13_000;

function defaultTimeout(isChange?: boolean) {
  if (isChange) return CHANGE_TIMEOUT_MS;
  return storesReady() ? LOAD_TIMEOUT_MS : START_LOAD_TIMEOUT_MS;
}

const CLOSE_CHANNEL_CODES: ReadonlySet<ErrorCode> = new Set([
  ErrorCode.ALREADY_CLOSED,
  ErrorCode.REQUEST_TIMEOUT,
]);

export interface RequestOptions {
  /** In milliseconds. If 0 or undefined: 10 seconds for changes, 30 seconds for loads, or 13 during the start. */
  timeout?: number;
  /** Whether a response without data counts as an empty record. Default: it returns null, like a failed request. */
  allowEmpty?: boolean;
  /** Replaces the default error handler. Null ignores errors. */
  errorHandler?: NetErrorHandler | null;
  /**
   * Whether the request changes something on the server. If its response is lost, the client reconnects, so that all
   * stores reload.
   */
  isChange?: boolean;
  /** Called before the error handler if a request fails after it was sent. `hasResponse`: whether the server responded. */
  onFailure?: (error: NetError, hasResponse: boolean) => void;
}

/**
 * The session and channel in which a request was sent. If it fails, newer sessions and channels must not be affected.
 */
interface Origin {
  session: number;
  channel?: MainChannel;
  isChange?: boolean;
  onFailure?: (error: NetError) => void;
}

/**
 * Sends the requests of signed-in players. Failed requests are reported once and return null, so callers only check the
 * result.
 */
export class RsocketClient {
  /** The current connection. It might still be opening. */
  private channel?: MainChannel;
  private errorHandler: NetErrorHandler | null = null;
  private loggingOut = false;
  /** Number of the current session. Each sign-out increases it. Errors of earlier sessions are ignored. */
  private session = 0;
  private readonly origins = new WeakMap<NetError, Origin>();
  /** The last session that ended because of an error. */
  private endedSession = -1;

  /** Id of the open connection, or an empty string. */
  get connectorId() {
    return this.channel?.socket?.connected ? this.channel.id : '';
  }

  async connect(errorHandler?: NetErrorHandler | null): Promise<GameSocket | null> {
    const { session } = this;
    if (this.loggingOut) return null;
    try {
      const url = await resolve(HostManager).getWsUrl();
      if (session !== this.session) return null;
      return await this.open(url);
    } catch (error) {
      await this.handleError(error, errorHandler, { session });
      return null;
    }
  }

  private open(url: string) {
    const { session } = this;
    if (!this.channel) {
      if (isReconnectBlocked()) return null;
      if (connectionPause.isActive) throw new NetError('CONNECT_FAILED');
    }
    this.channel ??= new MainChannel(url, {
      onClose: (channel) => {
        if (this.channel === channel) this.channel = undefined;
      },
      onAuthError: (error) => this.endSession(error, session),
    });
    return this.channel.opened;
  }

  /** Closes the connection if the server no longer responds. */
  check() {
    if (this.connectorId) this.channel!.socket!.check();
  }

  /** Also cancels a pending connection attempt. Running requests fail with `reason`. */
  disconnect(reason?: Error) {
    const { channel } = this;
    this.channel = undefined;
    channel?.close(reason);
  }

  async request<T extends object>(
    record: object,
    type: RecordClass<T> | null,
    { timeout, allowEmpty, errorHandler, isChange, onFailure }: RequestOptions = {},
  ): Promise<T | null> {
    const { session } = this;
    const socket = await this.connect(errorHandler);
    if (!socket?.connected) return null;
    const { channel } = this;
    try {
      logger.debug(...toLogArguments(record));
      const codec = cborCodecFactory.createCodec(type);
      const data = await socket.request(
        recordMeta(record).path,
        codec.encode(record),
        timeout || defaultTimeout(isChange),
      );
      if (!data) return type && allowEmpty ? type.create() : null;
      const response = codec.decode(data) as T;
      logger.debug(...toLogArguments(response));
      return response;
    } catch (error) {
      await this.handleError(error, errorHandler, {
        session,
        channel,
        isChange,
        onFailure: (failure) =>
          onFailure?.(failure, socket.connected && failure.code !== ErrorCode.REQUEST_TIMEOUT),
      });
      return null;
    }
  }

  /** Sends a message that has no response. */
  async send(record: object): Promise<void> {
    const socket = await this.connect();
    if (!socket?.connected) return;
    try {
      logger.debug(...toLogArguments(record));
      await socket.send(recordMeta(record).path, cborCodecFactory.createCodec(null).encode(record));
    } catch (error) {
      if (!this.loggingOut) logger.error(error);
    }
  }

  beginLogout() {
    this.loggingOut = true;
    this.session++;
  }

  endLogout() {
    this.loggingOut = false;
  }

  /** Sets the handler for the errors of requests that have no handler themselves. */
  setErrorHandler(handler: NetErrorHandler | null) {
    this.errorHandler = handler;
  }

  private async handleError(failure: unknown, handler: NetErrorHandler | null | undefined, from: Origin) {
    if (handler === null || this.loggingOut || from.session !== this.session) return;
    let error = ErrorNormalizer.normalize(failure);
    // Reconnect instead of signing the user out.
    if (SIGN_OUT_CODES.has(error.code) && from.channel?.isTokenExpired)
      error = new NetError('ALREADY_CLOSED');
    this.origins.set(error, from);
    from.onFailure?.(error);
    await (handler ? handler(error) : this.handleUnexpectedError(error));
  }

  /** Handles an error like those of requests without a handler. During the start, a failed load then throws. */
  handleUnexpectedError(error: NetError) {
    return (this.errorHandler ?? this.defaultErrorHandler)(error);
  }

  /**
   * Shows the error, and signs the user out if necessary. Error handlers of single requests pass unexpected errors on
   * to this one.
   */
  readonly defaultErrorHandler = async (error: NetError): Promise<void> => {
    const { code, status, message } = error;
    const { session } = this;
    const signsOut = SIGN_OUT_CODES.has(code);
    // An invalid token often fails several requests at once, but the player should see only one message.
    if (signsOut && this.endedSession === session) return;
    if (signsOut) this.endedSession = session;
    if (!this.loggingOut || !CLOSE_CHANNEL_CODES.has(code))
      await eventBus.emit('error', code, status, message);
    // A listener might have ended the session, and the user might have signed in again.
    if (session !== this.session) return;
    if (signsOut) await resolve(Session).logout({ keepNewer: true });
    else if (CLOSE_CHANNEL_CODES.has(code)) this.closeAfterError(error);
  };

  /** Called when the server has rejected the user, so reconnecting wouldn't help. */
  private async endSession(error: NetError, session: number) {
    if (session !== this.session) return;
    await this.defaultErrorHandler(error);
    if (session === this.session) await resolve(Session).logout({ keepNewer: true });
  }

  private closeAfterError(error: NetError) {
    const { channel = this.channel, isChange } = this.origins.get(error) ?? {};
    // An error of an earlier channel must not close the current one.
    if (channel !== this.channel) return;
    // If a load takes too long, but the connection is alive, the server is slow. All loads are repeated after a
    // reconnection, so the client would reconnect forever.
    if (error.code === ErrorCode.REQUEST_TIMEOUT && !isChange) return;
    // The server might still execute the other running requests, so they count as timed out, too.
    this.disconnect(new Error('timeout'));
  }
}

registerRequestClient((...args) => resolve(RsocketClient).request(...args));
