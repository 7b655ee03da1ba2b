import { jwtDecode } from 'jwt-decode';
import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { makeFieldsObservable } from '@/core/observable-fields';
import { isAuthErrorCode, isNetError } from './net-error';
import { Session } from './session';
import { type AuthToken, TokenStore } from './token-store';

interface Claims {
  /** Id of the server node that stores this user. */
  nid?: number;
  uid?: unknown;
  pid?: unknown;
  rls?: string[];
}

const NONE: ReadonlySet<string> = new Set();
const ROLE_PREFIX = 'ROLE_';

/** The signed-in user, read from the access token. */
export class AuthState {
  nodeId = 0;
  userId = '';
  playerId = '';
  roles = NONE;
  authorities = NONE;
  initPerformedLogout = false;

  constructor() {
    makeFieldsObservable(this, 'nodeId', 'userId', 'playerId', 'roles', 'authorities');
  }

  get isAuthed() {
    return this.userId !== '';
  }

  /** False until the user has created a player. */
  get isPlayer() {
    return this.hasRole('player');
  }

  hasRole(name: string) {
    return this.roles.has(name);
  }

  hasAuthority(name: string) {
    return this.authorities.has(name);
  }

  async initialize() {
    this.initPerformedLogout = false;
    const tokens = resolve(TokenStore);
    try {
      await tokens.getToken();
      // Offline, the token might have expired, but it still identifies the user.
      if (tokens.current) this.apply(tokens.current, tokens);
    } catch (error) {
      logger.warn('auth token initialization failed', error);
      if (isNetError(error) && isAuthErrorCode(error.code)) {
        this.initPerformedLogout = true;
        await resolve(Session).logout({ keepNewer: true });
      }
    }
    return () => this.dispose();
  }

  /** Reads the user from the token. Deletes the token if it can't be decoded: a retry wouldn't help. */
  private apply(token: AuthToken, tokens: TokenStore) {
    try {
      this.update(token);
    } catch (error) {
      logger.warn('auth token initialization failed', error);
      this.dispose();
      tokens.deleteToken({ keepNewer: true });
    }
  }

  update({ accessToken }: Pick<AuthToken, 'accessToken'>) {
    const claims = jwtDecode<Claims>(accessToken);
    const userId = parseJwtNumericId(claims.uid, 'uid');
    const playerId = parseJwtNumericId(claims.pid, 'pid');
    runInAction(() => {
      this.nodeId = claims.nid ?? 0;
      this.userId = userId;
      this.playerId = playerId;
      this.roles = new Set(claims.rls);
    });
  }

  updateAuthorities(names: readonly string[]) {
    const isRole = (name: string) => name.startsWith(ROLE_PREFIX);
    runInAction(() => {
      this.roles = new Set(names.filter(isRole).map((name) => name.slice(ROLE_PREFIX.length)));
      this.authorities = new Set(names.filter((name) => !isRole(name)));
    });
  }

  /** Returns whether the last `initialize` signed the user out. Further calls return false. */
  consumeInitPerformedLogout() {
    const performed = this.initPerformedLogout;
    this.initPerformedLogout = false;
    return performed;
  }

  dispose() {
    runInAction(() => {
      this.nodeId = 0;
      this.userId = '';
      this.playerId = '';
      this.roles = NONE;
      this.authorities = NONE;
    });
  }
}

/** Ids can be too large for a number. */
export function parseJwtNumericId(value: unknown, name: string) {
  if (typeof value === 'number' && Number.isSafeInteger(value) && value >= 0) return String(value);
  if (typeof value === 'string' && /^\d+$/.test(value)) return value;
  throw new Error(`JWT ${name} must be a numeric string`);
}

export const authState = new AuthState();
