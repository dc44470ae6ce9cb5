/** Holds nothing yet. */
export class FitmentData {
  private static instance?: FitmentData;

  static get Instance() {
    this.instance ??= new FitmentData();
    return this.instance;
  }

  GetStoryFit() {}

  SaveStoryFit() {}
}
