import type { IncomingMessage, ServerResponse } from 'node:http';
import { decodeWith, toAlias } from '@/net/record';
import { ErrorCode } from '@/proto-enums';
import { handleDevCommand } from './dev-commands';
import { findFolderHandler } from './wire/file-routes';
import { readJson, respond } from './wire/http-body';
import { handleRequestError } from './wire/request-errors';
import { handleRequest, findRoute } from './wire/routes';
import { serverState } from './wire/server-state';
import { lastEmailCode } from './world/email-codes';
import { Refusal, refuse } from './world/refusal';
import { findPlayerByUser, findUserByAccessToken } from './world/users';

/** The client can have another origin than the server, e.g. in the native app. */
const CORS_HEADERS = {
  'access-control-allow-origin': '*',
  'access-control-allow-headers': 'authorization, *',
  'access-control-allow-methods': '*',
};

/**
 * Whether another website sent the request. Such a request must be refused: the browser hides the response from the
 * website, but the command would run. Browsers omit `sec-fetch-site` for most addresses without HTTPS, so check the
 * origin, too.
 */
const isForeign = ({ headers }: IncomingMessage) =>
  headers['sec-fetch-site'] === 'cross-site' ||
  (headers.origin !== undefined && headers.origin.split('//')[1] !== headers.host);

/** Returns false if the request isn't for the game server. */
export async function serveHttp(request: IncomingMessage, response: ServerResponse): Promise<boolean> {
  const address = request.url ?? '/';
  if (!URL.canParse(address, 'http://localhost')) return false;
  const { pathname: path, searchParams } = new URL(address, 'http://localhost');
  // Developer commands and some pages of the client start with `/dev/`. Only requests for pages accept HTML.
  if (path.startsWith('/dev/') && !request.headers.accept?.includes('text/html')) {
    if (isForeign(request)) respond(response, 'Commands from other websites are not allowed', 403);
    else await handleDevCommand(path.slice('/dev/'.length), request, response);
    return true;
  }
  const serveFile = findFolderHandler(path);
  if (!serveFile && path !== '/ping' && !path.startsWith('/api/')) return false;
  for (const [name, value] of Object.entries(CORS_HEADERS)) response.setHeader(name, value);
  if (request.method === 'OPTIONS') response.writeHead(204).end();
  else if (serverState.maintenance) respond(response, { code: 'MAINTENANCE' }, 503);
  else if (serveFile) await serveFile(request, response, path);
  else if (path === '/ping') respond(response, 'pong');
  else if (path === '/api/dev/email-verification-code')
    respond(response, lastEmailCode(searchParams.get('email') ?? '') ?? '');
  else await serveApi(path, request, response);
  return true;
}

async function serveApi(path: string, request: IncomingMessage, response: ServerResponse) {
  try {
    const token = /^Bearer (.+)$/.exec(request.headers.authorization ?? '')?.[1];
    const user = token ? findUserByAccessToken(token) : undefined;
    const body = await readJson(request).catch(() => refuse(ErrorCode.BAD_REQUEST));
    const record: object = decodeWith(body, findRoute(path).type);
    respond(
      response,
      toAlias(await handleRequest(path, record, { user, player: user && findPlayerByUser(user) })),
    );
  } catch (error) {
    respond(response, handleRequestError(error), error instanceof Refusal ? error.status : 500);
  }
}
