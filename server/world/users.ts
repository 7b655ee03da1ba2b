import { createHash, randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import { AuthTokenResponse } from '@/net/messages';
import { AuthProvider, ErrorCode } from '@/proto-enums';
import { refuse } from './refusal';
import { type Player, world, defineWorldData } from './world';

export interface Identity {
  id: string;
  provider: AuthProvider;
  /** User name, e-mail address or device id, depending on `provider`. */
  name: string;
  /** The salt and the hash of the password. */
  password?: string;
  verified: boolean;
  createdAt: number;
}

export interface User {
  id: string;
  playerId?: string;
  identities: Identity[];
}

interface Grant {
  userId: string;
  /** Undefined for refresh tokens, which don't expire. */
  expiresAt?: number;
}

const NODE_ID = 1;
const TOKEN_LIFE_SECONDS = 7200;

const registry = defineWorldData('users', () => ({
  users: {} as Record<string, User>,
  /** The keys are hashes of the tokens, so that nobody can sign in with the saved file. */
  grants: {} as Record<string, Grant>,
}));

const digest = (secret: string) => createHash('sha256').update(secret).digest('base64url');

export function hashPassword(password: string, salt = randomBytes(12).toString('base64url')) {
  return `${salt}:${scryptSync(password, salt, 32).toString('base64url')}`;
}

function isPassword(password: string, savedHash = '') {
  const hash = Buffer.from(hashPassword(password, savedHash.split(':')[0]));
  return hash.length === savedHash.length && timingSafeEqual(hash, Buffer.from(savedHash));
}

/** Sets the same password for both ways to sign in: with the user name and with the e-mail address. */
export function setPassword(user: User, password: string) {
  const hash = hashPassword(password);
  for (const each of user.identities)
    if (each.password || each.provider === AuthProvider.email) each.password = hash;
}

/**
 * Whether the user can sign in with this password. A password is valid for both the user name and the e-mail address.
 */
export const hasPassword = (user: User, password: string) =>
  user.identities.some((each) => each.password && isPassword(password, each.password));

export const allUsers = () => Object.values(registry().users);

export const findUserById = (id: string): User | undefined => registry().users[id];

export const findUser = (provider: AuthProvider, name: string) =>
  allUsers().find((user) => user.identities.some((each) => each.provider === provider && each.name === name));

export function newIdentity(provider: AuthProvider, name: string, password?: string): Identity {
  return {
    id: world().nextId(),
    provider,
    name,
    password: password === undefined ? undefined : hashPassword(password),
    verified: false,
    createdAt: Date.now(),
  };
}

export function createUser(identity: Identity): User {
  const user = { id: world().nextId(), identities: [identity] };
  registry().users[user.id] = user;
  return user;
}

export function removeUser(user: User) {
  revokeTokens(user.id);
  delete registry().users[user.id];
}

export const findPlayerByUser = (user: User): Player | undefined => world().players[user.playerId ?? ''];

/**
 * The tokens look like those of the production server, but need no signature: this server looks them up in `grants`.
 */
export function grantTokens(user: User) {
  const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
  const claims = {
    uid: user.id,
    pid: user.playerId ?? 0,
    nid: NODE_ID,
    rls: user.playerId ? ['player'] : [],
    exp: Math.floor(Date.now() / 1000) + TOKEN_LIFE_SECONDS,
  };
  const accessToken = [encode({ alg: 'none' }), encode(claims), randomBytes(18).toString('base64url')].join(
    '.',
  );
  const refreshToken = randomBytes(24).toString('base64url');
  const { grants } = registry();
  for (const [key, { expiresAt = Infinity }] of Object.entries(grants))
    if (expiresAt < Date.now()) delete grants[key];
  grants[digest(accessToken)] = { userId: user.id, expiresAt: Date.now() + TOKEN_LIFE_SECONDS * 1000 };
  grants[digest(refreshToken)] = { userId: user.id };
  return AuthTokenResponse.create({
    accessToken,
    expiresIn: TOKEN_LIFE_SECONDS,
    refreshToken,
    tokenType: 'Bearer',
  });
}

export function findUserByAccessToken(token: string): User | undefined {
  const { grants, users } = registry();
  const grant = grants[digest(token)];
  return grant?.expiresAt && grant.expiresAt > Date.now() ? users[grant.userId] : undefined;
}

export function findUserByRefreshToken(token: string): User {
  const { grants, users } = registry();
  const grant = grants[digest(token)];
  if (!grant || grant.expiresAt) return refuse(ErrorCode.BAD_REFRESH_TOKEN, 401);
  return users[grant.userId] ?? refuse(ErrorCode.USER_NOT_FOUND, 401);
}

export function revokeTokens(userId: string, { accessOnly = false } = {}) {
  const { grants } = registry();
  for (const [key, grant] of Object.entries(grants))
    if (grant.userId === userId && (!accessOnly || grant.expiresAt)) delete grants[key];
}
