import { SETTING } from '../../../../content/names';
import { getItemPath } from '../../../core/pictures/picture_paths';
import { type Label, type Node, type RichText, register, type Sprite, type TouchEvent } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { openReborn } from '../../../helpers/things/items';
import { canAfford, itemEnough } from '../../../helpers/things/prices';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import { GearType } from '../team/gear_kinds';
import { choosePiece } from './choose_piece';
import { gemGrowth, gemLevels, gemsOf, growthOf, isRaised } from './equipment_growth';
import { bonusTexts, suitTexts, totalText } from './equipment_texts';
import type { gem_cell } from './gem_cell';
import type { growth_row } from './growth_row';
import type { Piece } from './piece_after';
import { piece_view } from './piece_view';

interface EquipmentData {
  item: Piece;
  /** Offers to take a piece of the bag back to its beginnings. */
  reborn?: boolean;
  /** It lies in the bag, or is only an example. */
  inBag?: boolean;
  hideButton?: boolean;
}

const TEXT = { name: 1001002, leader: 1001073, gemShort: 1001178 };
const EQUIPMENT = 2;

const heroes = () => kivra.DataMgr.getDataInst('Card');

/** A piece of equipment: all that it gives, and the four ways to raise it. */
export class card_equipment_sys extends piece_view {
  /** The piece itself, on the anvil. */
  spPiece!: Sprite;
  lbName!: Label;
  lbText!: Label;
  rtTotal!: RichText;
  strength!: growth_row;
  refine!: growth_row;
  gems!: growth_row;
  pour!: growth_row;
  lbGems!: Label;
  gemCells!: gem_cell[];
  rtBonuses!: RichText;
  /** Gone where a piece belongs to no set. */
  ndSuit!: Node;
  rtSuit!: RichText;
  ndHide!: Node;
  /** What can be done with a worn piece. */
  ndWorn!: Node;
  ndReborn!: Node;

  private data!: EquipmentData;
  private gem = 0;

  override initData(data: EquipmentData): void {
    this.data = data;
    this.piece = data.item;
    const { reborn, hideButton } = data;
    this.ndHide.active = !hideButton;
    this.ndWorn.active = !reborn;
    this.ndReborn.active = !!reborn && isRaised(this.piece);
    this.show();
  }

  override initWidget(): void {
    this.followPieces('MsgEquipBagUpdate');
    this.followBag(() => this.show());
  }

  // ---- what is shown

  protected override show(): void {
    const { piece, canRaise } = this;
    const { id, streng = 0, refine = 0, pour = 0 } = piece;
    this.autoSetSprite(this.spPiece, getItemPath(id).replace('itemicon', 'large'));
    setTxtItemColor(this.lbName, { id });
    this.lbName.string = i18n(TEXT.name, Config('equipment')?.[id]?.name ?? '', streng, refine, gemLevels(piece), pour);
    this.lbText.string = Config('item')?.[id]?.describe ?? '';
    this.rtTotal.string = totalText(piece, this.before);
    this.strength.show(growthOf('streng', piece), canRaise);
    this.refine.show(growthOf('refine', piece), canRaise);
    this.pour.show(growthOf('pour', piece), canRaise);
    this.showGems();
    this.rtBonuses.string = bonusTexts(piece);
    this.rtSuit.string = suitTexts(piece, !this.data.inBag);
    this.ndSuit.active = !!this.rtSuit.string;
  }

  private get canRaise(): boolean {
    return !this.data.inBag && !this.data.hideButton;
  }

  private showGems(): void {
    const { piece, gem, canRaise } = this;
    const names = setting(SETTING.gemNames, []);
    this.lbGems.string = `${names.at(-1) ?? ''}  `;
    for (const [place, cell] of this.gemCells.entries())
      cell.show(gemsOf(piece)[place], names[place], place === gem, canRaise);
    this.gems.show(gemGrowth(gemsOf(piece)[gem]), canRaise);
    this.gems.ndRaise.active = canRaise && gemsOf(piece).some(each => !gemGrowth(each).isFull);
  }

  didClickLithosBtn(_event: TouchEvent, place: unknown): void {
    this.gem = Number(place);
    this.showGems();
  }

  // ---- the next step

  didClickStrengthBtn(): void {
    const { uid, streng = 0 } = this.piece;
    const { costs, isFull } = growthOf('streng', this.piece);
    if (streng >= (heroes().getMyHeroCardData()?.level ?? 0)) tell(TEXT.leader);
    else if (canAfford(costs) && !isFull) kivra.Net.request(Proto_MAP.Equip.MsgStrengEquipLvReq, { uid });
  }

  didClickRefineBtn(): void {
    const { costs, isFull } = growthOf('refine', this.piece);
    if (!isFull && canAfford(costs)) kivra.Net.request(Proto_MAP.Equip.MsgRefineEquipLvReq, { uid: this.piece.uid });
  }

  didClickPoursBtn(): void {
    const { costs, isFull } = growthOf('pour', this.piece);
    if (!isFull && canAfford(costs)) kivra.Net.request(Proto_MAP.Equip.MsgPourEquipLvReq, { uid: this.piece.uid });
  }

  didClickAllLithosBtn(): void {
    const { uid } = this.piece;
    const gem = gemsOf(this.piece)[this.gem];
    const { costs, isFull } = gemGrowth(gem);
    if (isFull) return;
    if (costs.every(cost => itemEnough(cost)))
      kivra.Net.request(Proto_MAP.Equip.MsgGemEquipLvReq, { uid, type: gem.type });
    else tell(TEXT.gemShort);
  }

  // ---- the whole piece

  didClickDownBtn(): void {
    const { uid, equipIndex: equipPos } = this.piece;
    kivra.Net.request(Proto_MAP.Equip.MsgEquipCardReq, { uid, cardPos: 0, equipPos });
  }

  didClickChangeBtn(): void {
    const { cardPos = 0, equipIndex: equipPos = 0 } = this.piece;
    const spare = kivra.DataMgr.getDataInst('Bag').getItemList(EQUIPMENT, equipPos);
    choosePiece(GearType.Equipment, spare, { cardPos, equipPos }, this.piece);
  }

  didClickReBorn(): void {
    const { piece } = this;
    openReborn(piece, 'equipment', () => {
      kivra.Net.request(Proto_MAP.Equip.MsgResetEquipReq, { uid: piece.uid });
      this.close();
    });
  }

  didClickRefine(): void {
    kivra.ViewMgr.showUI('card_refine_sys', null, 0, { cardPos: this.piece.cardPos ?? 0 });
  }
}

register(card_equipment_sys);
