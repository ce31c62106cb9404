/*
 * Turns a `PickRow` into a row of the picker. The entry's `showType` selects a function in
 * `pickTexts`, whose suffix, lines and button decide the texts, the height of the row and whether
 * it can be clicked.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, type RichText, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import type { star_row } from '../../../kit/heroes/star_row';
import type { item_cell } from '../../../kit/things/item_cell';
import type { PickRow } from './card_up_pop';
import { pickTexts } from './pick_texts';

/**
 * Height with one line, and what each further line adds: three lines give 116 + 36 * 2 = 188.
 */
const [LOW, LINE] = [116, 36];

/** A hero or a piece of gear to choose. */
export class card_up_unit extends BaseComponent {
  cell!: item_cell;
  lbName!: Label;
  lbSuffix!: Label;
  rtFacts!: RichText;
  stars!: star_row;
  /** Gone where there is nothing to choose. */
  ndButton!: Node;
  lbButton!: Label;
  private row: PickRow | undefined;

  initData(_index: number, row: PickRow): void {
    this.row = row;
    const { id, showType, star, awaken } = row.entry;
    // An entry without `showType` gets no facts, and button 0 hides the button further down.
    const { suffix = '', lines, button } = (showType && pickTexts[showType](row.entry)) || { lines: [], button: 0 };
    this.cell.setItem({ id });
    setTxtItemColor(this.lbName, { id });
    this.lbSuffix.string = suffix;
    this.rtFacts.string = lines.join('\n');
    const isHigh = lines.length > 1;
    // `Math.max` keeps a row without lines at 116, not 80.
    this.node.height = LOW + LINE * Math.max(0, lines.length - 1);
    // the long names of high rows tell the stars themselves
    this.stars.setStars(isHigh ? 0 : star, awaken);
    this.ndButton.active = !!button;
    if (button) this.lbButton.string = i18n(button);
  }

  didClickBtn(): void {
    this.row?.choose();
  }
}

register(card_up_unit);
