// A proxy between browser and server that delays all data, like a phone network.
import { once } from 'node:events';
import { connect, createServer } from 'node:net';

function forward(from, to, delay) {
  from.on('data', (data) => setTimeout(() => to.write(data), delay));
  from.on('close', () => setTimeout(() => to.end(), delay));
  from.on('error', () => {});
}

/** Starts a proxy that delays all data, and returns its address. `delay` is in milliseconds for each direction. */
export async function simulatePhoneNetwork(url, delay) {
  const proxy = createServer((client) => {
    const server = connect(new URL(url).port);
    forward(client, server, delay);
    forward(server, client, delay);
  }).listen(0);
  await once(proxy, 'listening');
  return `http://localhost:${proxy.address().port}`;
}
