import { assign, Component, type Node, type NodeTouchEvent, system } from '../../engine';

export enum Direction {
  Horizontal = 0,
  Vertical = 1,
}

type CardCallback = (card: Node, previous?: Node) => void;

/** An endless row or column of cards to be dragged and flung. Those in the middle are the largest. */
export class ScrollCard extends Component {
  /** Lays the cards out at first. */
  isInitPos = true;
  Direction = Direction.Horizontal;
  /** Between two cards. */
  itemOffset = 50;
  /** Speed that is lost each second. */
  rub = 0;
  /** Against the direction: above 0 the cards go left or down. */
  moveSpeed = 0;
  canScroll = true;
  canDrag = true;
  /** Of the cards at the ends and in the middle. */
  scaleMin = 0.5;
  scaleMax = 1;
  item: Node[] = [];
  /** From the left or the top. */
  private itemList: Node[] = [];
  /** Of all cards together, along the direction. */
  private _maxSize = 0;
  private _startTime = 0;
  private cardToMidCb?: CardCallback;
  private toMidOffset = 0;
  private lastMid?: Node;
  private stopToCardCb?: CardCallback;
  private isStopTocard = false;
  private stopTime = 0;
  private counterTime = 0;

  onLoad() {
    this._initItemPos(this.item, this.isInitPos);
    this.updateScale();
    const { events } = this.node;
    events.on('touchstart', this.touchStart, this);
    events.on('touchmove', this.touchMove, this);
    events.on('touchend', this.touchEnd, this);
    events.on('touchcancel', this.touchEnd, this);
  }

  update(seconds: number) {
    if (this.isStopTocard) this.counterTime += seconds;
    // Also when one of them stops the others, all go the same way.
    const way = -this.moveSpeed * seconds;
    if (way && this.canScroll) for (const card of this.itemList) this.glide(card, way);
    const speed = Math.max(0, Math.abs(this.moveSpeed) - seconds * this.rub);
    this.moveSpeed = speed && Math.sign(this.moveSpeed) * speed;
    this.updatePos();
  }

  setDrag(canDrag: boolean) {
    this.canDrag = canDrag;
  }

  setSpeed(speed: number) {
    this.moveSpeed = speed;
  }

  setRub(rub: number) {
    this.rub = rub;
  }

  /** Tells of each card that passes a mark, so far before the middle, and of the one before it. */
  setCardToMidCb(callback: CardCallback, offset = 0) {
    this.cardToMidCb = callback;
    this.toMidOffset = offset;
  }

  setStopToCardCb(callback: CardCallback) {
    this.stopToCardCb = callback;
  }

  /** Slows down, and stops on the first card that passes the middle after so many seconds. */
  stopToCard(seconds: number) {
    this.isStopTocard = true;
    this.counterTime = 0;
    this.stopTime = seconds;
    this.rub = seconds > 0 ? (Math.abs(this.moveSpeed) / seconds) * 0.4 : 0;
  }

  /** Brings a card of this name to the middle of the row. */
  cardToMid(name: string) {
    const way = this.node.find(name)?.x ?? 0;
    for (const card of this.itemList) card.x -= way;
    this.updatePos();
  }

  /** Takes all children of the node for its cards. */
  reloadItems() {
    this._initItemPos([...this.node.children], true);
    this.updatePos();
  }

  itemMoveBy(way: number) {
    for (const card of this.itemList) card[this.axis] += way;
  }

  touchEnd({ finger }: NodeTouchEvent) {
    if (!this.canDrag) return;
    const passed = system.now() - this._startTime;
    this.moveSpeed = passed > 0 ? (finger.start[this.axis] - finger[this.axis]) / passed : 0;
  }

  /** A card that leaves at one end comes back at the other. */
  updatePos() {
    const { itemList, _maxSize, itemOffset } = this;
    const [first, last] = [itemList[0], itemList.at(-1)];
    if (!first || !last) return;
    if (this.placeOf(first) < -_maxSize / 2) {
      itemList.push(...itemList.splice(0, 1));
      this.put(first, this.placeOf(last) + this.sizeOf(last) + itemOffset);
    }
    if (this.placeOf(last) > _maxSize / 2) {
      itemList.unshift(...itemList.splice(itemList.indexOf(last), 1));
      this.put(last, this.placeOf(first) - this.sizeOf(first) - itemOffset);
    }
    this.updateScale();
  }

  updateScale() {
    const { scaleMin, scaleMax, _maxSize } = this;
    if (scaleMax < scaleMin || scaleMax === 0) return;
    for (const card of this.itemList) {
      const nearness = 1 - (2 * Math.abs(this.placeOf(card))) / _maxSize;
      card.scale = Math.abs(scaleMin + (scaleMax - scaleMin) * nearness);
    }
  }

  private _initItemPos(cards: Node[], isLaidOut: boolean) {
    assign(this.node, { anchorX: 0.5, anchorY: 0.5 });
    this.itemList = [...cards];
    this._maxSize = cards.reduce((sum, card) => sum + this.sizeOf(card) + this.itemOffset, 0);
    let place = -this._maxSize / 2;
    if (!isLaidOut) return;
    for (const card of cards) {
      const half = this.sizeOf(card) * this.anchorOf(card);
      card.setPosition(0, 0);
      this.put(card, place + half);
      place += 2 * half + this.itemOffset;
    }
  }

  private glide(card: Node, way: number) {
    const middle = () => card[this.axis] + (0.5 - this.anchorOf(card)) * this.sizeOf(card);
    const before = middle();
    card[this.axis] += way;
    const after = middle();
    if ((after + this.toMidOffset) * (before + this.toMidOffset) <= 0) {
      this.cardToMidCb?.(card, this.lastMid);
      this.lastMid = card;
    }
    if (after * before <= 0 && this.isStopTocard && this.counterTime >= this.stopTime) this.stopOn(card);
  }

  private stopOn(card: Node) {
    if (!this.stopToCardCb) return;
    this.stopToCardCb(card);
    this.moveSpeed = 0;
    this.isStopTocard = false;
    this.stopTime = 0;
    this.counterTime = 0;
  }

  private touchStart() {
    if (!this.canDrag) return;
    this.moveSpeed = 0;
    this._startTime = system.now();
  }

  private touchMove({ finger }: NodeTouchEvent) {
    if (!this.canDrag) return;
    this.itemMoveBy(finger[this.axis] - finger.previous[this.axis]);
    this.updatePos();
  }

  private get axis() {
    return this.Direction === Direction.Horizontal ? 'x' : 'y';
  }

  private sizeOf(card: Node) {
    return this.axis === 'x' ? card.width : card.height;
  }

  private anchorOf(card: Node) {
    return this.axis === 'x' ? card.anchorX : card.anchorY;
  }

  /** From the middle, counted to the right or downwards. */
  private placeOf(card: Node) {
    return this.axis === 'x' ? card.x : -card.y;
  }

  private put(card: Node, place: number) {
    card[this.axis] = this.axis === 'x' ? place : -place;
  }
}
