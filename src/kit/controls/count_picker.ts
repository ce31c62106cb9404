import { Component, type Edit, type Node, register } from '../../engine';

/** Lets the player choose a number, by buttons or by typing. */
export class count_picker extends Component {
  field!: Edit;
  ndLeast!: Node;
  ndLess!: Node;
  ndMore!: Node;
  ndMost!: Node;
  /** Told of every number that the player chooses. */
  changed: ((count: number) => void) | undefined;
  count = 1;
  private min = 1;
  private max = 1;

  override onLoad(): void {
    const { field, ndLeast, ndLess, ndMore, ndMost } = this;
    ndLeast.on('click', () => this.choose(this.min), this);
    ndLess.on('click', () => this.choose(this.count - 1), this);
    ndMore.on('click', () => this.choose(this.count + 1), this);
    ndMost.on('click', () => this.choose(this.max), this);
    field.node.on('text-changed', () => this.read(), this);
  }

  /** Shows a number, and how far it may go. */
  setCount(count: number, max: number, min = 1): void {
    this.max = Math.max(min, max);
    this.min = min;
    this.take(count);
    this.write();
  }

  private choose(count: number): void {
    this.take(count);
    this.write();
    this.changed?.(this.count);
  }

  /** Digits that are still too few stay as they were typed. */
  private read(): void {
    const typed = Number.parseInt(this.field.string, 10);
    this.take(typed || this.min);
    if (typed > this.max) this.write();
    this.changed?.(this.count);
  }

  private take(count: number): void {
    this.count = Math.min(this.max, Math.max(this.min, count));
  }

  private write(): void {
    this.field.string = String(this.count);
    // stays in sight while the player types another number
    this.field.placeholder = this.field.string;
  }
}

register(count_picker);
