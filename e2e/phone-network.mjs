// A proxy between browser and server that delays all data, like a phone network.
import { once } from 'node:events';
import { connect, createServer } from 'node:net';

function carry(from, to, delay) {
  from.on('data', (data) => setTimeout(() => to.write(data), delay));
  from.on('close', () => setTimeout(() => to.end(), delay));
  from.on('error', () => {});
}

/** Returns the address of the proxy. `delay` is in milliseconds for each direction. */
export async function phoneNetwork(url, delay) {
  const proxy = createServer((near) => {
    const far = connect(new URL(url).port);
    carry(near, far, delay);
    carry(far, near, delay);
  }).listen(0);
  await once(proxy, 'listening');
  return `http://localhost:${proxy.address().port}`;
}
