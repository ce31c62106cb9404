import { Component, type Node, register, type Scroll } from '../../../engine';

const HEIGHT = 1280;
const SKY = 720;
/** Where the town opens: the hall stands in the middle. */
const HALL = 1080;
/** Mountains move by so much of what the town does. */
const [FAR, NEAR] = [0.2, 0.4];

/** Where the town opens, no building is cut in so much of it. In a higher window there is more sky. */
const WHOLE = 732;

/** Shows a town as high as the window. It is moved sideways, and the mountains behind it follow slowly. */
export class town_view extends Component {
  scroll!: Scroll;
  ndSky!: Node;
  /** More of the sky, above the town. */
  ndHeaven!: Node;
  ndFar!: Node;
  ndNear!: Node;
  /** What stands in the middle of the window. */
  private middle = HALL;

  override onEnable(): void {
    this.screen.on('size-changed', this.fit, this);
    this.node.on('scrolling', this.moveOn, this);
    this.fit();
  }

  override onDisable(): void {
    this.screen.targetOff(this);
    this.node.targetOff(this);
  }

  private get screen(): Node {
    return this.node.parent as Node;
  }

  private fit(): void {
    const { node, screen, middle } = this;
    node.scale = Math.min(screen.height / HEIGHT, Math.max(1, screen.width / WHOLE));
    node.width = screen.width / node.scale;
    this.ndSky.scale = Math.max(1, node.width / SKY);
    this.ndHeaven.scale = node.scale * this.ndSky.scale;
    this.ndHeaven.y = node.scale * HEIGHT - screen.anchorY * screen.height - 1;
    this.scroll.scrollToOffset(middle - node.width / 2, 0);
    this.moveOn();
  }

  private moveOn(): void {
    const { node, scroll, ndFar, ndNear } = this;
    const { x } = scroll.offset;
    this.middle = x + node.width / 2;
    ndFar.x = -node.width / 2 - x * FAR;
    ndNear.x = -node.width / 2 - x * NEAR;
  }
}

register(town_view);
