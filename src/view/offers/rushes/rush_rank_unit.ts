import type { Common } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { showRank } from '../../../kit/people/medal';
import type { CellItem, item_cell } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';
import { lang } from '../../../tables/lang_cn';

export interface RushPlace {
  /** One of the first; 0: several places share the row. */
  place: number;
  /** In words, where they do. */
  range: string;
  entry?: Common.RankEntry;
  /** What the rush is about, and how much of it this one has. */
  fact: string;
  value: string;
  /** Side by side. */
  prizes: readonly (readonly CellItem[])[];
}

/** A place of a rush: who holds it, and what it brings. */
export class rush_rank_unit extends BaseComponent {
  spFrame!: Sprite;
  spMedal!: Sprite;
  lbRange!: Label;
  head!: item_cell;
  /** All that is told of whoever holds it. */
  ndPlayer!: Node;
  lbName!: Label;
  ndFacts!: Node;
  lbLegion!: Label;
  lbFact!: Label;
  lbValue!: Label;
  prizes!: item_row[];
  ndLine!: Node;
  /** The first of all stands above the list, without a head. */
  isFirst = false;

  initData(_index: number, { place, range, entry, fact, value, prizes }: RushPlace): void {
    this.spFrame.spriteFrame = frameByName(this.isFirst ? 'row-on' : 'row');
    showRank(place, this.spMedal);
    this.lbRange.string = place ? '' : range;
    this.ndPlayer.active = !!place;
    this.head.node.active = !this.isFirst && !!entry;
    if (entry && !this.isFirst) this.head.setItem({ id: entry.head ?? 0 });
    this.lbName.string = entry?.name ?? lang.ReadyMaster;
    this.ndFacts.active = !!entry;
    this.lbLegion.string = entry?.aname || lang.NotHave;
    this.lbFact.string = fact;
    this.lbValue.string = value;
    prizes.forEach((items, group) => {
      this.prizes[group].setItems(items);
    });
    this.ndLine.active = prizes.every(({ length }) => length);
  }
}

register(rush_rank_unit);
