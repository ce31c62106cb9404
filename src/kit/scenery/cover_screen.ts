import { Component, type Node, register } from '../../engine';

/** Makes its node, a picture that stands on the lower edge of its parent, just large enough to cover the parent. */
export class cover_screen extends Component {
  /** Holds what does not grow with the picture, but stands on the same heights of it. */
  ndUpright: Node | undefined;
  /** Its pictures stand side by side, as many as this. */
  pictures = 1;
  private heights: number[] | undefined;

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
    const { node, screen, pictures } = this;
    const across = screen.width / node.width;
    // pictures at the sides help where the window is wider than one
    node.scale = Math.max(Math.min(1, across), across / pictures, screen.height / node.height);
    node.setPosition((0.5 - screen.anchorX) * screen.width, -screen.anchorY * screen.height);
    if (this.ndUpright) this.setUpright(this.ndUpright, node.scale);
  }

  private setUpright(upright: Node, scale: number): void {
    this.heights ??= upright.children.map(({ y }) => y);
    upright.scale = 1 / scale;
    upright.children.forEach((child, place) => {
      child.y = scale * this.heights![place];
    });
  }
}

register(cover_screen);
