/** Prints the warnings and errors of a test only if it fails, because many tests cause errors on purpose. */
import { afterEach, beforeEach } from 'vitest';

/* oxlint-disable no-console -- replaces `console.warn` and `console.error` */
let messages: (() => void)[] = [];
for (const level of ['warn', 'error'] as const) {
  const print = console[level];
  console[level] = (...details) => void messages.push(() => print(...details));
}

beforeEach(({ onTestFailed }) => {
  const ownMessages = messages;
  onTestFailed(() => ownMessages.forEach((print) => print()));
});
afterEach(() => {
  messages = [];
});
