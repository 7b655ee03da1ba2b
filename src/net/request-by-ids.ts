import { sendRequest } from '@/core/requests';
import type { RecordClass } from './record';

const BATCH = 30;

/** Loads many records with parallel requests. Omits the records of failed requests and reports their ids. */
export async function requestByIds<T extends object>(
  ids: readonly string[],
  toRequest: (ids: string[]) => object,
  type: RecordClass<T>,
  tellFailed?: (ids: readonly string[]) => void,
): Promise<T[]> {
  const batches = Array.from({ length: Math.ceil(ids.length / BATCH) }, (_, index) =>
    ids.slice(index * BATCH, (index + 1) * BATCH),
  );
  const responses = await Promise.all(batches.map((batch) => sendRequest(toRequest(batch), type)));
  responses.forEach((response, index) => response ?? tellFailed?.(batches[index]!));
  return responses.filter((response) => response !== null);
}
