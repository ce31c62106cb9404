import { hasPicture } from '../assets/sheet';
import { type Arranger, engine } from '../engine';
import type { Sizer } from '../shape';
import { BOLD, type FontRole, hasFont, MEDIUM, roleFor } from '../text/font';
import {
  type Align,
  type ImageFinder,
  layOut,
  type Piece,
  type Room,
  type TextLayout,
  type TextStyle,
  type VerticalAlign,
} from '../text/layout';
import type { Outline, Run } from '../text/markup';
import { Visual, watched } from './visual';

export interface Shadow {
  /** To the right and down. */
  readonly x: number;
  readonly y: number;
  readonly color: number;
  /** 0 to 255 */
  readonly opacity: number;
}

const LINE_HEIGHT = 1.25;

/** What labels and rich texts have in common. The text has the node's colour. */
export abstract class TextVisual extends Visual implements Sizer, Arranger {
  declare string: string;
  declare fontSize: number;
  /** From one line to the next; 0: by the font size. */
  declare lineHeight: number;
  declare font: FontRole;
  /** A number is a weight: 500, 700 or 900. */
  declare bold: boolean | number;
  declare italic: boolean;
  declare outline: Outline | null;
  declare shadow: Shadow | null;
  declare align: Align;
  declare valign: VerticalAlign;
  /** Between two characters. */
  declare spacing: number;

  static override readonly copied = watched<TextVisual>(TextVisual, {
    string: '',
    fontSize: 24,
    lineHeight: 0,
    font: 'body',
    bold: false,
    italic: false,
    outline: null,
    shadow: null,
    align: 'left',
    valign: 'center',
    spacing: 0,
  });

  /** False while letters of its font or pictures in it are still on their way. */
  ready = true;

  private laid: TextLayout = { width: 0, height: 0, pieces: [], clips: false };
  private stale = false;
  private reading = false;

  protected abstract get runs(): readonly Run[];
  protected abstract roomWithin(width: number, height: number): Room;
  protected findImage?: ImageFinder;

  /** The text in its place, as it is now. */
  get layout(): TextLayout {
    this.measure();
    return this.laid;
  }

  override changed(field?: string): void {
    super.changed();
    if (!field) return;
    this.stale = true;
    this.node?.measureBy(this);
    engine.needsArranging(this);
  }

  override onEnable(): void {
    super.onEnable();
    if (this.stale) engine.needsArranging(this);
  }

  override onDestroy(): void {
    this.node?.measureBy(undefined);
  }

  /** Tells a layout above in time that the size is another one. Hidden text waits until it is shown. */
  arrange(): void {
    if (this.node?.active) this.measure();
  }

  measure(): void {
    if (this.reading) return;
    this.reading = true;
    const { width, height } = this.node;
    this.reading = false;
    if (!this.stale && width === this.laid.width && height === this.laid.height) return;
    this.stale = false;
    this.laid = layOut(this.runs, this.style, this.roomWithin(width, height), this.findImage);
    const refresh = () => this.isValid && this.changed('font');
    const isHere = (piece: Piece) =>
      piece.image ? hasPicture(piece.image.picture, refresh) : hasFont(piece, piece.text, refresh);
    this.ready = !this.laid.pieces.filter(piece => !isHere(piece)).length;
    this.node.setSize(this.laid.width, this.laid.height);
  }

  private get style(): TextStyle {
    const { bold, fontSize } = this;
    return {
      role: roleFor(this.font, this.string),
      weight: typeof bold === 'number' ? bold : bold ? BOLD : MEDIUM,
      italic: this.italic,
      size: fontSize,
      lineHeight: this.lineHeight || fontSize * LINE_HEIGHT,
      outline: this.outline,
      spacing: this.spacing,
    };
  }
}
