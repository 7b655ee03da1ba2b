import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { logger } from '@/core/logger';
import { ServerClock } from '@/core/server-clock';
import { SECOND_MS } from '@/core/time-units';
import { ErrorNormalizer, parseJsonOrNull } from './error-normalizer';
import { fetchWithTimeout } from './fetch-with-timeout';
import { HostManager } from './host-manager';
import { HttpFailure } from './http-failure';
import { toLogArguments } from './log-arguments';
import type { NetError, NetErrorHandler } from './net-error';
import { decodeWith, type RecordClass, recordMeta, type RecordMeta, toAlias } from './record';
import { type AuthToken, TokenStore } from './token-store';

const TIMEOUT_MS = 10_000;
const JSON_TYPE = 'application/json;charset=utf-8';

interface TokenSource {
  getToken(): Promise<AuthToken | null>;
}

export const emitNetError = ({ code, status }: NetError) => eventBus.emit('error', code, status);

/**
 * Sends requests as JSON over HTTP. Only for requests that must work before the game connects, such as sign-in. All
 * others use `RsocketClient`.
 */
export class HttpClient {
  /** If `tokens` is null, sends the request without an access token. If `errorHandler` is null, throws errors. */
  async request<T extends object>(
    record: object,
    type: RecordClass<T>,
    errorHandler: NetErrorHandler | null = emitNetError,
    tokens: TokenSource | null = resolve(TokenStore),
  ): Promise<T | null> {
    try {
      const token = await tokens?.getToken();
      logger.debug(...toLogArguments(record));
      const response = decodeWith(await this.send(record, token?.accessToken), type);
      logger.debug(...toLogArguments(response));
      return response;
    } catch (failure) {
      const error = ErrorNormalizer.normalize(failure);
      if (!errorHandler) throw error;
      await errorHandler(error);
      return null;
    }
  }

  private async send(record: object, accessToken?: string): Promise<unknown> {
    const meta = recordMeta(record);
    const url = messageUrl(await resolve(HostManager).getApiUrl(), meta);
    const init: RequestInit = {
      method: meta.method,
      headers: {
        'content-type': JSON_TYPE,
        ...(accessToken && { authorization: `Bearer ${accessToken}` }),
      },
      body: meta.method === 'GET' ? undefined : JSON.stringify(toAlias(record)),
    };
    let response;
    const sentAt = Date.now();
    try {
      response = await fetchWithTimeout(TIMEOUT_MS, url, init, async (fetched) => {
        // The header has no milliseconds, so it can be up to a second too early.
        ServerClock.calibrate(Date.parse(fetched.headers.get('date') ?? ''), sentAt - SECOND_MS);
        const text = await fetched.text();
        // A public Wi-Fi can respond with its own login page and status 200. `JSON.parse` then throws, which counts as
        // a network error.
        const body: unknown = fetched.ok ? JSON.parse(text) : parseJsonOrNull(text);
        return { ok: fetched.ok, status: fetched.status, body };
      });
    } catch (error) {
      const { message } = error as Error;
      throw new HttpFailure(message === 'timeout' ? 'timeout' : 'network', message);
    }
    if (response.ok) return response.body;
    throw new HttpFailure(
      'status',
      `Request failed with status code ${response.status}`,
      response.status,
      response.body,
    );
  }
}

export const messageUrl = (base: string, { context, path }: Pick<RecordMeta, 'context' | 'path'>) =>
  [base, context, path]
    .map((part) => part.replace(/^\/+|\/+$/g, ''))
    .filter(Boolean)
    .join('/');
