export interface PlayOptions {
  /** Each bot has a number of its own that suits a quick check. */
  runs?: number;
  seed: number;
  chapter?: number;
  /** Hears of each run that is over. */
  onRun?: () => void;
}

/** What a bot reports. Stuck: no way on was left. Lost: something paid or owned vanished. */
export interface Outcome {
  runs: number;
  stuck: number;
  lost: number;
  errors: number;
}
