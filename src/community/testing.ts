import { vi } from 'vitest';
import { provide } from '@/core/container';
import { type RequestOptions, RsocketClient } from '@/net/rsocket-client';

interface Question<T = object> {
  request: T;
  options?: RequestOptions;
  reply(response: object | null): void;
}

/** Replaces the server. Each request waits until the test responds. */
export function hearQuestions() {
  const sent: Question[] = [];
  const defaultErrorHandler = vi.fn();
  const request = (message: object, _: unknown, options?: RequestOptions) =>
    new Promise((reply) => sent.push({ request: message, options, reply }));
  provide(RsocketClient, { request, defaultErrorHandler } as unknown as RsocketClient);
  /** All requests of one type so far. */
  const questions = <T extends object>(type: { new (): T }) =>
    sent.filter((entry): entry is Question<T> => entry.request instanceof type);
  return { questions, defaultErrorHandler };
}
