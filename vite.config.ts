import { fileURLToPath } from 'node:url';
import tailwindcss from '@tailwindcss/vite';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vitest/config';
import { displayFonts } from './tools/display-fonts.ts';
import { lazyCode } from './tools/lazy-code.ts';
import { localeOverlay } from './tools/locale-overlay.ts';
import { checkChunks, chunkGroups, type NamedChunk } from './tools/named-chunks.ts';

/** Each with everything that it imports: a start over a hundred small files would take twice as long. */
const CHUNKS: readonly NamedChunk[] = [
  { name: 'react', priority: 6, files: ['shell/start/react-first.ts'] },
  // Small, so that it asks for the first texts long before the client is there.
  { name: 'first-texts', priority: 5.5, files: ['shell/start/first-texts.ts'] },
  // The texts of the first screens must not wait for the game, so what they are built with comes first.
  { name: 'client', priority: 5, files: ['main.tsx', 'i18n-shared/records.ts'] },
  { name: 'client-dialogs', priority: 4, files: ['shell/connection/blocking-dialogs.tsx'] },
  { name: 'client-home', priority: 2, files: ['shell/game/game-split-pane.tsx', 'shell/home/home-page.tsx'] },
  { name: 'client-forms', priority: 1.5, files: ['shell/account/login/user-auth-drawer.tsx'] },
  { name: 'client-game', priority: 1, files: ['features.ts'], lazy: true },
];

export default defineConfig({
  plugins: [displayFonts(), localeOverlay(), checkChunks(CHUNKS), lazyCode(), react(), tailwindcss()],
  resolve: { alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) } },
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 2000,
    // Pieces of fonts are fetched one by one, however small.
    assetsInlineLimit: (file) => (file.endsWith('.woff2') ? false : undefined),
    rolldownOptions: { output: { codeSplitting: { groups: chunkGroups(CHUNKS) } } },
  },
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'server/**/*.test.ts', 'tools/**/*.test.{ts,mjs}'],
    environment: 'node',
    setupFiles: ['src/kit/testing/response-status.ts'],
    // Node.js 25 and later define an unusable `localStorage`, which hides that of jsdom. Node.js 20 lacks the option.
    execArgv: ['--no-experimental-webstorage'].filter((flag) =>
      process.allowedNodeEnvironmentFlags.has(flag),
    ),
    // So long that only what hangs is ended, also on a busy machine.
    testTimeout: 120_000,
    hookTimeout: 120_000,
    // Written straight out: a line that a timer writes while its test file closes would fail the run otherwise.
    disableConsoleIntercept: true,
  },
});
