/*
 * Turns an item id into a hero card: the quality in the item table picks frame, ground and shine,
 * and the id is kept for the tap. `setData` can run again on the same card, so it also clears what
 * the previous hero left.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { openItemView } from '../../../helpers/things/items';
import { Config } from '../../../tables/config';

interface TankData {
  cardId: number;
  /** Heroes of a high quality shine. */
  showAnim?: boolean;
  /** Stands out from the others. */
  select?: boolean;
}

const PURPLE = 4;
/** Shines of purple heroes, and of better ones. */
const [VIOLET, GOLDEN] = [40004, 40003];

/** A hero as a card that leads to his details. */
export class common_tank_unit extends BaseComponent {
  spFrame!: Sprite;
  spGround!: Sprite;
  spTank!: Sprite;
  txtName!: Label;
  ndAddAnim!: Node;
  ndSelect!: Node;
  private cardId = 0;

  initData(_index: number, data: TankData | number): void {
    this.setData(data);
  }

  setData(data: TankData | number): void {
    // A bare number means a card without shine or selection.
    const { cardId, showAnim = false, select = false } = typeof data === 'number' ? { cardId: data } : data;
    this.cardId = cardId;
    // An id that the table lacks is drawn as quality 1.
    const { quality = 1 } = Config('item')?.[cardId] ?? {};
    this.spFrame.spriteFrame = frameByName(`frame-hero-${quality}`);
    this.spGround.spriteFrame = frameByName(`card-ground-${quality}`);
    this.autoSetItemSprite(this.spTank, cardId, 1, null, false, true);
    setTxtItemColor(this.txtName, { id: cardId });
    this.ndSelect.active = select;
    // Has to come before the early return, or a card reused for a lesser hero would keep the old
    // shine.
    this.ndAddAnim.destroyAllChildren();
    if (!showAnim || quality < PURPLE) return;
    // Quality 4 gets 40004 and anything above it 40003.
    this.ndAddAnim.addChild(kivra.ResMgr.createAnimById(quality === PURPLE ? VIOLET : GOLDEN));
  }

  didClickTank(): void {
    openItemView(this.cardId);
  }
}

register(common_tank_unit);
