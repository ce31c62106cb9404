import type { Overflow, Room } from '../text/layout';
import type { Run } from '../text/markup';
import { TextVisual } from './text';
import { watched } from './visual';

/** Text in one look, exactly as it is given. */
export class Label extends TextVisual {
  declare overflow: Overflow;

  static override readonly copied = [...TextVisual.copied, ...watched<Label>(Label, { overflow: 'none' })];

  protected get runs(): readonly Run[] {
    return [{ text: this.string }];
  }

  protected roomWithin(width: number, height: number): Room {
    const { align, valign, overflow } = this;
    return { width: overflow === 'none' ? 0 : width, height, align, valign, overflow };
  }
}
