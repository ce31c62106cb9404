import { cssColor, toColor } from './color';
import { scene } from './scene';
import { BOLD, cssFont, MEDIUM } from './text/font';
import type { Edit, Keyboard } from './widgets/edit';

const STYLE = `position: absolute; left: 0; top: 0; transform-origin: 0 0; box-sizing: border-box; margin: 0; border: 0;
  outline: 0; background: none; touch-action: manipulation; resize: none; overflow: hidden`;
/** Pages set letters lower in their line than the engine does, by half of this part of the font size. */
const LIFT = 0.11;
/** Some browsers report the return key that ends a composition with this code, as if it were one of its own. */
const COMPOSING_KEY = 229;
/** Between the box and the keyboard below it, in the page's pixels. */
const GAP = 12;

/** An input of the page that lies over the box being edited: input methods, paste and phone keyboards need one. */
export class PageKeyboard implements Keyboard {
  pressed: Edit | undefined;
  private edit: Edit | undefined;
  private composing = false;
  private readonly line = document.createElement('input');
  private readonly area = document.createElement('textarea');
  private input: HTMLInputElement | HTMLTextAreaElement = this.line;

  /** `covered` is the part of the canvas that a soft keyboard takes without the browser noticing. */
  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly covered: number,
  ) {
    for (const input of [this.line, this.area]) this.prepare(input);
    canvas.addEventListener('pointerdown', () => this.end());
    // phones bring up their keyboard only inside an event of the page: the next frame would be too late
    canvas.addEventListener('click', () => this.pressed && this.open(this.pressed));
  }

  private prepare(input: HTMLInputElement | HTMLTextAreaElement): void {
    Object.assign(input, { autocomplete: 'off', spellcheck: false });
    input.style.cssText = STYLE;
    input.addEventListener('input', () => this.take());
    input.addEventListener('compositionstart', () => {
      this.composing = true;
    });
    input.addEventListener('compositionend', () => {
      this.composing = false;
      this.take();
    });
    input.addEventListener('keydown', event => this.onKey(event as KeyboardEvent));
    input.addEventListener('blur', () => {
      // still the active one when the player only looks into another window
      if (document.activeElement !== input) this.end();
    });
  }

  get isOpen(): boolean {
    return !!this.edit;
  }

  open(edit: Edit): void {
    this.pressed = undefined;
    if (edit === this.edit) return;
    this.end();
    this.input = edit.lines ? this.area : this.line;
    const { input, canvas } = this;
    this.edit = edit;
    input.value = edit.string;
    this.line.type = edit.password ? 'password' : 'text';
    input.inputMode = edit.keys;
    input.enterKeyHint = edit.returnKey;
    input.autocapitalize = edit.capitals;
    input.tabIndex = edit.tabIndex;
    input.style.font = cssFont({ role: 'body', weight: edit.bold ? BOLD : MEDIUM, italic: false }, edit.fontSize);
    input.style.textAlign = edit.align;
    input.style.color = cssColor(toColor(edit.textColor));
    input.style.padding = `${edit.lines ? edit.margin : 0}px ${edit.margin}px ${LIFT}em`;
    this.follow(edit);
    canvas.after(input);
    input.focus();
  }

  close(edit: Edit): void {
    if (edit === this.pressed) this.pressed = undefined;
    if (edit === this.edit) this.end();
  }

  follow(edit: Edit): void {
    if (edit !== this.edit) return;
    const { input, canvas, composing } = this;
    if (!composing && input.value !== edit.string) input.value = edit.string;
    // an empty input leaves the placeholder in sight
    edit.covered = input.value !== '';
    const { node } = edit;
    const { x, y, width, height } = node.rect;
    const scale = canvas.offsetHeight / scene.height;
    const { a, b, c, d } = node.worldMatrix;
    const corner = node.toWorld({ x, y: y + height });
    const left = canvas.offsetLeft + corner.x * scale;
    const top = canvas.offsetTop + canvas.offsetHeight - corner.y * scale;
    input.style.width = `${width}px`;
    input.style.height = `${height}px`;
    input.style.transform = `matrix(${[a * scale, -b * scale, -c * scale, d * scale, left, top]})`;
    this.keepInSight(top + d * scale * height);
  }

  /** Lifts the canvas, with what it stands in, as far as a height on it needs to stay above the keyboard. */
  private keepInSight(bottom: number): void {
    const { canvas, covered } = this;
    const sheet = canvas.parentElement!;
    const host = sheet.parentElement!;
    const view = window.visualViewport;
    const seen = view ? view.pageTop + view.height - sheet.offsetTop : host.clientHeight;
    const lift = bottom + GAP - Math.min(seen, host.clientHeight, canvas.offsetHeight * (1 - covered));
    sheet.style.transform = lift > 0 ? `translateY(${-lift}px)` : '';
  }

  private end(): void {
    const { edit, input } = this;
    if (!edit) return;
    this.composing = false;
    this.take();
    this.edit = undefined;
    edit.covered = false;
    input.remove();
    this.canvas.parentElement!.style.transform = '';
    // some browsers scroll a page to its input, and leave it there
    window.scrollTo(0, 0);
  }

  private take(): void {
    if (!this.edit || this.composing) return;
    cut(this.input, this.edit.maxLength);
    this.edit.type(this.input.value);
  }

  private onKey(event: KeyboardEvent): void {
    const { edit } = this;
    if (!edit || event.key !== 'Enter' || event.isComposing || event.keyCode === COMPOSING_KEY) return;
    this.end();
    edit.node.emit('editing-return', edit);
  }
}

/** Takes back what is too much, where it was typed. */
function cut(input: HTMLInputElement | HTMLTextAreaElement, limit: number): void {
  const { value } = input;
  const excess = value.length - limit;
  if (excess <= 0) return;
  const caret = input.selectionStart ?? value.length;
  // half a character must not stay behind
  const kept = value.slice(0, Math.max(0, caret - excess)).replace(/[\ud800-\udbff]$/, '');
  input.value = kept + value.slice(caret);
  input.setSelectionRange(kept.length, kept.length);
}
