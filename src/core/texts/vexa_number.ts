/*
 * Turns a text into a row of sprites: each character becomes a frame name, which is looked up in
 * the atlas or, without one, among the frames known by name. Setting the number, frame or content
 * redraws the row, while colour, spacing and size change the nodes that are there. Nodes are
 * reused by their place in the row, and those that the content brought are taken over first.
 * Nothing is drawn until both content and frame are set.
 */
import {
  type Atlas,
  type Color,
  Component,
  findFrame,
  Layout,
  Node,
  register,
  type Size,
  Sprite,
  type SpriteFrame,
  toColor,
  WHITE,
} from '../../engine';
import { lang } from '../../tables/lang_cn';

const SIGNS: Record<string, string> = { '/': 'xg', ':': 'm', '.': 'd', '-': 'g' };

/** What the name of a character's frame ends with. */
function suffixOf(character: string): string {
  if (SIGNS[character]) return SIGNS[character];
  if (character === lang.Thousand) return 'q';
  if (character === lang.Million) return 'w';
  if (character === lang.Billion) return 'y';
  return character;
}

/** Shows a number or a short text in drawn characters, one sprite each, side by side on its content node. */
export class VexaNumber extends Component {
  static override readonly copied = ['atlas', 'frame', 'spacing', 'childSize', 'color', 'number', 'content'];

  private text = '';
  private holder: Node | null = null;
  private source: Atlas | null = null;
  private template: SpriteFrame | string | null = null;
  private tint: Color = WHITE;
  private gap = 0;
  private size: Size = { width: 0, height: 0 };
  private digits: Node[] = [];
  private adopted = false;

  get number(): string {
    return this.text;
  }
  set number(value: string | number | null | undefined) {
    // Null and undefined empty the row instead of being spelled out.
    const text = typeof value === 'number' || typeof value === 'string' ? String(value) : '';
    // An equal text is skipped only while nodes exist, since it may have been set before there was
    // a content or a frame to draw it with.
    if (text === this.text && this.digits.length) return;
    this.text = text;
    this.updateNumber();
  }

  /** Where the characters stand. Nodes that it brings are used for the first of them. */
  get content(): Node | null {
    return this.holder;
  }
  set content(node: Node | null) {
    this.holder = node instanceof Node ? node : null;
    this.arrange();
    if (this.text) this.updateNumber();
  }

  /** One character of the set, or its name: the names of the others differ in what follows the last letter. */
  get frame(): SpriteFrame | string | null {
    return this.template;
  }
  set frame(frame: SpriteFrame | string | null) {
    this.template = frame;
    // Null leaves the drawn row standing; the next `updateNumber` removes it.
    if (frame) this.updateNumber();
  }

  /** Holds the set, where its frames are not known by name. */
  get atlas(): Atlas | null {
    return this.source;
  }
  set atlas(atlas: Atlas | null) {
    if (atlas === this.source) return;
    // Replacing an atlas forgets the frame, so the new frame has to be set after the new atlas.
    // The first atlas keeps a frame set earlier.
    if (this.source) this.template = null;
    this.source = atlas;
  }

  get color(): Color {
    return this.tint;
  }
  set color(color: Color | string) {
    this.tint = toColor(color);
    // Without this, nodes brought by the content would miss a colour set before the first drawing.
    this.adopt();
    for (const digit of this.digits) digit.color = this.tint;
  }

  /** Room between two characters; below 0 their outlines overlap. */
  get spacing(): number {
    return this.gap;
  }
  set spacing(spacing: number) {
    this.gap = Number(spacing) || 0;
    this.arrange();
  }

  /** Size of every character; a side of 0 follows from its picture. */
  get childSize(): Size {
    return this.size;
  }
  set childSize(size: Size) {
    this.size = size;
    this.adopt();
    for (const digit of this.digits) this.fit(digit);
    this.arrange();
  }

  setNumber(value: string | number | null | undefined): void {
    this.number = value;
  }

  updateNumber(): void {
    if (!this.holder) return;
    this.adopt();
    // Characters without a frame are left out and the rest close up: '1%2 3' becomes three
    // sprites.
    const frames = this.template ? [...this.text].map(each => this.frameOf(each)).filter(frame => frame !== null) : [];
    frames.forEach((frame, place) => {
      this.show(frame, place);
    });
    // The splice cuts the list to the characters drawn and yields the surplus nodes.
    for (const digit of this.digits.splice(frames.length)) digit.destroy();
    this.holder.getComponent(Layout)?.updateLayout();
  }

  private frameOf(character: string): SpriteFrame | null {
    const name = typeof this.template === 'string' ? this.template : (this.template?.name ?? '');
    // Replaces just the last character: `gold_0` and '/' give `gold_xg`. The template's name must
    // therefore end in a single character that stands for itself.
    const wanted = name.slice(0, -1) + suffixOf(character);
    return (this.source ? this.source.frames.get(wanted) : findFrame(wanted)) ?? null;
  }

  private show(frame: SpriteFrame, place: number): void {
    this.digits[place] ??= this.addDigit();
    const digit = this.digits[place];
    digit.name = frame.name;
    digit.color = this.tint;
    (digit.getComponent(Sprite) ?? digit.addComponent(Sprite)).spriteFrame = frame;
    this.fit(digit);
  }

  private addDigit(): Node {
    const digit = new Node();
    this.holder?.addChild(digit);
    return digit;
  }

  private fit(digit: Node): void {
    const sprite = digit.getComponent(Sprite);
    const frame = sprite?.spriteFrame;
    if (!frame) return;
    const { width, height } = this.size;
    sprite.sizeMode = width || height ? 'custom' : 'raw';
    // One given side scales the other: a frame of 10 x 20 with height 40 has scale 2 and becomes
    // 20 x 40. With both sides given, the scale is not used.
    const scale = height ? height / frame.height : width / frame.width;
    if (width || height) digit.setSize(width || frame.width * scale, height || frame.height * scale);
  }

  private adopt(): void {
    // Without a content the flag stays unset, so that a later call can still take over its nodes.
    if (this.adopted || !this.holder) return;
    this.adopted = true;
    // A copy, because `updateNumber` splices this list and must not cut the node's own children.
    if (this.holder.children.length !== this.digits.length) this.digits = [...this.holder.children];
  }

  private arrange(): void {
    if (!this.holder) return;
    const layout = this.holder.getComponent(Layout) ?? this.holder.addComponent(Layout);
    Object.assign(layout, { type: 'horizontal', fit: true, spacingX: this.gap });
    layout.updateLayout();
  }
}

register(VexaNumber);
