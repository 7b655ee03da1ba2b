/*
 * Runs `serveFiles` behind a real HTTP server on a temporary folder and checks status codes,
 * compression and caching. The setup hook writes the files and starts the server before the first
 * test, and `get` then sends raw requests to its port. The tests share that one server, so they
 * must leave its files as they are.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { serveFiles } from './serve-files.mjs';

const home = mkdtempSync(join(tmpdir(), 'files-'));
const server = createServer(serveFiles(join(home, 'dist')));

beforeAll(async () => {
  // `dist-old` begins with the same letters as `dist`, so a check that compares bare path prefixes
  // would let its file through.
  for (const folder of ['dist/assets', 'dist-old']) mkdirSync(join(home, folder), { recursive: true });
  writeFileSync(join(home, 'dist/index.html'), '<title>client</title>');
  writeFileSync(join(home, 'dist/assets/page-abcd1234.js'), 'export {}');
  writeFileSync(join(home, 'dist-old/secret.txt'), 'secret');
  // Port 0 makes the system pick a free port, which `get` reads back from the server.
  await new Promise((resolve) => server.listen(0, resolve));
});
afterAll(() => {
  server.close();
  rmSync(home, { recursive: true });
});

/** Sends a request without `fetch`, which would change addresses such as `/../file`. */
const get = (path, headers = {}) =>
  new Promise((resolve, reject) => {
    const call = request({ port: server.address().port, path, headers }, (response) => {
      // An unread body could hold the connection open and keep the server from closing.
      response.resume();
      resolve({ status: response.statusCode, ...response.headers });
    });
    call.on('error', reject).end();
  });

// The first path has no file of its own but must still succeed, while a missing asset must fail.
test.each([
  ['/game/tabs/home', 200],
  ['/assets/gone.js', 404],
  ['/%', 400],
  ['/%00.js', 400],
  ['//', 400],
  ['/../dist-old/secret.txt', 404],
  ['/..%2fdist-old%2fsecret.txt', 404],
])('%s returns status %i', async (path, status) => {
  expect(await get(path)).toMatchObject({ status });
});

test('compresses files, and lets browsers cache files with a hash in their name', async () => {
  const headers = { 'accept-encoding': 'gzip, br' };
  const response = await get('/assets/page-abcd1234.js', headers);
  expect(response).toMatchObject({
    'content-encoding': 'br',
    'cache-control': expect.stringContaining('immutable'),
  });
  expect(await get('/', headers)).toMatchObject({ 'cache-control': 'no-cache' });
  expect(await get('/assets/page-abcd1234.js', { 'if-none-match': response.etag })).toMatchObject({
    status: 304,
  });
});
