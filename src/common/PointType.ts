export enum PointType {
  levelStart = 0,
  levelComplete = 1,
}
