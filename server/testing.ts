import { createServer } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { preloadMessageModules } from '@/alias/preload';
import { recordMeta } from '@/net/record';
import { PlayerCreateRequest } from '@/player/messages';
import { AuthProvider } from '@/proto-enums';
import { startGameServer } from './game-server';
import { loadHandlers } from './handlers';
import { handleRequest } from './wire/routes';
import { createUser, newIdentity, findPlayerByUser } from './world/users';
import { openWorld } from './world/world';

export async function createWorldWithPlayer(name = 'Anna') {
  await preloadMessageModules();
  await loadHandlers();
  openWorld({ seed: 1 });
  return addTestPlayer(name);
}

/**
 * The name needs at least 4 characters. The player is offline, so the server sends no pushes. To test pushes, mock `push`
 * as in `features/modes/world-boss.test.ts`.
 */
export async function addTestPlayer(name: string) {
  const user = createUser(newIdentity(AuthProvider.guest, name));
  await handleRequest(PlayerCreateRequest.PATH, PlayerCreateRequest.create({ name }), { user });
  const player = findPlayerByUser(user)!;
  /** Returns the response, or throws a `Refusal` if the server refuses the request. */
  const send = <T extends object>(request: object) =>
    handleRequest(recordMeta(request).path, request, { user, player }) as Promise<T>;
  return { player, send };
}

export type TestPlayer = Awaited<ReturnType<typeof addTestPlayer>>;

/** The returned `off` simulates a lost network until `on` is called. */
export async function testServer() {
  const http = createServer();
  const sockets = new Set<Socket>();
  const requests: string[] = [];
  http.on('connection', (socket: Socket) => {
    sockets.add(socket);
    socket.on('close', () => sockets.delete(socket));
  });
  http.on('request', ({ url }) => requests.push(url!));
  await startGameServer(http, (_, response) => void response.writeHead(404).end(), { seed: 1 });
  const listen = (port: number) => new Promise<void>((done) => void http.listen(port, '127.0.0.1', done));
  await listen(0);
  const { port } = http.address() as AddressInfo;
  const off = () =>
    new Promise<void>((done) => {
      http.close(() => done());
      for (const socket of sockets) socket.destroy();
    });
  return {
    host: `127.0.0.1:${port}`,
    /** Paths of all HTTP requests so far. */
    requests,
    on: () => listen(port),
    off,
  };
}
