import type { Sdk } from '../../sdk';
import type { StageDrawing } from '../drawing';
import { NativeAdverts } from '../native';
import type { Renderer } from '../renderer';
import { altAdvertDrawings } from './adverts';
import { AltDialogs } from './dialogs';
import { AltMarks } from './marks';
import { AltPanel } from './panel';
import { AltStage } from './stage';

/** Draws with the second 2D engine, for games that have no other. */
export class MCPanelAlt implements Renderer {
  readonly panel;
  readonly dialogs;
  readonly marks;
  readonly adverts;

  constructor(sdk: Sdk, drawing: StageDrawing) {
    const stage = new AltStage(sdk, drawing);
    this.panel = new AltPanel(stage);
    this.dialogs = new AltDialogs(stage);
    this.marks = new AltMarks(stage);
    this.adverts = new NativeAdverts(sdk, () => stage.getRootNode(), altAdvertDrawings(stage), 'embed');
  }
}
