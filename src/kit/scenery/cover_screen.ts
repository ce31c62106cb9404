import { Component, type Node, register } from '../../engine';

/** Makes its node, a picture that stands on the lower edge of its parent, just large enough to cover the parent. */
export class cover_screen extends Component {
  override onEnable(): void {
    this.screen.on('size-changed', this.fit, this);
    this.fit();
  }

  override onDisable(): void {
    this.screen.targetOff(this);
  }

  private get screen(): Node {
    return this.node.parent as Node;
  }

  private fit(): void {
    const { node, screen } = this;
    node.scale = Math.max(screen.width / node.width, screen.height / node.height);
    node.setPosition((0.5 - screen.anchorX) * screen.width, -screen.anchorY * screen.height);
  }
}

register(cover_screen);
