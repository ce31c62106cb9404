import { SETTING } from '../../../../content/names';
import type { RatedAttributes } from '../../../../content/tables/forms';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getQualityColor, setTxtItemColor } from '../../../helpers/texts/colors';
import { attributeTexts } from '../../../helpers/things/attributes';
import { canAfford } from '../../../helpers/things/prices';
import { getItemDataAtStr, type RewardEntry } from '../../../helpers/things/rewards';
import type { cost_line } from '../../../kit/things/cost_line';
import type { item_cell } from '../../../kit/things/item_cell';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { isBelow } from '../../../mgrs/data/card/badges/costs';
import { ornamentStep } from '../../../mgrs/data/card/badges/pieces';
import { Config } from '../../../tables/config';
import { gearKinds } from '../team/gear_kinds';
import { choosePiece } from './choose_piece';
import { families } from './ornament_families';
import type { Piece } from './piece_after';
import { piece_view } from './piece_view';

interface OrnamentData {
  item: Piece;
  /** 0 an ornament, 1 a silk bag. */
  chooseNum?: number;
  hideButton?: boolean;
}

/** Of the board, with the button that raises and without. */
const BOARD = { high: 560, low: 350 };
/** Of the columns before and after the step, and of the first one alone. */
const COLUMN = { left: -180, middle: 0 };

const bag = () => kivra.DataMgr.getDataInst('Bag');

/** An ornament or a silk bag: what it gives now and at the next level. */
export class card_firectrl_sys extends piece_view {
  lbTitle!: Label;
  ndLight!: Node;
  cell!: item_cell;
  lbName!: Label;
  lbText!: Label;
  lbEffect!: Label;
  now!: attribute_list;
  next!: attribute_list;
  ndNow!: Node;
  /** All that is gone at the highest level. */
  ndNext!: Node;
  ndBoard!: Node;
  costs!: cost_line;
  ndUp!: Node;
  ndUpLight!: Node;
  ndHide!: Node;

  private family = families[0];
  private isShownOnly = false;
  private price: RewardEntry<number>[] = [];

  override initData({ item, chooseNum = 0, hideButton = false }: OrnamentData): void {
    this.family = families[chooseNum];
    this.piece = item;
    this.isShownOnly = hideButton;
    this.ndHide.active = !hideButton;
    this.lbTitle.string = i18n(this.family.texts.title);
    this.show();
  }

  override initWidget(): void {
    this.followPieces(this.family.event);
    this.followBag(() => this.showPrice());
  }

  // ---- what is shown

  protected override show(): void {
    const { piece, before, family } = this;
    const { id } = piece;
    const item = Config('item')?.[id];
    const { steps, effectOf } = family;
    this.cell.setItem({ id });
    this.ndLight.color = getQualityColor(item?.quality);
    setTxtItemColor(this.lbName, { id });
    this.lbName.string += `(${ornamentStep(steps, piece)?.lvtxt ?? ''})`;
    this.lbText.string = item?.describe ?? '';
    this.lbEffect.string = effectOf?.(id) ?? '';
    const { nowData, nextData } = this.gainsOf(piece);
    const former = before && this.gainsOf(before).nowData;
    this.now.setAttributes(
      nowData.map((gain, line) => ({ ...attributeTexts(gain), gain: added(gain, former?.[line]) })),
    );
    this.next.setGains(nextData);
    this.ndNext.active = this.isBelowCap;
    this.ndNow.x = this.isBelowCap ? COLUMN.left : COLUMN.middle;
    this.showPrice();
  }

  private gainsOf(piece: Piece) {
    return kivra.DataMgr.getDataInst('Card').getNowAndNextErnamentsData(piece, this.family.cap);
  }

  private get isBelowCap(): boolean {
    return isBelow(this.piece.lv, SETTING.ornamentCaps, this.family.cap);
  }

  private showPrice(): void {
    const { piece, family, isShownOnly } = this;
    const isOffered = this.isBelowCap && !isShownOnly;
    this.price = isOffered ? getItemDataAtStr(ornamentStep(family.steps, piece)?.cost, false) : [];
    this.costs.setCosts(this.price);
    this.ndUp.active = isOffered;
    this.ndBoard.height = isOffered ? BOARD.high : BOARD.low;
    this.ndUpLight.active = family.canRaise(piece);
  }

  // ---- buttons

  didClickUpBtn(): void {
    if (canAfford(this.price)) this.family.raise(this.piece.uid);
  }

  didClickDownBtn(): void {
    const { uid = 0, equipIndex: equipPos = 0 } = this.piece;
    gearKinds[this.family.type].wear({ uid, cardPos: 0, equipPos });
  }

  didClickChangeBtn(): void {
    const { cardPos = 0, equipIndex: equipPos = 0 } = this.piece;
    const { type, wornAt } = this.family;
    const others = wornAt(cardPos).filter(({ equipIndex }) => equipIndex !== equipPos);
    choosePiece(type, bag().getItemList(gearKinds[type].bag, null, others), { cardPos, equipPos }, this.piece);
  }

  didClickRule(): void {
    const { rules, rulesTitle } = this.family.texts;
    kivra.ViewMgr.showRule(rules, rulesTitle);
  }
}

function added([id, value, percent]: RatedAttributes[number], former?: RatedAttributes[number]): string {
  const gain = former ? value - former[1] : 0;
  return gain > 0 ? attributeTexts([id, gain, percent]).value : '';
}

register(card_firectrl_sys);
