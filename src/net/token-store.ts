import { jwtDecode } from 'jwt-decode';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { readStored, writeStored } from '@/core/storage';
import { sleep } from '@/core/timing';
import type { AuthProvider } from '@/proto-enums';
import { emitNetError, HttpClient } from './http-client';
import {
  AuthGuestRequest,
  AuthLoginRequest,
  AuthProviderRequest,
  AuthTokenRequest,
  AuthTokenResponse,
} from './messages';
import { isAuthErrorCode, NetError, type NetErrorHandler } from './net-error';

export const AUTH_TOKEN_KEY = 'auth-token';
const CHECK_MS = 3_600_000;
/** Tokens that expire within this time are refreshed before they are used. */
const EXPIRY_MARGIN_SECONDS = 30;
/**
 * If several browser tabs refresh the same token, the server may refuse all but one. The others then wait this long for
 * the new token.
 */
const OTHER_TAB_MS = 1000;

export interface SignOutOptions {
  /**
   * Signing out deletes the stored tokens, which all tabs share. If true, newer tokens from another tab are kept. Set
   * this if the server has refused the tokens of this tab: the user might have signed in again in the other tab.
   */
  keepNewer?: boolean;
}

export class AuthToken {
  constructor(
    /** When the token was received, by the device's clock. */
    readonly createdAt: number,
    readonly accessToken: string,
    /** Lifetime in seconds. */
    readonly expiresIn: number,
    readonly refreshToken: string,
  ) {}

  get isExpired() {
    return this.secondsLeft < EXPIRY_MARGIN_SECONDS;
  }

  get isAccessExpired() {
    return this.secondsLeft <= 0;
  }

  /** 0 if the creation time is in the future: the device's clock was changed, so the token's age is unknown. */
  private get secondsLeft() {
    const age = (Date.now() - this.createdAt) / 1000;
    return age < 0 ? 0 : this.expiresIn - age;
  }

  get userId() {
    try {
      return jwtDecode<{ uid?: unknown }>(this.accessToken).uid;
    } catch {
      return undefined;
    }
  }
}

/**
 * Stores the tokens of the session. If a refresh fails, for example offline, they are kept for a retry. Only a refusal
 * by the server ends the session.
 *
 * All tabs of a browser share the stored tokens. If another tab has signed out or switched users, this tab doesn't
 * overwrite the stored tokens.
 */
export class TokenStore {
  /** The access token can be expired. */
  current = this.readToken();
  /** Whether the browser could store the tokens. Its storage can be full. */
  private isStored = true;
  private signingIn?: Promise<unknown>;
  private refreshing?: { of: AuthToken; result: Promise<AuthToken | null> };

  constructor() {
    setInterval(() => void this.check(), CHECK_MS);
  }

  auth(username: string, password: string, errorHandler: NetErrorHandler = emitNetError) {
    return this.signIn(AuthLoginRequest.create({ username, password }), errorHandler);
  }

  guest(deviceId: string) {
    return this.signIn(AuthGuestRequest.create({ deviceId }));
  }

  async provider(provider: AuthProvider, credential: string) {
    return (await this.signIn(AuthProviderRequest.create({ provider, credential }))) !== null;
  }

  /**
   * Returns a valid token. Null means that the user is signed out, or that an expired token can't be renewed offline.
   * Throws if the server has ended the session.
   */
  async getToken(): Promise<AuthToken | null> {
    while (this.signingIn) await this.signingIn;
    if (this.current?.isExpired) this.adoptRefreshedToken();
    const token = this.current;
    if (!token?.isExpired) return token;
    await this.refresh(token);
    if (this.current !== token) return this.current;
    return token.isAccessExpired ? null : token;
  }

  /** Concurrent calls share one request. */
  refresh(token: AuthToken): Promise<AuthToken | null> {
    if (this.refreshing?.of !== token) {
      const run = { of: token, result: this.runRefresh(token) };
      this.refreshing = run;
      const clear = () => {
        if (this.refreshing === run) this.refreshing = undefined;
      };
      run.result.then(clear, clear);
    }
    return this.refreshing.result;
  }

  /** Resolves when no refresh is running. If the page reloaded earlier, the new token would be lost. */
  async untilRefreshed() {
    await this.refreshing?.result.catch(() => null);
  }

  private async runRefresh(token: AuthToken) {
    const { refreshToken } = token;
    const newToken = await this.requestAuthToken(AuthTokenRequest.create({ refreshToken }), async (error) => {
      if (!isAuthErrorCode(error.code)) return;
      await sleep(OTHER_TAB_MS);
      if (this.current !== token || this.adoptRefreshedToken()) return;
      await eventBus.emit('error', error.code, error.status, error.message);
      throw new NetError('BAD_REFRESH_TOKEN', error.status, error.message);
    });
    // During the request, the user might have signed out or switched accounts.
    if (!newToken || this.current !== token) return null;
    if (this.readOwnToken() || (!this.isStored && !this.readToken())) this.saveToken(newToken);
    else this.current = newToken;
    return newToken;
  }

  private readOwnToken() {
    const stored = this.readToken();
    return stored && stored.userId === this.current?.userId ? stored : null;
  }

  /**
   * Uses the tokens that another tab has refreshed, even if these have expired, too: the server might only accept the
   * newest refresh token.
   */
  private adoptRefreshedToken() {
    const { current } = this;
    const stored = this.readOwnToken();
    if (!current || !stored || stored.accessToken === current.accessToken) return false;
    if (stored.isExpired && stored.createdAt <= current.createdAt) return false;
    this.current = stored;
    return true;
  }

  private async signIn(record: object, errorHandler?: NetErrorHandler) {
    const run = this.requestAuthToken(record, errorHandler);
    const settled = run.then(
      (token) => (token ? this.saveToken(token) : undefined),
      () => {},
    );
    this.signingIn = settled;
    try {
      await settled;
      return await run;
    } finally {
      if (this.signingIn === settled) this.signingIn = undefined;
    }
  }

  async requestAuthToken(record: object, errorHandler: NetErrorHandler = emitNetError) {
    const response = await resolve(HttpClient).request(record, AuthTokenResponse, errorHandler, null);
    if (!response?.accessToken) return null;
    return new AuthToken(
      Date.now(),
      response.accessToken,
      response.expiresIn ?? 0,
      response.refreshToken ?? '',
    );
  }

  readToken(): AuthToken | null {
    const stored = readStored(AUTH_TOKEN_KEY) as AuthToken | null;
    if (!stored?.accessToken) return null;
    const { createdAt, accessToken, expiresIn, refreshToken } = stored;
    return new AuthToken(createdAt || Date.now(), accessToken, expiresIn, refreshToken);
  }

  /** If the browser can't store the tokens, the session ends when the page closes. */
  saveToken(token: AuthToken) {
    this.current = token;
    this.isStored = writeStored(AUTH_TOKEN_KEY, token);
  }

  deleteToken({ keepNewer = false }: SignOutOptions = {}) {
    const stored = this.readOwnToken();
    if (stored && (!keepNewer || stored.accessToken === this.current?.accessToken))
      writeStored(AUTH_TOKEN_KEY, null);
    this.current = null;
  }

  private async check() {
    this.current ??= this.readToken();
    // Errors have already been reported. The next request tries again.
    await this.getToken().catch(() => null);
  }
}
