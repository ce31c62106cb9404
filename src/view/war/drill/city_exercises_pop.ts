import { type Label, type Node, type RichText, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { CellItem } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';
import { view_base } from '../../view_base';
import { SURPRISE } from './city_exercises2_unit';

interface Find {
  list: readonly CellItem[];
  log?: string;
  name?: string;
  /** Who has come; without anybody there is nothing to see but the text. */
  figure?: string;
}

/** Something that nobody expected on the way. */
export class city_exercises_pop extends view_base {
  txtName!: Label;
  ndScene!: Node;
  spFigure!: Sprite;
  txtLog!: RichText;
  ndReward!: item_row;

  override initData({ list, log = '', name, figure }: Find): void {
    this.txtName.string = name || i18n(SURPRISE);
    this.txtLog.string = log;
    this.ndReward.setItems(list);
    this.ndScene.active = !!figure;
    if (figure) this.autoSetSprite(this.spFigure, `art/bookfigure/${figure}`);
  }
}

register(city_exercises_pop);
