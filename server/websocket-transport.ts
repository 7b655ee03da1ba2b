/*
 * Lets an RSocket server talk through the sockets of a `WebSocketServer`. `bind` wraps each new
 * socket in a `Connection`, which turns incoming messages into frames and outgoing frames into
 * messages. Either side can start the closing, and `done` keeps it from taking effect twice.
 */
import {
  Deferred,
  Deserializer,
  type DuplexConnection,
  type Frame,
  serializeFrame,
  type ServerTransport,
} from 'rsocket-core';
import type { WebSocket, WebSocketServer } from 'ws';

type Bind = Parameters<ServerTransport['bind']>;
type Multiplexer = ReturnType<Bind[1]>;

/** Frames of one browser: the first one decides how the others are handled. */
class Connection extends Deferred implements DuplexConnection {
  multiplexerDemultiplexer!: Multiplexer;

  constructor(
    private readonly socket: WebSocket,
    [accept, multiplexerFor]: Bind,
  ) {
    super();
    const deserializer = new Deserializer();
    socket.on('message', (data: Buffer) => {
      const frame = deserializer.deserializeFrame(data);
      if (this.multiplexerDemultiplexer) return this.multiplexerDemultiplexer.handle(frame);
      this.multiplexerDemultiplexer = multiplexerFor(frame, this);
      void accept(frame, this);
    });
    // The socket is already closed here, so only the `Deferred` needs closing. After a call of
    // `close` below, `done` is set and nothing more happens.
    socket.on('close', () => this.done || super.close(new Error('The socket closed')));
    // Node throws when an `error` event has no listener, which would end the process.
    socket.on('error', () => {});
  }

  get availability() {
    return this.done ? 0 : 1;
  }

  send(frame: Frame) {
    if (!this.done) this.socket.send(serializeFrame(frame));
  }

  override close(error?: Error) {
    if (this.done) return;
    super.close(error);
    this.socket.close();
  }
}

export class WebsocketTransport implements ServerTransport {
  constructor(private readonly server: WebSocketServer) {}

  async bind(...how: Bind) {
    this.server.on('connection', (socket) => new Connection(socket, how));
    // Stands for the whole server, not for one connection.
    const closed = new Deferred();
    this.server.on('close', () => closed.close());
    return closed;
  }
}
