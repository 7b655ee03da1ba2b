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
/** A token this close to its end is refreshed before it is used. */
const MARGIN_SECONDS = 30;
/** Tabs that wake together refresh the same pair. All but one may be refused, before that one has stored its answer. */
const RENEWAL_MS = 1000;

export class AuthToken {
  constructor(
    /** When the token came; its life counts from here. */
    readonly createdAt: number,
    readonly accessToken: string,
    /** Seconds. */
    readonly expiresIn: number,
    readonly refreshToken: string,
  ) {}

  get isExpired() {
    return this.secondsLeft < MARGIN_SECONDS;
  }

  get isAccessExpired() {
    return this.secondsLeft <= 0;
  }

  /** None for a token of the future: the clock has been put back, and nobody knows how old the token is. */
  private get secondsLeft() {
    const age = (Date.now() - this.createdAt) / 1000;
    return age < 0 ? 0 : this.expiresIn - age;
  }

  /** Nobody's, when it can't be read. */
  get userId() {
    try {
      return jwtDecode<{ uid?: unknown }>(this.accessToken).uid;
    } catch {
      return undefined;
    }
  }
}

/**
 * Keeps the session's pair of tokens. Only a refusal by the server ends a session: when a refresh fails
 * for any other reason, as on a phone that wakes before its network does, the pair stays for the next try.
 *
 * All tabs of a browser store their pair at the same place. What another user has stored there since stays, and
 * who has signed out in another tab is not signed in again.
 */
export class TokenStore {
  /** The session's pair, whether or not its access token can be used just now. */
  token = this.readToken();
  /** False when the browser had no room for it. */
  private kept = true;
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

  /** A token that the server will take, or null; fails only when the server has ended the session. */
  async getToken(): Promise<AuthToken | null> {
    while (this.signingIn) await this.signingIn;
    if (this.token?.isExpired) this.takeRenewed();
    const { token } = this;
    if (!token?.isExpired) return token;
    await this.refresh(token);
    if (this.token !== token) return this.token;
    return token.isAccessExpired ? null : token;
  }

  /** All callers that ask while a refresh runs share it. */
  refresh(token: AuthToken): Promise<AuthToken | null> {
    if (this.refreshing?.of !== token) {
      const run = { of: token, result: this.runRefresh(token) };
      this.refreshing = run;
      const forget = () => {
        if (this.refreshing === run) this.refreshing = undefined;
      };
      run.result.then(forget, forget);
    }
    return this.refreshing.result;
  }

  private async runRefresh(token: AuthToken) {
    const { refreshToken } = token;
    const fresh = await this.requestAuthToken(AuthTokenRequest.create({ refreshToken }), async (error) => {
      if (!isAuthErrorCode(error.code)) return;
      await sleep(RENEWAL_MS);
      if (this.token !== token || this.takeRenewed()) return;
      await eventBus.emit('error', error.code, error.status, error.message);
      throw new NetError('BAD_REFRESH_TOKEN', error.status, error.message);
    });
    // Meanwhile the user may have signed out, or in with another account.
    if (!fresh || this.token !== token) return null;
    if (this.storedToken() || (!this.kept && !this.readToken())) this.saveToken(fresh);
    else this.token = fresh;
    return fresh;
  }

  /** The stored pair, if it is this user's. */
  private storedToken() {
    const stored = this.readToken();
    return stored && stored.userId === this.token?.userId ? stored : null;
  }

  /** Takes the pair that another tab has renewed: the server may accept the old one no more. */
  private takeRenewed() {
    const stored = this.storedToken();
    if (!stored || stored.isExpired || stored.accessToken === this.token?.accessToken) return false;
    this.token = stored;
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

  /** Where the browser keeps nothing, the session lasts as long as the page. */
  saveToken(token: AuthToken) {
    this.token = token;
    this.kept = writeStored(AUTH_TOKEN_KEY, token);
  }

  deleteToken() {
    if (this.storedToken()) writeStored(AUTH_TOKEN_KEY, null);
    this.token = null;
  }

  private async check() {
    this.token ??= this.readToken();
    // A failure has been reported where it matters; the next caller asks again.
    await this.getToken().catch(() => null);
  }
}
