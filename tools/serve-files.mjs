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
const COMPRESSIBLE = new Set(['.css', '.html', '.js', '.json', '.svg', '.wasm']);
/** These addresses contain a hash of the content, so browsers can cache them forever. */
const HASHED_ADDRESS = /^\/assets\/[^/?]+-[\w-]{8}\.\w+$|[?]v=/;

const brotli = promisify(brotliCompress);
const compressors = {
  br: (data) => brotli(data, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: promisify(gzip),
};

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
  const compressed = new Map();

  function read(file, encoding, etag) {
    if (!encoding) return readFile(file);
    const key = `${encoding} ${file}`;
    let cached = compressed.get(key);
    if (cached?.etag !== etag) {
      cached = { etag, data: readFile(file).then(compressors[encoding]) };
      compressed.set(key, cached);
      cached.data.catch(() => compressed.delete(key));
    }
    return cached.data;
  }

  async function serve(path, request, response) {
    const requested = join(root, path);
    const existing = requested.startsWith(root + sep) && (await statFile(requested));
    if (!existing && extname(path)) return response.writeHead(404).end();
    const file = existing ? requested : join(root, 'index.html');
    const { mtimeMs, size } = existing || (await stat(file));
    const etag = `W/"${mtimeMs.toString(36)}-${size}"`;
    const type = extname(file);
    const headers = {
      'content-type': TYPES[type] ?? 'application/octet-stream',
      'cache-control':
        existing && HASHED_ADDRESS.test(request.url) ? 'max-age=31536000, immutable' : 'no-cache',
      etag,
      vary: 'accept-encoding',
    };
    if (request.headers['if-none-match'] === etag) return response.writeHead(304, headers).end();
    const accepted = request.headers['accept-encoding'] ?? '';
    const encoding =
      COMPRESSIBLE.has(type) && Object.keys(compressors).find((name) => accepted.includes(name));
    const data = await read(file, encoding, etag);
    if (encoding) headers['content-encoding'] = encoding;
    return response.writeHead(200, { ...headers, 'content-length': data.length }).end(data);
  }

  return async (request, response) => {
    const path = pathOf(request.url);
    if (path === undefined) return void response.writeHead(400).end();
    // A build can delete the file at any time.
    await serve(path, request, response).catch(() => response.writeHead(404).end());
  };
};
