import { Component, instantiate, loadPicture, type Node, Sprite } from '../engine';

const WIDTH = 120;

/** Shows a picture from the network. */
export class NewSceneTest extends Component {
  texNode!: Node;
  address = '';

  onLoad() {
    for (const text of ['1']) console.debug('Strs', text);
    this.node.add(instantiate(this.texNode)).active = true;
  }

  async start() {
    try {
      const frame = await loadPicture(this.address);
      if (!this.isValid) return;
      this.texNode.getComponent(Sprite)!.frame = frame;
      this.texNode.active = true;
      console.debug('TexSize', frame.width);
      this.texNode.scale = WIDTH / frame.width;
    } catch (error) {
      console.warn('下载图片失败', error);
    }
  }
}
