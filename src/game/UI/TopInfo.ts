import { Component } from '../../engine';

export enum TopInfoType {
  Energy = 1,
  Gold = 2,
  Diamond = 3,
  Star = 4,
  Heart = 5,
  Ex = 6,
}

/** The currency bar, in the scenes that have one. */
export abstract class TopInfo extends Component {
  static Instance?: TopInfo;

  abstract refreshTopInfo(type: TopInfoType): void;
}
