/** The server of npm start: the game can be played while pictures that nobody sees yet are still being drawn. */
import { fork } from 'node:child_process';
import { cpSync, existsSync, readFileSync, rmSync } from 'node:fs';
import { constants, setPriority } from 'node:os';
import { mergeConfig, type Plugin } from 'vite';
import game from '../vite.config.ts';
import type { Report } from './art/build.ts';

/** The game takes a connection for dead that is silent for longer. */
const SIGN_OF_LIFE = 5000;

const drawsOn: Plugin = {
  name: 'draws-on',
  configurePreviewServer({ config, middlewares }) {
    const served = (bundle: string) => `${config.build.outDir}/art/${bundle}`;
    const ready = new Set<string>();
    const artist = fork('tools/art/build.ts', { execArgv: ['--import', 'tsx'] });
    setPriority(artist.pid!, constants.priority.PRIORITY_BELOW_NORMAL);
    artist.setMaxListeners(0);
    artist.on('exit', (code, signal) => {
      // Whoever ends the server ends both.
      if (code !== 0 && signal !== 'SIGINT' && signal !== 'SIGTERM')
        console.error('Some pictures are missing. Once the cause is mended, npm start draws them.');
    });
    const failed = new Set<string>();
    artist.on('message', ({ bundle, isBuilt }: Report) => {
      if (!isBuilt) return void failed.add(bundle);
      rmSync(served(bundle), { recursive: true, force: true });
      cpSync(`generated/art/${bundle}`, served(bundle), { recursive: true });
      ready.add(bundle);
    });

    // Whoever wants a bundle asks for its manifest first. One that is not there yet comes next.
    middlewares.use((request, response, next) => {
      const bundle = request.url?.match(/^\/art\/(\w+)\/manifest\.json/)?.[1];
      if (!bundle || ready.has(bundle)) return next();
      if (failed.has(bundle) || !artist.connected) {
        // Pictures of an earlier start are better than none.
        if (existsSync(`${served(bundle)}/manifest.json`)) return next();
        response.statusCode = 503;
        return response.end();
      }
      artist.send(bundle);
      response.setHeader('Content-Type', 'application/json');
      // A compressor would hold the blanks back.
      response.setHeader('Cache-Control', 'no-transform');
      // Blanks may stand before JSON.
      response.write(' ');
      const signs = setInterval(() => response.write(' '), SIGN_OF_LIFE);
      const look = () => {
        if (ready.has(bundle)) response.end(readFileSync(`${served(bundle)}/manifest.json`));
        else if (artist.connected && !failed.has(bundle)) return;
        else response.destroy();
        stop();
      };
      const stop = () => {
        clearInterval(signs);
        artist.off('message', look).off('disconnect', look);
      };
      artist.on('message', look).on('disconnect', look);
      response.on('close', stop);
    });
  },
};

export default mergeConfig(game, { plugins: [drawsOn] });
