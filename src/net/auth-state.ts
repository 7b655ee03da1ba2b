import { jwtDecode } from 'jwt-decode';
import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { logger } from '@/core/logger';
import { observed } from '@/core/observed';
import { isAuthErrorCode, isNetError } from './net-error';
import { Session } from './session';
import { type AuthToken, TokenStore } from './token-store';

interface Claims {
  /** Node of the server. */
  nid?: number;
  uid?: unknown;
  pid?: unknown;
  rls?: string[];
}

const NONE: ReadonlySet<string> = new Set();
const ROLE_PREFIX = 'ROLE_';

/** Who is signed in, as the access token says. */
export class AuthState {
  nodeId = 0;
  userId = '';
  playerId = '';
  roles = NONE;
  authorities = NONE;
  initPerformedLogout = false;

  constructor() {
    observed(this, 'nodeId', 'userId', 'playerId', 'roles', 'authorities');
  }

  get isAuthed() {
    return this.userId !== '';
  }

  /** The user has a player and may enter the game. */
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
      // Without a network the token may be out of date, but it still tells who the user is.
      if (tokens.token) this.apply(tokens.token, tokens);
    } catch (error) {
      logger.warn('auth token initialization failed', error);
      if (isNetError(error) && isAuthErrorCode(error.code)) {
        this.initPerformedLogout = true;
        await resolve(Session).logout();
      }
    }
    return () => this.dispose();
  }

  /** A token that can't be read is of no use later either. */
  private apply(token: AuthToken, tokens: TokenStore) {
    try {
      this.update(token);
    } catch (error) {
      logger.warn('auth token initialization failed', error);
      this.dispose();
      tokens.deleteToken();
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

  /** Whether the last `initialize` signed the user out; asking forgets it. */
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

/** Ids go beyond what a number holds exactly, so they are kept as texts. */
export function parseJwtNumericId(value: unknown, name: string) {
  if (typeof value === 'number' && Number.isSafeInteger(value) && value >= 0) return String(value);
  if (typeof value === 'string' && /^\d+$/.test(value)) return value;
  throw new Error(`JWT ${name} must be a numeric string`);
}

export const authState = new AuthState();
