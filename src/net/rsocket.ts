/* The part of RSocket 1.0 over WebSocket that the game needs: setup, requests with one response, one-way messages
   from both sides, and keep-alive frames. A frame contains a stream id, a type with flags, and data. Numbers are
   big-endian. */
import { withTimeout } from '@/core/timing';

enum Type {
  setup = 1,
  keepAlive = 3,
  requestResponse = 4,
  fireAndForget = 5,
  requestStream = 6,
  requestChannel = 7,
  cancel = 9,
  payload = 10,
  error = 11,
}
const METADATA = 0x100;
/**
 * The same bit has two meanings. In keep-alive frames: the receiver must respond. In data frames: more fragments
 * follow.
 */
const RESPOND = 0x80;
const FOLLOWS = 0x80;
const HEADER_BYTES = 6;
const POSITION_BYTES = 8;
/** Error code that the client sends if it doesn't support a request of the server. */
const REJECTED = 0x202;
/** Maximum time until the server responds to a keep-alive frame. */
const KEEP_ALIVE_RESPONSE_MS = 5000;
/** If a response takes longer, the connection might be dead. */
const LATE_RESPONSE_MS = 5000;

const ROUTING = 0xfe;
const AUTHENTICATION = 0xfc;
const BEARER = 0x81;

const encoder = new TextEncoder();
const decoder = new TextDecoder();

function encodeNumber(value: number, bytes: number) {
  return Uint8Array.from({ length: bytes }, (_, i) => Math.floor(value / 256 ** (bytes - 1 - i)) % 256);
}

function concat(...parts: Uint8Array[]) {
  const all = new Uint8Array(parts.reduce((length, part) => length + part.length, 0));
  let at = 0;
  for (const part of parts) {
    all.set(part, at);
    at += part.length;
  }
  return all;
}

const joinFragments = (fragments: readonly Uint8Array[]) =>
  fragments.length === 1 ? fragments[0]! : concat(...fragments);

const encodeText = (value: string, lengthBytes = 1) => {
  const bytes = encoder.encode(value);
  return concat(encodeNumber(bytes.length, lengthBytes), bytes);
};
const encodeEntry = (kind: number, content: Uint8Array) =>
  concat(Uint8Array.of(kind), encodeNumber(content.length, 3), content);
const encodeFrame = (stream: number, type: Type, flags: number, ...parts: Uint8Array[]) =>
  concat(encodeNumber(stream, 4), encodeNumber(type * 1024 + flags, 2), ...parts);
const withMetadata = (metadata: Uint8Array, data: Uint8Array) =>
  concat(encodeNumber(metadata.length, 3), metadata, data);
const withRoute = (route: string, data: Uint8Array) =>
  withMetadata(encodeEntry(ROUTING, encodeText(route)), data);

const viewOf = ({ buffer, byteOffset, length }: Uint8Array) => new DataView(buffer, byteOffset, length);

/** Returns the end of the block that starts at `at`. The first three bytes contain the length of the rest. */
function findEnd(bytes: Uint8Array, at: number) {
  const view = viewOf(bytes);
  return at + 3 + view.getUint8(at) * 65_536 + view.getUint16(at + 1);
}

function readRoutes(metadata: Uint8Array) {
  const routes: string[] = [];
  for (let at = 0; at < metadata.length;) {
    const kind = metadata[at]!;
    // If the highest bit is set, `kind` is a known MIME type. Otherwise, a name of `kind + 1` bytes follows.
    const lengthAt = at + (kind & 0x80 ? 1 : kind + 2);
    at = findEnd(metadata, lengthAt);
    // Skips the length of the entry (3 bytes) and the length of the route (1 byte).
    const routeAt = lengthAt + 4;
    if (kind === ROUTING)
      routes.push(decoder.decode(metadata.subarray(routeAt, routeAt + metadata[routeAt - 1]!)));
  }
  return routes;
}

/** A response or push that hasn't arrived completely. */
class IncomingMessage {
  readonly metadata: Uint8Array[] = [];
  readonly data: Uint8Array[] = [];

  constructor(
    readonly resolve: (data: Uint8Array | null, metadata: Uint8Array) => void,
    readonly reject: (error: Error) => void,
  ) {}
}

interface SocketOptions {
  url: string;
  accessToken: string;
  setupRoute: string;
  setupData: Uint8Array;
  keepAliveMs: number;
  /** The connection closes if nothing arrives for this long. */
  lifetimeMs: number;
  onPush(route: string, data: Uint8Array): void;
  /** Called once. `error` is undefined if the client itself has closed the connection. */
  onClose(error?: Error): void;
}

/** An open connection. Once closed, it can't be reopened. */
export class GameSocket {
  connected = true;
  private readonly incoming = new Map<number, IncomingMessage>();
  private readonly keepAliveTimer: ReturnType<typeof setInterval>;
  private lastStream = -1;
  /** Uses `performance.now()` instead of `Date.now()`, because the system clock can change. */
  private lastReceivedAt = performance.now();

  constructor(
    private readonly socket: WebSocket,
    private readonly options: SocketOptions,
  ) {
    socket.addEventListener('message', ({ data }) => {
      if (!this.connected) return;
      try {
        this.receive(new Uint8Array(data as ArrayBuffer));
      } catch (cause) {
        this.close(new Error('Invalid frame', { cause }));
      }
    });
    socket.addEventListener('close', ({ reason }) => this.close(new Error(reason || 'The socket closed')));
    const { accessToken, setupData, setupRoute, keepAliveMs, lifetimeMs } = options;
    const token = concat(Uint8Array.of(BEARER), encoder.encode(accessToken));
    socket.send(
      encodeFrame(
        0,
        Type.setup,
        METADATA,
        encodeNumber(1, 2),
        encodeNumber(0, 2),
        encodeNumber(keepAliveMs, 4),
        encodeNumber(lifetimeMs, 4),
        encodeText('message/x.rsocket.composite-metadata.v0'),
        encodeText('application/cbor'),
        withMetadata(
          concat(encodeEntry(ROUTING, encodeText(setupRoute)), encodeEntry(AUTHENTICATION, token)),
          setupData,
        ),
      ),
    );
    this.keepAliveTimer = setInterval(() => {
      if (performance.now() - this.lastReceivedAt > lifetimeMs) this.closeDeadConnection();
      else this.sendKeepAlive(RESPOND);
    }, keepAliveMs);
  }

  /** Resolves to the data of the response, or to null if it is empty. */
  async request(route: string, data: Uint8Array, timeoutMs: number) {
    if (!this.connected) throw new Error('Closed.');
    const stream = this.nextStream();
    const response = new Promise<Uint8Array | null>((resolve, reject) => {
      this.incoming.set(stream, new IncomingMessage(resolve, reject));
    });
    this.socket.send(encodeFrame(stream, Type.requestResponse, METADATA, withRoute(route, data)));
    const late = setTimeout(() => this.check(), LATE_RESPONSE_MS);
    try {
      return await withTimeout(timeoutMs, response);
    } finally {
      clearTimeout(late);
      // After a timeout, cancel the request on the server, too.
      if (this.incoming.delete(stream)) this.socket.send(encodeFrame(stream, Type.cancel, 0));
    }
  }

  async send(route: string, data: Uint8Array) {
    if (!this.connected) throw new Error('Closed.');
    this.socket.send(encodeFrame(this.nextStream(), Type.fireAndForget, METADATA, withRoute(route, data)));
  }

  /**
   * Closes the connection unless the server responds soon. After sleep or a network change, a dead connection can still
   * look open.
   */
  check() {
    const sentAt = performance.now();
    this.sendKeepAlive(RESPOND);
    setTimeout(() => {
      if (this.lastReceivedAt < sentAt) this.closeDeadConnection();
    }, KEEP_ALIVE_RESPONSE_MS);
  }

  /** Running requests fail like after a timeout, because the server might still execute them. */
  private closeDeadConnection() {
    this.close(new Error('timeout'));
  }

  close(error?: Error) {
    if (!this.connected) return;
    this.connected = false;
    clearInterval(this.keepAliveTimer);
    this.socket.close();
    const cause = new Error(`Closed. ${error ? `Original cause [${error}].` : ''}`);
    for (const { reject } of this.incoming.values()) reject(cause);
    this.incoming.clear();
    this.options.onClose(error);
  }

  private nextStream() {
    return (this.lastStream += 2);
  }

  private sendKeepAlive(flags: number, ...data: Uint8Array[]) {
    this.socket.send(encodeFrame(0, Type.keepAlive, flags, encodeNumber(0, POSITION_BYTES), ...data));
  }

  /** Ignores frames of types that the game doesn't use. */
  private receive(bytes: Uint8Array) {
    this.lastReceivedAt = performance.now();
    const view = viewOf(bytes);
    const stream = view.getUint32(0);
    const [type, flags] = [view.getUint16(4) >> 10, view.getUint16(4) % 1024];
    const body = bytes.subarray(HEADER_BYTES);
    switch (type) {
      case Type.keepAlive:
        if (flags & RESPOND) this.sendKeepAlive(0, body.subarray(POSITION_BYTES));
        break;
      case Type.error: {
        const error = new Error(decoder.decode(body.subarray(4)));
        if (!stream) return this.close(error);
        this.incoming.get(stream)?.reject(error);
        this.incoming.delete(stream);
        break;
      }
      case Type.requestResponse:
      case Type.requestStream:
      case Type.requestChannel:
        this.socket.send(encodeFrame(stream, Type.error, 0, encodeNumber(REJECTED, 4)));
        break;
      case Type.fireAndForget:
        this.incoming.set(stream, new IncomingMessage(this.push, () => {}));
        this.addFragment(stream, flags, body);
        break;
      case Type.payload:
        this.addFragment(stream, flags, body);
    }
  }

  private readonly push = (data: Uint8Array | null, metadata: Uint8Array) => {
    if (data) for (const route of readRoutes(metadata)) this.options.onPush(route, data);
  };

  private addFragment(stream: number, flags: number, body: Uint8Array) {
    const incoming = this.incoming.get(stream);
    if (!incoming) return;
    const dataAt = flags & METADATA ? findEnd(body, 0) : 0;
    incoming.metadata.push(body.subarray(3, dataAt));
    incoming.data.push(body.subarray(dataAt));
    if (flags & FOLLOWS) return;
    this.incoming.delete(stream);
    const data = joinFragments(incoming.data);
    incoming.resolve(data.length ? data : null, joinFragments(incoming.metadata));
  }
}

/** Starts to open a connection. Returns a promise of the connection, and a function that cancels the attempt. */
export function openSocket(options: SocketOptions) {
  const socket = new WebSocket(options.url);
  socket.binaryType = 'arraybuffer';
  const opened = new Promise<GameSocket>((resolve, reject) => {
    socket.addEventListener('open', () => resolve(new GameSocket(socket, options)));
    socket.addEventListener('close', () => reject(new Error('The socket did not open')));
    // After an `error` event, a `close` event always follows. Without this listener, Node.js would exit.
    socket.addEventListener('error', () => {});
  });
  return { opened, abort: () => socket.close() };
}
