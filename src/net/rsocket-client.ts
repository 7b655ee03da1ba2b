import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { logger } from '@/core/logger';
import { registerRequestClient } from '@/core/requests';
import { ErrorCode } from '@/proto-enums';
import { cborCodecFactory } from './cbor';
import { ErrorNormalizer } from './error-normalizer';
import { HostManager } from './host-manager';
import { loggable } from './loggable';
import { MainChannel } from './main-channel';
import { NetError, type NetErrorHandler, SIGNS_OUT } from './net-error';
import { betweenAttempts, isReconnectBlocked } from './reconnect-block';
import { type RecordClass, recordMeta } from './record';
import type { GameSocket } from './rsocket';
import { Session } from './session';

const REQUEST_TIMEOUT_MS = 10_000;

const CLOSES_CHANNEL: ReadonlySet<ErrorCode> = new Set([ErrorCode.ALREADY_CLOSED, ErrorCode.REQUEST_TIMEOUT]);

export interface RequestOptions {
  /** Milliseconds; 10 seconds when absent or 0. */
  timeout?: number;
  /** Takes the failure instead of the default handler; null reports nothing. */
  errorHandler?: NetErrorHandler | null;
  /** Hears of the failure of a request that was sent, before the handler does; and whether the server answered. */
  onFailure?: (error: NetError, answered: boolean) => void;
}

/** Where a call stood when it began: its failure concerns nothing that came later. */
interface Origin {
  session: number;
  channel?: MainChannel;
  onFailure?: (error: NetError) => void;
}

/**
 * Everything that the signed-in game asks of the server. A failure is reported once and gives null, so
 * callers only look at what they got.
 */
export class RsocketClient {
  /** The one connection, open or being opened. An attempt that is no longer this one has been overtaken. */
  private channel?: MainChannel;
  private errorHandler: NetErrorHandler | null = null;
  private loggingOut = false;
  /** Counts sign-outs. */
  private session = 0;
  private readonly channelOf = new WeakMap<NetError, MainChannel>();
  /** The session that a refusal is ending just now. */
  private ending = -1;

  /** Names the live connection; empty without one. */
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
      if (betweenAttempts.wait) throw new NetError('CONNECT_FAILED');
    }
    this.channel ??= new MainChannel(url, {
      release: (channel) => {
        if (this.channel === channel) this.channel = undefined;
      },
      refused: (error) => this.endSession(error, session),
    });
    return this.channel.opened;
  }

  /** Replaces a connection that may have died without a sign. */
  check() {
    if (this.connectorId) this.channel!.socket!.check();
  }

  /** An attempt under way is given up as well. */
  disconnect() {
    const { channel } = this;
    this.channel = undefined;
    channel?.close();
  }

  async request<T extends object>(
    record: object,
    type: RecordClass<T> | null,
    { timeout, errorHandler, onFailure }: RequestOptions = {},
  ): Promise<T | null> {
    const { session } = this;
    const socket = await this.connect(errorHandler);
    if (!socket?.connected) return null;
    const { channel } = this;
    try {
      logger.debug(...loggable(record));
      const codec = cborCodecFactory.createCodec(type);
      const data = await socket.exchange(
        recordMeta(record).path,
        codec.encode(record),
        timeout || REQUEST_TIMEOUT_MS,
      );
      if (!data) return null;
      const response = codec.decode(data) as T;
      logger.debug(...loggable(response));
      return response;
    } catch (error) {
      await this.handleError(error, errorHandler, {
        session,
        channel,
        onFailure: (failure) =>
          onFailure?.(failure, socket.connected && failure.code !== ErrorCode.REQUEST_TIMEOUT),
      });
      return null;
    }
  }

  /** Sends a record that gets no answer. */
  async send(record: object): Promise<void> {
    const socket = await this.connect();
    if (!socket?.connected) return;
    try {
      logger.debug(...loggable(record));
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

  /** Takes the failures of every call that has no handler of its own. */
  setErrorHandler(handler: NetErrorHandler | null) {
    this.errorHandler = handler;
  }

  private async handleError(failure: unknown, handler: NetErrorHandler | null | undefined, from: Origin) {
    if (handler === null || this.loggingOut || from.session !== this.session) return;
    const error = ErrorNormalizer.normalize(failure);
    if (from.channel) this.channelOf.set(error, from.channel);
    from.onFailure?.(error);
    await (handler ?? this.errorHandler ?? this.defaultErrorHandler)(error);
  }

  /** Handlers of a single call pass on to this what they don't know. */
  readonly defaultErrorHandler = async (error: NetError): Promise<void> => {
    const { code, status, message } = error;
    const { session } = this;
    const signsOut = SIGNS_OUT.has(code);
    // One refusal often fails several calls at once; the user hears of it once.
    if (signsOut && this.ending === session) return;
    if (signsOut) this.ending = session;
    if (!this.loggingOut || !CLOSES_CHANNEL.has(code)) await eventBus.emit('error', code, status, message);
    // A listener may have ended the session already, and the next one may have begun.
    if (session !== this.session) return;
    if (signsOut) await resolve(Session).logout();
    else if (CLOSES_CHANNEL.has(code) && this.isStillOpen(error)) this.disconnect();
  };

  /** The server does not know the user any more, so no later connection would fare better. */
  private async endSession(error: NetError, session: number) {
    if (session !== this.session) return;
    await this.defaultErrorHandler(error);
    if (session === this.session) await resolve(Session).logout();
  }

  /** The failed call's own channel may have been replaced by now, and the new one is sound. */
  private isStillOpen(error: NetError) {
    return (this.channelOf.get(error) ?? this.channel) === this.channel;
  }
}

registerRequestClient((...args) => resolve(RsocketClient).request(...args));
