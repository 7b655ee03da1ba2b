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

const deserializer = new Deserializer();

/**
 * The connection of a client. Its first message contains the access token. The server then accepts or refuses the
 * connection.
 */
class Connection extends Deferred implements DuplexConnection {
  multiplexerDemultiplexer!: Multiplexer;
  private accepted?: Promise<void>;

  constructor(
    private readonly socket: WebSocket,
    private readonly handlers: Bind,
  ) {
    super();
    socket.on('message', (data: Buffer) => {
      this.receive(data).catch((error: Error) => this.close(error));
    });
    socket.on('close', () => this.done || super.close(new Error('The socket closed')));
    socket.on('error', () => {});
  }

  /** Throws if the frame is invalid. The caller then closes this connection. */
  private async receive(data: Buffer) {
    const frame = deserializer.deserializeFrame(data);
    if (!this.accepted) {
      const [accept, multiplexerFor] = this.handlers;
      this.multiplexerDemultiplexer = multiplexerFor(frame, this);
      this.accepted = accept(frame, this);
      return this.accepted;
    }
    // Requests can arrive before the setup has finished. Wait for the setup, and ignore them if it is refused.
    await this.accepted;
    if (!this.done) this.multiplexerDemultiplexer.handle(frame);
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

  async bind(...handlers: Bind) {
    this.server.on('connection', (socket) => new Connection(socket, handlers));
    const closed = new Deferred();
    this.server.on('close', () => closed.close());
    return closed;
  }
}
