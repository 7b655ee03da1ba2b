import { sleep } from '@/core/timing';
import type { ErrorCode } from '@/proto-enums';
import { refuse } from '../world/refusal';

export interface Fault {
  /** Milliseconds before the request is handled. */
  delay?: number;
  /** Milliseconds between handling the request and sending the response. */
  responseDelay?: number;
  /** Refuses the request with this code. */
  code?: ErrorCode;
  /** Number of affected requests. Default: all. */
  times?: number;
  /** Id of the affected player. Default: all players. */
  player?: string;
}

const faults = new Map<string, Fault>();
const keyOf = (path: string, player = '') => `${path} ${player}`;

/** Faults that the server simulates for tests, by the path of the request. */
export const injectedFaults = {
  set: (path: string, fault: Fault) => void faults.set(keyOf(path, fault.player), { ...fault }),
  clear: () => faults.clear(),
};

export async function applyFault(path: string, player?: string): Promise<Fault> {
  const key = [keyOf(path, player), keyOf(path)].find((each) => faults.has(each));
  const fault = key && faults.get(key);
  if (!fault) return {};
  if (fault.times !== undefined && --fault.times <= 0) faults.delete(key);
  if (fault.delay) await sleep(fault.delay);
  if (fault.code) refuse(fault.code);
  return fault;
}
