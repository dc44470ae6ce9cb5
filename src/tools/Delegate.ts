/** A list of callbacks that are called together, each of them once. */
export class Delegate<Args extends unknown[] = []> {
  private readonly callbacks = new Set<(...args: Args) => void>();

  push(callback: (...args: Args) => void) {
    this.callbacks.add(callback);
  }

  pop(callback: (...args: Args) => void) {
    this.callbacks.delete(callback);
  }

  execute(...args: Args) {
    for (const callback of [...this.callbacks]) callback(...args);
  }
}
