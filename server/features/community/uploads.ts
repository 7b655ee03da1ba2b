import { createHash, randomBytes } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { IMAGE_BYTES, MAX_IMAGES, THUMB_BYTES } from '@/community/writing-limits';
import { MINUTE_MS } from '@/core/time-units';
import { CommunityMediaStatus, ErrorCode } from '@/proto-enums';
import { applyFault } from '../../wire/faults';
import { serveFolder } from '../../wire/file-routes';
import { readBody, respond } from '../../wire/http-body';
import { refuse } from '../../world/refusal';
import { type Player, world } from '../../world/world';
import { community, type Picture } from './board';
import type { Post } from './post';

const FOLDER = 'media';
const UPLOAD_URL = `/${FOLDER}/upload`;
const GRANT_EXPIRES_AFTER_MS = 10 * MINUTE_MS;
/** Maximum size of an upload in bytes: a picture and the other form fields. */
const FORM_BYTES = IMAGE_BYTES + 10_000;
const THUMB = '.thumb.webp';

interface Grant {
  playerId: string;
  /** Every upload must contain this secret. */
  secret: string;
  expireAt: number;
  files: Map<string, Buffer>;
}

/** The permissions to upload pictures, by path. They are lost when the server restarts. */
const grants = new Map<string, Grant>();

const isExpired = ({ expireAt }: Grant) => expireAt <= Date.now();

export function grantUpload(player: Player) {
  for (const [path, grant] of grants)
    if (isExpired(grant) || grant.playerId === player.id) grants.delete(path);
  const tempPath = `temp/${player.id}/${randomBytes(9).toString('base64url')}/`;
  const secret = randomBytes(18).toString('base64url');
  const expireAt = Date.now() + GRANT_EXPIRES_AFTER_MS;
  grants.set(tempPath, { playerId: player.id, secret, expireAt, files: new Map() });
  return { tempPath, uploadUrl: UPLOAD_URL, expireAt, uploadFields: { secret } };
}

/** Checks the content, because the file name can be wrong. */
const isWebp = (data: Buffer) =>
  data.toString('latin1', 0, 4) === 'RIFF' &&
  data.toString('latin1', 8, 12) === 'WEBP' &&
  // Bytes 4 to 7 contain the size of the data after them. If the data is shorter, the file is incomplete.
  data.readUInt32LE(4) <= data.length - 8;

/** Returns the HTTP status. */
async function receiveFile(request: IncomingMessage): Promise<number> {
  const body = await readBody(request, FORM_BYTES).catch(() => null);
  if (!body) return 413;
  const headers = { 'content-type': request.headers['content-type'] ?? '' };
  const form = await new Response(new Uint8Array(body), { headers }).formData().catch(() => null);
  const [key, file] = [form?.get('key'), form?.get('file')];
  if (typeof key !== 'string' || !file || typeof file === 'string') return 400;
  const path = key.slice(0, key.lastIndexOf('/') + 1);
  const name = key.slice(path.length);
  const grant = grants.get(path);
  if (!grant || isExpired(grant) || form!.get('secret') !== grant.secret) return 403;
  const data = Buffer.from(await file.arrayBuffer());
  if (data.length > (name.endsWith(THUMB) ? THUMB_BYTES : IMAGE_BYTES)) return 413;
  if (!name.endsWith('.webp') || !isWebp(data)) return 415;
  if (grant.files.size >= 2 * MAX_IMAGES && !grant.files.has(name)) return 409;
  grant.files.set(name, data);
  return 204;
}

async function serveMedia(request: IncomingMessage, response: ServerResponse, path: string) {
  if (path === UPLOAD_URL && request.method === 'POST') {
    const refused = await applyFault(UPLOAD_URL).then(
      () => undefined,
      () => 503,
    );
    response.writeHead(refused ?? (await receiveFile(request))).end();
    return;
  }
  const name = path.slice(`/${FOLDER}/`.length);
  const data = /^[\w-]+\.webp$/.test(name) ? world().files.read(name) : undefined;
  if (!data) return respond(response, 'Not found', 404);
  response.writeHead(200, {
    'content-type': 'image/webp',
    'x-content-type-options': 'nosniff',
    'cache-control': 'public, max-age=31536000, immutable',
  });
  response.end(data);
}
serveFolder(FOLDER, serveMedia);

/** The file name is random, because everyone who has the URL can load the picture. */
function savePicture(data?: Buffer) {
  if (!data) return '';
  const name = `${randomBytes(15).toString('base64url')}.webp`;
  world().files.write(name, data);
  return `/${FOLDER}/${name}`;
}

/** Deletes the pictures of deleted posts and comments, unless other posts or comments use the same pictures. */
export function removePictures(deleted: readonly Pick<Post, 'mediaIds'>[]) {
  const { posts, comments, pictures } = community();
  const shown = new Set([...posts, ...comments].flatMap(({ mediaIds }) => mediaIds));
  for (const id of deleted.flatMap(({ mediaIds }) => mediaIds)) {
    const picture = pictures[id];
    if (!picture || shown.has(id)) continue;
    delete pictures[id];
    for (const url of [picture.url, picture.thumbUrl])
      if (url.startsWith(`/${FOLDER}/`)) world().files.remove(url.slice(FOLDER.length + 2));
  }
}

/** Returns the pictures in the order of their upload. */
export function finishUpload(player: Player, tempPath?: string | null): Picture[] {
  const grant = grants.get(tempPath ?? '');
  if (grant?.playerId !== player.id) return refuse(ErrorCode.COMMUNITY_TEMP_PATH_INVALID);
  if (isExpired(grant)) return refuse(ErrorCode.COMMUNITY_TEMP_PATH_EXPIRED);
  const sent = [...grant.files].filter(([name]) => !name.endsWith(THUMB));
  if (!sent.length) return refuse(ErrorCode.COMMUNITY_MEDIA_INVALID);
  grants.delete(tempPath!);
  return sent.map(([name, data]) => {
    const picture: Picture = {
      id: world().nextId(),
      authorId: player.id,
      status: CommunityMediaStatus.pendingReview,
      mimeType: 'image/webp',
      sizeBytes: data.length,
      sha256: createHash('sha256').update(data).digest('hex'),
      url: savePicture(data),
      thumbUrl: savePicture(grant.files.get(name.replace(/\.webp$/, THUMB))),
      createdAt: Date.now(),
    };
    community().pictures[picture.id] = picture;
    return picture;
  });
}
