import { type Color, Component, type Node, toColor, WHITE } from '../../engine';

export const FULL_TURN = 2 * Math.PI;
/** The lowest point of an ellipse. */
const FRONT = -Math.PI / 2;

interface Item {
  readonly node: Node;
  /** Where it stands on the ellipse: counted from the right, counterclockwise. */
  angle: number;
}

/** The children of a node on an ellipse seen at an angle: the lowest one stands in front, full size and on top. */
export abstract class EllipseRing extends Component {
  /** Its children are the items. */
  content: Node | undefined;
  width = 0;
  height = 0;
  /** Scale of what stands at the very back. */
  depth = 0;
  /** Tints all items but the selected one. */
  color: Color | string = 0;

  /** The items, each at the place that `_idx` of its node tells. */
  protected items: Item[] = [];
  protected selected: Item | undefined;

  /** Called when the ring has been laid out anew. */
  protected abstract laidOut(): void;

  // ---- settings of a ring that stands already

  setContent(node: Node): void {
    this.content = node;
    this._setCentent();
  }

  setWidth(width: number): void {
    this.width = width;
    this._setCentent();
  }

  setHeight(height: number): void {
    this.height = height;
    this._setCentent();
  }

  setDepth(scale: number): void {
    this.depth = share(scale);
    this._setCentent();
  }

  setColor(color: Color | string): void {
    this.color = color;
    this._setCentent();
  }

  // ---- items

  addContent(node: Node | undefined): void {
    if (!node || !this.content) return;
    node._idx = this.items.length;
    this.content.addChild(node);
    this._setCentent();
  }

  removeContent(index: number): void {
    const item = this.items[index];
    if (!item) return;
    this.content?.removeChild(item.node);
    this._setCentent();
  }

  /** Lays the children out as they are now. New ones come last, and the others close up where one is gone. */
  _setCentent(): void {
    const { content, width, height } = this;
    if (!content || !width || !height) return;
    content.setSize(width, height);
    const place = ({ _idx = -1 }: Node) => (_idx < 0 ? Number.MAX_SAFE_INTEGER : _idx);
    this.items = [...content.children].sort((a, b) => place(a) - place(b)).map(node => ({ node, angle: 0 }));
    this.items.forEach((item, i) => {
      item.node._idx = i;
      this.place(item, i * this.step + FRONT);
    });
    this.laidOut();
  }

  /** The angle from one item to the next. */
  protected get step(): number {
    return FULL_TURN / this.items.length;
  }

  protected turn(angle: number): void {
    for (const item of this.items) this.place(item, item.angle + angle);
  }

  private place(item: Item, angle: number): void {
    const { width, height, depth } = this;
    const { node } = item;
    item.angle = angle % FULL_TURN;
    const y = (height / 2) * Math.sin(item.angle);
    node.setPosition((width / 2) * Math.cos(item.angle), y);
    node.zIndex = -y;
    node.scale = 1 - (height / 2 + y) * ((1 - depth) / height);
  }

  // ---- the selected one

  protected selectFront(): void {
    const front = this.content?.children.at(-1);
    this.select(this.items.find(({ node }) => node === front));
  }

  protected select(item: Item | undefined): void {
    this.selected = item;
    for (const each of this.items) paint(each.node, each === item ? WHITE : toColor(this.color));
  }
}

export function share(value: number): number {
  return Math.max(0, Math.min(1, value));
}

function paint(node: Node, color: Color): void {
  node.color = color;
  for (const child of node.children) paint(child, color);
}
