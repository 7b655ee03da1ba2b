import { sleep } from '@/core/timing';
import type { RecordClass } from '@/net/record';
import { ErrorCode } from '@/proto-enums';
import { refuse } from '../world/refusal';
import type { User } from '../world/users';
import { type Player, world } from '../world/world';
import { keepDeclaredFields } from './declared-fields';
import { applyFault } from './faults';

interface Caller {
  user?: User;
  player?: Player;
}

type Result = object | void;
interface Route {
  readonly type: RecordClass | null;
  handle(request: object, caller: Caller): Result;
}

const routes = new Map<string, Route>();
export const requestTypes = () => [...routes.values()].map(({ type }) => type!);

function add<T extends object>(type: RecordClass<T>, handle: (request: T, caller: Caller) => Result) {
  if (routes.has(type.PATH)) throw new Error(`${type.PATH} has two handlers`);
  routes.set(type.PATH, { type, handle });
}

/** Registers a route that needs no sign-in. */
export const publicRoute = <T extends object>(type: RecordClass<T>, handle: (request: T) => Result) =>
  add(type, (request) => handle(request));

/** Registers a route for signed-in users, even if they haven't created a player yet. */
export const userRoute = <T extends object>(
  type: RecordClass<T>,
  handle: (user: User, request: T) => Result,
) => add(type, (request, { user }) => handle(user ?? refuse(ErrorCode.EMPTY_TOKEN, 401), request));

type Extension = (player: Player, response: object) => void;
const extensions: Extension[] = [];
/** Registers a function that adds data to every response to a player. */
export const onPlayerResponse = (add: Extension) => void extensions.push(add);

const beforeRequest: ((player: Player) => void)[] = [];
/**
 * Registers a function that runs before each request of a player. Its changes remain even if the request is refused.
 */
export const beforePlayerRequest = (run: (player: Player) => void) => void beforeRequest.push(run);

/**
 * Registers a route for players. If `handle` returns nothing, the response is an empty record. If `handle` throws an
 * error, its changes to the player are undone.
 */
export const route = <T extends object>(
  type: RecordClass<T>,
  handle: (player: Player, request: T) => Result,
) =>
  add(type, (request, { player }) => {
    if (!player) return refuse(ErrorCode.PLAYER_NOT_FOUND);
    for (const run of beforeRequest) run(player);
    const before = JSON.stringify(player);
    try {
      const response = handle(player, request);
      if (response) for (const extend of extensions) extend(player, response);
      return response;
    } catch (error) {
      Object.assign(player, JSON.parse(before));
      throw error;
    }
  });

/** For requests without a handler: the response is empty, so that the client can start. */
const UNSERVED: Route = { type: null, handle() {} };
const reported = new Set<string>();

export function findRoute(path: string): Route {
  const found = routes.get(path);
  if (!found && !reported.has(path)) {
    reported.add(path);
    console.log(`No handler for ${path}: the response is an empty record`);
  }
  return found ?? UNSERVED;
}

export async function handleRequest(path: string, request: object, caller: Caller): Promise<object> {
  const { responseDelay } = await applyFault(path, caller.player?.id);
  const response = findRoute(path).handle(request, caller);
  world().saveSoon();
  if (responseDelay) await sleep(responseDelay);
  return keepDeclaredFields(response ?? {});
}
