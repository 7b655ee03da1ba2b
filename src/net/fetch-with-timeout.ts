/** Throws an error with the message "timeout" if the response takes too long. */
export async function fetchWithTimeout<T>(
  milliseconds: number,
  url: string,
  init: RequestInit,
  read: (response: Response) => Promise<T>,
): Promise<T> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), milliseconds);
  try {
    return await read(await fetch(url, { ...init, signal: abort.signal }));
  } catch (error) {
    throw abort.signal.aborted ? new Error('timeout') : error;
  } finally {
    clearTimeout(timer);
  }
}
