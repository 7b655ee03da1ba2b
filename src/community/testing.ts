/*
 * Stands in for `RsocketClient` by recording what the tested code sends, so that a test can answer
 * in whatever order it likes.
 */
import { vi } from 'vitest';
import { provide } from '@/core/container';
import { type RequestOptions, RsocketClient } from '@/net/rsocket-client';

interface SentRequest<T = object> {
  request: T;
  options?: RequestOptions;
  respond(response: object | null): void;
}

/** Replaces the server. Each request waits until the test responds. */
export function mockServer() {
  const sent: SentRequest[] = [];
  const defaultErrorHandler = vi.fn();
  const request = (message: object, _: unknown, options?: RequestOptions) =>
    new Promise((respond) => sent.push({ request: message, options, respond }));
  // Call `mockServer` before the tested code resolves the client, because an instance resolved
  // earlier isn't replaced.
  provide(RsocketClient, { request, defaultErrorHandler } as unknown as RsocketClient);
  // Requests stay listed after they are answered, in sending order.
  const requests = <T extends object>(type: { new (): T }) =>
    sent.filter((entry): entry is SentRequest<T> => entry.request instanceof type);
  return { requests, defaultErrorHandler };
}
