/*
 * Reads request bodies into memory up to a limit, parses them as JSON, and writes responses that
 * caches must not store.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { WireMap } from '@/net/record';

const MAX_BODY_BYTES = 20_000_000;

export async function readBody(request: IncomingMessage, limit = MAX_BODY_BYTES): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    // Checked before the chunk is kept. A body of exactly `limit` bytes still passes.
    if (size > limit) throw new Error('The body is too large');
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

export async function readJson(request: IncomingMessage): Promise<WireMap> {
  const body = await readBody(request);
  // `JSON.parse` throws on an empty text, so an empty body counts as an empty record.
  return body.length ? (JSON.parse(body.toString()) as WireMap) : {};
}

export function respond(response: ServerResponse, body: unknown, status = 200) {
  // A string is sent as it is, without JSON quotes.
  const text = typeof body === 'string';
  response.writeHead(status, {
    'content-type': text ? 'text/plain; charset=utf-8' : 'application/json;charset=utf-8',
    'cache-control': 'no-store',
  });
  response.end(text ? body : JSON.stringify(body));
}
