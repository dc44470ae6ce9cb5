import { ConfigManager } from '../../DataMgr/ConfigManager';
import { DataManager } from '../../DataMgr/DataManager';
import type { GridGame } from '../GridGame';
import { GridGameData } from '../GridGameData';
import { GirdType } from '../rules/kinds';

const TOOLS = [1, 2, 3, 4];
const ITEM = 'block';

/** Introduces what is new in the level that begins: a tool, which this unlocks, or else an item on the board. */
export function showLevelGuide(game: GridGame) {
  const { guide } = ConfigManager.Instance.getGridLevelInfo(game.currLevel)!;
  const tool = TOOLS.find((number) => guide.includes(`tool${number}`));
  if (tool) return showTool(game, tool);
  const name = guide.find((other) => other.includes(ITEM));
  if (name) showItem(game, name);
}

/** The level that introduces a tool. */
export function levelOfTool(tool: number) {
  const config = ConfigManager.Instance;
  const levels = Array.from({ length: config.getMaxLevel() }, (_, i) => i + 1);
  return levels.find((level) => config.getGridLevelInfo(level)!.guide.includes(`tool${tool}`));
}

/** True the first time. */
function isNew(guide: string) {
  if (DataManager.Instance.isGuide(guide)) return false;
  DataManager.Instance.setGuide(guide);
  return true;
}

function showTool(game: GridGame, tool: number) {
  const name = `tool${tool}`;
  if (!isNew(name)) return;
  GridGameData.Instance.setToolUnlock(tool);
  game.refreshTool(tool);
  game.gridUI.guideNode(game.tools.node.find(String(tool))!, true, ConfigManager.Instance.getGridIntro(name), {
    finger: true,
  });
}

function showItem(game: GridGame, name: string) {
  if (!isNew(name)) return;
  const id = Number(name.slice(ITEM.length));
  const item = game.round.field.all.find((other) => other.type === GirdType.Normal && other.id === id);
  if (item) game.gridUI.guideNode(game.viewOf(item).node, false, ConfigManager.Instance.getGridIntro(name));
}
