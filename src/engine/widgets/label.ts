import type { Overflow, Room } from '../text/layout';
import type { Run } from '../text/markup';
import { TextVisual } from './text';
import { watched } from './visual';

/** Text in one look, exactly as it is given. */
export class Label extends TextVisual {
  declare overflow: Overflow;
  /** As wide as it may become with its text, which then shrinks; 0: any. */
  declare maxWidth: number;

  static override readonly copied = [...TextVisual.copied, ...watched<Label>(Label, { overflow: 'none', maxWidth: 0 })];

  protected get runs(): readonly Run[] {
    return [{ text: this.string }];
  }

  protected roomWithin(width: number, height: number): Room {
    const { align, valign, overflow, maxWidth: most } = this;
    return { width: overflow === 'none' ? 0 : width, height, align, valign, overflow, most };
  }
}
