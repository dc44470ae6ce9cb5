import { Component, type Sprite } from '../engine';

/** A place to try out a picture and the lottery. */
export class Test extends Component {
  spt?: Sprite;
  lottery?: Component;

  start() {}
}
