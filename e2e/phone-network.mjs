// Stands between a browser and the server, so that whatever they send arrives as late as over a phone's network.
import { once } from 'node:events';
import { connect, createServer } from 'node:net';

function carry(from, to, delay) {
  from.on('data', (data) => setTimeout(() => to.write(data), delay));
  from.on('close', () => setTimeout(() => to.end(), delay));
  from.on('error', () => {});
}

/** The address under which the server is far away: `delay` milliseconds each way. */
export async function phoneNetwork(url, delay) {
  const proxy = createServer((near) => {
    const far = connect(new URL(url).port);
    carry(near, far, delay);
    carry(far, near, delay);
  }).listen(0);
  await once(proxy, 'listening');
  return `http://localhost:${proxy.address().port}`;
}
