import compression from 'compression';
import { defineConfig, type Plugin } from 'vite';

/** What they do not know, `lib` in tsconfig.json refuses. */
const OLDEST_BROWSERS = ['safari15.4', 'chrome98'];

/** Has the page ask for the game's code at once, and not only when the small script has come that starts it. */
const gameFirst: Plugin = {
  name: 'game-first',
  transformIndexHtml: {
    order: 'post',
    handler(_, { bundle = {} }) {
      const game = Object.values(bundle).find((file) => file.type === 'chunk' && file.name === 'launch');
      if (!game) return [];
      return [{ tag: 'link', attrs: { rel: 'modulepreload', href: `./${game.fileName}`, crossorigin: true } }];
    },
  },
};

/** Sends code and tables at a third of their size, as other web servers do. */
const compressed: Plugin = {
  name: 'compressed',
  configurePreviewServer: ({ middlewares }) => {
    middlewares.use(compression());
  },
};

export default defineConfig({
  // Relative addresses: the built folder works from any path of any web server.
  base: './',
  // Pictures, tables and fonts that the build steps under tools/ have made.
  publicDir: 'generated',
  plugins: [gameFirst, compressed],
  build: { target: OLDEST_BROWSERS, assetsInlineLimit: 0, chunkSizeWarningLimit: 1500 },
  worker: { format: 'es' },
  server: { strictPort: false },
});
