import { type Frame, system } from '../engine';
import { wechat } from '../host/miniGames';
import { PlatformTool } from './PlatformTool';
import { ResourceManager } from './ResourceManager';

export class LoadTex {
  /** Reads a photo back that `SaveTexByKey` has kept. Only WeChat keeps any. */
  static GetTexByKey(key: string, onLoaded: (photo: Frame) => void) {
    const path = system.store.getItem(key);
    if (!path || !PlatformTool.isWechat) return;
    wechat()?.readFile(path, (content) =>
      ResourceManager.Instance.loadSpriteUrl(`data:image/png;base64,${content}`, onLoaded),
    );
  }
}
