import { Align, Component, engine, type Node, register } from '../../engine';

/** A picture that is drawn no higher than its frame may grow by so much of it, and loses a little at its sides. */
const SCALED = 0.2;
/** A scene that shows only in high windows needs some room. */
const LOWEST = 100;

/**
 * Shows a place from its lower edge on. In a high window its frame grows: a picture that was drawn higher shows more of
 * itself, any other grows with it. Whoever stands there keeps his place on the ground.
 */
export class high_scene extends Component {
  /** Holds the pictures, of which one shows. */
  ndPlace!: Node;
  /** Holds who stands there. */
  ndStage!: Node;
  /** How much nearer one comes in the highest window. */
  zoom = 1;
  /** As it was laid out; unknown where it fills the rest of a page. */
  private height: number | undefined;
  private growth = 0;

  override onLoad(): void {
    const { node, ndPlace } = this;
    const align = node.getComponent(Align);
    const fills = align?.top !== undefined && align.bottom !== undefined;
    if (!fills) this.height = node.height;
    const [{ width, height }] = ndPlace.children;
    const drawn = (height * this.zoom * node.width) / width - node.height;
    this.growth = align?.grows ?? Math.round(Math.max(drawn, SCALED * node.height));
    if (align && !fills) align.grows = this.growth;
    node.on('size-changed', this.fit, this);
    for (const picture of ndPlace.children) picture.on('size-changed', this.fit, this);
    this.fit();
  }

  override onDestroy(): void {
    this.node.targetOff(this);
    for (const picture of this.ndPlace.children) picture.targetOff(this);
  }

  private fit(): void {
    const { node, ndPlace, ndStage, growth, height = node.height } = this;
    const near = 1 + (this.zoom - 1) * Math.min(1, Math.max(0, node.height - height) / (growth || 1));
    for (const picture of ndPlace.children) {
      picture.scale = Math.max((near * node.width) / picture.width, node.height / picture.height);
      picture.y = -node.anchorY * node.height;
    }
    // places count from the middle of the frame as it was laid out
    if (this.height !== undefined && height < LOWEST) node.opacity = node.height > LOWEST ? 255 : 0;
    ndStage.scale = near;
    ndStage.setAnchor(0.5, node.height ? (near * height) / 2 / node.height : 0.5);
    engine.needsArranging(ndStage.getComponent(Align)!);
  }
}

register(high_scene);
