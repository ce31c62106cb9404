/*
 * Switches between two ways to show a thing: an id found in `card` appears as a figure, any other
 * as an icon. Both nodes exist all the time and `setThing` turns on just one, so a stand can be
 * given a new thing at any time. Ground and name are optional.
 */
import { countText } from '../../../../content/rules/terms';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import type { entity_static_player } from '../../../entities/entity_static_player';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { Config } from '../../../tables/config';

/** Shows who can be had: a hero as he stands, anything else by its picture. */
export class hero_stand extends BaseComponent {
  /** In the colour of the quality. */
  spGround: Sprite | undefined;
  figure!: entity_static_player;
  spIcon!: Sprite;
  lbName: Label | undefined;

  setThing(id: number, count = 1): void {
    const hero = Config('card')?.[id];
    if (this.lbName) {
      setTxtItemColor(this.lbName, { id });
      // The count is appended, so the name must have been written just before; a count of 1 isn't
      // told.
      if (count > 1) this.lbName.string += countText(count);
    }
    if (this.spGround) this.spGround.spriteFrame = frameByName(`card-ground-${Config('item')?.[id]?.quality ?? 1}`);
    this.figure.node.active = !!hero;
    this.spIcon.node.active = !hero;
    // A hero without a model of his own uses his id.
    if (hero) this.figure.setRoleImage(hero.model ?? id, null, true);
    else this.autoSetItemSprite(this.spIcon, id, 1, null, false, true);
  }
}

register(hero_stand);
