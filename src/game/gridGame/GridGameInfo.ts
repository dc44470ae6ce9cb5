/** What the start box hands over to the board. Forgotten when the game is closed. */
export class GridGameInfo {
  private static instance?: GridGameInfo;

  private readonly propArr = [0, 0, 0];
  private level = 1;

  static get Instance() {
    this.instance ??= new GridGameInfo();
    return this.instance;
  }

  setProp(prop: number, isChosen: boolean) {
    this.propArr[prop - 1] = Number(isChosen);
  }

  getPropUsed(prop: number) {
    return this.propArr[prop - 1] === 1;
  }

  setLevel(level: number) {
    this.level = level;
  }

  getLevel() {
    return this.level;
  }
}
