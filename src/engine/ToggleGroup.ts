import { Component } from './Component';
import type { Toggle } from './Toggle';

/** Keeps at most one of the toggles under its node on. */
export class ToggleGroup extends Component {
  /** The player may switch off the toggle that is on. */
  allowsNone = false;
  /** Called with the toggle that the player has switched. */
  onChange?: (toggle: Toggle) => void;
}
