import type { IncomingMessage, ServerResponse } from 'node:http';

type Serve = (request: IncomingMessage, response: ServerResponse, path: string) => Promise<void>;

const served = new Map<string, Serve>();

/** `folder` is the first part of the path, e.g. `media`. */
export const serveFolder = (folder: string, serve: Serve) => void served.set(folder, serve);

export const findFolderHandler = (path: string) => served.get(path.split('/')[1] ?? '');
