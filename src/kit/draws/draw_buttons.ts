import { Button, Component, type Label, type Node, register } from '../../engine';
import type { ItemPrice, price_tag } from '../things/price_tag';

/** Two buttons to draw with. */
export class draw_buttons extends Component {
  buttons!: Node[];
  words!: Label[];
  /** Each is a tag, maybe with a caption. */
  prices!: Node[];
  tags!: price_tag[];
  notes!: Label[];
  /** How many draws each of them is for. */
  times: readonly number[] = [1, 10];
  chosen: ((times: number) => void) | undefined;

  override onLoad(): void {
    for (const [place, node] of this.buttons.entries()) {
      const button = node.getComponent(Button);
      // it stays known as one of the screen's own: they all rest until a draw is answered
      if (button) button.click = Object.assign(() => this.chosen?.(this.times[place]), this.chosen);
    }
  }

  /** What each costs; a text stands there for a ticket, or for a draw that is free. */
  setPrices(...prices: (ItemPrice | string | undefined)[]): void {
    for (const [place, price] of prices.entries()) {
      const isText = typeof price === 'string';
      this.notes[place].string = isText ? price : '';
      this.prices[place].active = !!price && !isText;
      if (price && !isText) this.tags[place].setPrice(price);
    }
  }

  setTexts(...texts: string[]): void {
    for (const [place, text] of texts.entries()) this.words[place].string = text;
  }
}

register(draw_buttons);
