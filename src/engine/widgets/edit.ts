import { type Color, OPAQUE, WHITE } from '../color';
import { Component } from '../component';
import { Node } from '../node';
import { Align } from './align';
import { Label } from './label';

/** What the player types with: a page brings one, without it a text box only has its string. */
export interface Keyboard {
  /** The box, if any, that a finger is on. */
  pressed: Edit | undefined;
  open(edit: Edit): void;
  /** Does nothing for a box that is not being edited. */
  close(edit: Edit): void;
  /** Called each frame, as the box may move or get another text. */
  follow(edit: Edit): void;
}

const LINE_HEIGHT = 1.25;
const DIM = 140;
const DOT = '•';

/**
 * A text that the player can change. It stands on whatever the node shows. Raises 'text-changed' as the
 * player types, and 'editing-return' when they end with the return key.
 */
export class Edit extends Component {
  static override readonly copied = [
    'label',
    'maxLength',
    'password',
    'fontSize',
    'textColor',
    'margin',
    'align',
    'bold',
    'keys',
    'returnKey',
    'capitals',
    'hintColor',
    'hintOpacity',
    'tabIndex',
    'lines',
    'string',
    'placeholder',
  ];
  static keyboard: Keyboard | undefined;

  /** Shows the text while it is not being edited; made when the box loads. */
  label: Label | undefined;
  /** The most that can be typed, in UTF-16 units. */
  maxLength = Number.POSITIVE_INFINITY;
  /** Shows dots. */
  password = false;
  fontSize = 28;
  textColor: Color | string = WHITE;
  /** Between the text and the left and right ends. */
  margin = 20;
  align: 'left' | 'center' = 'left';
  bold = false;
  /** Which keys a phone brings up. */
  keys: 'text' | 'email' | 'numeric' | 'tel' | 'url' | 'decimal' = 'text';
  /** What its return key promises. */
  returnKey: 'enter' | 'done' | 'send' | 'search' | 'go' | 'next' = 'enter';
  /** Which letters a phone makes capitals. */
  capitals: 'none' | 'words' | 'sentences' | 'characters' = 'none';
  /** Of the placeholder, if not the colour of the text. */
  hintColor: Color | string | undefined;
  hintOpacity = DIM;
  /** Its place among those that the tab key leads to. */
  tabIndex = 0;
  /** A long text goes on in the next line. */
  lines = false;

  private text = '';
  private hint = '';
  private hidden = false;

  get string(): string {
    return this.text;
  }
  set string(text: string) {
    this.text = text;
    this.show();
  }

  /** Stands there, dimmer, while there is no text. */
  get placeholder(): string {
    return this.hint;
  }
  set placeholder(hint: string) {
    this.hint = hint;
    this.show();
  }

  /** While something else shows the text in its place. */
  get covered(): boolean {
    return this.hidden;
  }
  set covered(covered: boolean) {
    this.hidden = covered;
    this.show();
  }

  /** Takes what the player has typed. */
  type(text: string): void {
    if (text === this.text) return;
    this.string = text;
    this.node.emit('text-changed', this);
  }

  /** Ends the editing, as a touch elsewhere does. */
  endFocused(): void {
    Edit.keyboard?.close(this);
  }

  override onLoad(): void {
    this.label ??= this.makeLabel();
    this.show();
  }

  override onEnable(): void {
    this.node.on('touch-start', () => this.press(this), this);
    this.node.on('touch-cancel', () => this.press(undefined), this);
    this.node.on('touch-end', () => Edit.keyboard?.open(this), this);
  }

  override update(): void {
    Edit.keyboard?.follow(this);
  }

  override onDisable(): void {
    this.node.targetOff(this);
    this.endFocused();
  }

  private press(edit: Edit | undefined): void {
    if (Edit.keyboard) Edit.keyboard.pressed = edit;
  }

  private makeLabel(): Label {
    const { fontSize, margin, textColor, align, bold, lines } = this;
    const node = new Node('text');
    node.color = textColor;
    node.height = fontSize * LINE_HEIGHT;
    const label = node.addComponent(Label);
    Object.assign(label, { fontSize, align, bold, overflow: 'clamp', valign: lines ? 'top' : 'center' });
    const place = lines ? { top: margin, bottom: margin } : { centerY: 0 };
    Object.assign(node.addComponent(Align), { left: margin, right: margin, ...place });
    this.node.addChild(node);
    return label;
  }

  private show(): void {
    const { label, text, hint, password, textColor, hintColor = textColor, hintOpacity } = this;
    if (!label) return;
    label.string = (password ? DOT.repeat(text.length) : text) || hint;
    label.node.opacity = text ? OPAQUE : hintOpacity;
    label.node.color = text ? textColor : hintColor;
    label.node.active = !this.hidden;
  }
}
