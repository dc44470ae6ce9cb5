/*
 * Adds a sliding knob to the engine's Toggle and builds the node that carries it.
 */
import { component, type Node, node, Toggle } from '../../engine';
import { picture } from '../kit';

const REACH = 28;

/** A switch whose knob stands on the right while it is on. */
export class Switch extends Toggle {
  knob!: Node;

  /**
   * Overriding the setter alone would make isOn read as undefined.
   */
  override get isOn() {
    return super.isOn;
  }
  /**
   * Needs knob to be set first, or moving it throws.
   */
  override set isOn(value: boolean) {
    super.isOn = value;
    this.knob.x = value ? REACH : -REACH;
  }
}

export function switchNode(name: string, x: number, onClick: () => void): Node {
  const [mark, knob] = [picture('on', 'switch_on'), picture('icon', 'switch_knob')];
  return node(
    name,
    { x, width: 140, height: 88 },
    component(Switch, { mark, knob, onClick }),
    picture('off', 'switch_off'),
    mark,
    knob,
  );
}
