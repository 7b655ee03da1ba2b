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
      treeshake: {
        // Its files don't say that a component nobody imports has no effect. Saves 180 KB gzipped.
        moduleSideEffects: [{ test: /@ionic[\\/]core[\\/]components/, sideEffects: false }],
      },
    },
  },
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'server/**/*.test.ts', 'tools/**/*.test.{ts,mjs}'],
    environment: 'node',
    testTimeout: 15_000,
  },
});
