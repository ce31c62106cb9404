import type { Common } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getLvName } from '../../../helpers/texts/colors';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { gear_slot } from '../../../kit/heroes/gear_slot';
import { pulse } from '../../../kit/pulse';
import { lang } from '../../../tables/lang_cn';
import { choosePiece } from '../gear/choose_piece';
import { GearType, gearKinds } from './gear_kinds';

export interface GearSlotData {
  /** What is worn there. */
  item?: Common.Item;
  type: GearType;
  /** Position of the hero who has the slot. */
  cardPos: number;
  /** Place among the slots of its kind, from 0. */
  index?: number;
  /** The function whose level opens it. */
  buttonId?: number;
  /** Calls when something can be put on or raised. */
  showShine?: boolean;
  /** War souls wait for stars; `name` tells for how many. */
  lock?: boolean;
  name?: string;
  /** The piece can only be looked at. */
  hideButton?: boolean;
  isCloseClick?: boolean;
  /** Of another player: it is open whatever the own level. */
  otherData?: boolean;
  bgScale?: number;
}

const NOT_OPEN = 1001072;

const bag = () => kivra.DataMgr.getDataInst('Bag');
const ownLevel = () => kivra.DataMgr.getDataInst('Card').getMyHeroCardData()?.level ?? 0;

/** A place for a piece of gear: a tap shows what is worn there, or what could be. */
export class card_item_unit extends BaseComponent {
  slot!: gear_slot;
  private data!: GearSlotData;

  override onLoad(): void {
    this.slot.node.on('click', () => this.didClickBtn(), this);
  }

  initData(index: number, data: GearSlotData): void {
    this.setData({ ...data, index: data.index ?? index });
  }

  setData(data: GearSlotData): void {
    this.data = data;
    const { slot } = this;
    const { item, type, index = 0, lock, name, showShine, bgScale = 1 } = data;
    const { icon, canRaise } = gearKinds[type];
    this.node.scale = bgScale;
    slot.icon = `gear-${type === GearType.Equipment ? icon + index : icon}`;
    const isOpen = this.isOpen();
    slot.text = isOpen ? this.emptyText() : getLvName(this.openLevel);
    slot.setSlot({ id: item?.id, locked: lock ? name : undefined });
    slot.setChosen(!!showShine && isOpen && !item && !lock && this.candidates().length > 0);
    pulse(slot.lbName.node, !!showShine && !!item && !!canRaise?.(item));
  }

  private emptyText(): string {
    const { type, index = 0 } = this.data;
    const { text } = gearKinds[type];
    if (text) return i18n(text);
    return type === GearType.Equipment ? lang.EquipMentName[1][index] : lang.NoEquipment;
  }

  /** 0 when no level closes it. */
  private get openLevel(): number {
    return Number(kivra.DataMgr.getDataInst('Role').getButtonOpenLevel(this.data.buttonId ?? 0));
  }

  private isOpen(): boolean {
    return !!this.data.otherData || this.openLevel <= ownLevel();
  }

  private candidates(): Common.Item[] {
    const { type, cardPos, index = 0 } = this.data;
    const { bag: kind } = gearKinds[type];
    if (type === GearType.Equipment) return bag().getItemList(kind, index + 1);
    const isSingle = type === GearType.Mount || type === GearType.Weapon;
    return bag().getItemList(kind, null, isSingle ? null : cardPos);
  }

  didClickBtn(): void {
    const { item, type, cardPos, index = 0, hideButton, lock, isCloseClick } = this.data;
    if (isCloseClick) return;
    const { view, preview = view } = gearKinds[type];
    if (!this.isOpen()) tell(NOT_OPEN, this.kindName());
    else if (item) openDesignatedUI(hideButton ? preview : view, { item: { ...item, type }, hideButton });
    else if (!lock) choosePiece(type, this.candidates(), { cardPos, equipPos: index + 1 });
  }

  private kindName(): string {
    const { type, index = 0 } = this.data;
    if (type === GearType.Soul) return lang.NoEquipment;
    const name = lang.EquipMentName[type];
    return typeof name === 'string' ? name : name[index];
  }
}

register(card_item_unit);
