// Serves the built client. Addresses without a file extension return `index.html`.
import { readFile, stat } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const TYPES = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.mp3': 'audio/mpeg',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
const PACKED = new Set(['.css', '.html', '.js', '.json', '.svg', '.wasm']);
/** These addresses contain a hash of the content, so browsers can cache them forever. */
const LASTING = /^\/assets\/[^/?]+-[\w-]{8}\.\w+$|[?]v=/;

const brotli = promisify(brotliCompress);
const packers = {
  br: (data) => brotli(data, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: promisify(gzip),
};

/** Returns undefined if the address is invalid. */
function pathOf(url) {
  try {
    const path = decodeURIComponent(new URL(url, 'http://localhost').pathname);
    return path.includes('\0') ? undefined : path;
  } catch {
    return undefined;
  }
}

const statFile = (file) =>
  stat(file).then(
    (found) => (found.isFile() ? found : undefined),
    () => undefined,
  );

export const serveFiles = (folder) => {
  const root = resolve(folder);
  /** Compressed files, by encoding and file name. */
  const packed = new Map();

  function read(file, way, etag) {
    if (!way) return readFile(file);
    const key = `${way} ${file}`;
    let known = packed.get(key);
    if (known?.etag !== etag) {
      known = { etag, data: readFile(file).then(packers[way]) };
      packed.set(key, known);
      known.data.catch(() => packed.delete(key));
    }
    return known.data;
  }

  async function serve(path, request, response) {
    const wanted = join(root, path);
    const own = wanted.startsWith(root + sep) && (await statFile(wanted));
    if (!own && extname(path)) return response.writeHead(404).end();
    const file = own ? wanted : join(root, 'index.html');
    const { mtimeMs, size } = own || (await stat(file));
    const etag = `W/"${mtimeMs.toString(36)}-${size}"`;
    const type = extname(file);
    const headers = {
      'content-type': TYPES[type] ?? 'application/octet-stream',
      'cache-control': own && LASTING.test(request.url) ? 'max-age=31536000, immutable' : 'no-cache',
      etag,
      vary: 'accept-encoding',
    };
    if (request.headers['if-none-match'] === etag) return response.writeHead(304, headers).end();
    const accepted = request.headers['accept-encoding'] ?? '';
    const way = PACKED.has(type) && Object.keys(packers).find((name) => accepted.includes(name));
    const data = await read(file, way, etag);
    if (way) headers['content-encoding'] = way;
    return response.writeHead(200, { ...headers, 'content-length': data.length }).end(data);
  }

  return async (request, response) => {
    const path = pathOf(request.url);
    if (path === undefined) return void response.writeHead(400).end();
    // A build can delete the file at any time.
    await serve(path, request, response).catch(() => response.writeHead(404).end());
  };
};
