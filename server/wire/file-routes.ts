import type { IncomingMessage, ServerResponse } from 'node:http';

type Serve = (request: IncomingMessage, response: ServerResponse, path: string) => Promise<void>;

const served = new Map<string, Serve>();

/** Takes all requests below a first folder, such as `/media/…`, for files, which are no records. */
export const serveFolder = (folder: string, serve: Serve) => void served.set(folder, serve);

export const findFolder = (path: string) => served.get(path.split('/')[1] ?? '');
