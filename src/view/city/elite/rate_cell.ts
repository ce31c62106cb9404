import type { RecruitshowRow } from '../../../../content/tables/main/stage.rows';
import { Component, type Label, register } from '../../../engine';
import { openItemView } from '../../../helpers/things/items';
import type { hero_stand } from '../recruit/hero_stand';

/** Who or what comes of a draw, and how often. */
export class rate_cell extends Component {
  thing!: hero_stand;
  txtPro!: Label;
  private id = 0;

  override onLoad(): void {
    this.node.on('click', () => openItemView(this.id), this);
  }

  setData({ prop = 0, count, probability = 0 }: RecruitshowRow): void {
    this.id = prop;
    this.thing.setThing(prop, count);
    this.txtPro.string = `${probability}%`;
  }
}

register(rate_cell);
