import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { writeFileSync } from 'node:fs';
import { type AddressInfo, connect, createServer, type Server } from 'node:net';
import { pipeline } from 'node:stream';
import { TIMEOUT_MS, until } from './until';

const NO_RETRY_AFTER_MS = 1000;

/**
 * Opens the game in Debian's WebKit, which has the engine of Safari. Playwright can't control this browser, so the
 * program WebKitWebDriver does.
 */
export async function openWebKit(url: string) {
  const screen = spawn('Xvfb', ['-displayfd', '1'], { stdio: ['ignore', 'pipe', 'ignore'] });
  const DISPLAY = `:${String(await once(screen.stdout, 'data')).trim()}`;
  const probe = createServer();
  const port = await listen(probe);
  probe.close();
  const env = { ...process.env, DISPLAY };
  const driver = spawn('WebKitWebDriver', [`--port=${port}`], { env, stdio: 'ignore' });
  const close = () => [driver, screen].forEach((program) => program.kill());
  process.once('exit', close);

  const sessions = `http://localhost:${port}/session`;
  await until(() => fetch(sessions).catch(() => false), 'WebKit is ready');
  const options = { args: ['--automation', '--full-screen'] };
  const capabilities = { alwaysMatch: { 'webkitgtk:browserOptions': options } };
  const { sessionId } = await sendCommand<{ sessionId: string }>(sessions, { capabilities });
  const session = `${sessions}/${sessionId}`;
  await sendCommand(`${session}/window/rect`, { width: 390, height: 844 });

  /** The proxy makes requests for these paths fail. The values are the times of the last failures. */
  let failing = new Map<string, number>();
  const proxy = createServer((client) => {
    client.on('data', (request) => {
      for (const path of failing.keys())
        if (request.includes(` ${path}`)) {
          failing.set(path, Date.now());
          client.destroy();
        }
    });
    pipeline(client, connect(Number(new URL(url).port)), client, () => {});
  });
  const address = `http://localhost:${await listen(proxy)}`;

  return {
    close,
    goto: (path: string) => sendCommand(`${session}/url`, { url: address + path }),
    /** From now on, requests fail if their path starts with one of `paths`. All others work again. */
    failRequests(...paths: string[]) {
      failing = new Map(paths.map((path) => [path, Infinity]));
    },
    /** Waits until requests for this path have failed and the browser no longer retries them. */
    untilFailed: (path: string) =>
      until(async () => Date.now() - failing.get(path)! > NO_RETRY_AFTER_MS, `${path} has failed`),
    /** Waits until the condition is true. `condition` runs in the page, which can reload in the meantime. */
    until: <A extends unknown[]>(condition: (...args: A) => boolean, ...args: A) => {
      const call = { script: `return (${condition})(...arguments)`, args };
      return until(
        () => sendCommand(`${session}/execute/sync`, call).catch(() => false),
        `${condition.name} ${args}`,
      );
    },
    screenshot: async ({ path }: { path: string }) =>
      writeFileSync(path, await sendCommand<string>(`${session}/screenshot`), 'base64'),
  };
}

async function listen(server: Server) {
  await once(server.listen(0), 'listening');
  return (server.address() as AddressInfo).port;
}

async function sendCommand<T>(url: string, body?: object): Promise<T> {
  const signal = AbortSignal.timeout(TIMEOUT_MS);
  const response = await fetch(url, { method: body && 'POST', body: JSON.stringify(body), signal });
  const { value } = (await response.json()) as { value: T & { message?: string } };
  if (!response.ok) throw new Error(value.message);
  return value;
}
