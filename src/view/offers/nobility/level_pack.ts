/*
 * Shows one pack of levels and passes on a click on its price. The popup calls setPack again after
 * each change, which replaces the numbers and the callback together.
 */
import {
  Component,
  frameByName,
  type Label,
  type Node,
  OPAQUE,
  type RichText,
  register,
  type Sprite,
} from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { addRtColor } from '../../../helpers/texts/markup';
import type { price_button } from '../../../kit/offers/price_button';
import { PALE } from '../../../kit/offers/reward_row';
import { ENOUGH, look, SHORT } from '../../../kit/text';

/**
 * The price is the first of consecutive ids, one for each place: pack 2 reads 1001266.
 */
const TEXTS = { levels: 1001263, price: 1001264 };

interface LevelPack {
  levels: string;
  bought: number;
  limit: number;
  buy(): void;
}

/** A pack of levels. */
export class level_pack extends Component {
  spFrame!: Sprite;
  ndToken!: Node;
  lbToken!: Label;
  rtLevels!: RichText;
  lbCount!: Label;
  price!: price_button;
  private buy!: () => void;

  override onLoad(): void {
    // The arrow looks up buy at the click, so one listener serves whichever callback setPack
    // stored last.
    this.price.node.on('click', () => this.buy(), this);
  }

  setPack(place: number, { levels, bought, limit, buy }: LevelPack): void {
    this.buy = buy;
    // A limit of 0 counts as sold out from the start.
    const isLeft = bought < limit;
    this.spFrame.spriteFrame = frameByName(isLeft ? 'row' : 'row-off');
    this.ndToken.opacity = isLeft ? OPAQUE : PALE;
    this.lbToken.string = `+${levels}`;
    this.rtLevels.string = i18n(TEXTS.levels, `<size=34>${addRtColor(`+${levels}`, ENOUGH)}</size>`);
    this.lbCount.string = `${bought}/${limit}`;
    this.lbCount.node.color = isLeft ? look.value.color : SHORT;
    // The price shown is a text, while the popup charges by the recharge of its rule, so the two
    // have to be changed together.
    if (isLeft) this.price.setMoney(i18n(TEXTS.price + place).replace('¥', ''));
    else this.price.setSoldOut();
  }
}

register(level_pack);
