/*
 * Fills one portrait card with a general's name and picture, and greys it unless he is owned or
 * his group is active. The id from initData is kept for the click, which opens the item view with
 * it. Until initData has run, that id is 0.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register, type Sprite } from '../../../engine';
import { openItemView } from '../../../helpers/things/items';
import { Config } from '../../../tables/config';

const ACTIVE = 2;
const [IN_COLOUR, GREY] = [0, 1] as const;

interface HeadEntry {
  id: number;
  /** The state of his group. */
  state?: number;
}

/** A famous general, in grey while he is missing. */
export class city_head_unit extends BaseComponent {
  spHead!: Sprite;
  txtCardName!: Label;
  spBgAll!: Sprite[];
  private heroId = 0;

  initData(_index: number, { id, state }: HeadEntry): void {
    this.heroId = id;
    this.txtCardName.string = Config('card')?.[id]?.name ?? '';
    // State 2 gives colour without asking the card data; with state 1 or none, ownership decides.
    const isThere = state === ACTIVE || !!kivra.DataMgr.getDataInst('Card').isHaveCardById(id);
    for (const sprite of [this.spHead, ...this.spBgAll]) sprite.setState(isThere ? IN_COLOUR : GREY);
    this.autoSetRealHeadSprite(this.spHead, id);
  }

  didClickThis(): void {
    openItemView(this.heroId);
  }
}

register(city_head_unit);
