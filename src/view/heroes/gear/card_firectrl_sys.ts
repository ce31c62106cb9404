import { SETTING } from '../../../../content/names';
import { levelText } from '../../../../content/rules/terms';
import type { RatedAttributes } from '../../../../content/tables/forms';
import { getItemPath } from '../../../core/pictures/picture_paths';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getQualityColor, setTxtItemColor } from '../../../helpers/texts/colors';
import { attributeTexts } from '../../../helpers/things/attributes';
import { canAfford } from '../../../helpers/things/prices';
import { getItemDataAtStr, type RewardEntry } from '../../../helpers/things/rewards';
import type { cost_line } from '../../../kit/things/cost_line';
import type { now_next } from '../../../kit/values/now_next';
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

const bag = () => kivra.DataMgr.getDataInst('Bag');

/** An ornament or a silk bag: what it gives now and at the next level. */
export class card_firectrl_sys extends piece_view {
  lbTitle!: Label;
  ndLight!: Node;
  spPiece!: Sprite;
  lbName!: Label;
  lbText!: Label;
  lbEffect!: Label;
  step!: now_next;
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
    const { piece, before, family, isBelowCap } = this;
    const { id, lv = 1 } = piece;
    const item = Config('item')?.[id];
    this.autoSetSprite(this.spPiece, getItemPath(id).replace('itemicon', 'large'));
    this.ndLight.color = getQualityColor(item?.quality);
    setTxtItemColor(this.lbName, { id });
    this.lbName.string += ` ${levelText(lv)}`;
    this.lbText.string = item?.describe ?? '';
    const effect = family.effectOf?.(id) ?? '';
    this.lbEffect.string = effect;
    this.lbEffect.node.active = !!effect;
    const { nowData, nextData } = this.gainsOf(piece);
    const former = before && this.gainsOf(before).nowData;
    this.step.setStep(
      nowData.map((gain, line) => ({ ...attributeTexts(gain), gain: added(gain, former?.[line]) })),
      isBelowCap ? nextData.map(gain => attributeTexts(gain)) : undefined,
    );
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
