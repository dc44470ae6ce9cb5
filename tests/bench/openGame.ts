import { CloudManager } from '../../src/cloud/CloudManager';
import { bundleDict, ResourceManager } from '../../src/common/ResourceManager';
import { SDKHelper } from '../../src/common/SDKHelper';
import { bundles, component, director, node, system, webLoader } from '../../src/engine';
import { ConfigManager } from '../../src/game/DataMgr/ConfigManager';
import { DataManager } from '../../src/game/DataMgr/DataManager';

/** The game without its launch scene, ready to open a scene for a player with these texts stored. */
export async function openGame(scene: string, stored: Record<string, string> = {}) {
  localStorage.clear();
  for (const [key, text] of Object.entries(stored)) system.store.setItem(key, text);
  SDKHelper.host = { send: () => {} };
  ResourceManager.readFile = async (path) => (await fetch(`/${path}`)).text();
  bundles.useLoader(webLoader('/art'));
  for (const name of ['common', ...bundleDict[scene]]) await new Promise((done) => bundles.load(name, done));
  await ResourceManager.Instance.loadTables();
  await ConfigManager.Instance.initConfigs();
  const [block, reconnectBox] = [node('block'), node('reconnectBox')];
  director.run(node('start', {}, component(CloudManager, { syncCloudTime: false, block, reconnectBox })));
  DataManager.Instance.init();
}
