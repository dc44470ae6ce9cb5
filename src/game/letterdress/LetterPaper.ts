import { AudioManager } from '../../common/AudioManager';
import { Component, type Node, type Sprite, stopTweens, tween } from '../../engine';

/** Seconds that the paper takes to unfold, and each line of the doodle to be drawn. */
const UNFOLDS = 0.5;
const LINE = 0.3;
/** The paper's back lies in its own shade. */
const BACK = 0xd9ccd6;
const FRONT = 0xffffff;

/** The paper of a letter: it unfolds, and while the player reads, the writer's doodle draws itself. */
export class LetterPaper extends Component {
  envelope!: Sprite;
  /** The halves meet at the fold. */
  upper!: Sprite;
  lower!: Sprite;
  /** All that stands on the paper. */
  content!: Node;
  /** The doodle's lines in their order, and the pencil. */
  lines: Sprite[] = [];
  pencil?: Node;

  unfold(writer: number) {
    const { envelope, upper, lower, content, lines, pencil } = this;
    upper.picture = lower.picture = `letter_page${writer}`;
    envelope.picture = `letter_envelope${writer}`;
    for (const each of [this.node, lower.node, content, ...lines, pencil]) if (each) stopTweens(each);
    lines.forEach((line, i) => {
      line.picture = `letter_doodle${writer}_${i + 1}`;
      line.fillRange = 0;
    });
    if (pencil) pencil.opacity = 0;
    content.opacity = 0;
    AudioManager.Instance.playSound('unfold');
    this.node.scale = 0.94;
    tween(this.node).to(UNFOLDS, { scale: 1 }, 'backOut').start();
    tween(lower.node)
      .drive(UNFOLDS, (share) => this.turnLowerHalf(share), 'quadInOut')
      .start();
    tween(content)
      .wait(UNFOLDS * 0.8)
      .to(0.25, { opacity: 255 })
      .start();
    if (lines.length) this.draw();
  }

  /** The other side is up: what stands there swings into view. */
  turn() {
    this.node.scaleX = 0.1;
    tween(this.node).to(0.3, { scaleX: 1 }, 'backOut').start();
  }

  private turnLowerHalf(share: number) {
    const { node } = this.lower;
    node.scaleY = -Math.cos(share * Math.PI);
    node.colour = node.scaleY < 0 ? BACK : FRONT;
  }

  private draw() {
    const { lines, pencil } = this;
    const hand = tween(this.content)
      .wait(UNFOLDS + 0.3)
      .call(() => AudioManager.Instance.playSound('pencil'));
    for (const line of lines) hand.drive(LINE, (share) => this.drawLine(line, share));
    hand.drive(0.3, (share) => {
      if (pencil) pencil.opacity = 255 * (1 - share);
    });
    hand.start();
  }

  /** Uncovers the line from left to right, up and down under the pencil. */
  private drawLine(line: Sprite, share: number) {
    const { pencil } = this;
    const { frame } = line;
    if (!frame) return;
    const { x, y, width, height } = frame.drawnArea;
    const reached = x + width * share;
    line.fillRange = reached / frame.width;
    if (!pencil) return;
    pencil.opacity = 255;
    pencil.setPosition(reached - frame.width / 2, frame.height / 2 - y - height * (0.5 + 0.4 * Math.sin(share * 16)));
  }
}
