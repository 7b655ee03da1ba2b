import { fileURLToPath } from 'node:url';
import { normalizePath, type Plugin } from 'vite';

const LAZY_CODE = normalizePath(fileURLToPath(new URL('../src/platform/lazy-code.ts', import.meta.url)));
/** In Vite's code, the function that wraps every `import()` starts with this text. */
const PRELOAD_EXPORT = 'export const __vitePreload =';

/**
 * Reloads the page if the start has failed because a script or style sheet is missing. The build copies the code of
 * this function into index.html.
 */
function reloadAfterFailedStart() {
  setTimeout(async () => {
    const files = document.head.querySelectorAll<HTMLScriptElement & HTMLLinkElement>(
      '[src], [rel=stylesheet]',
    );
    try {
      // Update the browser's cache, which might contain error responses instead of the files.
      const responses = await Promise.all(
        [...files].map(({ src, href }) => fetch(src || href, { cache: 'no-cache' })),
      );
      const [page] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
      // Usually, the page is from an older release, whose files no longer exist. A reload then loads the new release. If
      // files are missing even after a reload, wait 10 seconds before the next reload.
      const stillFails = page!.type === 'reload' && responses.some(({ ok }) => !ok);
      setTimeout(() => location.reload(), stillFails ? 10_000 : 0);
    } catch {
      reloadAfterFailedStart();
    }
  }, 2000);
}

/**
 * Replaces every `import()` in the built client, even in libraries, with `importCode`, which handles failed downloads.
 * Also changes index.html, so that the page reloads after a failed start.
 */
export const lazyCode = (): Plugin => ({
  name: 'lazy-code',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler: (html) =>
      html
        // Put the imported scripts before the entry script. They can then run one by one, while the next ones are still
        // loading.
        .replace(
          /<script( type="module".*?<\/script>)((?:\s*<link rel="modulepreload".*?>)+)/,
          (_, entry, others) =>
            `<script>${reloadAfterFailedStart}</script>${others}\n    <script onerror="reloadAfterFailedStart()"${entry}`,
        )
        .replace('<link rel="stylesheet"', '<link onerror="reloadAfterFailedStart()" rel="stylesheet"')
        // Use scripts instead of preloads: after a failed preload, Safari never requests the file again, even after a
        // reload.
        .replace(/<link rel="modulepreload"(.*?) href=(".*?")>/g, '<script type="module"$1 src=$2></script>'),
  },
  transform: {
    filter: { id: /vite\/preload-helper/ },
    handler(code) {
      if (!code.includes(PRELOAD_EXPORT)) this.error('Vite now loads lazy code in another way');
      return `import { importCode } from ${JSON.stringify(LAZY_CODE)};
        ${code.replace(PRELOAD_EXPORT, 'const preload =')};
        export const __vitePreload = (...load) => importCode(() => preload(...load));`;
    },
  },
});
