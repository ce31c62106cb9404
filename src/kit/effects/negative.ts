import { Component, register, Sprite } from '../../engine';

/**
 * Shows the pictures on its node and below it as a rubbing: in grey, light where they were dark, and without gaps.
 * Only host pages and the sheet reach it.
 */
export class Negative_Black_White extends Component {
  override onLoad(): void {
    for (const sprite of this.node.getComponentsInChildren(Sprite)) sprite.setState(2);
  }
}

register(Negative_Black_White);
