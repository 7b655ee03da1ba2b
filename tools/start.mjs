// Starts the game on this machine: the client and its stand-in server on one port.
//
//   --port N    instead of 5173 or the next free one (PORT does the same)
//   --dist      serves the built client in dist/ instead of the sources
//   --data DIR  where the saved world lies (.data/)
//   --fresh     begins a new world
//   --seed N    decides every draw of a new world
import { once } from 'node:events';
import { createServer } from 'node:http';
import { networkInterfaces } from 'node:os';
import { parseArgs } from 'node:util';
import { installPackages, root } from './install.mjs';

const { values: options } = parseArgs({
  options: {
    port: { type: 'string' },
    dist: { type: 'boolean' },
    data: { type: 'string', default: `${root}.data` },
    fresh: { type: 'boolean' },
    seed: { type: 'string' },
  },
});

installPackages();
const { createServer: createVite } = await import('vite');

const port = await choosePort(Number(options.port ?? process.env.PORT ?? 0));
const http = createServer();

const vite = await createVite({
  root,
  appType: options.dist ? 'custom' : 'spa',
  logLevel: options.dist ? 'warn' : 'info',
  // Two servers on one checkout must not share what they have prepared; that of a test goes with its world.
  cacheDir: options.dist ? `${options.data}/vite` : `${root}.cache/vite-${port}`,
  server: {
    middlewareMode: true,
    ...(options.dist ? { ws: false, watch: null } : { hmr: { server: http } }),
  },
  optimizeDeps: options.dist ? { noDiscovery: true, include: [] } : {},
});
const { startGameServer } = await vite.ssrLoadModule('/server/game-server.ts');
const serveClient = options.dist
  ? (await import('./serve-files.mjs')).serveFiles(`${root}dist`)
  : vite.middlewares;
const { save } = await startGameServer(http, serveClient, {
  folder: options.data,
  fresh: options.fresh,
  seed: options.seed && Number(options.seed),
});

http.listen(port);
await once(http, 'listening');

for (const signal of ['SIGINT', 'SIGTERM'])
  process.on(signal, () => {
    save();
    process.exit(0);
  });

console.log(`\nQuarnveil runs at http://localhost:${port}`);
const addresses = Object.values(networkInterfaces()).flat();
for (const { address, family, internal } of addresses)
  if (family === 'IPv4' && !internal)
    console.log(`On a phone in the same network: http://${address}:${port}`);

/** The wanted port, or the first free one from 5173 on. */
async function choosePort(wanted) {
  for (let port = wanted || 5173; ; port++) {
    const probe = createServer().listen(port);
    try {
      await once(probe, 'listening');
      probe.close();
      return port;
    } catch (error) {
      if (wanted || error.code !== 'EADDRINUSE') throw error;
    }
  }
}
