import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { TIMEOUT_MS, until } from './until';

const PHONE = { viewport: { width: 390, height: 844 }, hasTouch: true };
const DESKTOP = { viewport: { width: 1440, height: 900 } };

/** Gives a browser test its own pages and access to the server's developer commands. */
export class Flow {
  private readonly pages: { page: Page; console: string[] }[] = [];
  private readonly failures: string[] = [];

  constructor(
    readonly name: string,
    readonly url: string,
    private readonly browser: Browser,
    private readonly folder: string,
  ) {}

  /** Opens an empty page in a new browser context, like another person's phone. */
  async newPage(options: BrowserContextOptions | 'desktop' = {}): Promise<Page> {
    const context = await this.browser.newContext({
      locale: 'en-US',
      baseURL: this.url,
      ...(options === 'desktop' ? DESKTOP : { ...PHONE, ...options }),
    });
    context.setDefaultTimeout(TIMEOUT_MS);
    const page = await context.newPage();
    const log: string[] = [];
    this.pages.push({ page, console: log });
    page.on('console', (message) =>
      log.push(`${message.type()}: ${message.text()} (${message.location().url})`),
    );
    page.on('pageerror', (error) => {
      log.push(`uncaught: ${error.stack}`);
      this.failures.push(error.message);
    });
    return page;
  }

  /**
   * Creates a player and opens an empty page on which this player is signed in. Use `goto` to start the game. `profile`
   * sets fields of the player, e.g. `{ level: 60, diamond: 5000 }`.
   */
  async newPlayer(name: string, profile: object = {}, options?: BrowserContextOptions) {
    const first = await this.api('auth/guest', { a: `device-${name}` });
    await this.api('player/create', { a: name, b: 110_101 }, first.a);
    const { a, b, c } = await this.api('auth/token', { a: first.c });
    await this.dev('set', { player: name, ...profile });
    const token = { createdAt: Date.now(), accessToken: a, expiresIn: b, refreshToken: c };
    const localStorage = [{ name: 'auth-token', value: JSON.stringify(token) }];
    return this.newPage({
      ...options,
      storageState: { cookies: [], origins: [{ origin: this.url, localStorage }] },
    });
  }

  private async api(path: string, body: object, token?: string) {
    const response = await fetch(`${this.url}/api/${path}`, {
      method: 'POST',
      headers: token ? { authorization: `Bearer ${token}` } : {},
      body: JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`/api/${path}: ${await response.text()}`);
    return (await response.json()) as Record<string, string>;
  }

  /** Runs a developer command, e.g. `dev('give', { player, commands })`. */
  async dev<T = unknown>(command: string, body: object = {}): Promise<T> {
    const response = await fetch(`${this.url}/dev/${command}`, {
      method: 'POST',
      body: JSON.stringify(body),
    });
    const result = (await response.json()) as T & { error?: string };
    if (!response.ok) throw new Error(`/dev/${command}: ${result.error ?? response.status}`);
    return result;
  }

  /** Makes the heroes strong enough to defeat most enemies. */
  async trainHeroes(player: string) {
    const { heroes } = await this.dev<{ heroes: Record<string, { level: number }> }>('owned', { player });
    for (const hero of Object.values(heroes)) hero.level = 100;
    await this.dev('part', { player, part: 'heroes', fields: heroes });
  }

  readonly until = until;

  async screenshot(page: { screenshot(to: { path: string }): Promise<unknown> }, moment: string) {
    await page.screenshot({ path: join(this.folder, `${this.name}-${moment}.png`) });
  }

  /** Runs the test. It also fails if a page had an uncaught error. */
  async run(play: (flow: Flow) => Promise<void>) {
    try {
      await play(this);
      if (this.failures.length) throw new Error(`Uncaught errors: ${this.failures.join('; ')}`);
    } catch (error) {
      await this.keepTraces();
      throw error;
    } finally {
      await Promise.all(this.pages.map(({ page }) => page.context().close()));
    }
  }

  private async keepTraces() {
    mkdirSync(this.folder, { recursive: true });
    for (const [index, { page, console }] of this.pages.entries()) {
      await this.screenshot(page, `failed-${index + 1}`).catch(() => {});
      writeFileSync(
        join(this.folder, `${this.name}-failed-${index + 1}.log`),
        `${page.url()}\n${console.join('\n')}`,
      );
    }
  }
}
