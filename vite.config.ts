import { fileURLToPath } from 'node:url';
import tailwindcss from '@tailwindcss/vite';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vitest/config';
import { localeOverlay } from './tools/locale-overlay.ts';

export default defineConfig({
  plugins: [localeOverlay(), react(), tailwindcss()],
  resolve: { alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) } },
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 2000,
    rolldownOptions: {
      output: {
        codeSplitting: {
          // Each with everything that it imports: a start over a hundred small files would take twice as long.
          groups: [
            { name: 'react', test: /src\/shell\/start\/react-first\.ts$/, priority: 6 },
            { name: 'client', test: /src\/main\.tsx$/, priority: 5 },
            { name: 'client-dialogs', test: /src\/shell\/connection\/blocking-dialogs\.tsx$/, priority: 4 },
            {
              name: 'client-home',
              test: /src\/shell\/(game\/game-split-pane|home\/home-page)\.tsx$/,
              priority: 2,
            },
            {
              name: 'client-forms',
              test: /src\/shell\/account\/login\/user-auth-drawer\.tsx$/,
              priority: 1.5,
            },
            { name: 'client-game', test: /src\/(features|alias\/preload)\.ts$/, priority: 1 },
          ],
        },
      },
    },
  },
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'server/**/*.test.ts', 'tools/**/*.test.{ts,mjs}'],
    environment: 'node',
    testTimeout: 15_000,
    // Written straight out: a line that a timer writes while its test file closes would fail the run otherwise.
    disableConsoleIntercept: true,
  },
});
