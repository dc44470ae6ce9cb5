import { Component, type Label, type Node } from '../../engine';

const MEDALS = 3;

/** A contestant in the ranking. */
export class RankRow extends Component {
  /** The usual ground, and that of the player's own row. */
  bg!: Node;
  bg1!: Node;
  /** For the first three. */
  medals: Node[] = [];
  nameLabel!: Label;
  num!: Label;
  likenum!: Label;
  /** What a like stands for: the season counts in tens of thousands. */
  unit = '';
  private likeCount = 0;

  get likes() {
    return this.likeCount;
  }
  set likes(likes: number) {
    this.likeCount = likes;
    this.likenum.text = `${likes}${this.unit}`;
  }

  set isOwn(isOwn: boolean) {
    this.bg.active = !isOwn;
    this.bg1.active = isOwn;
  }

  /** Counts from 1. */
  set rank(rank: number) {
    this.medals.forEach((medal, i) => {
      medal.active = rank === i + 1;
    });
    this.num.text = rank > MEDALS ? rank : '';
  }
}
