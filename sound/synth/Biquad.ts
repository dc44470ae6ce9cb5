/** A second-order filter, after the well-known audio cookbook formulas. */
export class Biquad {
  private x1 = 0;
  private x2 = 0;
  private y1 = 0;
  private y2 = 0;

  private constructor(
    private readonly b0: number,
    private readonly b1: number,
    private readonly b2: number,
    private readonly a1: number,
    private readonly a2: number,
  ) {}

  /** Lets through what lies above `hz`. */
  static highPass(rate: number, hz: number): Biquad {
    const angle = (2 * Math.PI * hz) / rate;
    const cos = Math.cos(angle);
    const alpha = Math.sin(angle) * Math.SQRT1_2;
    const a0 = 1 + alpha;
    return new Biquad((1 + cos) / 2 / a0, -(1 + cos) / a0, (1 + cos) / 2 / a0, (-2 * cos) / a0, (1 - alpha) / a0);
  }

  /** Raises (or, with negative decibels, lowers) what lies above `hz`. */
  static highShelf(rate: number, hz: number, decibels: number): Biquad {
    const gain = 10 ** (decibels / 40);
    const angle = (2 * Math.PI * hz) / rate;
    const cos = Math.cos(angle);
    const slope = 2 * Math.sqrt(gain) * Math.sin(angle) * Math.SQRT1_2;
    const a0 = gain + 1 - (gain - 1) * cos + slope;
    return new Biquad(
      (gain * (gain + 1 + (gain - 1) * cos + slope)) / a0,
      (-2 * gain * (gain - 1 + (gain + 1) * cos)) / a0,
      (gain * (gain + 1 + (gain - 1) * cos - slope)) / a0,
      (2 * (gain - 1 - (gain + 1) * cos)) / a0,
      (gain + 1 - (gain - 1) * cos - slope) / a0,
    );
  }

  /** Filters one sample. */
  step(x: number): number {
    const y = this.b0 * x + this.b1 * this.x1 + this.b2 * this.x2 - this.a1 * this.y1 - this.a2 * this.y2;
    this.x2 = this.x1;
    this.x1 = x;
    this.y2 = this.y1;
    this.y1 = y;
    return y;
  }

  /** Filters a whole clip in place; a loop is run in with its own end, so that the seam stays smooth. */
  run(samples: Float32Array, loops: boolean): void {
    if (loops) for (const x of samples.slice(-8192)) this.step(x);
    for (let i = 0; i < samples.length; i++) samples[i] = this.step(samples[i]);
  }
}
