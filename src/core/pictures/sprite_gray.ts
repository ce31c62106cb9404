import { Component, register, Sprite } from '../../engine';

/** Shows the sprite on its node in grey from the start. */
export class SpriteGray extends Component {
  override start(): void {
    this.node.getComponent(Sprite)?.setState(1);
  }
}

register(SpriteGray);
