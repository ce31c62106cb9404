import { Align, Component, engine, type Node, OPAQUE, register } from '../../engine';

/** By so much of its height a frame may grow whose picture ends with it: that becomes larger, and loses a little at its sides. */
const LARGER = 0.2;
/** What shows only in high windows needs some room. */
const LOWEST = 100;

/**
 * Shows a place from its lower edge on. Where its frame grows, a picture that goes on above shows more of itself, any
 * other becomes larger. Who stands there keeps his place on the ground.
 */
export class high_scene extends Component {
  /** Holds the pictures, of which one shows. */
  ndPlace!: Node;
  /** Holds who stands there. */
  ndStage!: Node;
  /** How much nearer one comes in the highest window. */
  zoom = 1;
  /** The frame's height as it was laid out; unknown where it fills the rest of a page. */
  private design: number | undefined;
  private grows = 0;

  override onLoad(): void {
    const { node, ndPlace } = this;
    const align = node.getComponent(Align);
    if (align && (align.top === undefined || align.bottom === undefined)) {
      this.design = node.height;
      align.grows ??= this.roomAbove();
      this.grows = align.grows;
    }
    for (const each of [node, ...ndPlace.children]) each.on('size-changed', this.fit, this);
    this.fit();
  }

  override onDestroy(): void {
    for (const each of [this.node, ...this.ndPlace.children]) each.targetOff(this);
  }

  /** As far as the picture goes on over the frame. */
  private roomAbove(): number {
    const { width, height } = this.node;
    const [picture] = this.ndPlace.children;
    const drawn = (this.zoom * picture.height * width) / picture.width;
    return Math.round(Math.max(drawn - height, LARGER * height));
  }

  private fit(): void {
    const { node, ndPlace, ndStage, grows } = this;
    const { width, height } = node;
    const { design = height } = this;
    const near = 1 + (grows && (this.zoom - 1) * Math.min(1, (height - design) / grows));
    for (const picture of ndPlace.children) {
      picture.scale = Math.max((near * width) / picture.width, height / picture.height);
    }
    ndStage.scale = near;
    // its places count from the middle of the frame as it was laid out
    ndStage.setAnchor(0.5, height ? (near * design) / 2 / height : 0.5);
    engine.needsArranging(ndStage.getComponent(Align)!);
    if (this.design === 0) node.opacity = height < LOWEST ? 0 : OPAQUE;
  }
}
register(high_scene);
