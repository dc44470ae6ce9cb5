import { Component, type Node } from '../../engine';

/** Leads to the privacy policy and the user agreement. */
export class PrivacyPageUI extends Component {
  page1!: Node;
  page2!: Node;

  Page1Click() {
    this.page1.active = true;
  }

  Page2Click() {
    this.page2.active = true;
  }

  page1Close() {
    this.page1.active = false;
  }

  page2Close() {
    this.page2.active = false;
  }

  CloseBtnClick() {
    this.node.destroy();
  }
}
