import type { Sdk } from '../sdk';
import { advertDrawings } from './adverts';
import { MCCanvas } from './canvas';
import { MCDialogs } from './dialogs';
import type { Drawing } from './drawing';
import { MCMarks } from './marks';
import { NativeAdverts } from './native';
import { MCPanel } from './panel';
import type { Renderer } from './renderer';

/** Draws with the game's 2D engine. */
export class MCPanelCreator implements Renderer {
  readonly panel;
  readonly dialogs;
  readonly marks;
  readonly adverts;

  constructor(sdk: Sdk, drawing: Drawing) {
    const canvas = new MCCanvas(sdk, drawing);
    this.panel = new MCPanel(canvas);
    this.dialogs = new MCDialogs(canvas);
    this.marks = new MCMarks(canvas);
    this.adverts = new NativeAdverts(sdk, () => canvas.getNodeCanvas(), advertDrawings(canvas));
  }
}
