/*
 * Lights the cells a held block would cover and tints the items it would clear, until another
 * place is shown or the preview is hidden.
 */
import { Component, type Node } from '../../../engine';
import type { Place } from '../rules/blocks';
import { has } from '../rules/cells';
import type { Item } from '../rules/Field';
import { blockColours, type GridItem } from './GridItem';

/** Shows where the block in the hand would lie, and what would go. */
export class Landing extends Component {
  /** One for each cell, unseen. */
  lights: Node[] = [];
  place?: Place;
  private currTipGridItems: GridItem[] = [];

  show(place: Place | undefined, colour: number, cleared: (place: Place) => Item[], viewOf: (item: Item) => GridItem) {
    // Compared by identity, so repeated calls with the same place object cost nothing.
    if (place === this.place) return;
    // Comes first, since it resets the place and the old tints.
    this.hide();
    this.place = place;
    if (!place) return;
    this.lights.forEach((light, cell) => {
      light.active = has(place.cells, cell);
      light.colour = blockColours[colour];
    });
    this.currTipGridItems = cleared(place).map(viewOf);
    for (const view of this.currTipGridItems) view.preview(colour);
  }

  hide() {
    this.place = undefined;
    for (const light of this.lights) light.active = false;
    this.cancelTipItems();
  }

  private cancelTipItems() {
    // Views gone since they were tinted are skipped; the others get their own picture back.
    for (const view of this.currTipGridItems) if (view.isValid) view.preview();
    this.currTipGridItems = [];
  }
}
