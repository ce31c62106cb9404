/*
 * Shows one soul's level, base attributes, later attribute and random lines, and leads to what can
 * be done with it. `initData` stores the piece and settles whether the buttons show, then `show`
 * draws everything from `this.piece`. The buttons work on that same piece: one takes it off at
 * once, the others open the choice of another soul or the popups for refining and feeding.
 */
import { SETTING } from '../../../../content/names';
import { refiningOf } from '../../../../content/rules/refining';
import { levelText } from '../../../../content/rules/terms';
import { type Label, type Node, type RichText, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { addRtColor } from '../../../helpers/texts/markup';
import { attributeTexts, setOneString } from '../../../helpers/things/attributes';
import type { item_showcase } from '../../../kit/things/item_showcase';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import { choosePiece } from '../gear/choose_piece';
import type { Piece } from '../gear/piece_after';
import { piece_view } from '../gear/piece_view';
import type { random_lines } from '../refining/random_lines';
import { GearType, gearKinds } from '../team/gear_kinds';

interface SoulData {
  item: Piece;
  /** It is only looked at. */
  hideButton?: boolean;
}

const TEXT = { activates: 1002135, refining: 1001169, tooCommon: 2200003 };

const heroes = () => kivra.DataMgr.getDataInst('Card');
const bag = () => kivra.DataMgr.getDataInst('Bag');

/** A war soul: what it gives, and the ways to raise or change it. */
export class card_winsoul_pop extends piece_view {
  showcase!: item_showcase;
  base!: attribute_list;
  ndLater!: Node;
  rtLater!: RichText;
  lines!: random_lines;
  lbNote!: Label;
  ndButtons!: Node;

  override initData({ item, hideButton = false }: SoulData): void {
    this.piece = item;
    this.ndButtons.active = !hideButton;
    this.lbNote.string = i18n(TEXT.refining);
    this.lbNote.node.active = !hideButton;
    this.show();
  }

  override initWidget(): void {
    this.followPieces('MsgSoulBagUpdate');
  }

  /**
   * Reads everything anew from `this.piece`, so it can be called again after the piece has
   * changed.
   */
  protected override show(): void {
    const { piece } = this;
    const { id, lv = 1 } = piece;
    const { base, newAttr, newLevel = 0 } = heroes().getSoulData(piece);
    this.showcase.setItem(id, levelText(lv));
    this.base.setAttributes(base ? [attributeTexts(base)] : []);
    // Without a `newLevel` the attribute counts as active. With `newLevel` 10, a soul of level 6
    // gets the closed colour and the level it waits for added behind; from level 10 on the
    // attribute stands alone in the active colour.
    const isActive = lv >= newLevel;
    const later = addRtColor(
      setOneString(newAttr?.[0]),
      setting(isActive ? SETTING.soulActiveColor : SETTING.soulClosedColor, ''),
    );
    const level = addRtColor(` ${i18n(TEXT.activates, newLevel)}`, setting(SETTING.soulLevelColor, ''));
    // Only the first of `newAttr` is written here, and the whole row goes when the soul has none.
    this.ndLater.active = !!newAttr;
    this.rtLater.string = isActive ? later : later + level;
    this.lines.setPiece(piece);
  }

  // ---- buttons

  didClickDownBtn(): void {
    const { uid = 0, equipIndex: equipPos = 0 } = this.piece;
    // Position 0 belongs to no hero, which is how the soul is taken off; `equipPos` still names
    // the slot it leaves.
    gearKinds[GearType.Soul].wear({ uid, cardPos: 0, equipPos });
  }

  didClickChangeBtn(): void {
    const { cardPos = 0, equipIndex: equipPos = 0 } = this.piece;
    // The souls in the hero's other slots, without the one to be replaced, go along when the bag
    // is asked for candidates.
    const others = heroes()
      .getSoulBagData(cardPos)
      .filter(({ equipIndex }) => equipIndex !== equipPos);
    choosePiece(GearType.Soul, bag().getItemList(gearKinds[GearType.Soul].bag, null, others), { cardPos, equipPos });
  }

  didClickClearBtn(): void {
    const { piece } = this;
    if (refiningOf(Config, piece.id).refinecost) kivra.ViewMgr.showUI('card_refine_pop', null, 0, { item: piece });
    else tell(TEXT.tooCommon);
  }

  didClickDevourBtn(): void {
    kivra.ViewMgr.showUI('card_swallow_pop', null, 0, { item: this.piece });
  }
}

register(card_winsoul_pop);
