// Serves a folder of built files; every address that is no file is a page of the client.
import { readFileSync, statSync } from 'node:fs';
import { extname, join, normalize } from 'node:path';
import { brotliCompressSync, constants, gzipSync } from 'node:zlib';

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
/** Names that change with their content. */
const LASTING = /^\/assets\/[^/?]+-[\w-]{8}\.\w+$|[?]v=/;
const packers = {
  br: (data) => brotliCompressSync(data, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: gzipSync,
};

export const serveFiles = (folder) => {
  const packed = new Map();
  return (request, response) => {
    const path = normalize(decodeURIComponent(new URL(request.url, 'http://localhost').pathname));
    const wanted = join(folder, path);
    const file = wanted.startsWith(folder) && statSync(wanted, { throwIfNoEntry: false })?.isFile();
    if (!file && extname(path)) {
      response.writeHead(404).end();
      return;
    }
    const found = file ? wanted : join(folder, 'index.html');
    const { mtimeMs, size } = statSync(found);
    const etag = `"${mtimeMs.toString(36)}-${size}"`;
    const headers = {
      'content-type': TYPES[extname(found)] ?? 'application/octet-stream',
      'cache-control': file && LASTING.test(request.url) ? 'max-age=31536000, immutable' : 'no-cache',
      etag,
      vary: 'accept-encoding',
    };
    if (request.headers['if-none-match'] === etag) {
      response.writeHead(304, headers).end();
      return;
    }
    const accepted = request.headers['accept-encoding'] ?? '';
    const way = PACKED.has(extname(found)) && ['br', 'gzip'].find((name) => accepted.includes(name));
    if (way) headers['content-encoding'] = way;
    const key = `${way} ${found} ${etag}`;
    let data = packed.get(key);
    if (!data) {
      data = way ? packers[way](readFileSync(found)) : readFileSync(found);
      if (way) packed.set(key, data);
    }
    response.writeHead(200, { ...headers, 'content-length': data.length }).end(data);
  };
};
