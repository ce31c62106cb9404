import { Component } from '../component';
import { type Arranger, engine } from '../engine';

/**
 * Keeps its node at a distance from the edges or the centre of the parent, whatever size that takes.
 * Both opposite edges together stretch the node.
 */
export class Align extends Component implements Arranger {
  static override readonly copied = ['left', 'right', 'top', 'bottom', 'centerX', 'centerY', 'grows'];

  left: number | undefined;
  right: number | undefined;
  top: number | undefined;
  bottom: number | undefined;
  centerX: number | undefined;
  centerY: number | undefined;
  /** How much higher the node may become in a parent that is higher than usual, for whoever shares its room. */
  grows: number | undefined;
  /** How much further down it stands there. */
  down = 0;

  private readonly request = () => engine.needsArranging(this);

  override onEnable(): void {
    this.node.parent?.on('size-changed', this.request, this);
    this.node.on('size-changed', this.request, this);
    this.arrange();
  }

  override onDisable(): void {
    this.node.parent?.targetOff(this);
    this.node.targetOff(this);
  }

  arrange(): void {
    const { node, left, right, bottom, centerX, down } = this;
    const top = this.top === undefined ? undefined : this.top + down;
    const centerY = this.centerY === undefined ? undefined : this.centerY - down;
    const { parent } = node;
    if (!parent) return;
    const [scaleX, scaleY] = [Math.abs(node.scaleX), Math.abs(node.scaleY)];
    const x = place(parent.width, node.width * scaleX, left, right, centerX);
    const y = place(parent.height, node.height * scaleY, bottom, top, centerY);
    if (x?.size !== undefined) node.width = x.size / (scaleX || 1);
    if (y?.size !== undefined) node.height = y.size / (scaleY || 1);
    if (x) node.x = x.start - parent.anchorX * parent.width + before(node.anchorX, node.scaleX) * node.width * scaleX;
    if (y) node.y = y.start - parent.anchorY * parent.height + before(node.anchorY, node.scaleY) * node.height * scaleY;
  }
}

/** The part of a node that lies before its anchor: in a mirrored one that is the other part. */
const before = (anchor: number, scale: number) => (scale < 0 ? 1 - anchor : anchor);

/** Where a length starts inside an outer one, and its new size when it is stretched. */
function place(outer: number, length: number, low?: number, high?: number, center?: number) {
  if (center !== undefined) return { start: (outer - length) / 2 + center };
  if (low !== undefined && high !== undefined) return { start: low, size: Math.max(0, outer - low - high) };
  if (low !== undefined) return { start: low };
  if (high !== undefined) return { start: outer - high - length };
  return undefined;
}
