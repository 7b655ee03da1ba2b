// Starts the client and the local server on the same port.
import { once } from 'node:events';
import { mkdirSync } from 'node:fs';
import { createServer } from 'node:http';
import { networkInterfaces } from 'node:os';
import { parseArgs } from 'node:util';
import { installPackages, root } from './install.mjs';
import { lockWorld } from './lock-world.mjs';

const HELP = `npm start -- [options]

  --port N    port of the game (default: the variable PORT, or the first free port from 5173)
  --dist      serve the production build in dist/
  --data DIR  folder of the saved world (default: .data)
  --fresh     create a new world
  --seed N    seed for the random numbers of a new world`;

const options = readOptions();
if (options.help) {
  console.log(HELP);
  process.exit();
}
/**
 * 0 means that no port was requested. The port must be known before lockWorld runs, because that
 * call gets the URL.
 */
const reservation = await reservePort(parseNumber('port', options.port ?? process.env.PORT ?? 0, 65_535));
const { port } = reservation.address();
/**
 * A missing seed stays undefined. The text 0 is truthy, so --seed 0 is parsed and passed on as the
 * number 0.
 */
const seed = options.seed && parseNumber('seed', options.seed, Number.MAX_SAFE_INTEGER);
const url = `http://localhost:${port}`;
mkdirSync(options.data, { recursive: true });
const ownerAddress = await lockWorld(options.data, url);
if (ownerAddress)
  exitWithError(
    `The world in ${options.data} is already open at ${ownerAddress}. To open another one: npm start -- --data .data/second`,
  );

// Vite is imported dynamically below, because a static import would be resolved before
// installPackages runs.
installPackages();
const { createServer: createVite } = await import('vite');
/**
 * Created before Vite, which attaches hot reloading to it, but it doesn't listen until the game
 * server has started.
 */
const http = createServer();

const vite = await createVite({
  root,
  appType: options.dist ? 'custom' : 'spa',
  logLevel: options.dist ? 'warn' : 'info',
  // Two servers in one checkout must not share a cache. With `--dist`, the cache is in the data folder, which browser
  // tests delete at the end.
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

// The reservation has held the port during the whole start. It has to stop listening before http
// can take over the same port.
reservation.close();
http.listen(port);
await once(http, 'listening');

for (const signal of ['SIGINT', 'SIGTERM'])
  process.on(signal, () => {
    // process.exit doesn't wait for pending work, so only what save finishes synchronously is
    // kept.
    save();
    process.exit(0);
  });

console.log(`\nQuarnveil runs at ${url}`);
const addresses = Object.values(networkInterfaces()).flat();
for (const { address, family, internal } of addresses)
  if (family === 'IPv4' && !internal)
    console.log(`On a phone in the same network: http://${address}:${port}`);

/**
 * Never returns, so callers can use it where a value is expected.
 */
function exitWithError(reason) {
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
    // Keeps only the first sentence of the error message and shows the help below it.
    return exitWithError(`${error.message.split('. ')[0]}\n\n${HELP}`);
  }
}

/**
 * Accepts whole numbers from 0 to max. Empty text counts as 0, so an empty PORT starts the search
 * for a free port, while 5173.5 or abc ends the program.
 */
function parseNumber(name, text, max) {
  const number = Number(text);
  return Number.isInteger(number) && number >= 0 && number <= max
    ? number
    : exitWithError(`${text} is not a valid ${name}`);
}

/** Reserves the requested port, or the first free one from 5173, until the game starts to listen. */
async function reservePort(requested) {
  // Without a request it counts up: if 5173 is in use, it tries 5174.
  for (let port = requested || 5173; ; port++) {
    const reservation = createServer((request) => request.destroy()).listen(port);
    try {
      await once(reservation, 'listening');
      return reservation;
    } catch (error) {
      // Only a busy port leads to another attempt. Other errors, such as a missing permission, end
      // the search.
      if (error.code !== 'EADDRINUSE') throw error;
      if (requested) exitWithError(`Port ${port} is already in use`);
    }
  }
}
