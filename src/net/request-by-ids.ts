import { sendRequest } from '@/core/requests';
import type { RecordClass } from './record';

const MAX_IDS_PER_REQUEST = 30;

/** Loads many records with parallel requests. Omits the records of failed requests and reports their ids. */
export async function requestByIds<T extends object>(
  ids: readonly string[],
  toRequest: (ids: string[]) => object,
  type: RecordClass<T>,
  onFailed?: (ids: readonly string[]) => void,
): Promise<T[]> {
  const batches = Array.from({ length: Math.ceil(ids.length / MAX_IDS_PER_REQUEST) }, (_, index) =>
    ids.slice(index * MAX_IDS_PER_REQUEST, (index + 1) * MAX_IDS_PER_REQUEST),
  );
  const responses = await Promise.all(batches.map((batch) => sendRequest(toRequest(batch), type)));
  responses.forEach((response, index) => response ?? onFailed?.(batches[index]!));
  return responses.filter((response) => response !== null);
}
