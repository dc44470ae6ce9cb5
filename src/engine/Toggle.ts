import { Button } from './Button';
import type { Node } from './Node';
import { ToggleGroup } from './ToggleGroup';

/** A button that a click switches on or off. In a `ToggleGroup` at most one is on. */
export class Toggle extends Button {
  /** Shown while the toggle is on. */
  mark?: Node;
  private isChecked = false;

  onLoad() {
    super.onLoad();
    this.isOn = this.isChecked;
  }

  /** Setting it is silent; `click` does what the player does. */
  get isOn() {
    return this.isChecked;
  }
  set isOn(value: boolean) {
    this.isChecked = value;
    if (this.mark) this.mark.active = value;
    if (value && this.node) this.switchOffOthers();
  }

  click() {
    const { group } = this;
    if (this.isOn && group && !group.allowsNone) return;
    this.isOn = !this.isOn;
    super.click();
    group?.onChange?.(this);
  }

  /** The group on the nearest parent that has one. */
  private get group(): ToggleGroup | undefined {
    for (let { parent } = this.node; parent; parent = parent.parent) {
      const group = parent.getComponent(ToggleGroup);
      if (group) return group;
    }
    return undefined;
  }

  private switchOffOthers() {
    const { group } = this;
    for (const node of group?.node.walk() ?? []) {
      const toggle = node.getComponent(Toggle);
      if (toggle?.isOn && toggle !== this && toggle.group === group) toggle.isOn = false;
    }
  }
}
