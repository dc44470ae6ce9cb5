import { AdsManager } from '../../../common/AdsManager';
import { BIManager } from '../../../common/BIManager';
import { type Button, Component } from '../../../engine';
import { Tools } from '../../../tools/Tools';
import { pressed } from '../../common/pressed';
import type { BlockGame } from '../BlockGame';
import type { Tool } from '../rules/TileRound';

const videos: Record<Tool, string> = { outCount: '50086', withDrawCount: '50088', refreshCount: '50087' };
/** A second press within this time belongs to the first. */
const REST = 0.5;

/** The tools under the tray. The first use of each is free, the second one costs a video. */
export class BlockTools extends Component {
  game!: BlockGame;
  /** Each has a mark "video". */
  buttons!: Record<Tool, Button>;
  /** Videos that were seen for a tool which then had nothing to do: its next use is free. */
  private readonly paid = new Set<Tool>();
  private isResting = false;

  refreshTool() {
    for (const [tool, button] of Object.entries(this.buttons) as [Tool, Button][]) {
      const uses = this.game.round[tool];
      const mark = button.node.find('video')!;
      const needsVideo = uses === 1 && !this.paid.has(tool);
      button.interactable = uses > 0;
      if (needsVideo && !mark.active) BIManager.Instance.BIVideoEvent(videos[tool]);
      mark.active = needsVideo;
    }
  }

  onClick_out() {
    pressed();
    this.press('outCount', '托盘里还没有方块');
  }

  onClick_withDraw() {
    pressed();
    this.press('withDrawCount', '没有可以撤回的方块');
  }

  onClick_refresh() {
    if (this.game.round.isEnd) return;
    pressed();
    this.press('refreshCount', '没有可以刷新的方块');
  }

  /** No video is asked for when there is nothing to do. */
  private press(tool: Tool, refusal: string) {
    const { round } = this.game;
    if (this.isResting || round.isEnd || !round[tool]) return;
    if (!round.canUse(tool)) return Tools.showMessage(refusal);
    this.isResting = true;
    this.scheduleOnce(() => {
      this.isResting = false;
    }, REST);
    if (round[tool] > 1 || this.paid.has(tool)) return this.use(tool);
    AdsManager.Instance?.playAd(videos[tool], () => {
      if (!this.isValid || !round[tool]) return;
      this.paid.add(tool);
      this.use(tool);
    });
  }

  private use(tool: Tool) {
    const { game } = this;
    const act = {
      outCount: () => game.out(),
      withDrawCount: () => game.withdraw(),
      refreshCount: () => game.refresh(),
    };
    if (act[tool]()) this.paid.delete(tool);
    this.refreshTool();
  }
}
