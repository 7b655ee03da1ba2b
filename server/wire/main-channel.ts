/*
 * Serves signed-in players over RSocket on WebSockets. `accept` checks the token and the player
 * once per connection, and `responder` then decodes each payload, passes it to `handleRequest` and
 * encodes the result as CBOR. The accepted connections are kept in one set, which `push`,
 * `isOnline` and `dropConnections` search by player.
 */
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import {
  decodeAuthMetadata,
  decodeCompositeMetadata,
  encodeCompositeMetadata,
  encodeRoute,
  WellKnownMimeType,
} from 'rsocket-composite-metadata';
import {
  ErrorCodes,
  type Payload,
  type RSocket,
  RSocketError,
  RSocketServer,
  type SetupPayload,
} from 'rsocket-core';
import { WebSocketServer } from 'ws';
import { cborCodecFactory } from '@/net/cbor';
import { AuthConnectRequest } from '@/net/messages';
import { recordMeta } from '@/net/record';
import { ErrorCode } from '@/proto-enums';
import { countPlayTime } from '../rules/owned';
import { refuse } from '../world/refusal';
import { findPlayerByUser, findUserByAccessToken, findUserById, type User } from '../world/users';
import { type Player, world } from '../world/world';
import { keepDeclaredFields } from './declared-fields';
import { applyFault } from './faults';
import { handleRequestError } from './request-errors';
import { handleRequest, findRoute } from './routes';
import { serverState } from './server-state';
import { WebsocketTransport } from './websocket-transport';

const { MESSAGE_RSOCKET_ROUTING: ROUTING, MESSAGE_RSOCKET_AUTHENTICATION: AUTHENTICATION } =
  WellKnownMimeType;

interface Connection {
  user: User;
  socket: RSocket;
}

/**
 * Holds accepted connections only. A player with two open connections has two entries.
 */
const connections = new Set<Connection>();

/**
 * Returns the first entry of this type, or undefined if there is none.
 */
const findMetadata = ({ metadata }: { metadata?: Buffer }, type: WellKnownMimeType) => {
  if (metadata)
    for (const { mimeType, content } of decodeCompositeMetadata(metadata))
      if (mimeType === type.string) return content;
  return undefined;
};

/**
 * The order decides which code the client sees: if an update is forced and the server is also
 * full, it is told to update. `refuse` throws, so the result is always a player.
 */
function requirePlayer(user: User) {
  if (serverState.updateForced) refuse(ErrorCode.APP_VERSION_REQUIRES_UPDATE);
  if (serverState.full) refuse(ErrorCode.SERVER_FULL);
  return findPlayerByUser(user) ?? refuse(ErrorCode.PLAYER_NOT_FOUND);
}

async function accept(setup: SetupPayload, socket: RSocket) {
  const credentials = findMetadata(setup, AUTHENTICATION);
  const token = credentials && decodeAuthMetadata(credentials).payload.toString();
  const user = token && findUserByAccessToken(token);
  // The client checks for exactly this text.
  if (!user) throw new Error('Invalid bearer token');
  let player: Player;
  try {
    // Tests can delay or refuse the connection itself through the path of `AuthConnectRequest`.
    await applyFault(AuthConnectRequest.PATH, user.playerId);
    player = requirePlayer(user);
  } catch (error) {
    // The client gets the code as JSON inside the RSocket error, in the same form as for a refused
    // request.
    throw socketError(error);
  }
  const connection = { user, socket };
  // Added only after all checks, so a refused client never counts as online.
  connections.add(connection);
  player.profile.connectedAt = Date.now();
  socket.onClose(() => {
    connections.delete(connection);
    countPlayTime(player);
    // Closing happens outside `handleRequest`, which asks for a save after a handled request, so
    // it must ask for its own.
    world().saveSoon();
  });
  return responder(user);
}

const socketError = (error: unknown) =>
  new RSocketError(ErrorCodes.APPLICATION_ERROR, JSON.stringify(handleRequestError(error)));

function responder(user: User): Partial<RSocket> {
  const handle = async (payload: Payload) => {
    // The account might have been deleted on another device.
    if (!findUserById(user.id)) refuse(ErrorCode.BAD_ACCESS_TOKEN);
    // The first byte holds the length of the route, so the text starts at index 1: the bytes 3,
    // `a`, `b`, `c` give `abc`.
    const path = findMetadata(payload, ROUTING)?.toString('utf8', 1) ?? '';
    // For a path without a handler the type is null, and the response is an empty record.
    const { type } = findRoute(path);
    const request = cborCodecFactory.createCodec(type).decode(payload.data!);
    // The player is looked up again for each request instead of being kept from `accept`.
    const response = await handleRequest(path, request, { user, player: findPlayerByUser(user) });
    return Buffer.from(cborCodecFactory.createCodec(null).encode(response));
  };
  return {
    requestResponse(payload, receiver) {
      // Cancelling only holds back the response. The handler still runs to its end, and its
      // changes stay.
      let cancelled = false;
      handle(payload).then(
        (data) => cancelled || receiver.onNext({ data }, true),
        (error) => cancelled || receiver.onError(socketError(error)),
      );
      return { cancel: () => void (cancelled = true), onExtension() {} };
    },
    fireAndForget(payload, receiver) {
      // No error can be sent back here, but unexpected ones are still logged and counted.
      handle(payload).then(() => receiver.onComplete(), handleRequestError);
      return { cancel() {} };
    },
  };
}

/** Returns the handler for the HTTP upgrade of new connections. */
export async function openMainChannel() {
  // With `noServer`, the caller's HTTP server owns the port and passes upgrades on. `ws` then
  // leaves the `connection` event to us, and the transport needs it to wrap the socket.
  const server = new WebSocketServer({ noServer: true });
  await new RSocketServer({ transport: new WebsocketTransport(server), acceptor: { accept } }).bind();
  return (request: IncomingMessage, socket: Duplex, head: Buffer) =>
    server.handleUpgrade(request, socket, head, (websocket) => server.emit('connection', websocket, request));
}

const connectionsOf = (player: Player) => [...connections].filter(({ user }) => user.playerId === player.id);

export const isOnline = (player: Player) => connectionsOf(player).length > 0;

/** Does nothing if the player is offline. */
export function push(player: Player, message: object) {
  const { path } = recordMeta(message);
  // Encoded once for all connections of the player. Pushes don't pass through `handleRequest`, so
  // undeclared fields must be removed here.
  const payload = {
    data: Buffer.from(cborCodecFactory.createCodec(null).encode(keepDeclaredFields(message))),
    metadata: encodeCompositeMetadata([[ROUTING, encodeRoute(path)]]),
  };
  for (const { socket } of connectionsOf(player))
    socket.fireAndForget(payload, { onComplete() {}, onError() {} });
}

/** Simulates a lost network. Without `player`, closes all connections. */
export function dropConnections(player?: Player) {
  // The `onClose` handler deletes entries from this set, which a `Set` allows during a loop.
  for (const connection of player ? connectionsOf(player) : connections) connection.socket.close();
}
