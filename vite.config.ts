import { fileURLToPath } from 'node:url';
import tailwindcss from '@tailwindcss/vite';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vitest/config';
import { displayFonts } from './tools/display-fonts.ts';
import { lazyCode } from './tools/lazy-code.ts';
import { localeOverlay } from './tools/locale-overlay.ts';
import { checkChunks, chunkGroups, type NamedChunk } from './tools/named-chunks.ts';

/** Each chunk also contains what its files import. Loading all files one by one would double the start time. */
const CHUNKS: readonly NamedChunk[] = [
  { name: 'react', priority: 6, files: ['shell/start/react-first.ts'] },
  // This small chunk requests the first texts while the client is still loading.
  { name: 'first-texts', priority: 5.5, files: ['shell/start/first-texts.ts'] },
  // The first texts need `text-tables.ts`. If it weren't listed here, it would load too late, with `client-game`.
  { name: 'client', priority: 5, files: ['main.tsx', 'i18n-shared/text-tables.ts'] },
  { name: 'client-dialogs', priority: 4, files: ['shell/connection/blocking-dialogs.tsx'] },
  { name: 'client-home', priority: 2, files: ['shell/game/game-split-pane.tsx', 'shell/home/home-page.tsx'] },
  { name: 'client-forms', priority: 1.5, files: ['shell/account/login/user-auth-drawer.tsx'] },
  { name: 'client-game', priority: 1, files: ['features.ts'], lazy: true },
];

const NO_WEB_STORAGE = '--no-experimental-webstorage';

export default defineConfig({
  plugins: [displayFonts(), localeOverlay(), checkChunks(CHUNKS), lazyCode(), react(), tailwindcss()],
  resolve: { alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) } },
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 2000,
    // Keep fonts in separate files, so that browsers only download the fonts that a page needs.
    assetsInlineLimit: (file) => (file.endsWith('.woff2') ? false : undefined),
    rolldownOptions: { output: { codeSplitting: { groups: chunkGroups(CHUNKS) } } },
  },
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'server/**/*.test.ts', 'tools/**/*.test.{ts,mjs}'],
    environment: 'node',
    setupFiles: ['src/kit/testing/response-status.ts', 'src/kit/testing/failure-logs.ts'],
    // Tests use the `localStorage` of jsdom. Node.js 25 and later would replace it with an unusable one.
    execArgv: process.allowedNodeEnvironmentFlags.has(NO_WEB_STORAGE) ? [NO_WEB_STORAGE] : [],
    // Long enough for a busy machine. Only tests that hang reach this limit.
    testTimeout: 120_000,
    hookTimeout: 120_000,
    // Without this option, a timer that logs something while its test file ends makes the whole run fail.
    disableConsoleIntercept: true,
  },
});
