/*
 * Shows the hero of one slot and passes touches on together with itself, so that the line-up knows
 * who is being carried. It moves nothing: the line-up sets the node's position and updates place
 * after a change.
 */
import type { Common } from '../../../../content/made/messages';
import { SETTING } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register, type Sprite, type TouchEvent } from '../../../engine';
import type { entity_static_player } from '../../../entities/entity_static_player';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { figureOf } from '../../../helpers/things/figures';
import { heroName, jobName } from '../../../helpers/things/heroes';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import { watchTouches } from './carrying';

/** A hero on a place of the line-up, who can be carried to another one. */
export class main_embattle_unit extends BaseComponent {
  ndFigure!: Node;
  figure!: entity_static_player;
  spHead!: Sprite;
  lbName!: Label;
  /** Where the hero stands, from 0. */
  place = 0;

  setData({ pos, uid }: Common.Slot, touched: (event: TouchEvent, hero: this) => void): void {
    this.place = pos - 1;
    // The slot only has the card's uid. If no card is found, the id becomes 0 and the name and
    // picture are looked up with that.
    const hero = kivra.DataMgr.getDataInst('Card').getCardByUid(uid);
    const id = hero?.id ?? 0;
    const name = `${heroName({ id, pos: hero?.pos })}.${jobName(id)}`;
    setTxtItemColor(this.lbName, { name, quality: Config('card')?.[id]?.quality });
    this.showFigure(figureOf(id) ?? 0);
    watchTouches(this.node, event => touched(event, this));
  }

  private showFigure(model: number): void {
    // Only a setting of exactly 1 gives the animated figure; otherwise it is hidden and the head
    // is loaded instead.
    const isAnimated = setting(SETTING.animatedFigures, 0) === 1;
    this.figure.node.active = isAnimated;
    if (isAnimated) this.figure.setRoleData(model, true);
    else this.autoSetSprite(this.spHead, this.getCardHeadPath(model));
  }
}

register(main_embattle_unit);
