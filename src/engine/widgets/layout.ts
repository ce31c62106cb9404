import { Component } from '../component';
import { type Arranger, engine } from '../engine';
import type { Node } from '../node';

const CHILD_EVENTS = ['size-changed', 'scale-changed', 'anchor-changed', 'active-changed'];
const OWN_EVENTS = ['child-added', 'child-removed', 'child-reorder', 'size-changed', 'anchor-changed'];

interface Line {
  readonly nodes: Node[];
  width: number;
  height: number;
}

/** Puts its node's active children in a row, a column or rows that wrap, in child order. */
export class Layout extends Component implements Arranger {
  static override readonly copied = [
    'type',
    'spacingX',
    'spacingY',
    'padLeft',
    'padRight',
    'padTop',
    'padBottom',
    'fit',
    'align',
    'reverse',
  ];

  type: 'horizontal' | 'vertical' | 'grid' = 'vertical';
  spacingX = 0;
  spacingY = 0;
  padLeft = 0;
  padRight = 0;
  padTop = 0;
  padBottom = 0;
  /** Whether the node takes the size of what it holds (a grid: its height only). */
  fit = true;
  /** Where the lines stand across their direction, and the rows of a grid along it. */
  align: 'start' | 'center' | 'end' = 'start';
  /** The last child comes first. */
  reverse = false;

  private readonly request = () => engine.needsArranging(this);

  override onLoad(): void {
    for (const type of OWN_EVENTS) this.node.on(type, this.request, this);
    this.node.on('child-added', this.watch, this);
    this.node.on('child-removed', this.unwatch, this);
    for (const child of this.node.children) this.watch(child);
    this.request();
  }

  override onDestroy(): void {
    for (const child of this.node.children) this.unwatch(child);
    this.node.targetOff(this);
  }

  /** Lays out now, for whoever reads places or sizes in the same call. */
  updateLayout(): void {
    this.arrange();
  }

  arrange(): void {
    const lines = this.lines();
    const width = Math.max(0, ...lines.map(line => line.width)) + this.padLeft + this.padRight;
    const heights = lines.reduce((sum, line) => sum + line.height, 0);
    const height = heights + Math.max(0, lines.length - 1) * this.spacingY + this.padTop + this.padBottom;
    if (this.fit) this.node.setSize(this.type === 'grid' ? this.node.width : width, height);
    let top = (1 - this.node.anchorY) * this.node.height - this.padTop;
    for (const line of lines) {
      this.placeLine(line, top);
      top -= line.height + this.spacingY;
    }
  }

  private placeLine(line: Line, top: number): void {
    const { node } = this;
    const room = node.width - this.padLeft - this.padRight - line.width;
    let x = this.padLeft - node.anchorX * node.width + room * SHARE[this.type === 'horizontal' ? 'start' : this.align];
    for (const child of line.nodes) {
      const width = child.width * Math.abs(child.scaleX);
      const height = child.height * Math.abs(child.scaleY);
      const down = (line.height - height) * (this.type === 'horizontal' ? SHARE[this.align] : 0);
      child.setPosition(x + child.anchorX * width, top - down - (1 - child.anchorY) * height);
      x += width + this.spacingX;
    }
  }

  private lines(): Line[] {
    const room = this.node.width - this.padLeft - this.padRight;
    const lines: Line[] = [];
    const children = this.reverse ? [...this.node.children].reverse() : this.node.children;
    for (const child of children) {
      if (!child.active || !child.isValid) continue;
      const width = child.width * Math.abs(child.scaleX);
      const height = child.height * Math.abs(child.scaleY);
      const last = lines.at(-1);
      const joins =
        last &&
        this.type !== 'vertical' &&
        (this.type === 'horizontal' || last.width + this.spacingX + width <= room + 0.5);
      if (!joins) lines.push({ nodes: [child], width, height });
      else {
        last.nodes.push(child);
        last.width += this.spacingX + width;
        last.height = Math.max(last.height, height);
      }
    }
    return lines;
  }

  private watch(child: Node): void {
    for (const type of CHILD_EVENTS) child.on(type, this.request, this);
  }

  private unwatch(child: Node): void {
    child.targetOff(this);
  }
}

const SHARE = { start: 0, center: 0.5, end: 1 };
