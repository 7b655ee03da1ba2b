import { fileURLToPath } from 'node:url';
import { normalizePath, type Plugin } from 'vite';

const FETCHER = normalizePath(fileURLToPath(new URL('../src/platform/lazy-code.ts', import.meta.url)));
/** Through this function of its own the bundler runs every `import()` of the client. */
const EXPORT = 'export const __vitePreload =';

/** Runs in the page when it has lost what the start needs: the flame would burn for ever, or nothing have a style. */
function startAgain() {
  setTimeout(async () => {
    const files = document.head.querySelectorAll<HTMLScriptElement & HTMLLinkElement>(
      '[src], [rel=stylesheet]',
    );
    try {
      // Caches may hold something else in place of a file that was not there yet.
      const answers = await Promise.all(
        [...files].map(({ src, href }) => fetch(src || href, { cache: 'no-cache' })),
      );
      const [page] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
      // A new document names the files of a new release. Where even that one misses some, the server needs time.
      const inTrouble = page!.type === 'reload' && answers.some(({ ok }) => !ok);
      setTimeout(() => location.reload(), inTrouble ? 10_000 : 0);
    } catch {
      startAgain();
    }
  }, 2000);
}

/** Sends each `import()` of the built client, those of libraries included, through `importCode`. */
export const lazyCode = (): Plugin => ({
  name: 'lazy-code',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler: (html) =>
      html
        // The entry comes last: each script before it then runs when it is there, and not only when all are.
        .replace(
          /<script( type="module".*?<\/script>)((?:\s*<link rel="modulepreload".*?>)+)/,
          (_, entry, others) =>
            `<script>${startAgain}</script>${others}\n    <script onerror="startAgain()"${entry}`,
        )
        .replace('<link rel="stylesheet"', '<link onerror="startAgain()" rel="stylesheet"')
        // What a preload has lost, Safari takes for lost in new documents too: a client that could not start never would.
        .replace(/<link rel="modulepreload"(.*?) href=(".*?")>/g, '<script type="module"$1 src=$2></script>'),
  },
  transform: {
    filter: { id: /vite\/preload-helper/ },
    handler(code) {
      if (!code.includes(EXPORT)) this.error('The bundler fetches late code in another way now');
      return `import { importCode } from ${JSON.stringify(FETCHER)};
        ${code.replace(EXPORT, 'const preload =')};
        export const __vitePreload = (...load) => importCode(() => preload(...load));`;
    },
  },
});
