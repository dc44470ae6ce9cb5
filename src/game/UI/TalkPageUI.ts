import { AudioManager } from '../../common/AudioManager';
import { BIManager, PointType } from '../../common/BIManager';
import { Component, events, Label, type Node, stopTweens, tween } from '../../engine';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { type TalkInfo, TalkScale } from '../DataMgr/TaskData';
import { PageMgr } from './PageMgr';
import type { TalkFigure, TalkPlace } from './TalkFigure';

const PAGE_ID = '2008';
const LETTER_TIME = 0.03;
/** Letters that fit into the box in the usual size. */
const LONG_LINE = 60;
/** How far the bars at the screen's edges go when the page closes. */
const UP = 280;
const DOWN = -200;

type Role = 'speaker' | 'listener';

const place = (scale: number, x: number, y: number): TalkPlace => ({ scale, x, y });

/** Where speaker and listener stand, on the left and on the right. */
const LAYOUTS = {
  [TalkScale.Normal]: {
    left: { speaker: place(1.3, -230, 610), listener: place(1.1, -250, 590) },
    right: { speaker: place(1.3, 210, -35), listener: place(1.1, 230, -75) },
  },
  [TalkScale.MakeUp]: {
    left: { speaker: place(1.4, -235, 590), listener: place(1, -210, 570) },
    right: { speaker: place(1.4, 210, -65), listener: place(1, 220, -80) },
  },
  [TalkScale.DressUp]: {
    left: { speaker: place(1.12, -200, 600), listener: place(0.85, -225, 600) },
    right: { speaker: place(1.12, 210, -55), listener: place(0.85, 235, -64) },
  },
  [TalkScale.House]: {
    left: { speaker: place(1, -250, 610), listener: place(0.85, -225, 600) },
    right: { speaker: place(1, 216, -32), listener: place(0.85, 215, -60) },
  },
};

/** Plays a dialogue line by line. The scene keeps the page for its next dialogue. */
export abstract class TalkPage extends Component {
  Txtlabel!: Label;
  boxNode!: Node;
  cleftPerson!: TalkFigure;
  crightPerson!: TalkFigure;
  /** Boxes with the speaker's name in their label "name". */
  leftName!: Node;
  rightName!: Node;
  /** Takes the tap that goes on. */
  clickNode!: Node;
  upNode!: Node;
  downNode!: Node;
  /** The box's tip toward the speaker; drawn for the left side. */
  arrowNode!: Node;

  private readonly whiteColor = 0xffffff;
  /** A breath of lilac: size tells who speaks, and every skin keeps its colour. */
  private readonly grayColor = 0xf1e9fb;
  private allTalk: TalkInfo[] = [];
  private cTalk = 0;
  private layout = LAYOUTS[TalkScale.Normal];
  private tempCB?: () => void;

  onLoad() {
    this.clickNode.events.on('touchend', this.ClickBtn, this);
  }

  /** Starts a dialogue; one that is still running is dropped together with its callback. */
  protected begin(lines: TalkInfo[], layout: TalkScale, onEnd?: () => void) {
    BIManager.Instance.BILeveldata(PointType.levelStart, PAGE_ID, false);
    events.emit('onShowTopUI', false);
    this.allTalk = lines;
    this.cTalk = 0;
    this.tempCB = onEnd;
    this.layout = LAYOUTS[layout] ?? this.layout;
    const { node, upNode, downNode, boxNode } = this;
    // The last dialogue may have closed within one long frame, and its text would go on fading now.
    for (const moved of [node, upNode, downNode, boxNode, this.Txtlabel.node]) stopTweens(moved);
    this.hideNames();
    boxNode.active = false;
    this.clickNode.active = false;
    this.cleftPerson.leave();
    this.crightPerson.leave();
    node.active = true;
    upNode.y = UP;
    downNode.y = DOWN;
    tween(upNode).to(0.25, { y: 0 }, 'quadOut').start();
    tween(downNode).to(0.25, { y: 0 }, 'quadOut').start();
    tween(node)
      .wait(0.25)
      .call(() => this.ShowText())
      .start();
  }

  protected onLine(_line: TalkInfo) {}

  /** Shows the current line. */
  ShowText() {
    const line = this.allTalk[this.cTalk];
    if (!line) return this.close();
    this.onLine(line);
    const isBeginning = this.cTalk === 0;
    const isLeft = line.nameBox === 1;
    this.hideNames();
    this.boxNode.active = true;
    if (isBeginning) grow(this.boxNode);
    this.type(line.txtStr.replace('x', () => GamePersonData.Instance.PerosnName));

    this.arrowNode.active = true;
    this.arrowNode.scaleX = isLeft ? 1 : -1;
    const name = isLeft ? this.leftName : this.rightName;
    name.find('name')!.getComponent(Label)!.text = line.talkName;
    name.active = true;
    if (isBeginning) grow(name);

    const { cleftPerson, crightPerson } = this;
    const [speaker, listener] = isLeft ? [cleftPerson, crightPerson] : [crightPerson, cleftPerson];
    if (isLeft) this.ShowLeftPerson(line.showPerson);
    else this.ShowRightPerson(line.showPerson);
    this.SetColorWhite(speaker.face);
    // The team's two faces are nearer to whoever speaks than a single one: no gesture is to hide them.
    const front = line.hidePerson?.startsWith('union') ? listener : speaker;
    front.node.parent?.toTop();
    if (line.hidePerson) {
      if (isLeft) this.ShowRightPerson(line.hidePerson, 'listener');
      else this.ShowLeftPerson(line.hidePerson, 'listener');
      this.SetColorGary(listener.face);
    } else listener.leave();
    if (isBeginning) {
      speaker.comeIn(true);
      if (line.hidePerson) listener.comeIn(false);
    }
    events.emit('onTalkOnRight', (isLeft ? line.hidePerson : line.showPerson) ?? '');

    PageMgr.Instance.ShowLockNode(0.5, () => {
      // Another dialogue may have begun meanwhile.
      if (line === this.allTalk[this.cTalk]) this.clickNode.active = true;
    });
  }

  ShowLeftPerson(picture: string, role: Role = 'speaker') {
    this.cleftPerson.show(picture, this.layout.left[role]);
  }

  ShowRightPerson(picture: string, role: Role = 'speaker') {
    this.crightPerson.show(picture, this.layout.right[role]);
  }

  SetColorWhite(node: Node) {
    node.colour = this.whiteColor;
  }

  SetColorGary(node: Node) {
    node.colour = this.grayColor;
  }

  /** Goes on to the next line, also while this one is still being typed. */
  ClickBtn() {
    this.cTalk++;
    AudioManager.Instance.playSound('button');
    BIManager.Instance.BICommonEvent('43031');
    if (this.cTalk < this.allTalk.length) this.ShowText();
    else this.close();
  }

  private type(text: string) {
    const { node, Txtlabel } = this;
    const { length } = [...text];
    stopTweens(node);
    Txtlabel.node.opacity = 255;
    // A long line takes smaller letters from its beginning.
    Txtlabel.size = length > LONG_LINE ? 28 : 34;
    Txtlabel.shownLetters = 0;
    Txtlabel.text = text;
    tween(node)
      .wait(0.1)
      .drive(length * LETTER_TIME, (share) => {
        Txtlabel.shownLetters = Math.ceil(share * length);
      })
      .start();
  }

  private close() {
    const { node, boxNode, Txtlabel, upNode, downNode } = this;
    stopTweens(node);
    this.hideNames();
    this.clickNode.active = false;
    this.cleftPerson.leave(0.3);
    this.crightPerson.leave(0.3);
    tween(node)
      .wait(0.3)
      .call(() => {
        tween(Txtlabel.node).to(0.1, { opacity: 0 }).start();
        this.arrowNode.active = false;
        tween(boxNode).to(0.3, { scale: 0.1 }, 'backIn').start();
      })
      .wait(0.3)
      .call(() => {
        boxNode.active = false;
        tween(upNode).to(0.25, { y: UP }, 'quadIn').start();
        tween(downNode).to(0.25, { y: DOWN }, 'quadIn').start();
      })
      .wait(0.25)
      .call(() => this.end())
      .start();
  }

  private end() {
    const callback = this.tempCB;
    this.tempCB = undefined;
    events.emit('onShowTopUI', true);
    this.node.active = false;
    callback?.();
    // Another dialogue may follow at once: then its first line tells.
    if (!this.node.active) events.emit('onTalkOnRight', '');
    BIManager.Instance.BILeveldata(PointType.levelComplete, PAGE_ID, false);
  }

  private hideNames() {
    this.leftName.active = false;
    this.rightName.active = false;
  }
}

/** The chapters' dialogues. */
export class TalkPageUI extends TalkPage {
  ShowPage(lines: TalkInfo[], layout: TalkScale, onEnd?: () => void) {
    this.begin(lines, layout, onEnd);
  }
}

function grow(node: Node) {
  stopTweens(node);
  node.scale = 0.1;
  tween(node).to(0.1, { scale: 1 }, 'backOut').start();
}
