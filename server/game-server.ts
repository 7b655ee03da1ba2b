/*
 * Connects an HTTP server to the game. Ordinary requests go to the game's routes first and to
 * `next` if these decline them, while WebSocket upgrades on `/ws` go to the main channel. The
 * world, the message modules and the handlers are loaded before the listeners are attached, so no
 * request meets a half-loaded game.
 */
import type { IncomingMessage, Server, ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';
import { preloadMessageModules } from '@/alias/preload';
import { loadHandlers } from './handlers';
import { serveHttp } from './http-routes';
import { respond } from './wire/http-body';
import { openMainChannel } from './wire/main-channel';
import { handleRequestError } from './wire/request-errors';
import { serverState } from './wire/server-state';
import { openWorld, type WorldOptions } from './world/world';

type Next = (request: IncomingMessage, response: ServerResponse) => void;

/** `next` handles requests that aren't for the game server, e.g. for the client's files. */
export async function startGameServer(http: Server, next: Next, options: WorldOptions) {
  const world = openWorld(options);
  await preloadMessageModules();
  await loadHandlers();
  const upgrade = await openMainChannel();
  http.on('request', (request: IncomingMessage, response: ServerResponse) => {
    // The second callback handles only failures of `serveHttp` itself, not errors that `next`
    // throws.
    serveHttp(request, response).then(
      (served) => served || next(request, response),
      (error) => respond(response, handleRequestError(error), 500),
    );
  });
  http.on('upgrade', (request: IncomingMessage, socket: Duplex, head: Buffer) => {
    // Without a listener, a lost connection would crash the server.
    socket.on('error', () => {});
    if (request.url !== '/ws') return;
    if (serverState.maintenance) socket.end('HTTP/1.1 503 Service Unavailable\r\n\r\n');
    else upgrade(request, socket, head);
  });
  return { save: () => world.save() };
}
