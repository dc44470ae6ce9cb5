import { defineConfig } from 'vite';

export default defineConfig({
  // Relative addresses: the built folder works from any path of any web server.
  base: './',
  // Pictures, tables and fonts that the build steps under tools/ have made.
  publicDir: 'generated',
  build: { target: 'es2022', assetsInlineLimit: 0, chunkSizeWarningLimit: 1200 },
  worker: { format: 'es' },
  server: { strictPort: false },
});
