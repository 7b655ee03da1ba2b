/*
 * Runs the client socket against a WebSocket server in the same process. `connect` returns both
 * ends of one connection after the setup frame has arrived, so that each test can send hand-built
 * bytes from `peer` and check what the client sends back, delivers or rejects. Tests about time
 * fake only the timers and clocks they need, while the network stays real, so they await a message
 * before they move the clock on.
 */
import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { expect, test, vi } from 'vitest';
import { WebSocket, WebSocketServer } from 'ws';
import { ErrorCode } from '@/proto-enums';
import { ErrorNormalizer } from './error-normalizer';
import { openSocket } from './rsocket';

const [KEEP_ALIVE, PUSH, CANCEL, PAYLOAD, METADATA_PUSH, EXTENSION] = [3, 5, 9, 10, 12, 63];
const [IGNORABLE, METADATA, FOLLOWS, COMPLETE, NEXT] = [0x200, 0x100, 0x80, 0x40, 0x20];

/**
 * The type fills the upper six bits of a 16-bit number and the flags the lower ten: type 10 with
 * flag 0x20 gives 10272. Latin-1 keeps each character one byte, so `\xfe` in a body stays a single
 * byte.
 */
function frame(stream: number, type: number, flags: number, body: string) {
  const head = Buffer.alloc(6);
  head.writeUInt32BE(stream);
  head.writeUInt16BE(type * 1024 + flags, 4);
  return Buffer.concat([head, Buffer.from(body, 'latin1')]);
}

async function connect() {
  vi.stubGlobal('WebSocket', WebSocket);
  const server = new WebSocketServer({ port: 0 });
  const onPush = vi.fn();
  const onClose = vi.fn();
  const { opened } = openSocket({
    url: `ws://localhost:${(server.address() as AddressInfo).port}`,
    accessToken: 'token',
    setupRoute: '/setup',
    setupData: new Uint8Array(),
    keepAliveMs: 60_000,
    lifetimeMs: 60_000,
    onPush: (route, data) => onPush(route, Buffer.from(data).toString()),
    onClose,
  });
  const [peer] = (await once(server, 'connection')) as [WebSocket];
  // Consumes the setup frame. Otherwise, the next `once(peer, 'message')` in a test would return
  // it.
  await once(peer, 'message');
  server.close();
  return { peer, onPush, onClose, socket: await opened };
}

test("joins fragments and ignores frames that the game doesn't support", async () => {
  const { peer, onPush, socket } = await connect();
  const response = socket.request('/long', new Uint8Array(), 9999);
  peer.send(frame(0, EXTENSION, IGNORABLE, '\0\0\0\x01'));
  peer.send(frame(0, METADATA_PUSH, METADATA, 'news'));
  // The metadata is split inside the routing entry: these five bytes end with the route length 4,
  // and `/msg` follows in the next fragment.
  peer.send(frame(2, PUSH, METADATA | FOLLOWS, '\0\0\x05\xfe\0\0\x05\x04'));
  peer.send(frame(1, PAYLOAD, NEXT | FOLLOWS, 'one '));
  peer.send(frame(2, PAYLOAD, METADATA | NEXT | FOLLOWS, '\0\0\x04/msghel'));
  peer.send(frame(2, PAYLOAD, NEXT, 'lo'));
  peer.send(frame(1, PAYLOAD, NEXT | COMPLETE, 'two'));
  expect(Buffer.from((await response)!).toString()).toBe('one two');
  expect(onPush.mock.calls).toEqual([['/msg', 'hello']]);
  socket.close();
});

test('responds to keep-alive frames, and closes the connection after an invalid frame', async () => {
  const { peer, onClose, socket } = await connect();
  peer.send(frame(0, KEEP_ALIVE, FOLLOWS, `${'\0'.repeat(7)}\x09data`));
  const [echo] = (await once(peer, 'message')) as [Buffer];
  expect(echo).toEqual(frame(0, KEEP_ALIVE, 0, `${'\0'.repeat(8)}data`));
  const response = socket.request('/any', new Uint8Array(), 9999);
  // A text message arrives as a string, from which `Uint8Array` creates an empty array, so reading
  // the stream id throws.
  peer.send('no frame');
  await expect(response).rejects.toThrow('Closed.');
  expect(onClose).toHaveBeenCalledOnce();
  expect(socket.connected).toBe(false);
});

test('cancels a request on the server after the timeout', async () => {
  const { peer, socket } = await connect();
  const received: Buffer[] = [];
  peer.on('message', (data: Buffer) => received.push(data));
  await expect(socket.request('/slow', new Uint8Array(), 10)).rejects.toThrow('timeout');
  // `received[0]` is the request itself.
  await vi.waitFor(() => expect(received[1]).toEqual(frame(1, CANCEL, 0, '')));
  socket.close();
});

const failureCode = (response: Promise<unknown>) =>
  response.catch((error: unknown) => ErrorNormalizer.normalize(error).code);

test('checks the connection if a response is late. If it is dead, the request counts as timed out', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'performance'] });
  const { peer, socket } = await connect();
  const response = socket.request('/slow', new Uint8Array(), 30_000);
  await once(peer, 'message');
  vi.advanceTimersByTime(5000);
  const [sent] = (await once(peer, 'message')) as [Buffer];
  expect(sent).toEqual(frame(0, KEEP_ALIVE, FOLLOWS, '\0'.repeat(8)));
  // Only 10 of the 30 seconds have passed, so the failure comes from the unanswered keep-alive
  // frame.
  vi.advanceTimersByTime(5000);
  expect(await failureCode(response)).toBe(ErrorCode.REQUEST_TIMEOUT);
  vi.useRealTimers();
});

test('if the server has sent nothing for too long, requests count as timed out', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'performance'] });
  const { socket } = await connect();
  const response = socket.request('/any', new Uint8Array(), 9999);
  // The check after 60 seconds still passes, because the limit must be exceeded. The one after 120
  // seconds closes the connection.
  vi.advanceTimersByTime(120_000);
  expect(await failureCode(response)).toBe(ErrorCode.REQUEST_TIMEOUT);
  vi.useRealTimers();
});

test.each([
  ['responds', 0],
  ["doesn't respond", 1],
])('if the server %s, `check` closes the connection %i times', async (behavior, closes) => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'performance', 'Date'] });
  const { peer, onClose, socket } = await connect();
  const responded = behavior === 'responds' && once(peer, 'pong');
  // Makes the keep-alive frame later than the last received data. With equal times, `check` would
  // consider the connection alive.
  vi.advanceTimersByTime(1000);
  socket.check();
  await once(peer, 'message');
  if (responded) {
    peer.send(frame(0, KEEP_ALIVE, 0, '\0'.repeat(8)));
    // The pong shows that the client has already processed the frame sent before the ping.
    peer.ping();
    await responded;
  }
  // Changes of the system clock must not matter.
  vi.setSystemTime(0);
  vi.advanceTimersByTime(5000);
  expect(onClose).toHaveBeenCalledTimes(closes);
  socket.close();
  vi.useRealTimers();
});
