import { sleep } from '@/core/timing';
import type { RecordClass } from '@/net/record';
import { ErrorCode } from '@/proto-enums';
import { refuse } from '../world/refusal';
import type { User } from '../world/users';
import { type Player, world } from '../world/world';
import { injectFault } from './faults';

interface Caller {
  user?: User;
  player?: Player;
}

type Reply = object | void;
interface Route {
  readonly type: RecordClass | null;
  handleRequest(request: object, caller: Caller): Reply;
}

const routes = new Map<string, Route>();
/** The records of all requests that are answered. */
export const requestTypes = () => [...routes.values()].map(({ type }) => type!);

function add<T extends object>(type: RecordClass<T>, handleRequest: (request: T, caller: Caller) => Reply) {
  if (routes.has(type.PATH)) throw new Error(`${type.PATH} has two handlers`);
  routes.set(type.PATH, { type, handleRequest });
}

/** A route open to every client: sign-in, and what the client needs before it. */
export const publicRoute = <T extends object>(type: RecordClass<T>, handleRequest: (request: T) => Reply) =>
  add(type, (request) => handleRequest(request));

/** A route for a signed-in user, who may not have a player yet. */
export const userRoute = <T extends object>(
  type: RecordClass<T>,
  handleRequest: (user: User, request: T) => Reply,
) => add(type, (request, { user }) => handleRequest(user ?? refuse(ErrorCode.EMPTY_TOKEN, 401), request));

type Addition = (player: Player, response: object) => void;
const additions: Addition[] = [];
/** Adds to each respond that a player gets. */
export const onPlayerResponse = (add: Addition) => void additions.push(add);

const settlements: ((player: Player) => void)[] = [];
/**
 * For what time brings to all players, such as the rewards of a day that is over: it is settled before a player's
 * request is looked at, so that a refusal does not undo it for the one who asked.
 */
export const beforePlayerRequest = (settle: (player: Player) => void) => void settlements.push(settle);

/**
 * A route for a player. What the handler returns is the respond; nothing means the empty record. When it refuses,
 * whatever it has already changed of the player is undone.
 */
export const route = <T extends object>(
  type: RecordClass<T>,
  handleRequest: (player: Player, request: T) => Reply,
) =>
  add(type, (request, { player }) => {
    if (!player) return refuse(ErrorCode.PLAYER_NOT_FOUND);
    for (const settle of settlements) settle(player);
    const before = JSON.stringify(player);
    try {
      const response = handleRequest(player, request);
      if (response) for (const complete of additions) complete(player, response);
      return response;
    } catch (error) {
      Object.assign(player, JSON.parse(before));
      throw error;
    }
  });

/** Answers what no feature serves yet, so that a client can start all the same. */
const UNSERVED: Route = { type: null, handleRequest() {} };
const reported = new Set<string>();

export function findRoute(path: string): Route {
  const found = routes.get(path);
  if (!found && !reported.has(path)) {
    reported.add(path);
    console.log(`No handler for ${path}: it answers with the empty record`);
  }
  return found ?? UNSERVED;
}

export async function handleRequest(path: string, request: object, caller: Caller): Promise<object> {
  const { late } = await injectFault(path, caller.player?.id);
  const response = findRoute(path).handleRequest(request, caller);
  world().changed();
  if (late) await sleep(late);
  return response ?? {};
}
