/*
 * Runs a `MainChannel` against a real WebSocket server in the same process. `connect` returns both
 * ends of an open connection, with the first message and the owner's callbacks. One test looks for
 * the setup data in that message; the other sends raw bytes from the server's end and counts
 * callbacks.
 */
import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { expect, test, vi } from 'vitest';
import { WebSocket, WebSocketServer } from 'ws';
import { provide } from '@/core/container';
import { logger } from '@/core/logger';
import { cborCodecFactory } from './cbor';
import { MainChannel } from './main-channel';
import { AuthConnectRequest } from './messages';
import { AuthToken, TokenStore } from './token-store';

vi.mock('@/platform/app', () => ({ installedAppVersion: async () => '1.2.0' }));

async function connect() {
  vi.stubGlobal('WebSocket', WebSocket);
  const token = new AuthToken(Date.now(), 'token', 60, '');
  provide(TokenStore, { getToken: async () => token } as TokenStore);
  const server = new WebSocketServer({ port: 0 });
  const { port } = server.address() as AddressInfo;
  const onAuthError = vi.fn();
  const onClose = vi.fn();
  const channel = new MainChannel(`ws://localhost:${port}`, { onClose, onAuthError });
  const [peer] = (await once(server, 'connection')) as [WebSocket];
  const [message] = (await once(peer, 'message')) as [Buffer];
  // This only stops the listening: the accepted peer stays connected, and the second test sends
  // through it.
  server.close();
  // Before this resolves, the channel may have no `socket` yet, and `handleClose` would ignore the
  // close.
  await channel.opened;
  return { channel, message, onAuthError, onClose, peer };
}

test('the first message to the server contains the version of the installed app', async () => {
  const { channel, message } = await connect();
  const setup = AuthConnectRequest.create({ appVersion: '1.2.0', assetVersion: '1.1.25' });
  const data = Buffer.from(cborCodecFactory.createCodec(null).encode(setup));
  expect(message.includes(data)).toBe(true);
  channel.close();
});

test.each([
  ['ends the session', 1, 0],
  ['does not end the session if the token has expired', 0, 60_000],
])('if the server closes the connection because of the token, this %s', async (_, reports, age) => {
  vi.spyOn(logger, 'error').mockImplementation(() => {});
  const { onAuthError, onClose, peer } = await connect();
  // Without fake timers, this changes only the date, so `waitFor` keeps running. It must follow
  // `connect`, because an expired token can't open a channel.
  vi.setSystemTime(Date.now() + age);
  peer.send(Buffer.from('\0\0\0\0\x2c\0\0\0\x01\x01Invalid bearer token', 'latin1'));
  await vi.waitFor(() => expect(onClose).toHaveBeenCalledOnce());
  // `handleClose` calls `onClose` and then `onAuthError` without waiting in between, so a count of
  // 0 is already final here.
  expect(onAuthError).toHaveBeenCalledTimes(reports);
  vi.useRealTimers();
});
