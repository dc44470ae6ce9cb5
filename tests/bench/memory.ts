// Plays a piece of the real game: what its textures take, and whether a view or dialogue makes it stand still.
import type { BundleManifest } from '../../src/engine/manifest';
import { chapter, reached } from './reached';
import { textureMemory, texturesAreComing } from './textures';

/** Tasks that have been done. */
const DONE = 30;
Object.assign(localStorage, reached(DONE), { isShowDiamondTip: '1' });

await import('../../src/main');
const { Button, bundles, director, findFrame, node, screen, component, Sprite } = await import('../../src/engine');
const { Loading2 } = await import('../../src/game/Loading2');
const { ResourceManager, soonWanted } = await import('../../src/common/ResourceManager');
const { RemouldType } = await import('../../src/game/chapter/RemouldType');
const { ChapterGame } = await import('../../src/game/chapter/ChapterGame');
const { PageMgr } = await import('../../src/game/UI/PageMgr');
const { TalkScale, TaskData } = await import('../../src/game/DataMgr/TaskData');

const seconds = (time: number) => new Promise((resolve) => setTimeout(resolve, time * 1000));
async function until<T>(look: () => T) {
  for (;;) {
    const found = look();
    if (found) return found;
    await seconds(0.05);
  }
}

/** Waits until the game has gone on for a moment without a picture that is still to come. */
async function settle() {
  let quietSince = performance.now();
  await until(() => {
    const now = performance.now();
    if (screen.isWaiting || texturesAreComing()) quietSince = now;
    return now - quietSince > 1500;
  });
}

const { sprites }: BundleManifest = await (await fetch(`/art/story${chapter}/manifest.json`)).json();
const begin = await until(() => director.scene?.findComponent(Loading2)?.beginBtn);
await until(() => begin.active);
begin.getComponent(Button)!.click();
const game = await until(() => director.scene?.findComponent(ChapterGame));
await until(() => soonWanted.every(bundles.isLoaded));
await settle();

async function talk() {
  PageMgr.Instance.ShowTalkPage(TaskData.Instance.GetTalkArray(1)!, TalkScale.Normal);
  await settle();
}

const steps = {
  /** The most that textures take on a way through everything that the chapter's scene shows. */
  async lookAround() {
    let most = 0;
    for (const view of [RemouldType.MakeUP, RemouldType.DressUP, RemouldType.House]) {
      game.changeNode(view);
      await settle();
      most = Math.max(most, textureMemory());
    }
    // Together they take the most among the pages.
    const pages = [PageMgr.Instance.ShowDailyPage(), PageMgr.Instance.ShowSignBox()];
    await settle();
    most = Math.max(most, textureMemory());
    for (const page of pages) page!.destroy();
    await talk();
    return Math.max(most, textureMemory());
  },

  /** After a minute PixiJS drops what it has not drawn since. Here a second is enough. */
  async waitQuietly() {
    PageMgr.Instance.talkPageNode?.destroy();
    PageMgr.Instance.talkPageNode = undefined;
    const { gc } = screen.renderer!;
    gc.maxUnusedTime = 1000;
    await seconds(2);
    gc.run();
    gc.maxUnusedTime = 60_000;
    await seconds(0.5);
  },

  talk,

  /** Begins another chapter, and tells what the pictures of the one before still take. */
  async changeChapter() {
    const pages = new Set(Object.keys(sprites).map((name) => findFrame(name)!.cut.source));
    const other = `story${chapter === 2 ? 3 : 2}`;
    const scene = node('Canvas', {}, component(Sprite, { picture: `${other}_emo1` }));
    ResourceManager.Instance.registerScenes({ [other]: () => node(other, {}, scene) });
    ResourceManager.Instance.loadScene(other);
    await until(() => director.scene?.name === other);
    await seconds(1);
    const left = [...pages].filter(({ _gpuData }) => _gpuData[screen.renderer!.uid]);
    return left.reduce((sum, { pixelWidth, pixelHeight }) => sum + (pixelWidth * pixelHeight * 4) / 2 ** 20, 0);
  },
};
Object.assign(globalThis, { steps });

export type Steps = typeof steps;
