// Starts the client and the stand-in server on the same port.
import { once } from 'node:events';
import { mkdirSync } from 'node:fs';
import { createServer } from 'node:http';
import { networkInterfaces } from 'node:os';
import { parseArgs } from 'node:util';
import { holdWorld } from './hold-world.mjs';
import { installPackages, root } from './install.mjs';

const HELP = `npm start -- [options]

  --port N    instead of 5173 or the next free one (PORT does the same)
  --dist      serves the built client in dist/ instead of the sources
  --data DIR  where the saved world lies (.data/); each folder holds a world of its own
  --fresh     begins a new world
  --seed N    decides every draw of a new world`;

const options = readOptions();
if (options.help) {
  console.log(HELP);
  process.exit();
}
const place = await takePlace(wholeNumber('port', options.port ?? process.env.PORT ?? 0, 65_535));
const { port } = place.address();
const seed = options.seed && wholeNumber('seed', options.seed, Number.MAX_SAFE_INTEGER);
const url = `http://localhost:${port}`;
mkdirSync(options.data, { recursive: true });
const holder = await holdWorld(options.data, url);
if (holder)
  end(`${options.data} is in use at ${holder}. For a second world: npm start -- --data .data/second`);

installPackages();
const { createServer: createVite } = await import('vite');
const http = createServer();

const vite = await createVite({
  root,
  appType: options.dist ? 'custom' : 'spa',
  logLevel: options.dist ? 'warn' : 'info',
  // Two servers in one checkout must not use the same cache. Browser tests delete theirs with the saved world.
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
  seed,
});

place.close();
http.listen(port);
await once(http, 'listening');

for (const signal of ['SIGINT', 'SIGTERM'])
  process.on(signal, () => {
    save();
    process.exit(0);
  });

console.log(`\nQuarnveil runs at ${url}`);
const addresses = Object.values(networkInterfaces()).flat();
for (const { address, family, internal } of addresses)
  if (family === 'IPv4' && !internal)
    console.log(`On a phone in the same network: http://${address}:${port}`);

function end(reason) {
  console.error(reason);
  process.exit(1);
}

function readOptions() {
  try {
    const { values } = parseArgs({
      options: {
        port: { type: 'string' },
        dist: { type: 'boolean' },
        data: { type: 'string', default: `${root}.data` },
        fresh: { type: 'boolean' },
        seed: { type: 'string' },
        help: { type: 'boolean' },
      },
    });
    return values;
  } catch (error) {
    return end(`${error.message.split('. ')[0]}\n\n${HELP}`);
  }
}

function wholeNumber(name, text, max) {
  const number = Number(text);
  return Number.isInteger(number) && number >= 0 && number <= max ? number : end(`${text} is no ${name}`);
}

/** Reserves the requested port, or the first free one from 5173, until the game starts to listen. */
async function takePlace(wanted) {
  for (let port = wanted || 5173; ; port++) {
    const place = createServer((request) => request.destroy()).listen(port);
    try {
      await once(place, 'listening');
      return place;
    } catch (error) {
      if (error.code !== 'EADDRINUSE') throw error;
      if (wanted) end(`Port ${port} is taken`);
    }
  }
}
