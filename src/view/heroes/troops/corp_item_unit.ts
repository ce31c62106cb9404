import { Component, frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { setQualityColor, setTxtItemColor } from '../../../helpers/texts/colors';
import { Config } from '../../../tables/config';
import { rowWith } from '../../../tables/row_with';
import { explainTroop } from './explain';
import type { troop_card } from './troop_card';

export interface TroopEntry {
  /** Without it there is a place for one. */
  item?: { id: number; lv?: number };
  /** Tells the number of its place. */
  showUp?: boolean;
  /** Name and skill below it. */
  showDetail?: boolean;
  showMask?: boolean;
  isLit?: boolean;
  click?(): void;
  addClick?(): void;
  maskClick?(): void;
}

/** A troop wherever troops are shown, or a place for one. */
export class corp_item_unit extends Component {
  card!: troop_card;
  spMark!: Sprite;
  ndMask!: Node;
  ndLight!: Node;
  lbName!: Label;
  lbSkill!: Label;
  private entry: TroopEntry = {};

  initData(index: number, entry: TroopEntry): void {
    const { item, showUp = false, showDetail = false, showMask = false, isLit = false } = entry;
    this.entry = entry;
    this.card.setTroop(item);
    this.spMark.node.active = showUp;
    if (showUp) this.spMark.spriteFrame = frameByName(`unit-mark-${index + 1}`);
    this.ndMask.active = showMask;
    this.ndLight.active = isLit;
    this.lbName.string = this.lbSkill.string = '';
    if (!item || !showDetail) return;
    setTxtItemColor(this.lbName, { id: item.id });
    this.lbSkill.string = rowWith('soldier', { itemid: item.id, level: item.lv ?? 1 })?.skill_name ?? '';
    setQualityColor(this.lbSkill, Config('item')?.[item.id]?.quality);
  }

  didClick(): void {
    const { item, showMask, click, addClick, maskClick } = this.entry;
    if (!item) addClick?.();
    else if (showMask) maskClick?.();
    else click?.();
  }

  /** Explains the troop. */
  didClickSkill(): void {
    const { item } = this.entry;
    if (item) explainTroop(item.id, item.lv);
  }
}

register(corp_item_unit);
