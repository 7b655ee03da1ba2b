// Serves a folder of built files; every address that is no file is a page of the client.
import { createReadStream, statSync } from 'node:fs';
import { extname, join, normalize } from 'node:path';

const TYPES = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.mp3': 'audio/mpeg',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

export const serveFiles = (folder) => (request, response) => {
  const path = normalize(decodeURIComponent(new URL(request.url, 'http://localhost').pathname));
  const wanted = join(folder, path);
  const file = wanted.startsWith(folder) && statSync(wanted, { throwIfNoEntry: false })?.isFile();
  if (!file && extname(path)) {
    response.writeHead(404).end();
    return;
  }
  const found = file ? wanted : join(folder, 'index.html');
  response.writeHead(200, { 'content-type': TYPES[extname(found)] ?? 'application/octet-stream' });
  createReadStream(found).pipe(response);
};
