import { vi } from 'vitest';
import { WebSocket } from 'ws';
import { provide, resolve } from '@/core/container';
import { authState } from '@/net/auth-state';
import { HostManager } from '@/net/host-manager';
import { HttpClient } from '@/net/http-client';
import { RsocketClient } from '@/net/rsocket-client';
import { Session } from '@/net/session';
import { TokenStore } from '@/net/token-store';
import { PlayerCreateRequest, PlayerCreateResponse } from '@/player/messages';
// This import makes the stores reload after a lost response, and clear their data when the session ends.
import '@/shell/connection/lost-response';
import { world } from './world/world';

/** Starts a new client as a page reload does: the data in the local storage stays. */
export function startClient(host: string) {
  vi.stubGlobal('WebSocket', WebSocket);
  authState.dispose();
  provide(HostManager, new HostManager([{ nodeId: 1, weight: 100, urls: [host] }]));
  provide(TokenStore, new TokenStore());
  return provide(RsocketClient, new RsocketClient());
}

/** Clears the local storage, signs in as a new guest and creates a player. */
export async function enterAsNewPlayer(host: string) {
  const storage = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => storage.get(key) ?? null,
    setItem: (key: string, value: string) => storage.set(key, value),
    removeItem: (key: string) => storage.delete(key),
  });
  const client = startClient(host);
  const tokens = resolve(TokenStore);
  const name = `P${Math.floor(Math.random() * 1e12)}`;
  await tokens.guest(name);
  await resolve(Session).login();
  await resolve(HttpClient).request(
    PlayerCreateRequest.create({ name, avatarId: 110_101 }),
    PlayerCreateResponse,
  );
  authState.update((await tokens.refresh(tokens.current!))!);
  return { client, player: world().players[authState.playerId]! };
}
