import { sleep } from '@/core/timing';
import type { ErrorCode } from '@/proto-enums';
import { refuse } from '../world/refusal';

export interface Fault {
  /** Milliseconds before the server acts. */
  delay?: number;
  /** Milliseconds between the act and its answer. */
  late?: number;
  /** Refuses with this code. */
  code?: ErrorCode;
  /** How many requests it meets; all of them when absent. */
  times?: number;
  /** The id of the only player whom it meets. */
  player?: string;
}

const faults = new Map<string, Fault>();

/** The faults that tests have ordered, by route. */
export const injectedFaults = {
  set: (path: string, fault: Fault) => void faults.set(path, { ...fault }),
  clear: () => faults.clear(),
};

export async function injectFault(path: string, player?: string): Promise<Fault> {
  const fault = faults.get(path);
  if (!fault || (fault.player && fault.player !== player)) return {};
  if (fault.times !== undefined && --fault.times <= 0) faults.delete(path);
  if (fault.delay) await sleep(fault.delay);
  if (fault.code) refuse(fault.code);
  return fault;
}
