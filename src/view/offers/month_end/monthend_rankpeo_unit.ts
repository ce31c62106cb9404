import type { Common } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { paintingOf } from '../../../helpers/things/figures';
import { spentBy } from './contests';

/** One of the first three spenders, on the step of the rank. */
export class monthend_rankpeo_unit extends BaseComponent {
  ndFigure!: Node;
  spFigure!: Sprite;
  lbName!: Label;
  lbValue!: Label;

  /** `index` counts from 0, `own` is the player's rank; nobody may stand there. */
  setData(entry: Common.RankEntry | undefined, index: number, own: number): void {
    this.ndFigure.active = !!entry;
    this.lbName.string = entry?.name ?? '';
    this.lbValue.string = entry ? spentBy(entry, index + 1, own) : '';
    const figure = entry && paintingOf(entry.head, entry.outfit ?? 0);
    if (figure) this.autoSetSprite(this.spFigure, figure);
  }
}

register(monthend_rankpeo_unit);
