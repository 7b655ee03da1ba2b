/*
 * Wraps an RSocket so that callers get promises instead of callbacks and can see whether it is
 * still open. Both ways of sending use the same payload format, with the route in composite
 * metadata.
 */
import { encodeCompositeMetadata, encodeRoute, WellKnownMimeType } from 'rsocket-composite-metadata';
import type { Payload, RSocket } from 'rsocket-core';

type SocketState = 'IDLE' | 'CONNECTING' | 'CONNECTED' | 'CLOSED';

/** An open connection that knows when it has been closed. */
export class ManagedRSocket {
  state: SocketState = 'CONNECTED';

  constructor(readonly rsocket: RSocket) {
    rsocket.onClose(() => {
      this.state = 'CLOSED';
    });
  }

  get connected() {
    return this.state === 'CONNECTED';
  }

  /** The data of the reply; null when the server ends the exchange without any. */
  exchange(route: string, data: Uint8Array) {
    return new Promise<Uint8Array | null>((resolve, reject) => {
      this.rsocket.requestResponse(payloadOf(route, data), {
        onNext: (payload) => resolve(payload.data ?? null),
        // Has no effect after `onNext` has delivered a payload, because a promise settles only
        // once.
        onComplete: () => resolve(null),
        onError: reject,
        onExtension() {},
      });
    });
  }

  send(route: string, data: Uint8Array) {
    return new Promise<void>((resolve, reject) => {
      this.rsocket.fireAndForget(payloadOf(route, data), { onComplete: resolve, onError: reject });
    });
  }
}

/**
 * Shares the memory instead of copying it. The offset and length matter: for a view of 3 bytes in
 * a buffer of 8192, the result must have 3 bytes, not 8192.
 */
export const toBuffer = ({ buffer, byteOffset, byteLength }: Uint8Array) =>
  Buffer.from(buffer as ArrayBuffer, byteOffset, byteLength);

const payloadOf = (route: string, data: Uint8Array): Payload => ({
  data: toBuffer(data),
  metadata: encodeCompositeMetadata([[WellKnownMimeType.MESSAGE_RSOCKET_ROUTING, encodeRoute(route)]]),
});
