import { Component, SCREEN_RESIZED, screen } from '../../../engine';
import { fitCanvas } from '../../common/fitCanvas';

/** Fits a scene to the screen: what needs more height than there is becomes smaller. */
export class BlockFit extends Component {
  leastHeight = 0;
  /** Gives the parts their places in the height that there is. */
  placeParts!: (height: number) => void;

  onLoad() {
    this.listen(SCREEN_RESIZED, this.apply);
    this.apply();
  }

  private apply() {
    const height = Math.max(this.leastHeight, screen.size.height);
    fitCanvas(this.node.parent!, height);
    this.placeParts(height);
  }
}
