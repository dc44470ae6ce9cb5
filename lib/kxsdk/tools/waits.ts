/** Named conditions that something still waits for. */
export class KXWaitTool {
  private readonly conditionMap = new Set<string>();

  ok() {
    return this.conditionMap.size === 0;
  }

  /** The names in the order in which they were added. */
  getConditionMap() {
    return [...this.conditionMap];
  }

  addCondition(name: string) {
    this.conditionMap.add(name);
  }

  removeCondition(name: string) {
    this.conditionMap.delete(name);
  }
}
