import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { expect, test, vi } from 'vitest';
import { WebSocket, WebSocketServer } from 'ws';
import { provide } from '@/core/container';
import { cborCodecFactory } from './cbor';
import { MainChannel } from './main-channel';
import { AuthConnectRequest } from './messages';
import { AuthToken, TokenStore } from './token-store';

vi.mock('@/platform/app', () => ({ installedAppVersion: async () => '1.2.0' }));

test('the first message to the server contains the version of the installed app', async () => {
  vi.stubGlobal('WebSocket', WebSocket);
  const token = new AuthToken(Date.now(), 'token', 60, '');
  provide(TokenStore, { getToken: async () => token } as TokenStore);
  const server = new WebSocketServer({ port: 0 });
  const { port } = server.address() as AddressInfo;
  const channel = new MainChannel(`ws://localhost:${port}`, { onClose() {}, onAuthError() {} });
  const [peer] = (await once(server, 'connection')) as [WebSocket];
  const [message] = (await once(peer, 'message')) as [Buffer];
  const setup = AuthConnectRequest.create({ appVersion: '1.2.0', assetVersion: '1.1.25' });
  const data = Buffer.from(cborCodecFactory.createCodec(null).encode(setup));
  expect(message.includes(data)).toBe(true);
  channel.close();
  server.close();
});
