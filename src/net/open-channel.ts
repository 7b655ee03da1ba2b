/*
 * Opens an RSocket connection over a WebSocket and authenticates it in the setup payload, which
 * carries route, token and data together. The caller immediately gets the promise `opened` and the
 * function `abort`. Later, messages that the server sends without expecting a reply reach `onPush`
 * through the responder.
 */
import './buffer-global';
import {
  decodeCompositeMetadata,
  encodeBearerAuthMetadata,
  encodeCompositeMetadata,
  encodeRoute,
  WellKnownMimeType,
} from 'rsocket-composite-metadata';
import { type Payload, RSocketConnector } from 'rsocket-core';
import { WebsocketClientTransport } from 'rsocket-websocket-client';
import { ManagedRSocket, toBuffer } from './managed-rsocket';

const KEEP_ALIVE_MS = 25_000;
/**
 * Longer than four keep-alive intervals (4 × 25 s = 100 s), so a single late answer doesn't end
 * the connection.
 */
const MAX_LIFETIME_MS = 120_000;
const ROUTING = WellKnownMimeType.MESSAGE_RSOCKET_ROUTING;

interface ChannelOptions {
  url: string;
  accessToken: string;
  setupRoute: string;
  setupData: Uint8Array;
  onPush(route: string, data: Uint8Array): void;
}

/** Opens an RSocket; `abort` ends an attempt that is still under way, before the token has been sent. */
export function openChannel({ url, accessToken, setupRoute, setupData, onPush }: ChannelOptions) {
  // Kept for `abort`, because `connect()` returns only a promise. It is undefined until the
  // transport calls `wsCreator`.
  let websocket: WebSocket | undefined;
  const connector = new RSocketConnector({
    transport: new WebsocketClientTransport({
      url,
      wsCreator: (address) => (websocket = new WebSocket(address)),
    }),
    setup: {
      dataMimeType: WellKnownMimeType.APPLICATION_CBOR.string,
      metadataMimeType: WellKnownMimeType.MESSAGE_RSOCKET_COMPOSITE_METADATA.string,
      keepAlive: KEEP_ALIVE_MS,
      lifetime: MAX_LIFETIME_MS,
      payload: {
        data: toBuffer(setupData),
        metadata: encodeCompositeMetadata([
          [ROUTING, encodeRoute(setupRoute)],
          [WellKnownMimeType.MESSAGE_RSOCKET_AUTHENTICATION, encodeBearerAuthMetadata(accessToken)],
        ]),
      },
    },
    responder: {
      fireAndForget(payload) {
        for (const route of routesOf(payload)) if (payload.data) onPush(route, payload.data);
        return { cancel() {} };
      },
    },
  });
  const opened = connector.connect().then(
    (rsocket) => new ManagedRSocket(rsocket),
    (error: unknown) => {
      // A rejection without a reason gets an error here, so that callers have something to report.
      throw error ?? new Error('The socket did not open');
    },
  );
  return { opened, abort: () => websocket?.close() };
}

/**
 * Yields nothing for a payload without a route, which is then ignored. For `/msg/error`, the
 * content is the byte 10 followed by the ten characters.
 */
function* routesOf({ metadata }: Payload) {
  if (!metadata) return;
  for (const { mimeType, content } of decodeCompositeMetadata(metadata)) {
    // The first byte is the length of the one route.
    if (mimeType === ROUTING.string) yield content.toString('utf8', 1);
  }
}
