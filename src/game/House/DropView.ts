import { type Button, Component, instantiate, Label, type Node, type ScrollView } from '../../engine';

const MOST_HEIGHT = 200;

/** A label with a list under it from which its text is chosen. */
export class DropView extends Component {
  txt!: Label;
  /** Its content lays out and fits the entries. */
  comboBox!: ScrollView;
  /** The original of an entry, outside the list: its first child is a label, and its button calls `onClick_item`. */
  item!: Node;
  strArr: string[] = [];
  isDrop = false;
  /** Gets the number of the entry that the player has chosen, counted from 1. */
  selectCb?: (entry: number) => void;

  onLoad() {
    this.setComboBox();
  }

  initByArr(texts: string[]) {
    const { content } = this.comboBox;
    content.destroyChildren();
    this.strArr = texts;
    texts.forEach((text, i) => {
      const entry = content.add(instantiate(this.item));
      entry.active = true;
      entry.name = String(i + 1);
      entry.children[0].getComponent(Label)!.text = text;
    });
  }

  onClick_drop() {
    this.isDrop = !this.isDrop;
    this.setComboBox();
  }

  setComboBox() {
    this.comboBox.node.active = this.isDrop;
    // The entries take their places with the next frame.
    if (this.isDrop) this.scheduleOnce(this.fitList);
  }

  onClick_item({ node }: Button) {
    const entry = Number(node.name);
    this.changeTxt(entry);
    this.isDrop = false;
    this.setComboBox();
    this.selectCb?.(entry);
  }

  changeTxt(entry: number) {
    this.txt.text = this.strArr[entry - 1];
  }

  getTxt() {
    return this.txt.text;
  }

  private fitList() {
    const { node, content } = this.comboBox;
    node.height = Math.min(MOST_HEIGHT, content.height);
    this.comboBox.scrollTo({ y: 0 });
  }
}
